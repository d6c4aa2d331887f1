/*
 * Draws one freight coupon as a card and reports a press on it by the coupon's id. The list that
 * owns the card decides which coupon is chosen and which can't be used; the card itself only
 * remembers whether its conditions are unfolded. From the status and the three flags it derives
 * the stamp, the radio picture, the colours and what a press does. These are separate decisions,
 * so a change to one flag's meaning has to be followed through each of them.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { useVisible } from '#/ui/dialogs/useVisible';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';
import { validity } from './couponDates';
import { ELogisticsCouponType, type LogisticsCoupon } from './couponRecords';

/**
 * These are compared with a coupon's status; it says how far the coupon is in its life, not what
 * kind it is.
 */
const { USED, EXPIRED, NOTSTARTED, TOEXPIRE, UNUSED } = ELogisticsCouponType;
/**
 * A status outside this list, or none, turns the card grey. The type is string[] so that includes
 * accepts the status as the plain text that the record holds.
 */
const open: string[] = [UNUSED, TOEXPIRE, NOTSTARTED];

/**
 * Gives the source and style that are spread into the stamp's Image, or undefined when the coupon
 * gets no stamp, as for UNUSED, an unknown status or a missing one. It reads styles, which are
 * declared further down; that works because it runs only while a card renders, after the module
 * has loaded.
 */
const stampOf = (status = '') => {
  if (status === EXPIRED) return { source: OrderImage.outDateIcon, style: styles.stamp };
  if (status === USED) return { source: OrderImage.hasUseIcon, style: styles.stamp };
  // The pictures have two shapes: the first two stamps are 100 by 85, this one and the next 126 by
  // 73. A new status needs the style that fits its picture, since the styles fix both width and
  // height.
  if (status === TOEXPIRE) return { source: OrderImage.overdueSoon, style: styles.wideStamp };
  return status === NOTSTARTED ? { source: OrderImage.unStart, style: styles.wideStamp } : undefined;
};

/**
 * The three flags are independent and may be true together, so the code below has to rank them.
 */
type Props = {
  logisticsCouponItem: LogisticsCoupon;
  isChosen: boolean;
  /** It can't be used for these goods. */
  isDisabled: boolean;
  /** Another store's goods use it. */
  isUsed: boolean;
  /**
   * Called with the id for a coupon that is neither disabled nor used elsewhere, also when it is
   * chosen already; the owner then decides whether that press takes the choice back.
   */
  onSelect: (id: string) => void;
};

/**
 * The order of the tests is the rule. A coupon in use at another store looks disabled even if
 * isChosen is true, while a chosen coupon keeps its selected circle even if isDisabled is true.
 * With isUsed false, isChosen false and isDisabled true the last line gives the disabled circle.
 */
const radioOf = ({ isChosen, isDisabled, isUsed }: Props) => {
  if (isUsed) return OrderImage.circleDisabledIcon;
  if (isChosen) return OrderImage.circleSelectedIcon;
  return isDisabled ? OrderImage.circleDisabledIcon : OrderImage.circleDefaultIcon;
};

/** A freight coupon, with its conditions on a second press. */
export const NewLogisticsCouponCard = (props: Props) => {
  // The props stay whole as well, because radioOf takes them all.
  const { logisticsCouponItem, isChosen, isDisabled, isUsed, onSelect } = props;
  const { logisticsCouponId, couponTypeName, status, effectiveBeginStamp, effectiveEndStamp, tipMsg } =
    logisticsCouponItem;
  // Each card has its own switch, so several cards can be unfolded at once.
  const [isShowInfoed, details] = useVisible();
  // Here isUsed has no say: an UNUSED coupon that another store holds keeps its coloured face and
  // only its texts fade. An EXPIRED one is grey even when isDisabled is false.
  const isColoured = !isDisabled && open.includes(status ?? '');
  const stamp = stampOf(status);
  // React Native skips null in a style array, so a card that isn't faded keeps the colours of its
  // base styles. The entry has to come last to override them.
  const faded = isUsed ? styles.faded : null;

  // The card reports itself as disabled only through aria-disabled, since its press must still
  // arrive: on a coupon that can't be chosen it folds the conditions in or out instead of
  // selecting. The reason panel doesn't depend on that switch and shows as soon as the coupon is
  // disabled and has a tipMsg.
  return (
    <View style={styles.item}>
      <View style={styles.card}>
        <Image source={OrderImage.couponWhiteBg} resizeMode="stretch" style={styles.cardPicture} />
        <View style={styles.face}>
          <Image
            source={isColoured ? OrderImage.couponVelkBgIcon : OrderImage.couponGrayBgIcon}
            resizeMode="stretch"
            style={styles.facePicture}
          />
          <Text style={styles.free}>免邮</Text>
          <Text numberOfLines={2} style={styles.kind}>
            {couponTypeName}
          </Text>
        </View>
        <Touchable
          isPreventDouble={false}
          activeOpacity={1}
          accessibilityRole="radio"
          aria-checked={isChosen}
          aria-disabled={isDisabled || isUsed}
          onPress={() => (isDisabled || isUsed ? details.toggle() : onSelect(logisticsCouponId))}
          style={styles.content}
        >
          {stamp ? <Image {...stamp} /> : null}
          <View style={styles.nameLine}>
            <Gradient
              colors={isColoured ? [TextColor.PINK_TEXT, '#F7283E'] : ['#C7C7C7', '#C7C7C7']}
              style={styles.tag}
            >
              <Text style={styles.tagText}>栩岚券</Text>
            </Gradient>
            <Text numberOfLines={1} style={[styles.name, faded]}>
              {couponTypeName}
            </Text>
          </View>
          <Text style={[styles.text, faded]}>有效期: {validity(effectiveBeginStamp, effectiveEndStamp)}</Text>
          <Image source={radioOf(props)} style={styles.radio} />
          <View>
            <Image source={OrderImage.dashLine} resizeMode="stretch" style={styles.dash} />
            <Touchable isPreventDouble={false} onPress={details.toggle} style={styles.more}>
              <Text style={[styles.text, faded]}>查看详情</Text>
              <View style={styles.badge}>
                <Image source={OrderImage.arrowTop} style={[styles.arrow, isShowInfoed ? null : styles.down]} />
              </View>
            </Touchable>
          </View>
        </Touchable>
      </View>
      {isShowInfoed ? (
        <View style={styles.panel}>
          {['不限品类', '不限平台', '仅限鸥跃物流使用'].map((line) => (
            <Text key={line} style={styles.condition}>
              {line}
            </Text>
          ))}
        </View>
      ) : null}
      {isDisabled && tipMsg ? (
        <View style={[styles.panel, styles.reason]}>
          <Image source={CommonImage.realNameTip} style={styles.warning} />
          <Text numberOfLines={4} style={styles.reasonText}>
            不可用原因：{tipMsg}
          </Text>
        </View>
      ) : null}
    </View>
  );
};

