import { useEffect, useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { sleep } from '#/core/async/sleep';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { sayFailure } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useIsOpen } from '#/core/page/useIsOpen';
import { readApplication, readAppliedGarage } from '#/features/company/joining/applied';
import { openGarageTabs, openNewGarage } from '#/features/company/joining/wayOn';
import { cancelApplicationForEntry } from '#/services/companyService';
import { useAppDispatch } from '#/store/AppStore';
import { updateUserEntryAppliedStatus } from '#/store/userActions';

/** The host needs it to learn what the user may do now. */
const HOST_IS_READY = 1700;
const NOT_WITHDRAWN = '撤销申请失败';

const createWithdrawal = () =>
  sendOnce<void, Awaited<ReturnType<typeof cancelApplicationForEntry>>>({
    send: cancelApplicationForEntry,
    findDone: async () => ((await readApplication()).state === 'none' ? { success: true } : undefined),
    hasSucceeded: ({ success }) => success === true,
  });

/** The user's application to a garage, until it is decided or withdrawn. */
export const useApplication = (navigation: NavigationProp, appliedTo: string) => {
  const [displayName, setDisplayName] = useState(appliedTo);
  const [isRefused, setRefused] = useState(false);
  const [sendWithdrawal] = useState(createWithdrawal);
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();

  // biome-ignore lint/correctness/useExhaustiveDependencies: read once as the page opens
  useEffect(() => {
    if (!appliedTo) readAppliedGarage().then((stored) => setDisplayName(stored ?? ''));
  }, []);

  /** Back to where a garage is chosen, with no name chosen. Gives whether that page was open below. */
  const backToForm = async () => {
    emitDeviceEvent(DeviceEventName.ENTERJUMPPAGE, {});
    const isBelow = (await navigation.getLastestStackIndex(ExtraRouteNames.PerfectInfo)) > -1;
    if (isBelow) await navigation.backToRouter(ExtraRouteNames.PerfectInfo);
    else await openNewGarage();
    return isBelow;
  };

  const endWithdrawal = async () => {
    // Whoever has left may have chosen another garage by now.
    if (!isOpen()) return;
    await dispatch(updateUserEntryAppliedStatus(false));
    if (!(await backToForm())) Toast.info('撤销申请成功');
  };

  const { submit: refresh } = useSubmit(
    async () => {
      const { state } = await readApplication();
      // The user may have ended it without hearing so: then nobody has turned it down.
      if (state === 'none' && sendWithdrawal.isUnsure()) await endWithdrawal();
      else if (state === 'none') setRefused(true);
      if (state !== 'approved') return;
      emitDeviceEvent(DeviceEventName.PERSON_PROFILE_REFRESH);
      SharedEmitter.emit(ZuEventName.UPDATE_USER_INFO);
      await sleep(HOST_IS_READY);
      await openGarageTabs();
    },
    { staysOpen: true, onFailure: (failure) => sayFailure(failure, '刷新失败') },
  );

  const { submit: withdraw } = useSubmit(
    async () => {
      const { success } = await sendWithdrawal();
      if (success === true) return endWithdrawal();
      Toast.info(NOT_WITHDRAWN);
      return false;
    },
    { onFailure: (failure) => sayFailure(failure, NOT_WITHDRAWN) },
  );

  return { displayName, isRefused, refresh, withdraw, backToForm };
};
