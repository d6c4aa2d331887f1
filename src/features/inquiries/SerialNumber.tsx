/*
 * Draws a zero-based index as a small bordered number that counts from one: index 0 shows 1.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** The place of a part among those of its inquiry. */
export const SerialNumber = ({ index }: { index: number }) => <Text style={styles.number}>{index + 1}</Text>;

/**
 * The width is a minimum, so a number of several digits widens the box.
 */
const styles = StyleSheet.create({
  number: {
    minWidth: getRealSize(36),
    height: getRealSize(36),
    marginTop: getRealSize(3),
    borderRadius: getRealSize(6),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TextColor.REMARK_TEXT_LIGHT,
    textAlign: 'center',
    fontSize: getRealSize(24),
    lineHeight: getRealSize(34),
    color: TextColor.REMARK_TEXT_DARK,
  },
});
