/*
 * Draws a single row in which the user sees, and by a press changes, how the freight is paid. It
 * keeps no state: the parent passes in the coupon's kind and decides in onPress what a press
 * opens. Just one of three texts stands before the arrow. A non-empty logisticsCouponType comes
 * first, even when isFree is true; without it, isFree picks between the plain note that nothing
 * can be used and the red offer.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { OrderColor, TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';

type Props = {
  /** The store has no coupon that could be used. */
  isFree: boolean;
  /** The kind of the chosen coupon; empty when none is. */
  logisticsCouponType: string;
  /**
   * Runs in all three cases, also when isFree is true, so the handler has to cope with a store
   * that has nothing to choose.
   */
  onPress: () => void;
};

/** Which coupon pays the freight of a store's goods. */
export const NewFreeShippingItem = ({ isFree, logisticsCouponType, onPress }: Props) => (
  <View style={styles.row}>
    <Text style={styles.title}>运费优惠</Text>
    <Touchable onPress={onPress} style={styles.choice}>
      {logisticsCouponType ? (
        <Text numberOfLines={1} style={[styles.text, styles.chosen]}>
          {logisticsCouponType}
        </Text>
      ) : null}
      {!logisticsCouponType && isFree ? <Text style={styles.text}>暂无可用券</Text> : null}
      {logisticsCouponType || isFree ? null : <Text style={[styles.text, styles.offer]}>用劵省运费</Text>}
      <IconFont name="arrow-right" size={getRealSize(24)} color={TextColor.REMARK_TEXT_DARK} />
    </Touchable>
  </View>
);

/**
 * In a style array the later entry wins, so chosen and offer must stay behind text to replace its
 * colour. The flexShrink on choice and chosen lets a long coupon name be cut to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: getRealSize(20),
    marginHorizontal: getRealSize(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: OrderColor.LINE_GRAY,
  },
  title: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    flexShrink: 1,
    gap: getRealSize(8),
    minWidth: 150,
    height: getRealSize(76),
  },
  text: { fontSize: getRealSize(26), color: TextColor.BLACK_19 },
  chosen: { flexShrink: 1, color: TextColor.RED_E51E1E },
  offer: {
    paddingHorizontal: getRealSize(12),
    borderRadius: getRealSize(8),
    fontSize: getRealSize(22),
    lineHeight: getRealSize(36),
    color: TextColor.TITLE_WHITE,
    backgroundColor: TextColor.RED_E51E1E,
  },
});
