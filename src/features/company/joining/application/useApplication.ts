import { useEffect, useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { sleep } from '#/core/async/sleep';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { openHostPage } from '#/core/navigation/hostPages';
import { Navigation } from '#/core/navigation/Navigation';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { readApplication, readAppliedGarage } from '#/features/company/joining/applied';
import { cancelApplicationForEntry } from '#/services/companyService';
import { useAppDispatch } from '#/store/AppStore';
import { updateUserEntryAppliedStatus } from '#/store/userActions';

/** The host needs it to learn what the user may do now. */
const HOST_IS_READY = 1700;
const NOT_WITHDRAWN = '撤销申请失败';

/** After a lost answer: without an application that waits, it has been withdrawn. */
const createWithdrawal = () =>
  sendOnce<undefined, { success?: boolean }>(cancelApplicationForEntry, async () =>
    (await readApplication()) === 'none' ? { success: true } : undefined,
  );

/** Also for a user who has gone back meanwhile: what lies below is of no use any more. */
const arriveAnyway = (...to: Parameters<typeof Navigation.navigate>) => Navigation.arrive(() => true, ...to);

/** The user's application to a garage, until it is decided or withdrawn. */
export const useApplication = (navigation: NavigationProp, appliedTo: string) => {
  const [displayName, setDisplayName] = useState(appliedTo);
  const [isRefused, setRefused] = useState(false);
  const [withdrawOnce] = useState(createWithdrawal);
  const dispatch = useAppDispatch();

  // biome-ignore lint/correctness/useExhaustiveDependencies: read once as the page opens
  useEffect(() => {
    if (!appliedTo) readAppliedGarage().then((stored) => setDisplayName(stored ?? ''));
  }, []);

  const { submit: refresh } = useSubmit(
    async () => {
      const state = await readApplication();
      if (state === 'none') setRefused(true);
      if (state !== 'approved') return;
      emitDeviceEvent(DeviceEventName.PERSON_PROFILE_REFRESH);
      SharedEmitter.emit(ZuEventName.UPDATE_USER_INFO);
      await sleep(HOST_IS_READY);
      await openHostPage('mainPage/Tabs2', { tabIndex: 0 }, arriveAnyway);
    },
    { staysOpen: true, onFailure: () => Toast.info('刷新失败') },
  );

  /** Back to where a garage is chosen, with no name chosen. Gives whether that page was open below. */
  const backToForm = async () => {
    emitDeviceEvent(DeviceEventName.ENTERJUMPPAGE, {});
    const isOpen = (await navigation.getLastestStackIndex(ExtraRouteNames.PerfectInfo)) > -1;
    if (isOpen) await navigation.backToRouter(ExtraRouteNames.PerfectInfo);
    else await arriveAnyway(ExtraRouteNames.PerfectInfo);
    return isOpen;
  };

  const { submit: withdraw } = useSubmit(
    async () => {
      const { success } = await withdrawOnce(undefined);
      if (success !== true) {
        Toast.info(NOT_WITHDRAWN);
        return false;
      }
      await dispatch(updateUserEntryAppliedStatus(false));
      if (!(await backToForm())) Toast.info('撤销申请成功');
      return true;
    },
    { onFailure: () => Toast.info(NOT_WITHDRAWN) },
  );

  return { displayName, isRefused, refresh, withdraw, backToForm };
};
