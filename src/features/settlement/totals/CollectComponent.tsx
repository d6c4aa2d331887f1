/*
 * Lists the number of parts, the price of the goods, the freight and then each reduction, one
 * OrderSettleFootItem per line. The reductions come from toReductions in cents, already ordered
 * and without zero lines, and are turned back into yuan for display. A line with hasParts gets no
 * money and so serves as a heading for the parts after it.
 */
import { StyleSheet, View } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import { toYuan } from '#/core/format/money';
import type { SettleData } from '#/features/order-services/settle/settleView';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { toReductions } from './adjustments';
import { OFFLINE_FREIGHT } from './freight';
import { OrderSettleFootItem } from './OrderSettleFootItem';

type Props = Pick<SettleData, 'totalCount' | 'settleOnLine' | 'settleGoldCoin'> & {
  /**
   * The caller has to deal with a settlement that has no totals yet; here they are read without a
   * check.
   */
  totalAmount: NonNullable<SettleData['totalAmount']>;
};

/** What a settlement comes to, line by line; what is to be paid stands at the foot of the page. */
export const CollectComponent = ({ totalCount = 0, settleOnLine, settleGoldCoin, totalAmount }: Props) => {
  // The two sums fall back to 0, but totalAdjustments has no default and must be a list, as
  // toReductions filters it directly.
  const { productTotalAmount = 0, logisticsTotalAmount = 0, totalAdjustments } = totalAmount;
  return (
    <View style={styles.card}>
      <OrderSettleFootItem
        title={
          <Text>
            共计<Text style={styles.count}>{totalCount}</Text>件商品
          </Text>
        }
      />
      <OrderSettleFootItem title="商品总价" money={productTotalAmount} moneyStyle={styles.goods} />
      <OrderSettleFootItem
        title="运费合计"
        money={logisticsTotalAmount}
        text={settleOnLine ? undefined : OFFLINE_FREIGHT}
      />
      {toReductions(totalAdjustments, settleGoldCoin?.reduceMoney).map(({ title, amount, hasParts, isPart }) => (
        <OrderSettleFootItem
          key={title}
          title={title}
          money={hasParts ? undefined : toYuan(amount)}
          isShowMinus
          moneyStyle={isPart ? styles.lighter : null}
          wrapperStyle={isPart ? styles.part : null}
        />
      ))}
    </View>
  );
};

/**
 * A part's grey band reaches 12 into the card's padding of 24 on both sides, and its own padding
 * of 12 brings the text back in line with the other rows.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: getRealSize(20),
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(12),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  count: { fontWeight: 'bold', color: TextColor.RAD_TEXT },
  goods: { fontSize: getRealDP(45), fontWeight: '500', color: ViewColor.BRAND },
  part: {
    marginHorizontal: -getRealSize(12),
    paddingHorizontal: getRealSize(12),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  lighter: { color: TextColor.REMARK_TEXT_LIGHT },
});
