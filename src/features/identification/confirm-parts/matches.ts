import type { ApiResponse } from '#/core/http/ApiResponse';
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

type Matches = Promise<ApiResponse<PartMatch[]>>;

/** The parts that a name stands for in a car. */
export const matchName = async (vin: string, standardName: string): Matches => {
  const { data, ...answer } = await getPartDetailV2({ vin, standardName });
  return { ...answer, data: data?.map(fromDecode) };
};

/** The part of a brand's part number. */
export const matchNumber = async (brandId: number | string, partNumber: string): Matches => {
  const { data, ...answer } = await getMatchVehicleType(brandId, [partNumber]);
  return { ...answer, data: data?.slice(0, 1).map(fromSearch) };
};
