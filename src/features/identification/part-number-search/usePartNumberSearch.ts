import { useEffect, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { useSubmit } from '#/core/async/useSubmit';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { needsData } from '#/core/http/answerOf';
import { runAsync } from '#/core/http/runAsync';
import { Navigation } from '#/core/navigation/Navigation';
import { RouteNames } from '#/core/navigation/routeNames';
import { getMatchVehicleType } from '#/features/identification/epcService';
import type { NeededPart } from '#/features/identification/NeededPart';
import type { PriceInquiryId } from '#/services/ids';
import { type PartsSearchRecord, rememberSearch } from './searchRecords';
import { toNeededParts } from './toNeededParts';

export type SearchBrand = Pick<PartsSearchRecord, 'brandId' | 'brandName' | 'brandLogoUrl'>;

type Options = {
  /** The inquiry that the parts are added to; without it they make a new one. */
  inquiryId?: PriceInquiryId | undefined;
  /** Told when the parts have gone on to be confirmed. */
  onHandOver?: () => void;
};

const MOST_AT_ONCE = 5;

const countFault = (count: number) => {
  if (count === 0) return '请输入零件号';
  return count > MOST_AT_ONCE ? `最多支持${MOST_AT_ONCE}个零件号` : undefined;
};

const askCatalogue = (brandId: number | string, partNumbers: string[]) =>
  runAsync(getMatchVehicleType(brandId, partNumbers).then(needsData));

/** From part numbers of a brand to the parts to confirm. */
export const usePartNumberSearch = ({ inquiryId, onHandOver }: Options = {}) => {
  const [ask] = useState(() => latestOnly(askCatalogue));
  // An answer that comes when the user has gone elsewhere opens nothing.
  useEffect(() => ask.cancel, [ask]);

  const handOver = ({ brandId, brandName }: SearchBrand, parts: NeededPart[]) => {
    Navigation.navigate(RouteNames.ConfirmParts, {
      ...(inquiryId && { inquiryId }),
      isSearchByOeCode: true,
      carBrandId: brandId,
      carBrandName: brandName,
      parts,
    });
    onHandOver?.();
  };

  const search = async (brand: SearchBrand, oeCodeList: string[]) => {
    const answer = await ask(brand.brandId, oeCodeList);
    if (answer === overtaken || !answer.data) return;
    const parts = toNeededParts(oeCodeList, answer.data);
    if (answer.data.some(({ cartTypes }) => cartTypes?.length)) {
      await rememberSearch({ ...brand, oeCodeList, parts }).catch((reason) =>
        Logger.warn('保存最近使用记录失败', reason),
      );
    }
    handOver(brand, parts);
  };
  const { submit } = useSubmit(search, { overlay: false, staysOpen: true });

  return {
    onSearch: (brand: SearchBrand, oeCodeList: string[]) => {
      const fault = countFault(oeCodeList.length);
      if (fault) Toast.info(fault);
      else submit(brand, oeCodeList);
    },
    onPressRecord: (record: PartsSearchRecord) => handOver(record, record.parts),
  };
};
