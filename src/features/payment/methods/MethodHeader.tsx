import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { Yuan } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import { TextColor } from '#/theme/palette';
import { CashLabel } from '#/ui/text/CashLabel';
import { Text } from '#/ui/text/Text';

type Props = {
  title: string;
  /** Absent where no amount is shown. */
  amount?: Yuan | undefined;
  /** What paying this way saves. */
  reduction?: Yuan | undefined;
};

/** A kind of payment, and what it comes to. */
export const MethodHeader = ({ title, amount, reduction }: Props) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {amount === undefined ? null : (
      <>
        <CashLabel title="现付再减" amount={reduction ?? 0} />
        <Text style={styles.paid}>
          实付:
          <Text style={styles.amount}>
            {YUAN}
            {formatCurrency(amount)}
          </Text>
        </Text>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(12),
    height: getRealSize(98),
    paddingHorizontal: getRealSize(20),
  },
  title: { flex: 1, fontSize: getRealSize(32), fontWeight: '500', color: TextColor.MAIN_TEXT },
  paid: { fontSize: getRealSize(28), color: TextColor.COLOR_2A2B2C },
  amount: { fontSize: getRealSize(30), color: TextColor.PRICE_E51E1E },
});
