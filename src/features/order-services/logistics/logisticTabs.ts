import type { LogisticsOption, LogisticsTabsViewModel } from './logisticsOptions';

/** What each tab reads while nothing is chosen there. */
const template = ['物流选择', '运输方式', '配送方式', '发车时间'];

/** Where the user is on the way from a company to a departure. */
export type LogisticTabsState = {
  chain: LogisticsOption[];
  index: number;
  /** What there is to choose on each tab that the way has reached. */
  lists: LogisticsOption[][];
};

export const tabTitles = ({ chain }: LogisticTabsState) => template.map((title, index) => chain[index]?.title ?? title);

/** Opens at the deepest tab that the chosen chain leads to. */
export const restoreTabs = (
  { children, other }: LogisticsTabsViewModel,
  chosen: LogisticsOption[] = [],
): LogisticTabsState => {
  const lists = [other];
  let matched = 0;
  let level = children;
  for (const { code } of chosen) {
    const found = level.find((option) => option.code === code);
    if (!found) break;
    matched += 1;
    level = found.children ?? [];
    if (level.length > 0) lists.push(level);
  }
  // A company that is no longer offered still shows as what is chosen.
  return { chain: chosen.slice(0, Math.max(1, matched)), index: lists.length - 1, lists };
};

export const switchTab = (state: LogisticTabsState, index: number): LogisticTabsState =>
  state.lists[index] ? { ...state, index } : state;

/** Takes a choice and goes on below it. With nothing to choose there, the choice is finished. */
export const pickOption = (
  { chain, index, lists }: LogisticTabsState,
  { children = [], ...option }: LogisticsOption,
): { state: LogisticTabsState; isFinished: boolean } => {
  const picked = { chain: [...chain.slice(0, index), option], index, lists: lists.slice(0, index + 1) };
  const [only, another] = children;
  if (!only) return { state: picked, isFinished: true };
  const below = { ...picked, index: index + 1, lists: [...picked.lists, children] };
  // A single way on needs no choice.
  return another ? { state: below, isFinished: false } : pickOption(below, only);
};

/** A company that offers no transport has nothing on the further tabs. */
export const isTabDisabled = ({ chain, lists }: LogisticTabsState, { common }: LogisticsTabsViewModel, tab: number) => {
  const [company, ...further] = chain;
  if (tab === 0 || !company || further.length > 0) return false;
  const offered = [...common, ...(lists[0] ?? [])].find(({ code }) => code === company.code);
  return offered !== undefined && !offered.children?.length;
};
