import { getRealSize } from '#/core/device/size';
import type { NeedEntry, NeedSection } from '#/features/inquiries/needSections';

/** A line of the index: a part, or the day above the parts that were checked on it. */
export type IndexLine = { key: string; day: string; need?: NeedEntry };

export const indexLines = (needList: NeedSection[], showsDays: boolean): IndexLine[] =>
  needList.flatMap(({ inquiryDay: day, data }) => [
    ...(showsDays ? [{ key: `day ${day}`, day }] : []),
    ...data.map((need) => ({ key: String(need.index), day, need })),
  ]);

export const entryHeight = ({ need }: IndexLine) => {
  if (!need) return getRealSize(64);
  return getRealSize(need.isSkuOrdered ? 136 : 100);
};
