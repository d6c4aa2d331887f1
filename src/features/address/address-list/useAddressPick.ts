import { useRef, useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import type { PostalAddress } from '#/services/PostalAddress';
import { useAppDispatch, useAppSelector } from '#/store/AppStore';
import { setSelectedAddressId } from '#/store/actions';
import { isForInquiry, isForOrder, type OpenedBy, sendToSettlement, takerFor } from './openers';

/** Without its county nothing can be delivered to an address. */
export const isDeliverable = ({ countyGeoName }: PostalAddress) => Boolean(countyGeoName);

/**
 * The choice of an address for whoever opened the list. Goods go only where the user has chosen: an address that is
 * alone or was just saved is taken by itself, and one that an earlier order used is not sent for this one.
 */
export const useAddressPick = (openedBy: OpenedBy, navigation: Pick<NavigationProp, 'goBack'>) => {
  const { fromOrderConfirm, fromOrderSettle, fromPreOrderConfirm, addressId, supplierNumber } = openedBy;
  const dispatch = useAppDispatch();
  const addressList = useAppSelector(({ user }) => user.addressList);
  const lastSelectedId = useAppSelector(({ user }) => user.selectedAddressId);
  const [selectedId, setSelectedId] = useState(addressId);
  /** The selected address was changed; it is taken under this id once the list has it. */
  const savedId = useRef<string>(undefined);
  /** For the settlement, which learns of it when the user goes back. */
  const taken = useRef<{ address: { id: string }; isUpdate: boolean }>(undefined);
  const take = takerFor(openedBy);

  useDeviceEvent<{ addressId?: string } | undefined>(
    DeviceEventName.SET_SELECTED_ADDRESS,
    (saved) => {
      if (!saved?.addressId) return;
      savedId.current = saved.addressId;
      taken.current = { address: { id: saved.addressId }, isUpdate: true };
    },
    { heardBy: 'newest' },
  );

  /** Takes what needs no choice: the address that was just saved, or the only one there is. */
  const takeByItself = (loaded: PostalAddress[]) => {
    const [only] = loaded.length === 1 && !isForInquiry(openedBy) ? loaded.filter(isDeliverable) : [];
    const address = savedId.current ? loaded.find(({ id }) => id === savedId.current) : only;
    if (!address) return;
    const isUpdate = savedId.current !== undefined || address.id !== addressId || taken.current?.isUpdate === true;
    savedId.current = undefined;
    taken.current = { address, isUpdate };
    setSelectedId(address.id);
    dispatch(setSelectedAddressId(address.id));
    if (fromPreOrderConfirm) SharedEmitter.emit(ZuEventName.CHANGE_ORDER_ADDRESS, address);
    if (take) dispatch(take({ address, isOther: false, supplierNumber }));
  };

  const takeForOrder = (address: PostalAddress) => {
    const isOther = address.id !== selectedId;
    if (isOther) dispatch(setSelectedAddressId(address.id));
    navigation.goBack();
    if (!isOther) sendToSettlement(address, taken.current?.isUpdate ?? false);
    else if (fromOrderConfirm || fromOrderSettle) sendToSettlement(address, true);
    if (isOther && fromPreOrderConfirm) SharedEmitter.emit(ZuEventName.CHANGE_ORDER_ADDRESS, address);
  };

  const { submit: choose } = useSubmit(
    async (address: PostalAddress) => {
      if (!isDeliverable(address)) {
        Toast.info('请完善收货地址');
        return false;
      }
      if (isForOrder(openedBy) && !isForInquiry(openedBy)) {
        takeForOrder(address);
        return true;
      }
      if (!take) return false;
      const isOther = address.id !== selectedId;
      setSelectedId(address.id);
      if (isOther || openedBy.fromScreen === 'tyreProductListPageNative') {
        await dispatch(take({ address, isOther, supplierNumber }));
      }
      navigation.goBack();
      return true;
    },
    { overlay: false },
  );

  /** Goes back, and tells the settlement what was taken. */
  const goBack = () => {
    navigation.goBack();
    if (!fromOrderConfirm) return;
    if (taken.current) {
      sendToSettlement(taken.current.address, taken.current.isUpdate);
      return;
    }
    // The last selection may be that of an earlier order.
    if (addressId && addressId !== lastSelectedId) return;
    const last = addressList.find(({ id }) => id === lastSelectedId);
    if (last) sendToSettlement(last, false);
  };

  return { selectedId, takeByItself, choose, goBack };
};
