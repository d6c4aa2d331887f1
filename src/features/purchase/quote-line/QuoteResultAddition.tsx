import { StyleSheet, View } from 'react-native';
import { getRealDP } from '#/core/device/size';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import { BusinessGroupType } from '#/features/order-services/settle/settleTypes';
import { RnCustomerServiceLabel } from '#/features/settlement/product/nativeViews';

type Props = {
  data: Pick<PurchaseQuoteLine, 'quoteId' | 'afterSalePolicys' | 'newAfterSalePolicy'>;
  isFreePost?: boolean;
  storePackageInfo: string;
};

/** How the platform writes that there is nothing to say. */
const NOTHING = ['', '-1'];

/** What the seller promises: returns, warranty, free postage. */
export const QuoteResultAddition = ({
  data: { quoteId, afterSalePolicys, newAfterSalePolicy = [] },
  isFreePost = false,
  storePackageInfo,
}: Props) => (
  <View style={styles.row}>
    <RnCustomerServiceLabel
      serviceLabelData={{
        serviceLabel: afterSalePolicys ?? newAfterSalePolicy,
        freePost: {
          isFreePost: isFreePost && !NOTHING.includes(storePackageInfo),
          freePostText: storePackageInfo,
        },
        extra: { productId: quoteId, businessGroup: BusinessGroupType.INQUIRY },
      }}
    />
  </View>
);

const styles = StyleSheet.create({ row: { marginTop: getRealDP(21) } });
