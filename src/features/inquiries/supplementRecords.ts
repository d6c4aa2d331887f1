import { keyMirror } from '#/core/constants/keyMirror';
import { flag, listOf, number, or, type Read, record, text, texts, time } from '#/core/format/readers';
import type { InquiryId } from '#/services/ids';

export const NoteType = keyMirror('inquiry', 'supplement');

/** What a garage said about a part: with the inquiry, or later. A list of them has the newest first. */
export const supplementRecord = record({
  noteType: text<keyof typeof NoteType>,
  describe: or(text, ''),
  createdTime: or(text, ''),
  needName: text,
  userNeedImgUrls: texts,
  attachedPictureUrls: texts,
  oldPictureUrls: texts,
  partNumPictureUrls: texts,
});
export type SupplementRecord = Read<typeof supplementRecord>;

const supplementNeed = record(
  {
    id: text,
    demandName: or(text, ''),
    /** The pictures that the decoders ask for. */
    requireType: text<'OLD_PART_PICTURE' | 'PART_NUM_PICTURE' | 'ALL' | 'NULL'>,
    /** What else they ask for, such as a clearer name. */
    requireTypes: texts,
    supplementResourceList: or(listOf(supplementRecord), []),
    /** The part is being decoded: nothing about it can be changed. */
    hasReceice: or(flag, false),
    statusId: text,
    statusName: or(text, ''),
    resolveResult: record({
      remark: text,
      hasOrder: flag,
      dataResources: listOf(record({ objectInfo: text }, 'objectInfo')),
    }),
    isSupplierAdd: flag,
  },
  'id',
);
export type SupplementNeed = Read<typeof supplementNeed>;

/** An inquiry with what its decoders want to know. */
export const supplementPageInfo = record(
  {
    inquiryId: or(text<InquiryId>, ''),
    carBrandName: or(text, ''),
    brandLogo: text,
    vin: or(text, ''),
    /** The parts that they asked about, and the others. */
    needSupplementList: listOf(supplementNeed),
    otherSupplementList: listOf(supplementNeed),
    createdName: text,
    createdStamp: time,
    statusId: text,
  },
  'needSupplementList',
  'otherSupplementList',
);
export type SupplementPageInfo = Read<typeof supplementPageInfo>;

/** A picture, a description or a new name for a part. */
export type SupplementResource = {
  sourceId: string;
  resourceName: 'OLD_PART_PICTURE' | 'PART_NUM_PICTURE' | 'PART_NUM_DESCRIPTION' | 'DEFINITE_NEED_DESCRIPTION';
  resourceValue?: string;
  status: string;
  needName?: string;
};

export type SubmittedSupplement = {
  inquiryId: InquiryId;
  userName: string;
  garageCompanyName: string;
  resourcesSupplementList: (SupplementResource & { sourceType: 'DEMAND_ORIGINAL_ITEM' })[];
};

/** What came of a supplement. One that came too late names the reason: the part is ordered, or being decoded. */
export const supplementOutcome = record({
  isSuccess: flag,
  errorType: text<'order' | 'decoding'>,
  errorMessage: or(text, ''),
});

export const recentAffairs = record({ partsCount: or(number, 0) });
