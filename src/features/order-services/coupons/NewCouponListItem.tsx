import { Image, StyleSheet, View } from 'react-native';
import { getRealDP } from '#/core/device/size';
import { IconColor, TextColor, ViewColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { validity } from './couponDates';
import { type PlatformCoupon, PlatformCouponStatus, PlatformCouponType } from './couponRecords';
import { parsePayments } from './parsePayments';

const Stamp = ({ coupon: { status, available } }: { coupon: PlatformCoupon }) => {
  if (status === PlatformCouponStatus.TOEXPIRE) {
    return <Image source={OrderImage.overdueSoon} resizeMode="stretch" style={[styles.stamp, styles.soon]} />;
  }
  if (available) return null;
  if (status === PlatformCouponStatus.EXPIRED) return <Image source={OrderImage.outDateIcon} style={styles.stamp} />;
  return status === PlatformCouponStatus.USED ? <Image source={OrderImage.hasUseIcon} style={styles.stamp} /> : null;
};

type Props = { data: PlatformCoupon; onSelected: (id: string) => void };

/** A coupon of the platform, to use for a whole order. */
export const NewCouponListItem = ({ data, onSelected }: Props) => {
  const { id = '', available = false, selected = false, couponAmount, reason } = data;
  return (
    <Touchable
      isPreventDouble={false}
      activeOpacity={1}
      accessibilityRole="checkbox"
      aria-checked={selected}
      aria-disabled={!available}
      onPress={() => {
        if (available) onSelected(id);
      }}
      style={styles.item}
    >
      <View style={styles.card}>
        <View style={styles.face}>
          <Image
            source={available ? OrderImage.couponHighlightBg : OrderImage.couponNormalBg}
            resizeMode="stretch"
            style={styles.facePicture}
          />
          {data.couponType === PlatformCouponType.DISCOUNT ? (
            <Text style={styles.discount}>{couponAmount}折</Text>
          ) : (
            <Text numberOfLines={1} style={[styles.amount, { fontSize: amountSize(String(couponAmount).length) }]}>
              <Text style={styles.yuan}>¥</Text>
              {couponAmount}
            </Text>
          )}
          <Text style={styles.condition}>满¥{data.requirementAmount}使用</Text>
        </View>
        <View style={styles.content}>
          <Stamp coupon={data} />
          <View style={styles.nameLine}>
            <Text style={styles.tag}>栩岚券</Text>
            <Text numberOfLines={1} style={styles.name}>
              {data.name}
            </Text>
          </View>
          <Text style={styles.text}>有效期:{validity(data.validityBeginDate, data.validityEndDate)}</Text>
          <Text numberOfLines={1} style={styles.text}>
            适用平台:{data.availableChannel}
          </Text>
          <Text numberOfLines={1} style={styles.kinds}>
            {parsePayments(data.payment)} {data.orderTypeInfo}
          </Text>
          {available ? (
            <View style={styles.mark}>
              <IconFont
                name={selected ? 'circle-check' : 'circle'}
                size={20}
                color={selected ? IconColor.CIRCLE_CHECK : '#9a9ca5'}
              />
            </View>
          ) : null}
        </View>
        <Image source={OrderImage.listRound} style={[styles.notch, styles.upperNotch]} />
        <Image source={OrderImage.listRound} style={[styles.notch, styles.lowerNotch]} />
      </View>
      {reason ? (
        <View style={styles.reason}>
          <IconFont name="delta-warn" size={getRealDP(36)} color={TextColor.YELLOW_TEXT} />
          <Text style={styles.reasonText}>{reason}</Text>
        </View>
      ) : null}
    </Touchable>
  );
};

/** An amount is never cut: the longer it is, the smaller. */
const amountSize = (length: number) => getRealDP(Math.min(106, 370 / length));

const FACE = getRealDP(300);
const NOTCH = getRealDP(22);

const styles = StyleSheet.create({
  item: { marginTop: getRealDP(30), marginHorizontal: getRealDP(30) },
  card: { flexDirection: 'row', borderWidth: 1, borderColor: '#ededef', backgroundColor: ViewColor.ZU_WHITE },
  face: { alignItems: 'center', justifyContent: 'center', width: FACE, height: FACE },
  facePicture: { position: 'absolute', width: FACE, height: FACE },
  discount: { fontSize: getRealDP(55), fontWeight: '500', color: TextColor.TITLE_WHITE },
  amount: { lineHeight: getRealDP(130), fontWeight: '500', color: TextColor.TITLE_WHITE },
  yuan: { fontSize: getRealDP(55) },
  condition: { fontSize: getRealDP(32), color: TextColor.TITLE_WHITE },
  content: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: getRealDP(30) },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: getRealDP(16), paddingRight: getRealDP(90) },
  tag: {
    paddingHorizontal: getRealDP(10),
    borderRadius: getRealDP(5),
    fontSize: getRealDP(26),
    lineHeight: getRealDP(40),
    color: TextColor.TITLE_WHITE,
    backgroundColor: '#6bbce3',
  },
  name: { flexShrink: 1, fontSize: getRealDP(35), color: '#686868' },
  text: { fontSize: getRealDP(30), color: '#a8a8a8' },
  kinds: { fontSize: getRealDP(32), color: '#a8a8a8' },
  stamp: { position: 'absolute', top: 0, right: 0, width: getRealDP(192), height: getRealDP(192) },
  soon: { width: getRealDP(140), height: getRealDP(110) },
  mark: { position: 'absolute', top: getRealDP(112), right: getRealDP(35), backgroundColor: ViewColor.ZU_WHITE },
  notch: { position: 'absolute', left: FACE - NOTCH / 2, width: NOTCH, height: NOTCH },
  upperNotch: { top: -NOTCH / 2 },
  lowerNotch: { bottom: -NOTCH / 2 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: getRealDP(12), minHeight: getRealDP(48) },
  reasonText: { flexShrink: 1, fontSize: getRealDP(32), color: TextColor.YELLOW_TEXT },
});
