import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toCents, type Yuan } from '#/core/format/money';
import type { Summaries } from '#/features/inquiries/promotionRecords';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';

type RowProps = { leftText: string; price: Yuan; priceColor?: string; isDiscountPrice?: boolean; isStrong?: boolean };

const DiscountContent = ({
  leftText,
  price,
  priceColor = TextColor.MAIN_TEXT,
  isDiscountPrice = true,
  isStrong = false,
}: RowProps) => (
  <View style={styles.row}>
    <Text style={[styles.label, isStrong ? styles.strong : null]}>{leftText}</Text>
    <ZuPrice price={isDiscountPrice ? `-${price}` : price} color={priceColor} leftSize={28} rightSize={28} />
  </View>
);

type Props = { totalPrice: Yuan; summaryItems?: Summaries['summaryItems'] | undefined; totalDiscountAmount?: Yuan };

/** What the goods cost, and what each kind of promotion takes off. */
export const PurchaseDiscountCard = ({ totalPrice, summaryItems = [], totalDiscountAmount = 0 }: Props) => (
  <View style={styles.card}>
    <ScrollView>
      <DiscountContent leftText="商品总价" price={totalPrice} isDiscountPrice={false} />
      {summaryItems.map((item) => (
        <DiscountContent
          key={item.promotionTypeDisplayName}
          leftText={item.promotionTypeDisplayName}
          price={item.totalDiscountAmount ?? 0}
        />
      ))}
      {toCents(totalDiscountAmount) === 0 ? null : (
        <DiscountContent leftText="共优惠" price={totalDiscountAmount} priceColor={TextColor.RAD_TEXT} isStrong />
      )}
    </ScrollView>
    <Text style={styles.note}>*点击去结算按钮查看实际优惠金额</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { flex: 1, paddingHorizontal: getRealSize(28), paddingBottom: getRealSize(20) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: getRealSize(60) },
  label: { fontSize: getRealSize(28), color: TextColor.REMARK_TEXT_DARK },
  strong: { color: TextColor.MAIN_TEXT },
  note: { fontSize: getRealSize(22), color: TextColor.REMARK_TEXT_LIGHT },
});
