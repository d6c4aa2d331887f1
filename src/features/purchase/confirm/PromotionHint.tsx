import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { Yuan } from '#/core/format/money';
import { PromotionBadge } from '#/features/purchase/PromotionBadge';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = {
  promotionDesc: string;
  discount: Yuan;
  /** Parts it from the hint above. */
  showDashLine: boolean;
};

/** A promotion of the store that is in force, and what it saves. */
export const PromotionHint = ({ promotionDesc, discount, showDashLine }: Props) => (
  <View style={[styles.hint, showDashLine ? styles.dashed : null]}>
    <PromotionBadge />
    <Text numberOfLines={2} style={styles.text}>
      已参与{promotionDesc}，已优惠
      <Text style={styles.amount}>
        {YUAN}
        {discount}
      </Text>
      元
    </Text>
  </View>
);

const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(12),
    minHeight: getRealSize(64),
    paddingHorizontal: getRealSize(20),
    backgroundColor: '#fff7f0',
  },
  dashed: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: '#ffd8bf' },
  text: { flex: 1, fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.MAIN_TEXT },
  amount: { fontWeight: '500', color: TextColor.RAD_TEXT },
});
