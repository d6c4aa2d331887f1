import { Image, StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents, toYuan } from '#/core/format/money';
import type { ActivityProductGroup } from '#/features/order-services/settle/settleRecords';
import { TextColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = { activity: NonNullable<ActivityProductGroup['storeActivityItem']> };

/** The promotion of their store that the parts below share, and what it saves. */
export const ActivityBanner = ({ activity: { desc, discountAmount } }: Props) => (
  <View style={styles.banner}>
    <Image source={InquiryImage.storeActivityLeftIcon} style={styles.icon} />
    <Text numberOfLines={1} style={styles.text}>
      已参与{desc}，已优惠
      <Text style={styles.saved}>
        {YUAN}
        {discountAmount === undefined ? 0 : toYuan(toCents(discountAmount)).toFixed(2)}
      </Text>
      元
    </Text>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(8),
    height: getRealSize(56),
    marginTop: getRealSize(12),
  },
  icon: { width: getRealSize(32), height: getRealSize(32) },
  text: { flexShrink: 1, fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
  saved: { color: TextColor.RAD_TEXT },
});
