import { filterEmoji } from '#/core/format/emoji';
import { filterSpace } from '#/core/format/texts';
import type { CityGroup, CityItem } from '#/services/addressService';

/** The popular cities at the head of the list, the letters, and the cities below each. */
export type CityRow = { key: string } & (
  | { type: 'LIST_HEAD' }
  | { type: 'HEADER'; letter: string }
  | { type: 'ITEM'; city: CityItem }
);

export const toRows = (groups: CityGroup[]): CityRow[] => [
  { key: 'listHead', type: 'LIST_HEAD' },
  ...groups.flatMap(({ start, data }): CityRow[] => [
    { key: start, type: 'HEADER', letter: start },
    ...data.map((city): CityRow => ({ key: `${start}${city.amapCityGeoId}`, type: 'ITEM', city })),
  ]),
];

export const toKeyword = (typed: string) => filterEmoji(filterSpace(typed));

/** The cities that a search finds, without the letters. */
export const findCities = (rows: CityRow[], keyword: string) =>
  rows.filter((row) => row.type === 'ITEM' && row.city.amapCityGeoName.includes(keyword));

/** Where a row stands in a list whose rows are all of one height but its head. */
export const layoutOf = (rows: readonly CityRow[], index: number, heights: { head: number; row: number }) => {
  const hasHead = rows[0]?.type === 'LIST_HEAD';
  const isHead = hasHead && index === 0;
  const before = hasHead && index > 0 ? heights.head + (index - 1) * heights.row : index * heights.row;
  return { index, offset: before, length: isHead ? heights.head : heights.row };
};
