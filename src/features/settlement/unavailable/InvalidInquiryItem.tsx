/*
 * Shows the head of an inquiry with unavailable parts: its number, its car and a reason. While
 * folded, it adds the parts in short, each with a reason of its own. Once expanded, just the head
 * is left here, and the parts in full are not drawn by this component. The same status field feeds
 * both kinds of reason, through reasonFor with 'inquiry' or 'product'.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleInquiryItem } from '#/features/order-services/settle/settleRecords';
import { FoldedProducts } from '#/features/settlement/FoldedProducts';
import { carInfoOf, inquiryIdOf } from '#/features/settlement/inquiryFacts';
import { OrderBadge } from '#/features/settlement/OrderBadge';
import type { ProductNotes } from '#/features/settlement/settle/productNotes';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { Reason } from './Reason';
import { reasonFor } from './statusCodes';

type Props = { inquiryItem: SettleInquiryItem; orderNo: number; isExpand: boolean; notes: ProductNotes };

/** An inquiry of which parts can't be ordered any more, and these in short as long as they are folded. */
export const InvalidInquiryItem = ({ inquiryItem, orderNo, isExpand, notes }: Props) => {
  // The first part's status stands for the whole inquiry in the head. An empty list is allowed:
  // the lookup then passes undefined to reasonFor.
  const { productItems } = inquiryItem;
  return (
    <View style={styles.inquiry}>
      <View style={styles.head}>
        <OrderBadge orderNo={orderNo} isMuted />
        <View style={styles.lines}>
          <Text style={styles.text}>询价单：{inquiryIdOf(inquiryItem) || '--'}</Text>
          <Text numberOfLines={1} style={styles.text}>
            车 型：{carInfoOf(inquiryItem, notes)}
          </Text>
        </View>
        <Reason text={reasonFor('inquiry', productItems[0]?.status)} />
      </View>
      {isExpand ? null : (
        <FoldedProducts
          products={productItems}
          notes={notes}
          isMuted
          renderEnd={({ status }) => <Reason text={reasonFor('product', status)} />}
        />
      )}
    </View>
  );
};

/**
 * `lines` takes the width that badge and reason leave, so a long car name is cut to one line and
 * doesn't push the reason out.
 */
const styles = StyleSheet.create({
  inquiry: { paddingHorizontal: getRealSize(20), backgroundColor: ViewColor.ZU_WHITE },
  head: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16), paddingTop: getRealSize(20) },
  lines: { flex: 1, gap: getRealSize(6) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_LIGHT },
});
