import { useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import type { Change } from '#/core/async/useRecord';
import { filterSpace } from '#/core/format/texts';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ScanType, VinScanner } from '#/core/host/VinScanner';
import { ErrorCode } from '#/core/http/ErrorCode';
import { useWaiting } from '#/core/page/useWaiting';
import { getCarModel, type VinCarModel } from '#/features/identification/epcService';
import { type CarBrandValue, carOf, isWholeVin } from './carEntry';

const UNKNOWN_CAR = '无法识别车型，请输入/选择';

/** From a VIN to its car. */
export const useVinParse = (onChange: Change<CarBrandValue>) => {
  const [fault, setFault] = useState('');
  /** The models of one VIN, when the surveyor has to say which is meant. They stay while the chooser closes. */
  const [choice, setChoice] = useState({ isOpen: false, vin: '', models: [] as VinCarModel[] });
  const [ask] = useState(() => latestOnly(getCarModel));
  const wait = useWaiting();

  const take = (model: VinCarModel, vin: string) => onChange({ carInfo: carOf(model, vin) });

  const parse = async (vin: string) => {
    const answer = await ask(vin).catch((failure) => {
      reportBug(failure);
      Toast.info('获取车辆信息失败');
      return undefined;
    });
    if (answer === overtaken) return;
    const [model, ...others] = (answer?.errorCode === ErrorCode.SUCCESS && answer.data) || [];
    setFault(model ? '' : UNKNOWN_CAR);
    if (!model) return;
    if (others.length > 0) setChoice({ isOpen: true, vin, models: [model, ...others] });
    else take(model, vin);
  };

  /** Another VIN is another car, of which nothing else is known yet. */
  const begin = (vin: string) => {
    ask.cancel();
    onChange({ carInfo: { vin }, typedBrand: undefined });
  };

  const change = (typed: string) => {
    // A pasted VIN may bring blanks and a line break along.
    const vin = filterSpace(typed);
    const isWhole = isWholeVin(vin);
    begin(isWhole ? vin : typed);
    if (isWhole) wait(() => parse(vin));
  };

  return {
    fault,
    change,
    scan: async () => {
      const scanned = await VinScanner.startScanVinCode(ScanType.SCAN_TYPE_DEFAULT).catch(() => undefined);
      if (!scanned) {
        Toast.info('没有VIN码信息');
        return;
      }
      const { vinCode } = scanned;
      if (!vinCode) return;
      begin(vinCode);
      await wait(() => parse(vinCode));
    },
    choice,
    choose: (model: VinCarModel) => {
      setChoice((current) => ({ ...current, isOpen: false }));
      take(model, choice.vin);
    },
    /** The car is entered in the other way. */
    reset: () => {
      ask.cancel();
      setFault('');
    },
  };
};
