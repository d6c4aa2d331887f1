/*
 * Draws the card on which the buyer chooses reductions for the whole order, with a row each for
 * discount card, coupon and coins. Nothing is stored here: the boxes take their check from the
 * props, and a press hands the opposite value to a callback, so the caller has to bring back new
 * settlement data. The coupon row stands even without a coupon, and its link opens the coupon page
 * with the same list the row was picked from.
 */
import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents } from '#/core/format/money';
import { Navigation } from '#/core/navigation/Navigation';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import type { SettleData } from '#/features/order-services/settle/settleView';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { CheckBox } from '#/ui/fields/CheckBox';
import { Text } from '#/ui/text/Text';
import { couponTitle, shownCoupon } from './couponTitle';

/**
 * `promotionActivities` has to be an array, though it may be empty; its first entry is the one
 * drawn as the discount card. The card's title names an amount just while it is selected: with
 * `discountAmount` 5 it ends in `YUAN` and 5, and with none in `YUAN` and 0.
 */
type Props = Pick<SettleData, 'promotionActivities' | 'settlePlatCoupon' | 'settleGoldCoin'> & {
  /**
   * Gets the state that is wanted, the opposite of `card.selected`, not the present one.
   */
  changeDiscountCard: (selected: boolean) => void;
  /**
   * A coupon without `selected` counts as not chosen, so pressing it sends true. The id falls back
   * to an empty string when the coupon has none.
   */
  changeCouponsUse: (selected: boolean, couponId: string) => void;
  /**
   * Tells only whether coins are to be used; no number of coins is sent.
   */
  changeGoldCoin: (selected: boolean) => void;
};

/** What the platform takes off the whole order: by card, by coupon, by coins. */
export const DiscountsComponent = ({
  promotionActivities: [card],
  settlePlatCoupon,
  settleGoldCoin,
  changeDiscountCard,
  changeCouponsUse,
  changeGoldCoin,
}: Props) => {
  // A settlement without platform coupons gives an empty list, for which the row says that no
  // coupon is used.
  const coupons = settlePlatCoupon?.coupons ?? [];
  // This may be a coupon that is merely available. The coupon page then gets an empty
  // `selectedId`, so that an offer isn't taken there for a choice.
  const coupon = shownCoupon(coupons);
  // The defaults also cover a settlement without coin data. `deductedMax` has none because it
  // isn't printed: it decides, in cents, whether the coin row appears, while `deductedAmount` is
  // the figure shown in it.
  const { selected: usesCoins = false, deductedMax, deductedAmount = 0, goldCoinAccount = 0 } = settleGoldCoin ?? {};
  return (
    <View style={styles.card}>
      {card ? (
        <View style={styles.row}>
          <Text style={styles.label}>{'折  扣  卡 :'}</Text>
          <CheckBox
            isChecked={card.selected}
            title={`严选折扣卡优惠${card.selected ? `${YUAN}${card.discountAmount ?? 0}` : ''}`}
            titleStyle={styles.title}
            onCheck={() => changeDiscountCard(!card.selected)}
          />
        </View>
      ) : null}
      <View style={styles.row}>
        <Text style={styles.label}>{'优  惠  券 :'}</Text>
        {coupon ? (
          <CheckBox
            isChecked={coupon.selected ?? false}
            title={couponTitle(coupon)}
            titleStyle={styles.title}
            onCheck={() => changeCouponsUse(!coupon.selected, coupon.id ?? '')}
            containerStyle={styles.choice}
          />
        ) : (
          <Text style={[styles.title, styles.choice]}>未使用优惠券</Text>
        )}
        <Touchable
          hitSlop={{ top: 12, bottom: 12, left: 12, right: 12 }}
          onPress={() =>
            Navigation.navigate(ExtraRouteNames.NewOrderCoupons, {
              coupons,
              selectedId: coupon?.selected ? coupon.id : '',
            })
          }
        >
          <Text style={styles.change}>更换</Text>
        </Touchable>
      </View>
      {toCents(deductedMax) !== 0 ? (
        <View style={styles.row}>
          <Text style={styles.label}>栩岚金币 :</Text>
          <CheckBox
            isChecked={usesCoins}
            onCheck={() => changeGoldCoin(!usesCoins)}
            titleElement={
              <Text style={styles.title}>
                抵扣{deductedAmount}元
                <Text style={styles.note}>{` (您有${goldCoinAccount}个${usesCoins ? ',每个可以抵1元' : ''})`}</Text>
              </Text>
            }
            containerStyle={styles.choice}
          />
        </View>
      ) : null}
    </View>
  );
};

/**
 * The fixed label width lets the rows' choices start at the same place. `choice` takes the spare
 * width, which keeps the link for changing the coupon at the right end.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: getRealSize(20),
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(8),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16), minHeight: getRealSize(76) },
  label: { width: getRealSize(130), fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  choice: { flex: 1 },
  title: { flexShrink: 1, marginLeft: getRealSize(10), fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  note: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  change: { fontSize: getRealSize(26), color: TextColor.ZU_BLUE },
});
