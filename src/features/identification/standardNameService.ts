import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

export type StandardName = { standard?: string | null };

/** One of the parts that a standard name stands for in one car. */
export type PartDecode = {
  fastOeDetail?: Sparse<{
    stdName: string;
    oeCodeTrim: string;
    price4s: number | string;
    remark: string;
    stdNameObj: { categoryCode?: string | null };
  }> | null;
};

export const getStandardNames = (vin: string, keyWord: string) =>
  Http.get<ApiResponse<{ partNameInfos?: StandardName[] | null }>>(
    url`/maindata/standard_names?vin=${vin}&keyWord=${keyWord}`,
  );
export const getPartDetailV2 = ({ vin, standardName }: { vin: string; standardName: string }) =>
  Http.get<ApiResponse<PartDecode[]>>(url`/maindata/fast_oe/v2?standardName=${standardName}&vin=${vin}`);
