import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { noNote, type ProductNote, type ProductNotes } from './settle/productNotes';

type LineProps = {
  product: SettleProductItem;
  note: ProductNote;
  isMuted: boolean;
  /** What stands at the end of a part's line. */
  renderEnd: (product: SettleProductItem, note: ProductNote) => ReactNode;
};

const Line = ({ product, note, isMuted, renderEnd }: LineProps) => (
  <View style={styles.line}>
    <Text numberOfLines={2} style={[styles.name, isMuted ? styles.muted : null]}>
      {note.userNeedName || (isMuted ? '' : '--')}
    </Text>
    {renderEnd(product, note)}
  </View>
);

type Props = Pick<LineProps, 'renderEnd'> & { products: SettleProductItem[]; notes: ProductNotes; isMuted?: boolean };

const SHOWN = 2;

/** The parts of an inquiry in short: what was asked for, the first two of many. */
export const FoldedProducts = ({ products, notes, isMuted = false, renderEnd }: Props) => (
  <View style={styles.lines}>
    {products.slice(0, SHOWN).map((product, index) => (
      <Line
        key={product.settleItemId || index}
        product={product}
        note={notes.get(product.productId ?? '') ?? noNote}
        isMuted={isMuted}
        renderEnd={renderEnd}
      />
    ))}
    {products.length > SHOWN ? <Text style={styles.more}>......</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  lines: { paddingVertical: getRealSize(12) },
  line: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: getRealSize(20),
    paddingVertical: getRealSize(10),
  },
  name: {
    flex: 1,
    fontSize: getRealSize(26),
    fontWeight: 'bold',
    lineHeight: getRealSize(36),
    color: TextColor.MAIN_TEXT,
  },
  muted: { fontWeight: 'normal', color: TextColor.REMARK_TEXT_LIGHT },
  more: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_LIGHT },
});
