import { type RefObject, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { Loading } from '#/core/host/Loading';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError } from '#/core/http/handleHttpError';
import { Navigation } from '#/core/navigation/Navigation';
import { carTitle, getCarModel, type VinCarModel } from '#/features/identification/epcService';
import { saveOrUpdateLocalData } from './recentVins';
import { vinFault } from './vinRules';

/** The host's page where the parts of a car are picked. */
const openPartsCircle = (vin: string, car: VinCarModel) =>
  Navigation.navigate(
    'jyinquiry/circle',
    { vinCode: vin, name: carTitle(car), fromType: 0, fromScreen: 'InquiryTab', vinCarModel: car },
    'native',
  );

const endAsking = (asked: RefObject<string | undefined>) => {
  if (asked.current === undefined) return;
  asked.current = undefined;
  Loading.hide();
};

/** From a VIN to the parts of its car. */
export const useVinLookup = () => {
  /** The car models of one VIN, when the user has to say which is meant. They stay while the chooser closes. */
  const [choice, setChoice] = useState({ isOpen: false, vin: '', carModels: [] as VinCarModel[] });
  const [ask] = useState(() => latestOnly(getCarModel));
  const asked = useRef<string>(undefined);

  useEffect(
    () => () => {
      ask.cancel();
      endAsking(asked);
    },
    [ask],
  );

  const openCar = async (vin: string, car: VinCarModel) => {
    // The list of recent VINs is a help: without it the way to the parts stays open.
    await saveOrUpdateLocalData({ ...car, vinCode: car.vinCode || vin }).catch((reason) =>
      Logger.warn('保存最近VIN失败', reason),
    );
    openPartsCircle(vin, car);
  };

  const submit = async (vin: string) => {
    Keyboard.dismiss();
    const fault = vinFault(vin);
    if (fault) {
      Toast.info(fault);
      return;
    }
    // The last key of a VIN and "确定" right after it are one question.
    if (asked.current === vin) return;
    asked.current = vin;
    Loading.show();

    const answer = await ask(vin).catch((failure) => {
      handleHttpError(failure);
      return undefined;
    });
    if (answer === overtaken) return;
    endAsking(asked);
    if (!answer) return;

    const { errorCode, data, message } = answer;
    if (errorCode !== ErrorCode.SUCCESS) {
      if (message) Toast.info(message);
      return;
    }
    if (!data) return;
    const [car, ...others] = data;
    if (!car) Toast.info('请求失败');
    else if (others.length > 0) setChoice({ isOpen: true, vin, carModels: data });
    else await openCar(vin, car);
  };

  const dismissChoice = () => setChoice((current) => ({ ...current, isOpen: false }));
  const choose = (car: VinCarModel) => {
    dismissChoice();
    openCar(choice.vin, car);
  };

  return { submit, choice, choose, dismissChoice };
};
