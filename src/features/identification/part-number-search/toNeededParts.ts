import { formatUnThousand } from '#/core/format/values';
import type { OeSearchResult } from '#/features/identification/epcService';
import type { NeededPart } from '#/features/identification/NeededPart';

/** Part numbers are compared without the blanks and hyphens that the catalogue groups them with. */
const plain = (partNumber?: string | null) => (partNumber ?? '').replace(/[\s-]/g, '');

const toNeededPart = (partNumber: string, match?: OeSearchResult): NeededPart => {
  if (!match) return { userNeedName: partNumber };
  const priceOf4s = formatUnThousand(match.cartTypes?.[0]?.price4s);
  return {
    userNeedName: partNumber,
    partsName: match.stdName,
    oeCode: match.oeCode,
    categoryId: match.stdNameObj?.stdNameCode,
    ...(Number.isFinite(priceOf4s) && { priceOf4s }),
  };
};

/** The parts to confirm: one for each entered number, with what the catalogue knows of it. */
export const toNeededParts = (partNumbers: string[], found: OeSearchResult[]) =>
  partNumbers.map((entered) =>
    toNeededPart(
      entered,
      found.find(({ oeCode }) => plain(oeCode) === plain(entered)),
    ),
  );
