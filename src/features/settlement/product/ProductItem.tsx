/*
 * Lays out one part of an order from top to bottom: the buyer's wording and the shipping place,
 * the part itself, quality against prices, services against discounts, then hints and remarks.
 * `product` carries the offer and `note` the details around it, and most blocks are passed to
 * smaller components that decide for themselves whether to show. When the store has a promotion, a
 * dot and a dashed line are drawn to the left of the content; the lines of neighbouring items form
 * one stroke that ends at the last dot.
 */
import { StyleSheet, View } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import { BusinessGroupType } from '#/features/order-services/settle/settleTypes';
import type { ProductNote } from '#/features/settlement/settle/productNotes';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { KitTips } from './KitTips';
import { KitTipsIconView } from './KitTipsIconView';
import { RnCustomerServiceLabel } from './nativeViews';
import { OverInsuredHint } from './OverInsuredHint';
import { PartLine } from './PartLine';
import { ProductDiscounts } from './ProductDiscounts';
import { ProductPrices } from './ProductPrices';
import { QualityBox } from './QualityBox';
import { RepeatPartsTips } from './RepeatPartsTips';
import { SellerRemark } from './SellerRemark';
import { ZuDashLine } from './ZuDashLine';

type Props = {
  product: SettleProductItem;
  /**
   * Has to be the note of the same product: the two are read side by side, and nothing here
   * matches them.
   */
  note: ProductNote;
  /** A dashed line joins the parts that share a promotion of their store. */
  hasStoreActivity?: boolean;
  /**
   * Ends the dashed line at the dot instead of the item's lower edge. It has no effect without
   * `hasStoreActivity`.
   */
  isLastOfGroup?: boolean;
};

/**
 * Accepts null and undefined entries, which count as not shown.
 */
const isShown = (policy: unknown) => Boolean((policy as { isShow?: unknown } | null)?.isShow);

/** From where a part ships, and in how many days if it has to be fetched first. */
const placeOf = ({ facilityName = '' }: SettleProductItem, { productType, arrivalTime }: ProductNote) =>
  productType === 'DISPATCH_GOODS' && Number(arrivalTime) ? `${facilityName}: 调${arrivalTime}天发货` : facilityName;

/** One ordered part: what was asked for, what is offered for it, and on what terms. */
export const ProductItem = ({ product, note, hasStoreActivity = false, isLastOfGroup = false }: Props) => {
  const { productId = '', freePost, qualityName = '', adjustments } = product;
  // Must be an array, since `some` is called on it. One shown policy is enough to draw the service
  // label, which then gets the whole list, hidden entries included.
  const { newAfterSalePolicy } = note;
  // Kit details are ignored unless the note marks the part as a kit.
  const suite = note.isSuite ? note.suiteDetailInfo : undefined;
  // May be missing though `suite` is there: the kit badge is then drawn without a kind, and
  // `KitTips` is left out.
  const kit = suite?.suiteDetail;
  // Only Y counts. Free postage alone also brings up the service label, even when no policy is
  // shown.
  const isFreePost = freePost === 'Y';

  // For the place, DISPATCH_GOODS with an `arrivalTime` of 3 from warehouse W reads W: 调3天发货; a
  // time that is 0, missing or not a number leaves just W. The dashed line comes first among the
  // children so that the dot, drawn later, lies over it.
  return (
    <View>
      {hasStoreActivity ? (
        <View style={styles.join}>
          <ZuDashLine height={isLastOfGroup ? DOT_AT : '100%'} lineColor={ACTIVITY} />
        </View>
      ) : null}
      <View style={styles.head}>
        {hasStoreActivity ? <View style={styles.dot} /> : null}
        <Text numberOfLines={2} style={styles.need}>
          {note.userNeedName || '--'}
        </Text>
        <Text style={styles.place}>{placeOf(product, note)}</Text>
      </View>
      <PartLine product={product} note={note} />
      <View style={styles.sides}>
        <View style={styles.quality}>
          <QualityBox product={product} />
          {suite ? <KitTipsIconView suiteTypeCode={kit?.suiteTypeCode} suiteTypeName={kit?.suiteTypeName} /> : null}
        </View>
        <ProductPrices product={product} trialAdjustment={note.trialAdjustment} />
      </View>
      <OverInsuredHint partsBrandQuality={qualityName} />
      <View style={styles.sides}>
        <View style={styles.services}>
          {isFreePost || newAfterSalePolicy.some(isShown) ? (
            <RnCustomerServiceLabel
              serviceLabelData={{
                serviceLabel: newAfterSalePolicy,
                freePost: { isFreePost, freePostText: '包邮' },
                extra: { productId, businessGroup: BusinessGroupType.INQUIRY },
                status: '1',
              }}
            />
          ) : null}
        </View>
        <ProductDiscounts adjustments={adjustments} />
      </View>
      {kit ? <KitTips kit={kit} /> : null}
      {note.isRepeated ? <RepeatPartsTips /> : null}
      <SellerRemark {...note} />
      <View style={styles.rule} />
    </View>
  );
};

/**
 * Shared by line and dot, so that they look like one drawing.
 */
const ACTIVITY = '#FC6405';
/**
 * How far left of the content the dot begins. The surrounding box needs that much room there.
 */
const MARGIN = getRealDP(26);
/**
 * This and `DOT_AT` must stand before `styles`, which computes with them while the module loads.
 */
const DOT = getRealSize(12);
/** How far down the last part's dot stands. */
const DOT_AT = getRealSize(40);

/**
 * Before scaling, the dot covers 34 to 46 from the top, centred on 40. That is the middle of the
 * first text line: 20 of padding plus half of the line height of 40. A change to either has to be
 * carried over to `DOT_AT`. Sideways, `join` starts half a dot in from the dot's left edge, at its
 * centre.
 */
const styles = StyleSheet.create({
  join: { position: 'absolute', top: 0, bottom: 0, left: DOT / 2 - MARGIN },
  head: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: getRealSize(20) },
  dot: {
    position: 'absolute',
    top: DOT_AT - DOT / 2,
    left: -MARGIN,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: ACTIVITY,
  },
  need: {
    flex: 1,
    fontSize: getRealSize(28),
    fontWeight: '500',
    lineHeight: getRealSize(40),
    color: TextColor.MAIN_TEXT,
  },
  place: {
    maxWidth: '50%',
    marginLeft: getRealSize(16),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(40),
    textAlign: 'right',
    color: TextColor.REMARK_TEXT_DARK,
  },
  sides: { flexDirection: 'row', alignItems: 'flex-start', marginTop: getRealSize(12), gap: getRealSize(16) },
  quality: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: getRealSize(8) },
  services: { flex: 1 },
  rule: { height: StyleSheet.hairlineWidth, marginTop: getRealSize(20), backgroundColor: ViewColor.BORDER_COLOR },
});
