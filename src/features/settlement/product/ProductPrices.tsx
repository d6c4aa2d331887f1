/*
 * Stacks a part's amounts at the right: its price, the extra reduction for paying at once, and the
 * crate fee if there is one. The fee is looked up among the part's other fees, and the reduction
 * is passed on to `CashLabel` unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import { toCents } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import type { ProductNote } from '#/features/settlement/settle/productNotes';
import { Price } from '#/features/settlement/totals/Price';
import { TextColor } from '#/theme/palette';
import { CashLabel } from '#/ui/text/CashLabel';
import { Text } from '#/ui/text/Text';

/** What a part can cost beside its price: BOXFEE for a crate. */
export const FeeType = { BOXFEE: 'BOXFEE' } as const;

/**
 * The reduction comes from the part's note, not from the product, so the caller has to supply it
 * separately.
 */
type Props = { product: SettleProductItem; trialAdjustment: ProductNote['trialAdjustment'] };

/** What one piece costs, what paying at once takes off, and what its crate costs. */
export const ProductPrices = ({ product: { buyerSettlePrice = 0, otherFees }, trialAdjustment }: Props) => {
  // Takes the first BOXFEE entry and doesn't add up several. Without one the fee is undefined, and
  // the line below depends on its value in cents. A missing price, by contrast, is still drawn, as
  // a formatted 0.
  const crate = otherFees.find(({ feeType }) => feeType === FeeType.BOXFEE)?.fee;
  return (
    <View style={styles.prices}>
      <Price price={formatCurrency(buyerSettlePrice)} />
      <CashLabel title="现付再减" amount={trialAdjustment} />
      {toCents(crate) !== 0 ? (
        <View style={styles.crate}>
          <Text style={styles.text}>含钉箱费： </Text>
          <Price price={formatCurrency(crate)} priceStyle={styles.small} rmbSymbolStyle={styles.small} />
        </View>
      ) : null}
    </View>
  );
};

/**
 * Baseline alignment keeps the crate label level with its price, though their font sizes differ.
 */
const styles = StyleSheet.create({
  prices: { alignItems: 'flex-end', gap: getRealSize(6) },
  crate: { flexDirection: 'row', alignItems: 'baseline' },
  text: { fontSize: getRealSize(22), color: TextColor.REMARK_TEXT_DARK },
  small: { fontSize: getRealDP(34) },
});
