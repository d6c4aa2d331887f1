/*
 * Draws one coupon as a wide card: a picture behind everything, the amount and conditions on the
 * left, a press area on the right. Who gives the coupon picks the picture, label and colours,
 * while the coupon's type picks how the amount is written. Whether it still can be taken decides
 * if the press area reacts. The component requests nothing itself; a press goes to the callback
 * that the parent passes in.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { isOfPlatform, isUnacquired } from '#/features/order-services/coupons/CouponItem';
import { validity } from '#/features/order-services/coupons/couponDates';
import { PlatformCouponType, type StoreCoupon } from '#/features/order-services/coupons/couponRecords';
import { OrderColor, TextColor } from '#/theme/palette';
import { HotSaleImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';
import * as uncalled from '#/uncalled/theme/pictures';

const givers = {
  platform: {
    // A getter reads the picture on access, so when the card renders, not when this module loads.
    get picture() {
      return uncalled.HotSaleImage.couponBg;
    },
    label: ' 栩岚优惠券',
    color: TextColor.RAD_TEXT,
    price: TextColor.RED_TEXT,
    button: ['#F86A0F', '#F42D2B'],
  },
  store: {
    get picture() {
      return uncalled.HotSaleImage.couponMerchatBg;
    },
    label: ' 商家优惠券',
    color: TextColor.COLOR_0078D6,
    price: TextColor.COLOR_0078D6,
    button: ['#5CB6FA', OrderColor.BLUE],
  },
};

/** This kind can be received again every day. */
const DAILY = 'EVERYDAY_USER_DEFINED';

type Props = { couponItem: StoreCoupon; getShopCoupon?: () => void };

/** A coupon that is offered to the user, as a wide card. */
export const ReceiveCoupon = ({ couponItem, getShopCoupon }: Props) => {
  const { couponType, couponAmount, requireOrderAmount, beginDate, endDate, acquireMode } = couponItem;
  const { picture, label, color, price, button } = givers[isOfPlatform(couponItem) ? 'platform' : 'store'];
  // Both parts must hold: a coupon that was already acquired locks the button, unless its mode is
  // the daily one, which stays pressable after being taken.
  const isReceived = !isUnacquired(couponItem) && acquireMode !== DAILY;
  // Shared by both amount branches below. A coupon type that matches neither shows no amount and
  // no label, just the two lines with conditions.
  const labelText = <Text style={[styles.label, { color }]}>{label}</Text>;
  return (
    <View style={styles.card}>
      <Image source={picture} resizeMode="stretch" style={styles.picture} />
      <View style={styles.texts}>
        {couponType === PlatformCouponType.DISCOUNT ? (
          <Text style={[styles.amount, { color }]}>
            {couponAmount}
            <Text style={styles.label}>折</Text>
            {labelText}
          </Text>
        ) : null}
        {couponType === PlatformCouponType.REACH_AMOUNT_REDUCE ? (
          <Text>
            <ZuPrice price={couponAmount} color={price} leftSize={54} rightSize={30} rmbSize={30} />
            {labelText}
          </Text>
        ) : null}
        <Text style={[styles.text, { color }]}>订单金额满{requireOrderAmount}元可使用</Text>
        <Text style={[styles.text, { color }]}>有效期{validity(beginDate, endDate)}</Text>
      </View>
      <Touchable disabled={isReceived} onPress={isReceived ? undefined : getShopCoupon} style={styles.control}>
        <Gradient colors={button} style={styles.button}>
          <Text style={styles.buttonText}>立即领取</Text>
        </Gradient>
        {isReceived ? <Image source={HotSaleImage.couponReceived} style={styles.received} /> : null}
      </Touchable>
    </View>
  );
};

/**
 * Has to stay above the style sheet, which reads it while the module loads. It is also the width
 * of the press area, which makes that area a square.
 */
const HEIGHT = getRealSize(167);
/**
 * Card and background picture share this width. In unscaled numbers the press area takes 167 of
 * the 694, which leaves 527 for the texts, their left padding of 28 included.
 */
const WIDTH = getRealSize(694);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignSelf: 'center', width: WIDTH, height: HEIGHT },
  picture: { position: 'absolute', width: WIDTH, height: HEIGHT },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: getRealSize(28) },
  amount: { fontSize: getRealSize(54), fontWeight: 'bold' },
  label: { fontSize: getRealSize(30), fontWeight: 'bold' },
  text: { fontSize: getRealSize(22), lineHeight: getRealSize(32) },
  control: { alignItems: 'flex-end', justifyContent: 'center', width: HEIGHT, height: HEIGHT },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(166),
    height: getRealSize(62),
    borderTopLeftRadius: getRealSize(100),
    borderBottomLeftRadius: getRealSize(100),
  },
  buttonText: { fontSize: getRealSize(26), color: TextColor.TITLE_WHITE },
  received: { position: 'absolute', right: 0, bottom: 0, width: getRealSize(130), height: getRealSize(132) },
});