/**
 * Shared by the card and the picture behind it, which is positioned absolutely and so doesn't take
 * its height from the content.
 */
const HEIGHT = getRealSize(217);
/**
 * The coloured face, its background picture and the height of the text beside it all use this
 * size. Centred in the card's 217, a height of 197 leaves about 10 above and below.
 */
const FACE = { width: getRealSize(220), height: getRealSize(197) };
/**
 * The badge is round because its radius is half of this side: 26 gives 13 before scaling.
 */
const ARROW = getRealSize(26);

/**
 * The panel's negative top margin pulls it 12 up under the card's lower edge, and its top padding
 * of 24 brings the text back below that edge; change the two together. The nameLine keeps 70 free
 * at its right, where the stamp sits in the corner.
 */
const styles = StyleSheet.create({
  item: { marginTop: getRealSize(6), marginHorizontal: getRealSize(20) },
  card: { flexDirection: 'row', alignItems: 'center', height: HEIGHT },
  cardPicture: { position: 'absolute', width: '100%', height: HEIGHT },
  face: { ...FACE, alignItems: 'center', justifyContent: 'center', marginLeft: getRealSize(10) },
  facePicture: { position: 'absolute', ...FACE },
  free: { fontSize: getRealSize(56), fontWeight: '500', color: TextColor.TITLE_WHITE },
  kind: {
    paddingHorizontal: getRealSize(10),
    fontSize: getRealSize(22),
    textAlign: 'center',
    color: TextColor.TITLE_WHITE,
  },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    height: FACE.height,
    paddingTop: getRealSize(20),
    paddingLeft: getRealSize(20),
    paddingRight: getRealSize(18),
  },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(10), paddingRight: getRealSize(70) },
  tag: { paddingHorizontal: getRealSize(8), borderRadius: getRealSize(6) },
  tagText: { fontSize: getRealSize(20), lineHeight: getRealSize(30), color: TextColor.TITLE_WHITE },
  name: { flexShrink: 1, fontSize: getRealSize(28), fontWeight: '500', color: '#181818' },
  text: { fontSize: getRealSize(22), color: TextColor.REMARK_TEXT_DARK },
  faded: { color: TextColor.REMARK_TEXT_LIGHT },
  stamp: { position: 'absolute', top: 0, right: 0, width: getRealSize(100), height: getRealSize(85) },
  wideStamp: { position: 'absolute', top: 0, right: 0, width: getRealSize(126), height: getRealSize(73) },
  radio: {
    position: 'absolute',
    top: getRealSize(72),
    right: getRealSize(18),
    width: getRealSize(28),
    height: getRealSize(28),
  },
  dash: { width: '100%', height: 1 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: getRealSize(56) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ARROW,
    height: ARROW,
    borderRadius: ARROW / 2,
    backgroundColor: '#dadada',
  },
  arrow: { width: getRealSize(14), height: getRealSize(10), tintColor: TextColor.TITLE_WHITE },
  down: { transform: [{ rotate: '180deg' }] },
  panel: {
    gap: getRealSize(6),
    marginTop: -getRealSize(12),
    paddingHorizontal: getRealSize(28),
    paddingTop: getRealSize(24),
    paddingBottom: getRealSize(16),
    borderBottomLeftRadius: getRealSize(16),
    borderBottomRightRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  condition: { fontSize: getRealSize(22), color: '#989898' },
  reason: { flexDirection: 'row', alignItems: 'flex-start' },
  warning: { width: getRealSize(26), height: getRealSize(26), marginTop: getRealSize(4) },
  reasonText: { flex: 1, fontSize: getRealSize(22), lineHeight: getRealSize(32), color: TextColor.ORANGE_DEEP_TEXT },
});
