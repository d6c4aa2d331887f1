import type { Call } from './routing';

type Listed<Row> = {
  /** When it came into the list: it never leaves its place for a later change. */
  timeOf: (row: Row) => number;
  /** What a search looks in, to the end of each. */
  searched: (row: Row) => (string | null | undefined)[];
};

/**
 * A page of a list, the newest row first. The first page says when it was taken; asked for with that time, further pages
 * come from the list as it was then.
 */
export const pageOf = <Row>(
  rows: Row[],
  search = '',
  { pageNum, pageSize, endTime }: Call['query'],
  by: Listed<Row>,
) => {
  const [number, size, until] = [Number(pageNum) || 1, Number(pageSize) || 50, Number(endTime) || Date.now()];
  const found = rows
    .filter((row) => by.timeOf(row) <= until && by.searched(row).some((text) => text?.toUpperCase().endsWith(search)))
    .sort((one, other) => by.timeOf(other) - by.timeOf(one));
  const totalPages = Math.ceil(found.length / size);
  return {
    rows: found.slice((number - 1) * size, number * size),
    more: { hasNextPage: number < totalPages, endTime: String(until) },
    total: found.length,
    totalPages,
  };
};
