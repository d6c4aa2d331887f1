import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { SupplierCouponsHint } from '#/features/order-services/coupons/SupplierCouponsHint';
import type { InvoiceChange } from '#/features/order-services/settle/settleEntries';
import type { BuyerRemark } from '#/features/order-services/settle/settleRequests';
import type { StoreLabel } from '#/features/order-services/settle/settleService';
import type { SettleGroup } from '#/features/order-services/settle/settleView';
import { ExpandOrderButton } from '#/features/settlement/ExpandOrderButton';
import { inquiryIdOf } from '#/features/settlement/inquiryFacts';
import type { ProductNotes } from '#/features/settlement/settle/productNotes';
import { ViewColor } from '#/theme/palette';
import { CollectionHint, OVERLAP } from './CollectionHint';
import { InquiryItem } from './InquiryItem';
import { InvoiceInfo } from './InvoiceInfo';
import { type LogisticsProps, StoreLogistics } from './StoreLogistics';
import { StoreTopBar } from './StoreTopBar';

type Props = LogisticsProps & {
  group: SettleGroup;
  label: StoreLabel | undefined;
  /** How many inquiries are ordered at the stores above. */
  validOrderNo: number;
  channalName: string;
  notes: ProductNotes;
  /** What the buyer tells this store, by inquiry. */
  remarks: Partial<Record<string, string>>;
  rowKey: string;
  isExpand: boolean;
  onExpandChange: (rowKey: string) => void;
  onChangeStoreCoupon: (selected: boolean, storeId: string, couponId: string) => void;
  onChangeInvoice: (change: InvoiceChange) => void;
  onBuyerRemarkChange: (remark: BuyerRemark) => void;
};

/** All that is ordered at one store, and on what terms. */
export const ValidStoreItem = ({
  group,
  label,
  validOrderNo,
  channalName,
  notes,
  remarks,
  rowKey,
  isExpand,
  onExpandChange,
  onChangeStoreCoupon,
  onChangeInvoice,
  onBuyerRemarkChange,
  ...logistics
}: Props) => {
  const { storeId = '', storeName = '', storeCoupons, inquiryItems, storeFacilityInfo } = group;
  return (
    <View style={styles.store}>
      <View style={styles.card}>
        <StoreTopBar storeName={storeName} label={label} />
        <InvoiceInfo label={label} />
        <SupplierCouponsHint
          storeCoupons={storeCoupons}
          onChangeStoreCoupon={(selected, couponId) => onChangeStoreCoupon(selected, storeId, couponId)}
        />
        {inquiryItems.map((inquiryItem, index) => (
          <InquiryItem
            key={inquiryItem.inquiryId || index}
            inquiryItem={inquiryItem}
            storeId={storeId}
            orderNo={validOrderNo + index + 1}
            channalName={channalName}
            isExpand={isExpand}
            notes={notes}
            remark={remarks[inquiryIdOf(inquiryItem)] ?? ''}
            onChangeInvoice={onChangeInvoice}
            onBuyerRemarkChange={onBuyerRemarkChange}
          />
        ))}
        <ExpandOrderButton isExpand={isExpand} onChange={() => onExpandChange(rowKey)} />
        {storeFacilityInfo?.facilityId ? <CollectionHint facility={storeFacilityInfo} /> : null}
      </View>
      <View style={storeFacilityInfo?.facilityId ? styles.overHint : styles.below}>
        <StoreLogistics group={group} {...logistics} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  store: { marginTop: getRealSize(20) },
  card: { borderRadius: getRealSize(16), backgroundColor: ViewColor.ZU_WHITE, overflow: 'hidden' },
  below: { marginTop: getRealSize(10) },
  overHint: { marginTop: -OVERLAP },
});
