/*
 * Lets the user pick at most one coupon for a store's freight and sends the result out as a device
 * event. The route's params are read once and give the coupons and the one in use; from then on
 * the choice lives in chosenId, where an empty string means none. Presses on the cards only change
 * that state. Nothing leaves the screen until save, which emits the change and then goes back.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { flag, listOf, or, paramsOf, type Read, record, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { OrderColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { BottomBar } from '#/ui/page/BottomBar';
import { List } from '#/ui/page/List';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { type LogisticsCouponChange, logisticsCoupon } from './couponRecords';
import { NewLogisticsCouponCard } from './NewLogisticsCouponCard';

const readParams = paramsOf({
  /** The settlement, not the mall. */
  isFromInquiryCart: or(flag, false),
  /** The store whose goods travel. */
  validItem: record({
    storeId: text,
    storeLogisticCoupons: or(listOf(logisticsCoupon), []),
    selectedLogisticCoupons: logisticsCoupon,
  }),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    NewLogisticsCouponList: Read<typeof readParams>;
  }
}

/** Where the coupon that pays a store's freight is chosen. */
export const NewLogisticsCouponListScreen = ({ navigation }: ScreenProps) => {
  // The initializer runs on the first render only, so params that change later have no effect on
  // an open screen.
  const [{ isFromInquiryCart, validItem }] = useState(() => readParams(navigation.state.params));
  // Without a validItem the list is empty: the empty state shows and the save button stays
  // disabled.
  const { storeId = '', storeLogisticCoupons: coupons = [], selectedLogisticCoupons } = validItem ?? {};
  // Kept beside chosenId so that save can tell a coupon given up from one that was never there.
  const openingId = selectedLogisticCoupons?.logisticsCouponId ?? '';
  const [chosenId, setChosenId] = useState(openingId);
  const canSave = coupons.some(({ available }) => available);

  // Emits even when the choice is unchanged, so a listener must accept the same coupon again.
  const save = () => {
    // With FC1 at the start and nothing chosen now, this is true and FC1 itself is sent as the
    // coupon given up. With nothing at the start either, it is false and the find below yields the
    // empty object.
    const isCancelCoupon = openingId !== '' && chosenId === '';
    const told = isCancelCoupon ? openingId : chosenId;
    const change: LogisticsCouponChange = {
      selectedCoupon: coupons.find(({ logisticsCouponId }) => logisticsCouponId === told) ?? {},
      storeId,
      isCancelCoupon,
    };
    emitDeviceEvent(
      isFromInquiryCart ? DeviceEventName.UPDATE_SETTLE_LOGISTICS_COUPON : DeviceEventName.UPDATE_MALL_LOGISTICS_COUPON,
      change,
    );
    navigation.goBack();
  };

  // A coupon counts as used elsewhere only if it is selected and names a store other than this
  // one; this store's own coupon stays free to press. Pressing the chosen card again clears the
  // choice.
  return (
    <SafeAreaContainer>
      <AndroidStatusBar />
      <ZuNavigation navigation={navigation} navigationTitle="运费券" />
      {coupons.length > 0 ? (
        <List
          data={coupons}
          keyExtractor={({ logisticsCouponId }) => logisticsCouponId}
          renderItem={({ item }) => (
            <NewLogisticsCouponCard
              logisticsCouponItem={item}
              isChosen={item.logisticsCouponId === chosenId}
              isDisabled={!item.available}
              isUsed={item.selected === true && Boolean(item.storeId) && item.storeId !== storeId}
              onSelect={(id) => setChosenId(id === chosenId ? '' : id)}
            />
          )}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      ) : (
        <ZuEmptyV2 title="暂无可用运费券" />
      )}
      <BottomBar style={styles.foot}>
        <ZuButton
          text="保存"
          disabled={!canSave}
          linearColors={canSave ? [] : OrderColor.LOGISTICS_COUPON_BTN}
          onPress={save}
        />
      </BottomBar>
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.04)' },
  content: { paddingBottom: getRealSize(30) },
  foot: { alignItems: 'center', paddingVertical: getRealSize(12) },
});
