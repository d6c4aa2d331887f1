import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { hasPassed } from '#/core/async/hasPassed';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError } from '#/core/http/handleHttpError';
import { type AreaInfoItem, getHotCities, getSubDistricts } from '#/services/addressService';
import { DOUBLE_TAP } from '#/ui/buttons/Touchable';
import {
  type AreaChoice,
  type ChosenArea,
  chosenAt,
  fromPreset,
  goBelow,
  type Level,
  levels,
  parentOf,
  result,
  takeCounty,
  takePopular,
  takeTown,
} from './areaChoice';

export type AreaPickerProps = {
  visible?: boolean;
  /** What is chosen so far, from the province down. A new list starts the picker anew. */
  areaInfo?: ChosenArea[];
  /** The preset is a whole choice: its length says how many levels there are. */
  isComplete?: boolean;
  /** Without it every choice ends at the county. */
  isShowVillage?: boolean;
  /** Receives the chosen areas, three or four of them. */
  onOk?: (areas: ChosenArea[]) => void;
  onClose?: () => void;
};

const none: ChosenArea[] = [];
const nothing = () => undefined;

/** The areas that were asked for, or nothing when they did not come. */
const areasOf = async (request: () => Promise<ApiResponse<AreaInfoItem[]>>) => {
  try {
    const { errorCode, data } = await request();
    return errorCode === ErrorCode.SUCCESS ? (data ?? []) : undefined;
  } catch (failure) {
    handleHttpError(failure);
    return undefined;
  }
};

/** The provinces come with the popular cities above them; only together are they shown. */
const loadAreas = async (level: Level, parent?: string) => {
  if (level !== 'PROVINCE') return { areas: await areasOf(() => getSubDistricts(parent)) };
  const popular = await areasOf(getHotCities);
  return { popular, areas: popular && (await areasOf(() => getSubDistricts())) };
};

/** What came last for each level: the areas below which parent, or none when they did not come. */
type Lists = Partial<Record<Level, { parent: string | undefined; areas: AreaInfoItem[] | undefined }>>;

/** The choice of an area, level by level. What the platform sends for an area that has been left is dropped. */
export const useAreaPicker = ({
  visible = false,
  areaInfo = none,
  isComplete = true,
  isShowVillage = true,
  onOk = nothing,
  onClose = nothing,
}: AreaPickerProps) => {
  const [choice, setChoice] = useState(() => fromPreset(areaInfo, isComplete));
  const [lists, setLists] = useState<Lists>({});
  const [popular, setPopular] = useState<AreaInfoItem[]>([]);
  /** A county whose towns are on their way: it is marked at once, or who sees nothing of a tap taps again. */
  const [asked, setAsked] = useState<AreaInfoItem>();
  const [request] = useState(() => latestOnly(loadAreas));
  /** Another one each time the sheet opens, none while it is closed. */
  const opening = useRef<symbol>(undefined);

  /** Gives what came, or nothing when other areas have been asked for since. */
  const load = async (level: Level, parent?: string) => {
    const answer = await request(level, parent);
    if (answer === overtaken) return undefined;
    const { areas } = answer;
    if (level === 'PROVINCE') setPopular(answer.popular ?? []);
    setLists((current) => ({ ...current, [level]: { parent, areas } }));
    return { areas };
  };

  const show = (next: AreaChoice) => {
    setAsked(undefined);
    setChoice(next);
    return load(next.level, parentOf(next, next.level));
  };

  const submit = (next: AreaChoice) => {
    setChoice(next);
    onOk(result(next));
    onClose();
  };

  const start = useEffectEvent(async () => {
    const preset = fromPreset(areaInfo, isComplete);
    const loaded = await show(preset);
    // The county has no towns: it was the end of the choice.
    if (preset.level === 'TOWN' && loaded && !loaded.areas?.length) {
      show({ ...preset, depth: levels.length - 1, level: 'COUNTY' });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another preset starts the picker anew
  useEffect(() => {
    start();
  }, [areaInfo, isComplete]);
  const close = useEffectEvent(onClose);
  useEffect(() => () => close(), []);

  const chooseCounty = async (county: AreaInfoItem) => {
    const chosenIn = opening.current;
    setAsked(county);
    const towns = await load('TOWN', county.geoId);
    if (!towns) return;
    setAsked(undefined);
    // Whoever has closed the sheet meanwhile has chosen nothing, though it may be open again.
    if (opening.current !== chosenIn) return;
    const next = takeCounty(choice, county, isShowVillage && towns.areas?.length !== 0);
    if (next.level === 'TOWN') setChoice(next);
    else submit(next);
  };

  const pickedAt = useRef(0);
  /** The next list stands where the last one was tapped: the second of two quick taps is not meant for it. */
  const isMeant = () => {
    if (!hasPassed(pickedAt.current, DOUBLE_TAP)) return false;
    pickedAt.current = Date.now();
    return true;
  };

  const held = lists[choice.level];
  const shown = held?.parent === parentOf(choice, choice.level) ? held : undefined;
  const hasFailed = shown !== undefined && !shown.areas;
  const reload = () => load(choice.level, parentOf(choice, choice.level));

  const open = useEffectEvent(() => {
    opening.current = Symbol('opening');
    if (hasFailed) reload();
  });
  useEffect(() => {
    if (visible) open();
    else opening.current = undefined;
  }, [visible]);

  return {
    choice,
    marked: asked ?? chosenAt(choice, choice.level),
    list: shown?.areas ?? [],
    popular,
    hasFailed,
    choose: (area: AreaInfoItem) => {
      if (!isMeant()) return;
      if (choice.level === 'TOWN') submit(takeTown(choice, area));
      else if (choice.level === 'COUNTY') chooseCounty(area);
      else show(goBelow(choice, area));
    },
    choosePopular: (area: AreaInfoItem) => {
      if (isMeant()) show(takePopular(area));
    },
    goTo: (index: number) => show({ ...choice, level: levels[index] ?? 'PROVINCE' }),
    reload,
  };
};
