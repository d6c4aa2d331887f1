import { useEffect, useEffectEvent, useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { isEmpty } from '#/core/format/values';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError, handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { deleteAddressListById } from '#/services/addressService';
import type { PostalAddress } from '#/services/PostalAddress';
import { useAppDispatch, useAppSelector } from '#/store/AppStore';
import { getECUserInfo, getOrUpdateAddress, setDefaultAddress } from '#/store/userActions';

const sayNotLoaded = () => Toast.fail('获取地址列表失败！');
const sayNotDeleted = () => Toast.fail('删除失败');

/** The user's addresses, and what is done with them. `onLoaded` hears of each list that has come. */
export const useAddressList = (onLoaded?: (addresses: PostalAddress[]) => void) => {
  const dispatch = useAppDispatch();
  const defaultAddressId = useAppSelector(({ user }) => user.defaultAddressId);
  const mallAddressId = useAppSelector(({ mallHome }) => mallHome.location?.addressId);
  const [activity, setActivity] = useState<'idle' | 'loading' | 'refreshing' | 'failed'>('loading');

  const loadList = async () => {
    const { isLoaded, addressList } = await dispatch(getOrUpdateAddress());
    setActivity(isLoaded ? 'idle' : 'failed');
    return isLoaded ? addressList : undefined;
  };
  const loadWhile = async (shown: 'loading' | 'refreshing') => {
    setActivity(shown);
    if (isEmpty(await dispatch(getECUserInfo()))) {
      setActivity('failed');
      sayNotLoaded();
      return;
    }
    const loaded = await loadList();
    if (loaded) onLoaded?.(loaded);
  };
  const load = () => loadWhile('loading');
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
  }, []);
  useDeviceEvent(DeviceEventName.SET_REFRESH_ADDRESS, load);

  const { submit: remove } = useSubmit(
    async (id: string) => {
      const answer = await deleteAddressListById(id);
      const isDeleted = answer.errorCode === ErrorCode.SUCCESS && Boolean(answer.data);
      const left = await loadList();
      // After a try whose answer was lost there is nothing left to delete.
      const isGone = left?.every((address) => address.id !== id);
      if (!isDeleted && !isGone) {
        handleHttpErrorV2(answer, answer.message ? undefined : sayNotDeleted);
        return;
      }
      if (id === mallAddressId) emitDeviceEvent(DeviceEventName.HOME_LOCATION);
      Toast.success('已删除');
    },
    { staysOpen: true, onFailure: (failure) => handleHttpError(failure, sayNotDeleted) },
  );

  const { submit: makeDefault } = useSubmit(
    async (id: string) => {
      if (id === defaultAddressId) return;
      await dispatch(setDefaultAddress({ id, isNeedToast: true }));
      // The addresses are the same as before: they stay on show if they don't load.
      dispatch(getOrUpdateAddress());
    },
    { staysOpen: true, overlay: false },
  );

  return { activity, load, refresh: () => loadWhile('refreshing'), remove, makeDefault, defaultAddressId };
};
