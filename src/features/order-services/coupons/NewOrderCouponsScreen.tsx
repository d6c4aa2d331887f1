/*
 * Lets the user pick one platform coupon for the order, or none, and emits an event only when the
 * saved choice differs from the one in use. The params give the list and selectedId, the coupon in
 * use; chosenId holds the choice while the screen is open. Leaving without saving changes nothing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { listOf, or, paramsOf, type Read, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { BottomBar } from '#/ui/page/BottomBar';
import { List } from '#/ui/page/List';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { ZuEmpty } from '#/ui/states/ZuEmpty';
import { platformCoupon } from './couponRecords';
import { NewCouponListItem } from './NewCouponListItem';

const readParams = paramsOf({
  coupons: or(listOf(platformCoupon), []),
  /** The coupon that the order uses now. */
  selectedId: or(text, ''),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    NewOrderCoupons: Read<typeof readParams>;
  }
}

/** Where the platform's coupon for an order is chosen. */
export const NewOrderCouponsScreen = ({ navigation }: ScreenProps) => {
  const [{ coupons, selectedId }] = useState(() => readParams(navigation.state.params));
  // Starts from the selected flag in the list, not from selectedId. The caller has to keep the two
  // in step, or a save without any press would count as a change.
  const [chosenId, setChosenId] = useState(() => coupons.find(({ selected }) => selected)?.id ?? '');

  const onSetCoupon = () => {
    if (chosenId !== selectedId) {
      // Going from PC1 to PC2 sends only PC2 as selected, with no separate event for PC1. Going
      // from PC1 to none sends PC1 with selected false, because an empty id would not say which
      // coupon to drop.
      const change = chosenId ? { selected: true, couponId: chosenId } : { selected: false, couponId: selectedId };
      emitDeviceEvent(DeviceEventName.UPDATE_NEW_ORDER_COUPON, change);
    }
    navigation.goBack();
  };

  // The selected flag from the params is overridden by chosenId, so the marks follow the presses.
  // The Boolean test keeps a coupon with an empty id from looking chosen while chosenId is empty
  // too. If no coupon is available, the bar with the save button is left out.
  return (
    <SafeAreaContainer>
      <AndroidStatusBar />
      <ZuNavigation navigation={navigation} navigationTitle="优惠券" />
      {coupons.length > 0 ? (
        <List
          data={coupons}
          keyExtractor={({ id }, index) => id ?? `${index}`}
          renderItem={({ item }) => (
            <NewCouponListItem
              data={{ ...item, selected: Boolean(item.id) && item.id === chosenId }}
              onSelected={(id) => setChosenId(id === chosenId ? '' : id)}
            />
          )}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      ) : (
        <ZuEmpty emptyText="暂无优惠券" />
      )}
      {coupons.some(({ available }) => available) ? (
        <BottomBar style={styles.foot}>
          <ZuButton text="保存" shadow onPress={onSetCoupon} />
        </BottomBar>
      ) : null}
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: '#f2f2f2' },
  content: { paddingBottom: getRealSize(30) },
  foot: { alignItems: 'center', paddingVertical: getRealSize(12) },
});
