/*
 * Shows what a store's coupon saves and opens a sheet for changing it. The coupons and their
 * selected flags belong to the parent: a press closes the sheet and reports the wish, and the hint
 * changes only when new storeCoupons arrive.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toCents, toYuan } from '#/core/format/money';
import { StoreHint } from '#/features/order-services/StoreHint';
import { TextColor } from '#/theme/palette';
import { useVisible } from '#/ui/dialogs/useVisible';
import { Text } from '#/ui/text/Text';
import { CouponItem } from './CouponItem';
import type { StoreCoupon } from './couponRecords';
import { ZuDialog } from './ZuDialog';

type Props = {
  storeCoupons: StoreCoupon[];
  /** The user wants a coupon to be used, or no longer. */
  onChangeStoreCoupon: (selected: boolean, couponId: string) => void;
};

/** Which coupon an order at a store uses, and the sheet in which another one is chosen. */
export const SupplierCouponsHint = ({ storeCoupons, onChangeStoreCoupon }: Props) => {
  const [isShown, sheet] = useVisible();
  // Stands after the hook, since hooks must run on every render. An empty list, or one in which
  // each coupon has available false, shows nothing.
  if (!storeCoupons.some(({ available }) => available !== false)) return null;

  const chosen = storeCoupons.find(({ selected }) => selected);
  // An amount of 12.5 is shown as 12.50; a missing or zero one ends in a plain 0.
  const saved = toYuan(toCents(chosen?.actualCouponAmount));
  // Reports the opposite of the current flag, so pressing the coupon in use, A, calls back with
  // false and A.
  const handleChangeSupplierCoupons = ({ available, selected, id = '' }: StoreCoupon) => {
    if (!available) return;
    sheet.hide();
    onChangeStoreCoupon(!selected, id);
  };

  return (
    <>
      <StoreHint tag="商家券" link="查看" onPress={sheet.show}>
        {chosen ? (
          <Text>
            已优惠<Text style={styles.saved}>¥{saved ? saved.toFixed(2) : 0}</Text>元
          </Text>
        ) : (
          '未使用'
        )}
      </StoreHint>
      <ZuDialog title="优惠券" visible={isShown} onDismiss={sheet.hide} scrollStyle={styles.coupons}>
        {storeCoupons.map((coupon) => (
          <CouponItem
            key={coupon.id}
            couponItem={coupon}
            isGetButtonVisible={false}
            onSelectConfirmPress={handleChangeSupplierCoupons}
          />
        ))}
      </ZuDialog>
    </>
  );
};

const styles = StyleSheet.create({
  saved: { color: TextColor.RAD_TEXT },
  coupons: { minHeight: getRealSize(350), maxHeight: getRealSize(1050) },
});
