import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { flag, or, paramsOf, type Read, text } from '#/core/format/readers';
import type { toSavedContact } from '#/features/address/contact';
import { sendToSettlement } from '#/features/address/sendToSettlement';
import { saveLocation } from '#/services/deliveryLocation';
import { type PostalAddress, postalAddress } from '#/services/PostalAddress';
import type { Thunk } from '#/store/AppStore';
import { setSelectedAddressId } from '#/store/actions';
import { updateLocation } from '#/store/mallHome';
import { getOrUpdateAddress } from '#/store/userActions';
import { type Place, toLocation, toSavedPlace, wholePlace } from './place';

export const readParams = paramsOf({
  /** The address to change; without it a new one is entered. */
  addressDetail: postalAddress,
  /** The settlement: the address is where its goods go. */
  isFromOrderSettle: or(flag, false),
  /** The list has this address selected. */
  isSelectedAddress: or(flag, false),
  isFromSettings: or(flag, false),
  /** "complete": a page of the host, which `isFrom` names. */
  action: or(text, ''),
  isFrom: or(text, ''),
  isFromAiChat: or(flag, false),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    LocateAndUpdateAddress: Read<typeof readParams>;
  }
}

/** Who opened the form, which says whom a saved address concerns. */
export type OpenedBy = Omit<ReturnType<typeof readParams>, 'addressDetail'>;

type Edited = {
  former: PostalAddress;
  /** A changed address may have got a new id. */
  id: string;
  contact: ReturnType<typeof toSavedContact> & { houseNumber: string };
  place: Place;
};

/** What the list hears of its selected address when that was changed: all of it, since the list may not load. */
export type SavedSelection = Omit<PostalAddress, 'id'> & { addressId: string };

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    [DeviceEventName.SET_SELECTED_ADDRESS]: SavedSelection;
  }
}

const toSelection = ({ former, id, contact, place }: Edited): SavedSelection => ({
  ...toLocation(place),
  ...contact,
  address: toSavedPlace(place).address,
  addressId: id,
  contactNumber: contact.cellphone,
  actualAddress: wholePlace(place) + contact.houseNumber,
  isComplete: place.isComplete,
  isDefaultAddress: former.isDefaultAddress,
});

const tellHost = ({ isFrom }: OpenedBy, { id: addressId, contact, place }: Edited, location: { addressId: string }) => {
  if (isFrom !== 'inquiry') {
    SharedEmitter.emit(ZuEventName.UPDATE_ADDRESS, location);
    return;
  }
  SharedEmitter.emit(ZuEventName.UPDATE_INQUIRY_ADDRESS, {
    addressId,
    contactName: contact.receiverName,
    contactNumber: contact.cellphone,
    actualAddress: wholePlace(place),
    isComplete: place.isComplete,
  });
};

/** Tells whoever uses a changed address of it. */
export const tellOfEdited =
  (openedBy: OpenedBy, edited: Edited): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { former, id, contact, place } = edited;
    const location = { ...toLocation(place), ...contact, addressId: id };
    if (getState().mallHome.location?.addressId === former.id) {
      dispatch(updateLocation(location));
      saveLocation(JSON.stringify(location));
    }
    if (openedBy.action === 'complete') {
      tellHost(openedBy, edited, location);
    } else if (openedBy.isFromOrderSettle) {
      const { addressList } = await dispatch(getOrUpdateAddress());
      dispatch(setSelectedAddressId(id));
      // The id alone says where the goods go: they must not go to the former address because a list did not load.
      const address = addressList.find((known) => known.id === id) ?? { id };
      sendToSettlement(address, true);
    } else {
      if (openedBy.isSelectedAddress && !openedBy.isFromSettings) {
        emitDeviceEvent(DeviceEventName.SET_SELECTED_ADDRESS, toSelection(edited));
      }
      emitDeviceEvent(DeviceEventName.SET_REFRESH_ADDRESS);
    }
  };

export const tellOfCreated = ({ isFromAiChat }: OpenedBy) => {
  emitDeviceEvent(DeviceEventName.SET_REFRESH_ADDRESS);
  if (isFromAiChat) emitDeviceEvent(DeviceEventName.ADD_ADDRESS_AICHAT);
};
