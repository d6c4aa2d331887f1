import type { OeCarType, OeSearchResult } from '#/features/identification/epcService';

type Row =
  | { key: string; part: OeSearchResult; isFirst: boolean; type?: undefined }
  | { key: string; position: number; type: OeCarType };

/** One list of all that was found: each part, followed by the vehicle types that use it. */
export const toRows = (found: OeSearchResult[]): Row[] =>
  found.flatMap((part, index): Row[] => [
    { key: `${index}`, part, isFirst: index === 0 },
    ...(part.cartTypes ?? []).map((type, place) => ({ key: `${index}_${place}`, position: place + 1, type })),
  ]);
