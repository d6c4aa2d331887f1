import { getRealSize } from '#/core/device/size';
import type { NeedEntry, NeedSection } from '#/features/inquiries/needSections';

/** A line of the index: a part, or the day above the parts that were checked on it. */
export type IndexLine = {
  key: string;
  day: string;
  need?: NeedEntry;
  /** The parts in the lines above and below. */
  partAbove?: number | undefined;
  partBelow?: number | undefined;
};

export const indexLines = (needList: NeedSection[], showsDays: boolean) =>
  needList
    .flatMap(({ inquiryDay: day, data }): IndexLine[] => [
      ...(showsDays ? [{ key: `day ${day}`, day }] : []),
      ...data.map((need) => ({ key: String(need.index), day, need })),
    ])
    .map(
      (line, position, lines): IndexLine => ({
        ...line,
        partAbove: lines[position - 1]?.need?.index,
        partBelow: lines[position + 1]?.need?.index,
      }),
    );

export const lineHeight = ({ need }: Pick<IndexLine, 'need'>) => {
  if (!need) return getRealSize(64);
  return getRealSize(need.isSkuOrdered ? 136 : 100);
};
