/*
 * Stacks the store's bar, its invoice hint and its coupons into the upper end of a card. The label
 * feeds the first two, and the coupons come from the group.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { SupplierCouponsHint } from '#/features/order-services/coupons/SupplierCouponsHint';
import type { StoreLabel } from '#/features/order-services/settle/settleService';
import type { SettleGroup } from '#/features/order-services/settle/settleView';
import { ViewColor } from '#/theme/palette';
import { InvoiceInfo } from './InvoiceInfo';
import { StoreTopBar } from './StoreTopBar';

type Props = {
  group: SettleGroup;
  label: StoreLabel | undefined;
  /**
   * SupplierCouponsHint reports just the selection and the coupon; the store's id is put in
   * between here, so that the receiver knows whose coupon changed. A group without an id passes
   * ''.
   */
  onChangeStoreCoupon: (selected: boolean, storeId: string, couponId: string) => void;
};

/** The head of what is ordered at one store: who sells, and what can be saved there. */
export const ValidStoreItem = ({ group, label, onChangeStoreCoupon }: Props) => {
  const { storeId = '', storeName = '', storeCoupons } = group;
  return (
    <View style={styles.head}>
      <StoreTopBar storeName={storeName} label={label} />
      <InvoiceInfo label={label} />
      <SupplierCouponsHint
        storeCoupons={storeCoupons}
        onChangeStoreCoupon={(selected, couponId) => onChangeStoreCoupon(selected, storeId, couponId)}
      />
    </View>
  );
};

const ROUNDING = getRealSize(16);

/**
 * Rounded at the top alone, with the same radius that StoreEnd uses at the bottom. The clipping is
 * needed because the bar's background picture would otherwise cover the corners.
 */
const styles = StyleSheet.create({
  head: {
    marginTop: getRealSize(20),
    borderTopLeftRadius: ROUNDING,
    borderTopRightRadius: ROUNDING,
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
});
