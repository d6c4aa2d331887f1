import { useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2, handleSubmitError } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { type Contact, toSaved, toSavedContact } from '#/features/address/contact';
import { createSaver } from '#/features/address/createSaver';
import type { PostalAddress } from '#/services/PostalAddress';
import { useAppDispatch, useAppSelector } from '#/store/AppStore';
import { type Place, toSavedPlace } from './place';
import { type OpenedBy, tellOfCreated, tellOfEdited } from './tellOfSaved';

export type Entered = { contact: Contact; houseNumber: string; place: Place };

type Options = {
  /** The address that is changed; absent for a new one. */
  former: PostalAddress | undefined;
  openedBy: OpenedBy;
  navigation: Pick<NavigationProp, 'goBack'>;
  /** Gives the place as it can be saved, or nothing when it can't and the user has been told. */
  prepare: (place: Place) => Promise<Place | undefined>;
};

/** Saves an address, tells whoever uses it, and goes back. */
export const useSaveAddress = ({ former, openedBy, navigation, prepare }: Options) => {
  const dispatch = useAppDispatch();
  const defaultAddressId = useAppSelector(({ user }) => user.defaultAddressId);
  const [save] = useState(() => createSaver());
  const failed = former ? '修改失败' : '保存失败';

  return useSubmit(
    async ({ contact: entered, houseNumber, place: picked }: Entered) => {
      const place = await prepare(picked);
      if (!place) return false;
      const contact = { ...toSavedContact(entered), houseNumber: toSaved(houseNumber) };
      const answer = await save({
        id: former?.id,
        address: {
          ...toSavedPlace(place),
          ...contact,
          // A change of the text must not take away that goods go here by default.
          isDefault: former?.isDefaultAddress ?? former?.id === defaultAddressId,
          source: 'APP',
        },
      });
      const { errorCode, data, message } = answer;
      if (errorCode !== ErrorCode.SUCCESS) {
        handleHttpErrorV2(answer, message ? undefined : () => Toast.fail(failed));
        return false;
      }
      if (former) await dispatch(tellOfEdited(openedBy, { former, id: data?.addressId || former.id, contact, place }));
      else tellOfCreated(openedBy);
      navigation.goBack();
      if (openedBy.action !== 'complete' || !former) Toast.success((former && data?.message) || '保存成功');
      return true;
    },
    {
      onFailure: (failure) => {
        handleSubmitError(failure, () => Toast.fail(failed));
        // It may have been saved all the same, under another id.
        emitDeviceEvent(DeviceEventName.SET_REFRESH_ADDRESS);
      },
    },
  );
};
