import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';
import { ZuStepPrice } from './ZuStepPrice';

type Props = {
  line: PurchaseQuoteLine;
  isInvoiced: boolean;
  /** The prices hold all that a part costs. */
  isWhole: boolean;
  /** How many are bought; 0 of what can't be had. */
  count: number;
};

/** What a piece costs, and what its crate does. */
export const QuotePrice = ({ line, isInvoiced, isWhole, count }: Props) => {
  const { price, btPrice, atBoxFee, btBoxFee, stepPrices } = line;
  const crate = isInvoiced ? atBoxFee : btBoxFee;
  return (
    <View style={styles.prices}>
      <ZuPrice price={isInvoiced ? price : btPrice} rightSize={24} />
      {!isWhole && toCents(crate) > 0 ? (
        <Text style={styles.crate}>
          (含钉箱费: {YUAN} {formatCurrency(crate)})
        </Text>
      ) : null}
      {stepPrices.length > 0 ? (
        <ZuStepPrice
          prices={isInvoiced ? stepPrices : stepPrices.map((step) => ({ ...step, price: step.btPrice }))}
          count={count}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  prices: { flex: 1, alignItems: 'flex-start', gap: getRealSize(6) },
  crate: { fontSize: getRealSize(22), color: TextColor.REMARK_TEXT_LIGHT },
});
