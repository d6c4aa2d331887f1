import { runAsync } from '#/core/http/runAsync';
import { getMatchVehicleType, type OeSearchResult } from '#/features/identification/epcService';
import { getPartDetailV2, type PartDecode } from '#/features/identification/standardNameService';
import type { PartMatch } from './partRows';

const fromDecode = ({ fastOeDetail }: PartDecode): PartMatch => ({
  partsName: fastOeDetail?.stdName,
  oeCode: fastOeDetail?.oeCodeTrim,
  priceOf4s: fastOeDetail?.price4s,
  buyHint: fastOeDetail?.remark,
  categoryId: fastOeDetail?.stdNameObj?.categoryCode,
});

const fromSearch = ({ stdName, oeCode, stdNameObj }: OeSearchResult): PartMatch => ({
  partsName: stdName,
  oeCode,
  categoryId: stdNameObj?.categoryCode,
});

/** The parts that a name stands for in a car; undefined when that can't be learnt. */
export const matchName = async (vin: string, name: string) => {
  const { data } = await runAsync(getPartDetailV2({ vin, standardName: name }));
  return data?.map(fromDecode);
};

/** The part of a brand's part number; none as well when that can't be learnt. */
export const matchNumber = async (brandId: string, partNumber: string) => {
  const { data } = await runAsync(getMatchVehicleType(brandId, [partNumber]));
  return (data ?? []).slice(0, 1).map(fromSearch);
};
