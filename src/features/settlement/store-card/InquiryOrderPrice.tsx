/*
 * Draws two right-aligned lines for one inquiry: its freight, then the count and total of its
 * parts. The freight line shows an amount if settleOnLine is set; otherwise OFFLINE_FREIGHT
 * replaces it and logisticsTotalAmount isn't read. Amounts go through formatCurrency before they
 * reach Price, which prints the text it is given. The badge in front of the second line depends on
 * isLandedPrice alone and changes no figure.
 */
import { StyleSheet, View } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import { formatCurrency } from '#/core/format/numbers';
import type { SettleInquiryItem } from '#/features/order-services/settle/settleRecords';
import { OFFLINE_FREIGHT } from '#/features/settlement/totals/freight';
import { Price } from '#/features/settlement/totals/Price';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** Marks a price that includes the way to the garage. */
const WholePriceIcon = () => (
  <View style={styles.badge}>
    <Text style={styles.badgeText}>到店价</Text>
  </View>
);

/**
 * The four picked fields fall back to false or 0 when they are undefined, so an inquiry without
 * figures still draws both lines, with the offline text as its freight. A null is not caught by
 * these defaults.
 */
type Props = Pick<
  SettleInquiryItem,
  'settleOnLine' | 'logisticsTotalAmount' | 'productTotalAmount' | 'productTotalQuantity'
> & { isLandedPrice: boolean };

/** What the parts of one inquiry come to at a store, and their freight. */
export const InquiryOrderPrice = ({
  settleOnLine = false,
  logisticsTotalAmount = 0,
  productTotalAmount = 0,
  productTotalQuantity = 0,
  isLandedPrice,
}: Props) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <Text style={styles.text}>运费：</Text>
      {settleOnLine ? (
        <Price
          price={formatCurrency(logisticsTotalAmount)}
          priceStyle={styles.freight}
          rmbSymbolStyle={styles.freight}
        />
      ) : (
        <Text style={styles.text}>{OFFLINE_FREIGHT}</Text>
      )}
    </View>
    <View style={styles.line}>
      {isLandedPrice ? <WholePriceIcon /> : null}
      <Text style={styles.text}>
        共<Text style={styles.count}>{productTotalQuantity}</Text>件商品，总计：
      </Text>
      <Price price={formatCurrency(productTotalAmount)} />
    </View>
  </View>
);

/**
 * `freight` goes to both the symbol and the amount, because Price styles them apart; the total
 * below passes no style and so keeps Price's own, more striking look.
 */
const styles = StyleSheet.create({
  lines: { alignItems: 'flex-end', paddingVertical: getRealSize(16) },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: getRealSize(44) },
  text: { fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
  count: { color: TextColor.RAD_TEXT },
  freight: { fontSize: getRealDP(36), color: TextColor.MAIN_TEXT },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(74),
    height: getRealSize(30),
    marginRight: getRealSize(10),
    borderWidth: 1,
    borderColor: TextColor.RAD_TEXT,
    borderRadius: getRealSize(4),
  },
  badgeText: { fontSize: getRealSize(20), lineHeight: getRealSize(26), color: TextColor.RAD_TEXT },
});
