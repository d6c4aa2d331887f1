import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { toCents, toYuan } from '#/core/format/money';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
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
  if (!storeCoupons.some(({ available }) => available !== false)) return null;

  const chosen = storeCoupons.find(({ selected }) => selected);
  const saved = toYuan(toCents(chosen?.actualCouponAmount));
  const handleChangeSupplierCoupons = ({ available, selected, id = '' }: StoreCoupon) => {
    if (!available) return;
    sheet.hide();
    onChangeStoreCoupon(!selected, id);
  };

  return (
    <>
      <Touchable onPress={sheet.show} style={styles.row}>
        <Text style={styles.tag}>商家券</Text>
        <Text style={styles.text}>
          {chosen ? (
            <>
              已优惠<Text style={styles.saved}>¥{saved ? saved.toFixed(2) : 0}</Text>元
            </>
          ) : (
            '未使用'
          )}
        </Text>
        <Text style={styles.look}>查看</Text>
      </Touchable>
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    minHeight: getRealSize(76),
    paddingHorizontal: getRealSize(20),
  },
  tag: {
    minWidth: getRealSize(72),
    height: getRealSize(36),
    paddingHorizontal: getRealSize(6),
    borderWidth: 1,
    borderColor: TextColor.RAD_TEXT,
    borderRadius: getRealSize(8),
    fontSize: getRealSize(22),
    lineHeight: getRealSize(32),
    textAlign: 'center',
    color: TextColor.RAD_TEXT,
  },
  text: { flex: 1, fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  saved: { color: TextColor.RAD_TEXT },
  look: { fontSize: getRealSize(26), color: '#1e9be2' },
  coupons: { minHeight: getRealSize(350), maxHeight: getRealSize(1050) },
});
