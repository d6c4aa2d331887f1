import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { QuotePriceItem } from '#/features/inquiries/quoteRecords';
import { ACCENT, TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { isSoldOut, stockOf } from './quoteStock';

type Props = {
  quote: QuotePriceItem;
  isGrey?: boolean;
  /** On the 750 design. */
  fontSize?: number;
  facilityWidth?: number;
};

/** From which warehouse a quoted part comes, and how many there are or when it does. */
export const StockLine = ({ quote, isGrey = isSoldOut(quote), fontSize = 24, facilityWidth = 300 }: Props) => {
  const { text, isAwaited } = stockOf(quote);
  const { facilityName } = quote.inventory;
  const size = { fontSize: getRealSize(fontSize) };
  const color = isGrey ? TextColor.COLOR_C8C9CC : TextColor.COLOR_646566;
  return (
    <View style={styles.line}>
      {facilityName ? (
        <Text numberOfLines={1} style={[styles.facility, size, { color, maxWidth: getRealSize(facilityWidth) }]}>
          {facilityName}
        </Text>
      ) : null}
      <Text style={[size, { color }]}>
        {facilityName ? '：' : ''}
        <Text style={isAwaited && !isGrey ? styles.awaited : null}>{text}</Text>
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  facility: { flexShrink: 1 },
  awaited: { color: ACCENT },
});
