import { useEffect, useEffectEvent, useState } from 'react';
import { useShared } from '#/core/async/createShared';
import { createUnderWay } from '#/core/async/createUnderWay';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure, sayRefusal } from '#/core/http/handleHttpError';
import { mayBeDone } from '#/core/http/refusals';
import { useIsInFront } from '#/core/page/useIsInFront';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useWaiting } from '#/core/page/useWaiting';
import { askPosition } from '#/features/accident/survey/findPosition';
import type { TransferColleague } from '#/features/accident/survey/reportRecords';
import { createHandlingSender, type Task } from './sendHandling';
import type { useReport } from './useReport';

const FAILED = '系统异常，请稍后再试';

/** The platform's word for a coordinate that the phone did not tell. */
const UNKNOWN_COORDINATE = -1;

const tellLists = () => {
  emitDeviceEvent(DeviceEventName.TRANSFER_WORKMATE_SUCCESS);
  SharedEmitter.emit(ZuEventName.TRANSFER_WORKMATE_SUCCESS);
};

/** The work orders that are being handled. */
const underWay = createUnderWay();

type Options = Pick<ReturnType<typeof useReport>, 'report' | 'place' | 'readAgain' | 'checkedIn'> & {
  goBack: () => void;
};

/** What a surveyor does with a work order: check in, on the spot or from afar, or hand it to a colleague. One thing at a time. */
export const useHandling = ({ report, place, readAgain, checkedIn, goBack }: Options) => {
  const wait = useWaiting();
  const isOpen = useIsOpen();
  const isInFront = useIsInFront();
  const [send] = useState(createHandlingSender);
  const id = String(report?.id ?? '');
  const isBusy = useShared(underWay.subjects, (ids) => ids.includes(id));

  const handle = async (task: Task) => {
    if (!place || report?.id === undefined) {
      Toast.info(FAILED);
      return;
    }
    const answer = await send({ report, place, ...task });
    const { errorCode, taker } = answer;
    if (errorCode !== ErrorCode.SUCCESS) {
      sayRefusal(answer, FAILED);
      return;
    }
    const isAsWanted = taker?.userId === task.colleague?.userId;
    Toast.info(isAsWanted ? '操作成功' : `工单已转给${taker?.userName ?? '同事'}`);
    if (!taker) {
      checkedIn();
      return;
    }
    tellLists();
    // Whoever has opened another page meanwhile stays there.
    if (isInFront()) goBack();
  };
  const { submit } = useSubmit((act: () => Promise<void>) => underWay.follow(id, act()), {
    overlay: false,
    staysOpen: true,
    onFailure: (failure) => {
      sayFailure(failure, FAILED);
      if (!mayBeDone(failure)) return;
      // It may have been done: this page and the lists below ask.
      readAgain();
      tellLists();
    },
  });

  const begin = (act: () => Promise<void>) => (underWay.of(id) ? undefined : submit(act));

  // Who has left during a check-in, and is back, sees what has become of it before the next one.
  const showOthers = useEffectEvent(() => {
    const read = () => underWay.follow(id, Promise.resolve(readAgain()));
    underWay.of(id)?.then(read, read);
  });
  useEffect(() => {
    if (id) showOthers();
  }, [id]);

  const recordCheckIn = async (checkType: 'onsite' | 'remote') => {
    const position = await askPosition();
    // Who has left while the phone was looking has not checked in.
    if (!isOpen()) return;
    if (!position) {
      Toast.info('定位失败');
      return;
    }
    const longitude = position.longitude || UNKNOWN_COORDINATE;
    const latitude = position.latitude || UNKNOWN_COORDINATE;
    await handle({ checkIn: { checkType, longitude, latitude } });
  };

  return {
    isBusy,
    checkIn: (checkType: 'onsite' | 'remote') => begin(() => wait(() => recordCheckIn(checkType))),
    handOver: (colleague: TransferColleague) => begin(() => handle({ colleague })),
  };
};
