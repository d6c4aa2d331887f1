import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatCurrency } from '#/core/format/numbers';
import type { InvoiceChange } from '#/features/order-services/settle/settleEntries';
import type { SettleInquiryItem } from '#/features/order-services/settle/settleRecords';
import type { BuyerRemark } from '#/features/order-services/settle/settleRequests';
import { FoldedProducts } from '#/features/settlement/FoldedProducts';
import { carInfoOf, inquiryIdOf } from '#/features/settlement/inquiryFacts';
import type { ProductNotes } from '#/features/settlement/settle/productNotes';
import { ViewColor } from '#/theme/palette';
import { CashLabel } from '#/ui/text/CashLabel';
import { Text } from '#/ui/text/Text';
import { ExpandProductItems } from './ExpandProductItems';
import { InquiryHeader } from './InquiryHeader';
import { InquiryOrderPrice } from './InquiryOrderPrice';
import { RemarkToStore } from './RemarkToStore';

type Props = {
  inquiryItem: SettleInquiryItem;
  storeId: string;
  orderNo: number;
  channalName: string;
  isExpand: boolean;
  notes: ProductNotes;
  remark: string;
  onChangeInvoice: (change: InvoiceChange) => void;
  onBuyerRemarkChange: (remark: BuyerRemark) => void;
};

/** What is ordered of one inquiry at one store. */
export const InquiryItem = ({
  inquiryItem,
  storeId,
  orderNo,
  channalName,
  isExpand,
  notes,
  remark,
  onChangeInvoice,
  onBuyerRemarkChange,
}: Props) => {
  const { productItems, activityProductItems, needInvoice, itemInvoice } = inquiryItem;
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
      {isExpand ? (
        activityProductItems.map((activityItem, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a promotion has no id, and its parts come with each answer
          <ExpandProductItems key={index} activityItem={activityItem} notes={notes} />
        ))
      ) : (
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
      <RemarkToStore
        value={remark}
        onChange={(typed) => {
          if (storeId && inquiryId) onBuyerRemarkChange({ storeId, inquiryId, remark: typed });
        }}
      />
      <InquiryOrderPrice
        {...inquiryItem}
        isLandedPrice={productItems.every(({ priceType }) => priceType === 'WHOLE_PRICE')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  inquiry: { paddingHorizontal: getRealSize(20) },
  end: { alignItems: 'flex-end', gap: getRealSize(6) },
  price: { fontSize: getRealSize(26), lineHeight: getRealSize(36), color: ViewColor.BRAND },
});
