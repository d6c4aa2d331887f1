import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleInquiryItem } from '#/features/order-services/settle/settleRecords';
import type { BuyerRemark } from '#/features/order-services/settle/settleRequests';
import { inquiryIdOf } from '#/features/settlement/inquiryFacts';
import { ViewColor } from '#/theme/palette';
import { InquiryOrderPrice } from './InquiryOrderPrice';
import { RemarkToStore } from './RemarkToStore';

type Props = {
  inquiryItem: SettleInquiryItem;
  storeId: string;
  remark: string;
  onBuyerRemarkChange: (remark: BuyerRemark) => void;
};

/** Below the parts of an inquiry: what the buyer tells the store about them, and what they come to. */
export const InquiryEnd = ({ inquiryItem, storeId, remark, onBuyerRemarkChange }: Props) => {
  const inquiryId = inquiryIdOf(inquiryItem);
  return (
    <View style={styles.end}>
      <RemarkToStore
        value={remark}
        onChange={(typed) => {
          if (storeId && inquiryId) onBuyerRemarkChange({ storeId, inquiryId, remark: typed });
        }}
      />
      <InquiryOrderPrice
        {...inquiryItem}
        isLandedPrice={inquiryItem.productItems.every(({ priceType }) => priceType === 'WHOLE_PRICE')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  end: { paddingHorizontal: getRealSize(20), backgroundColor: ViewColor.ZU_WHITE },
});
