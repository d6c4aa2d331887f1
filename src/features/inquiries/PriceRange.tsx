import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toCents, type Yuan } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import { ACCENT } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';

type Props = {
  low?: Yuan | undefined;
  high?: Yuan | undefined;
  color?: string;
  size?: number;
  /** Writes both ends also when they are equal. */
  isAlwaysRange?: boolean;
};

/** Two prices of more characters than that are drawn smaller: they belong on one line. */
const ROOMY = 16;

/** "¥80.00 ~ ¥200.00", or one price where both ends are equal. Of an end that is missing nothing is said, and "--" stands for both. */
export const PriceRange = ({ low, high, color = ACCENT, size: wanted = 28, isAlwaysRange = false }: Props) => {
  const [from, to] = [low ?? high, high ?? low];
  const size = formatCurrency(from).length + formatCurrency(to).length > ROOMY ? wanted - 6 : wanted;
  if (from == null) return <Text style={{ color, fontSize: getRealSize(size) }}>--</Text>;
  return (
    <View style={styles.range}>
      <ZuPrice price={from} color={color} leftSize={size} rightSize={size - 4} />
      {isAlwaysRange || toCents(from) !== toCents(to) ? (
        <>
          <Text style={{ color, fontSize: getRealSize(size) }}>{' ~ '}</Text>
          <ZuPrice price={to} color={color} leftSize={size} rightSize={size - 4} />
        </>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  range: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end' },
});
