import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ButtonColor, ViewColor } from '#/theme/palette';
import { Text } from './Text';

/** A row's place in its list, counted from 1. */
export const PositionBadge = ({ position }: { position: number }) => (
  <View style={styles.badge}>
    <Text style={styles.number}>{position}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: getRealSize(34),
    height: getRealSize(34),
    paddingHorizontal: getRealSize(8),
    borderRadius: getRealSize(17),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ViewColor.Tag_Color,
  },
  number: { fontSize: getRealSize(22), lineHeight: getRealSize(30), color: ButtonColor.SHADE[0] },
});
