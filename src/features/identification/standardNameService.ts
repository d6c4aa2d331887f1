import { listOf, numberOrText, or, recordOf, text } from '#/core/format/readers';
import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

export type StandardName = { standard: string };

const standardNames = recordOf<{ partNameInfos: StandardName[] }>({
  partNameInfos: or(listOf(recordOf<StandardName>({ standard: text }, 'standard')), []),
});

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

type FastOeDetail = NonNullable<PartDecode['fastOeDetail']>;

const partDecode = recordOf<PartDecode>({
  fastOeDetail: recordOf<FastOeDetail>({
    stdName: text,
    oeCodeTrim: text,
    price4s: numberOrText,
    remark: text,
    stdNameObj: recordOf<NonNullable<FastOeDetail['stdNameObj']>>({ categoryCode: text }),
  }),
});

export const getStandardNames = (vin: string, keyWord: string) =>
  Http.get<ApiResponse>(url`/maindata/standard_names?vin=${vin}&keyWord=${keyWord}`).then(answerOf(standardNames));
export const getPartDetailV2 = ({ vin, standardName }: { vin: string; standardName: string }) =>
  Http.get<ApiResponse>(url`/maindata/fast_oe/v2?standardName=${standardName}&vin=${vin}`).then(
    answerOf(listOf(partDecode)),
  );
