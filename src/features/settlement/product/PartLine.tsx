/*
 * Draws one row for a part: name, numbers, then the quantity with whatever belongs under it.
 * `product` supplies what is being sold, while `note` supplies the original and replacement
 * numbers. The caller may add content to the right-hand column through `children`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { filterSpace, formatPartNum } from '#/core/format/texts';
import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import type { ProductNote } from '#/features/settlement/settle/productNotes';
import { TextColor, ViewColor } from '#/theme/palette';
import { PartNumber } from '#/ui/part-number/PartNumber';
import { Text } from '#/ui/text/Text';
import { ReplacePart } from './ReplacePart';

type Props = {
  product: SettleProductItem;
  note: ProductNote;
  /**
   * Greys the texts and also turns off `isShowPN` for the numbers.
   */
  isMuted?: boolean;
  /** Stands at the end of the line. */
  children?: ReactNode;
};

/** Which part is offered, by its name and numbers, and how many. */
export const PartLine = ({ product, note, isMuted = false, children }: Props) => {
  const { productName, partsNum, quantity } = product;
  // The original numbers may be absent, and the empty list keeps the next line from failing.
  const { originalPartsNums = [], replacePartsNum } = note;
  // The replacement mark compares with the first original number only. With originals A1 and A2
  // and replacement B1, `ReplacePart` gets A1 and B1, while `PartNumber` gets both originals. If
  // either side is missing, no mark is drawn.
  const [replaced] = originalPartsNums;
  // It stands last in the style arrays, so its colour wins over the normal one; null is skipped by
  // React Native.
  const muted = isMuted ? styles.muted : null;
  return (
    <View style={styles.line}>
      <Text numberOfLines={2} style={[styles.name, muted]}>
        {productName || '--'}
      </Text>
      <View style={styles.rule} />
      <PartNumber
        brandNumber={filterSpace(partsNum)}
        originalNumbers={originalPartsNums}
        isShowPN={!isMuted}
        lineBreakWidth={260}
        textStyle={muted}
        containerStyle={styles.numbers}
      />
      <View style={styles.end}>
        <Text style={[styles.quantity, muted]}>x {quantity}</Text>
        {replaced && replacePartsNum ? (
          <ReplacePart
            partNum={formatPartNum(replaced)}
            replacePartNum={formatPartNum(replacePartsNum)}
            isMuted={isMuted}
          />
        ) : null}
        {children}
      </View>
    </View>
  );
};

/**
 * The fixed name width puts the vertical rules of successive parts under each other, and `numbers`
 * takes the width left over.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginTop: getRealSize(12) },
  name: { width: getRealSize(100), fontSize: getRealSize(24), lineHeight: getRealSize(32), color: TextColor.MAIN_TEXT },
  rule: {
    width: 1,
    height: getRealSize(48),
    marginHorizontal: getRealSize(12),
    backgroundColor: ViewColor.BORDER_COLOR,
  },
  numbers: { flex: 1 },
  end: { alignItems: 'flex-end', gap: getRealSize(6), marginLeft: getRealSize(12) },
  quantity: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  muted: { color: TextColor.REMARK_TEXT_LIGHT },
});
