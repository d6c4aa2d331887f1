/*
 * Shows a line of feedback text in the app's own type and colours.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** What a component has told its caller. */
export const Report = ({ children }: { children: string }) => <Text style={styles.report}>{children}</Text>;

/**
 * The minimum height is the padding plus one line, 16 + 40 = 56, so an empty report keeps its
 * room.
 */
const styles = StyleSheet.create({
  report: {
    minHeight: getRealSize(56),
    paddingTop: getRealSize(16),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(40),
    color: TextColor.REMARK_TEXT_DARK,
  },
});
