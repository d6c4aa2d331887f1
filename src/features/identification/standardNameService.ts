import { listOf, numberOrText, or, type Read, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

const standardName = record({ standard: text }, 'standard');
export type StandardName = Read<typeof standardName>;
const standardNames = record({ partNameInfos: or(listOf(standardName), []) });

/** One of the parts that a standard name stands for in one car. */
const partDecode = record({
  fastOeDetail: record({
    stdName: text,
    oeCodeTrim: text,
    price4s: numberOrText,
    remark: text,
    stdNameObj: record({ categoryCode: numberOrText }),
  }),
});
export type PartDecode = Read<typeof partDecode>;

export const getStandardNames = (vin: string, keyWord: string) =>
  Http.get<ApiResponse>(url`/maindata/standard_names?vin=${vin}&keyWord=${keyWord}`).then(answerOf(standardNames));
export const getPartDetailV2 = ({ vin, standardName }: { vin: string; standardName: string }) =>
  Http.get<ApiResponse>(url`/maindata/fast_oe/v2?standardName=${standardName}&vin=${vin}`).then(
    answerOf(listOf(partDecode)),
  );
