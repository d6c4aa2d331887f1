/*
 * Turns a part's adjustments into right-aligned lines of name and amount. Adjustments without a
 * known name or with a zero amount are dropped, so the list may come out empty.
 */
import { StyleSheet, View } from 'react-native';
import { getRealDP } from '#/core/device/size';
import { toCents, toYuan } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import type { Adjustment } from '#/features/order-services/settle/settleRecords';
import { AdjustmentMap } from '#/features/settlement/totals/adjustments';
import { Price } from '#/features/settlement/totals/Price';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** What is taken off a part, line by line. */
export const ProductDiscounts = ({ adjustments }: { adjustments: Adjustment[] }) => {
  // `flatMap` filters and maps in one pass: an object becomes a line, and an empty array leaves
  // nothing behind.
  const shown = adjustments.flatMap(({ adjustmentType = '', adjustmentValue }) => {
    // A type that `AdjustmentMap` doesn't know has no name, and its line is left out.
    const name = AdjustmentMap[adjustmentType];
    // Taken through cents and back, so the zero check and the printed figure use the same amount.
    const amount = toYuan(toCents(adjustmentValue));
    // The sign is dropped for display: an adjustment of -12.5 is shown as 12.5, and so is one of
    // 12.5.
    return name && amount !== 0 ? { name, amount: Math.abs(amount) } : [];
  });
  return (
    <View>
      {shown.map(({ name, amount }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: kinds share their name, and the lines hold nothing
        <View key={index} style={styles.line}>
          <Text style={styles.name}>{name}：</Text>
          <Price price={formatCurrency(amount)} priceStyle={styles.amount} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', height: getRealDP(54) },
  name: { fontSize: getRealDP(34), color: TextColor.REMARK_TEXT_DARK },
  amount: { fontSize: getRealDP(36) },
});
