import { screen } from '@testing-library/react-native';
import { navigators } from '#/app/navigators';
import type { RouteName } from '#/core/navigation/routeNames';
import type { RouteParams } from '#/core/navigation/routeUri';
import { samplePages } from '../samplePages';
import { renderScreen } from './renderScreen';
import { testHost, testStorage } from './seams';
import { pass } from './user';

const sampleOf = (wanted: RouteName) => {
  for (const page of Object.values(samplePages).flat()) if (page.name === wanted) return page;
  throw new Error(`${wanted} is unknown: tell preview/samplePages.ts what it opens with and what is always seen of it`);
};

/** Some pages ask for nothing until they know where their user is. */
export const locate = () => testHost.answer('ECLocation', 'requestMapLocation', { latitude: 23.1, longitude: 113.3 });

type Options = {
  /** Laid over its own parameters. */
  params?: RouteParams | undefined;
  /** What becomes of the records that a page of the host has left for it. */
  change?: (stored: unknown) => unknown;
};

/** Opens a page as the preview does for people. Gives what is always seen of it. */
export const openSample = async (name: RouteName, { params, change = (stored) => stored }: Options = {}) => {
  const { params: own, seen, stored = {} } = sampleOf(name);
  for (const [key, value] of Object.entries(stored)) testStorage.setItem(key, JSON.stringify(change(value)));
  locate();
  await renderScreen(navigators[name].screen(), name, { ...own, ...params });
  await pass(1000);
  return seen;
};

/** What no page may ever say. */
export const faults = /页面出错了|undefined|null|NaN|\[object/;

/** The texts alone: a view that is compared and found takes all memory to be printed. */
export const textsLike = (wanted: RegExp) => screen.queryAllByText(wanted).map(({ props }) => props.children);
