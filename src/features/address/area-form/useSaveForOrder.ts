import { useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { needsData } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleSubmitError, sayRefusal } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { createSaver } from '#/features/address/createSaver';
import type { PostalAddress } from '#/services/PostalAddress';
import { type Entered, toTypedAddress } from './areaForm';

/** What the list hears of an address that was saved. */
export type SavedForOrder = {
  /** The id that a changed address had before. */
  formerId?: string | undefined;
  address: PostalAddress;
};

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    /** Nothing when it can't be known whether it was saved. */
    [DeviceEventName.ADD_OR_EDIT_ADDRESS]: SavedForOrder | undefined;
  }
}

/** Saves an address, tells the list that opened the form, and goes back. */
export const useSaveForOrder = (former: PostalAddress | undefined, navigation: Pick<NavigationProp, 'goBack'>) => {
  const [save] = useState(() => createSaver(needsData));
  const action = former ? '更新地址' : '创建地址';
  return useSubmit(
    async (entered: Entered) => {
      const address = toTypedAddress(entered);
      const answer = await save({ id: former?.id, address });
      const { data } = answer;
      if (answer.errorCode !== ErrorCode.SUCCESS || !data) {
        sayRefusal(answer, `${action}失败`);
        return false;
      }
      Toast.info(`${action}成功`);
      const saved: SavedForOrder = {
        formerId: former?.id,
        address: { ...former, ...address, id: data.addressId || former?.id || '' },
      };
      emitDeviceEvent(DeviceEventName.ADD_OR_EDIT_ADDRESS, saved);
      navigation.goBack();
      return true;
    },
    {
      onFailure: (failure) => {
        handleSubmitError(failure, () => Toast.info(`${action}失败`));
        // It may have been saved all the same, under another id.
        emitDeviceEvent(DeviceEventName.ADD_OR_EDIT_ADDRESS);
      },
    },
  );
};
