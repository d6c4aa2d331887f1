import { useEffect, useRef, useState } from 'react';
import { sleep } from '#/core/async/sleep';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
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

/** The user's application to a garage, until it is decided or withdrawn. */
export const useApplication = (navigation: NavigationProp, appliedTo: string) => {
  const [displayName, setDisplayName] = useState(appliedTo);
  const [isRefused, setRefused] = useState(false);
  /** The user has asked for its end: without an application then, nobody has turned it down. */
  const isWithdrawn = useRef(false);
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
      if (state === 'none' && isWithdrawn.current) await endWithdrawal();
      else if (state === 'none') setRefused(true);
      if (state !== 'approved') return;
      emitDeviceEvent(DeviceEventName.PERSON_PROFILE_REFRESH);
      SharedEmitter.emit(ZuEventName.UPDATE_USER_INFO);
      await sleep(HOST_IS_READY);
      await openGarageTabs();
    },
    { staysOpen: true, onFailure: () => Toast.info('刷新失败') },
  );

  const { submit: withdraw } = useSubmit(
    async () => {
      isWithdrawn.current = true;
      const { success } = await cancelApplicationForEntry();
      // The platform has none to withdraw after a try whose answer was lost.
      if (success === true || (await readApplication()).state === 'none') return endWithdrawal();
      isWithdrawn.current = false;
      Toast.info(NOT_WITHDRAWN);
      return false;
    },
    { onFailure: () => Toast.info(NOT_WITHDRAWN) },
  );

  return { displayName, isRefused, refresh, withdraw, backToForm };
};
