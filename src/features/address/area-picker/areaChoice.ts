import type { AreaInfoItem } from '#/services/addressService';

/** From the province down. */
export const levels = ['PROVINCE', 'CITY', 'COUNTY', 'TOWN'] as const;
export type Level = (typeof levels)[number];

/** An area that is not known or not chosen is an empty record. */
export type ChosenArea = Partial<AreaInfoItem>;

export type AreaChoice = {
  /** One for each level. */
  areas: ChosenArea[];
  /** How many levels a finished choice has. */
  depth: number;
  /** The level whose list is shown. */
  level: Level;
};

const PROVINCE = 0;
const COUNTY = 2;
const nothing: ChosenArea = {};

const levelAt = (index: number): Level => levels[index] ?? 'PROVINCE';
const withAreas = (areas: ChosenArea[]) => levels.map((_level, index) => areas[index] ?? nothing);

/** What the sheet opens on: the deepest level that the known areas lead to. */
export const fromPreset = (preset: ChosenArea[], isComplete: boolean): AreaChoice => {
  const areas = withAreas(preset);
  const depth = isComplete ? preset.length : levels.length;
  const known = areas.findIndex(({ geoId }) => !geoId);
  const deepest = preset.length > 0 ? depth - 1 : PROVINCE;
  return { areas, depth, level: levelAt(known < 0 ? deepest : Math.min(known, deepest)) };
};

export const parentOf = ({ areas }: AreaChoice, level: Level) => areas[levels.indexOf(level) - 1]?.geoId;

/** The area that is marked in the list of a level. */
export const chosenAt = ({ areas }: AreaChoice, level: Level) => areas[levels.indexOf(level)] ?? nothing;

/** Takes a province or a city and goes on below it. What was chosen below stays only if it was chosen already. */
export const goBelow = (choice: AreaChoice, area: AreaInfoItem): AreaChoice => {
  const index = levels.indexOf(choice.level);
  const level = levelAt(index + 1);
  if (choice.areas[index]?.geoId === area.geoId) return { ...choice, level };
  return { areas: withAreas([...choice.areas.slice(0, index), area]), depth: levels.length, level };
};

/** Takes a county: its towns follow, or the choice ends with it. */
export const takeCounty = ({ areas }: AreaChoice, county: AreaInfoItem, hasTowns: boolean): AreaChoice => ({
  areas: withAreas([...areas.slice(0, COUNTY), county]),
  depth: hasTowns ? levels.length : levels.length - 1,
  level: hasTowns ? 'TOWN' : 'COUNTY',
});

export const takeTown = ({ areas }: AreaChoice, town: AreaInfoItem): AreaChoice => ({
  areas: [...areas.slice(0, COUNTY + 1), town],
  depth: levels.length,
  level: 'TOWN',
});

/** Takes a popular city together with its province. One without it is a province itself. */
export const takePopular = ({ parentGeoInfo, ...area }: AreaInfoItem): AreaChoice => ({
  areas: withAreas(parentGeoInfo ? [parentGeoInfo, area] : [area]),
  depth: levels.length,
  level: parentGeoInfo ? 'COUNTY' : 'CITY',
});

export const result = ({ areas, depth }: AreaChoice) => areas.slice(0, depth);

/** The levels that can be gone back to, and the one that is to be chosen next. */
export const tabsOf = ({ areas, depth }: AreaChoice) => {
  const next = areas.findIndex(({ geoName }) => !geoName);
  const last = next < 0 ? levels.length : next;
  return areas.slice(0, (depth < levels.length ? Math.min(last, depth - 1) : last) + 1);
};
