import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { listOf, numberOrText, or, type Read, record, text } from '#/core/format/readers';
import { getLocalDataKey, NativeStorage } from '#/core/host/storage';
import { neededPart } from '#/features/identification/NeededPart';

/** A part-number search that found something, remembered for its brand. */
const search = record(
  {
    brandId: numberOrText,
    brandName: or(text, ''),
    brandLogoUrl: or(text, ''),
    oeCodeList: listOf(text),
    parts: listOf(neededPart),
  },
  'brandId',
  'oeCodeList',
  'parts',
);
export type PartsSearchRecord = Read<typeof search>;
const searches = listOf(search);

/** The remembered searches by brand id, the newest first. */
export type PartsSearchRecords = Partial<Record<string, PartsSearchRecord[]>>;

const MOST_PER_BRAND = 5;

const isSame = (one: string[], other: string[]) => one.join() === other.join();

export const recordsOfBrand = (records: PartsSearchRecords, brandId: number | string) =>
  searches(records[brandId]) ?? [];

export const withSearch = (records: PartsSearchRecords, search: PartsSearchRecord): PartsSearchRecords => {
  const others = recordsOfBrand(records, search.brandId).filter(
    ({ oeCodeList }) => !isSame(oeCodeList, search.oeCodeList),
  );
  return { ...records, [search.brandId]: [search, ...others].slice(0, MOST_PER_BRAND) };
};

const storageKey = () => getLocalDataKey('parts_search_record');

/** The stored searches; a text that can't be read counts as none, so that the next search replaces it. */
const parseSearchRecords = (stored: string | null): PartsSearchRecords => {
  try {
    const records: unknown = JSON.parse(stored || '{}');
    return isPlainObject(records) ? (records as PartsSearchRecords) : {};
  } catch {
    return {};
  }
};

export const readSearchRecords = async () => parseSearchRecords(await NativeStorage.getItem(await storageKey()));

export const rememberSearch = async (search: PartsSearchRecord) => {
  const records = withSearch(await readSearchRecords(), search);
  await NativeStorage.setItem(await storageKey(), JSON.stringify(records));
};
