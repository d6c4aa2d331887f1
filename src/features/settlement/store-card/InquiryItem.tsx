import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatCurrency } from '#/core/format/numbers';
import type { InvoiceChange } from '#/features/order-services/settle/settleEntries';
import type { SettleInquiryItem } from '#/features/order-services/settle/settleRecords';
import { FoldedProducts } from '#/features/settlement/FoldedProducts';
import { carInfoOf, inquiryIdOf } from '#/features/settlement/inquiryFacts';
import type { ProductNotes } from '#/features/settlement/settle/productNotes';
import { ViewColor } from '#/theme/palette';
import { CashLabel } from '#/ui/text/CashLabel';
import { Text } from '#/ui/text/Text';
import { InquiryHeader } from './InquiryHeader';

type Props = {
  inquiryItem: SettleInquiryItem;
  storeId: string;
  orderNo: number;
  channalName: string;
  isExpand: boolean;
  notes: ProductNotes;
  onChangeInvoice: (change: InvoiceChange) => void;
};

/** Which inquiry is ordered from here on, and its parts in short as long as they are folded. */
export const InquiryItem = ({
  inquiryItem,
  storeId,
  orderNo,
  channalName,
  isExpand,
  notes,
  onChangeInvoice,
}: Props) => {
  const { productItems, needInvoice, itemInvoice } = inquiryItem;
  const inquiryId = inquiryIdOf(inquiryItem);
  return (
    <View style={styles.inquiry}>
      <InquiryHeader
        orderNo={orderNo}
        inquiryId={inquiryId}
        channalName={channalName}
        carInfo={carInfoOf(inquiryItem, notes)}
        needInvoice={needInvoice}
        itemInvoice={itemInvoice}
        onChangeInvoice={(wanted) => onChangeInvoice({ storeId, inquiryId, needInvoice: wanted })}
      />
      {isExpand ? null : (
        <FoldedProducts
          products={productItems}
          notes={notes}
          renderEnd={({ buyerSettlePrice = 0 }, { trialAdjustment }) => (
            <View style={styles.end}>
              <Text style={styles.price}>
                {YUAN}
                {formatCurrency(buyerSettlePrice)}
              </Text>
              <CashLabel title="现付再减" amount={trialAdjustment} />
            </View>
          )}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  inquiry: { paddingHorizontal: getRealSize(20), backgroundColor: ViewColor.ZU_WHITE },
  end: { alignItems: 'flex-end', gap: getRealSize(6) },
  price: { fontSize: getRealSize(26), lineHeight: getRealSize(36), color: ViewColor.BRAND },
});
