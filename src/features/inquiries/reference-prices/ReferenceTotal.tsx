import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toYuan } from '#/core/format/money';
import { PriceRange } from '#/features/inquiries/PriceRange';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import type { SelectedInfo } from './priceChoice';

type Props = { selectedInfo: SelectedInfo; size: number; isAlwaysRange?: boolean };

/** What the choice costs, as far as that is known: a part without a reference price is not free. */
export const ReferenceTotal = ({ selectedInfo, size, isAlwaysRange = false }: Props) => {
  const { selectedSectionNumber, unpricedNumber, lowTotalPrice, highestTotalPrice } = selectedInfo;
  if (selectedSectionNumber === unpricedNumber) return <Text style={styles.unknown}>暂无参考价</Text>;
  return (
    <PriceRange
      isAlwaysRange={isAlwaysRange}
      low={toYuan(lowTotalPrice)}
      high={toYuan(highestTotalPrice)}
      color={TextColor.COLOR_F95C28}
      size={size}
    />
  );
};

/** Says what a total leaves out. */
export const unpricedNote = ({ selectedSectionNumber, unpricedNumber }: SelectedInfo) =>
  unpricedNumber && unpricedNumber < selectedSectionNumber ? `不含${unpricedNumber}种暂无参考价的配件` : undefined;

const styles = StyleSheet.create({ unknown: { fontSize: getRealSize(28), color: TextColor.COLOR_969799 } });
