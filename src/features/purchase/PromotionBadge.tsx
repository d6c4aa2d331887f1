import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

export const PromotionBadge = () => <Text style={styles.badge}>促销</Text>;

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: getRealSize(8),
    borderRadius: getRealSize(4),
    fontSize: getRealSize(20),
    lineHeight: getRealSize(32),
    color: TextColor.TITLE_WHITE,
    backgroundColor: TextColor.RAD_TEXT,
    overflow: 'hidden',
  },
});
