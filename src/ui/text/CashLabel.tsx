import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents, type Yuan } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import { TextColor } from '#/theme/palette';
import { Text } from './Text';

type Props = { title?: string; amount: Yuan };

/** What a part costs, or saves, when it is paid at once; nothing unless it is above 0. */
export const CashLabel = ({ title = '现付价', amount }: Props) =>
  toCents(amount) > 0 ? (
    <View style={styles.label}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.amount}>
        {YUAN}
        {formatCurrency(amount)}
      </Text>
    </View>
  ) : null;

const half = { paddingHorizontal: getRealSize(8), fontSize: getRealSize(20), lineHeight: getRealSize(28) };

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    height: getRealSize(30),
    borderWidth: 1,
    borderColor: TextColor.RAD_TEXT,
    borderRadius: getRealSize(4),
  },
  title: { ...half, color: TextColor.TITLE_WHITE, backgroundColor: TextColor.RAD_TEXT },
  amount: { ...half, color: TextColor.RAD_TEXT },
});
