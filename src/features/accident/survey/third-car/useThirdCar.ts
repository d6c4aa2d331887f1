import { useEffect, useRef, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { type Change, useRecord } from '#/core/async/useRecord';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { wasRefused } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { useWaiting } from '#/core/page/useWaiting';
import { endCarEntry } from '#/features/accident/survey/car/endCarEntry';
import type { SurveyInfo } from '#/features/accident/survey/form/surveyInfo';
import { type PushRepair, withRecommended } from '#/features/accident/survey/repair/pushRepair';
import type { MainCaseInfo } from '#/features/accident/survey/surveyRecords';
import { getCaseAddressInfo, getFirstRepair } from '#/features/accident/survey/surveyService';
import { type Brought, broughtBy, withCase } from './caseLink';
import { createThirdCarSender, isDone } from './sendThirdCar';
import {
  complaintOf,
  complaintOfDraft,
  type ThirdCar,
  type ThirdCarBody,
  type ThirdCarVehicle,
  thirdCarBodyOf,
} from './thirdCarBody';

type Id = number | string | undefined;
type Way = {
  complaintOf: (car: ThirdCar) => string | undefined;
  send: (car: ThirdCarBody) => Promise<ApiResponse>;
  refusal: string;
  failure: string;
  sayDone: () => void;
  /** Has the lists read again. */
  event: 'SAVE_THIRD_CAR' | 'SUBMIT_THIRD_CAR';
};

/** The other party's car as it is filled in, and on its way to the platform. */
export const useThirdCar = (navigation: Pick<NavigationProp, 'goBack'>, id: Id, initial: ThirdCar) => {
  const vehicle = useRecord(initial.vehicle);
  const survey = useRecord(initial.survey);
  const repair = useRecord<PushRepair>(initial.repair);
  const [isChanged, setChanged] = useState(false);
  const [ask] = useState(() => latestOnly(getFirstRepair));
  const [send] = useState(createThirdCarSender);
  const wait = useWaiting();
  const brought = useRef<Brought>(undefined);
  /** Under way until the garage of the car as it is now is known. */
  const search = useRef<Promise<void>>(undefined);

  const findGarage = async () => {
    const { caseId, carInfo, location } = vehicle.read();
    const { latitude, longitude } = location;
    if (!caseId || !carInfo.carBrandCode || !latitude || !longitude) {
      ask.cancel();
      // One that was recommended is another car's or another case's.
      repair.change((newest) => (newest.repaierInfo?.firstRecommended ? withRecommended(newest, undefined) : {}));
      return;
    }
    const answer = await ask({ caseId, brandCode: carInfo.carBrandCode, latitude, longitude }).catch(reportBug);
    if (answer === overtaken) return;
    const garages = (answer?.errorCode === ErrorCode.SUCCESS && answer.data?.list) || [];
    const first = garages.find(({ firstRecommended }) => firstRecommended);
    repair.change((newest) =>
      // Without an answer a garage that the surveyor has picked stays; one that was recommended may be another car's.
      answer || newest.repaierInfo?.firstRecommended ? withRecommended(newest, first) : {},
    );
  };
  /** Takes the garage that is recommended for this case, place and brand, once all three are known. */
  const recommend = () => {
    search.current = findGarage();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a draft without a garage gets one as it opens
  useEffect(() => {
    if (!initial.repair.selected && !initial.repair.noRepair) recommend();
  }, []);

  const changeVehicle: Change<ThirdCarVehicle> = (changed) => {
    const { carInfo } = vehicle.read();
    setChanged(true);
    vehicle.change(changed);
    if (vehicle.read().carInfo !== carInfo) recommend();
  };
  const changeSurvey: Change<SurveyInfo> = (changed) => {
    setChanged(true);
    survey.change(changed);
  };
  const changeRepair: Change<PushRepair> = (changed) => {
    const former = repair.read();
    setChanged(true);
    repair.change(changed);
    const { repaierInfo, externalRepaierInfo } = repair.read();
    // A garage that the surveyor has picked stays, whatever is recommended later.
    if (repaierInfo !== former.repaierInfo || externalRepaierInfo !== former.externalRepaierInfo) {
      ask.cancel();
      search.current = undefined;
    }
  };
  /** A saved car comes without what its case has brought: that is asked for once another case takes its place. */
  const findBrought = async () => {
    const { caseId } = initial.vehicle;
    if (!caseId || brought.current) return brought.current;
    const { data } = await wait(() => getCaseAddressInfo(caseId));
    if (data) return broughtBy(data);
    // Nobody can tell any more what has come from it.
    Toast.info('请核对现场描述和照片');
    return undefined;
  };
  const link = async (caseId: string, info: MainCaseInfo) => {
    const last = await findBrought();
    setChanged(true);
    const linked = withCase(survey.read(), info, last);
    brought.current = linked.brought;
    vehicle.change({ caseId, location: info.address ?? {} });
    survey.change(linked.survey);
    await findGarage();
  };
  const linkCase = (caseId: string, info: MainCaseInfo) => {
    search.current = link(caseId, info).catch((failure) => {
      reportBug(failure);
      Toast.info('验证案件号失败，请稍后重试');
    });
  };

  const { submit, isSubmitting } = useSubmit(
    async (way: Way) => {
      if (!(await endCarEntry(vehicle))) return false;
      // The garage on show may be that of another brand.
      await wait(async () => search.current);
      const car = { vehicle: vehicle.read(), survey: survey.read(), repair: repair.read() };
      const complaint = way.complaintOf(car);
      if (complaint) {
        Toast.info(complaint);
        return false;
      }
      const answer = await wait(() => way.send(thirdCarBodyOf(id, car))).catch((failure) => {
        reportBug(failure);
        // It may have arrived: the lists below ask.
        if (!wasRefused(failure)) emitDeviceEvent(way.event);
      });
      if (!answer || !isDone(answer)) {
        Toast.info(answer ? answer.message || way.refusal : way.failure);
        return false;
      }
      way.sayDone();
      emitDeviceEvent(way.event);
      navigation.goBack();
      return true;
    },
    { overlay: false },
  );

  return {
    vehicle: vehicle.shown,
    changeVehicle,
    survey: survey.shown,
    changeSurvey,
    repair: repair.shown,
    changeRepair,
    linkCase,
    isChanged,
    isSubmitting,
    save: () =>
      submit({
        complaintOf: complaintOfDraft,
        send: (car) => send({ car, isDraft: true }),
        refusal: '保存草稿失败',
        failure: '保存草稿失败，请重试',
        sayDone: () => Toast.info('保存草稿成功'),
        event: DeviceEventName.SAVE_THIRD_CAR,
      }),
    submit: () =>
      submit({
        complaintOf,
        send: (car) => send({ car, isDraft: false }),
        refusal: '提交失败',
        failure: '添加三者车失败，请重试',
        sayDone: () => Toast.success('提交成功'),
        event: DeviceEventName.SUBMIT_THIRD_CAR,
      }),
  };
};
