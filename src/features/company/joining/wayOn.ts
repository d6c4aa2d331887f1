import { openHostPage } from '#/core/navigation/hostPages';
import { Navigation } from '#/core/navigation/Navigation';
import type { Open } from '#/core/navigation/ownPages';
import { ExtraRouteNames } from '#/core/navigation/routeNames';

// What these answers lead to opens also for a user who has gone back meanwhile: the pages below are of no use to somebody
// who has a garage, or an application to one, and lead nowhere.

const arriveAnyway: Open<Promise<boolean>> = (...to) => Navigation.arrive(() => true, ...to);

export const openGarageTabs = () => openHostPage('mainPage/Tabs2', { tabIndex: 0 }, arriveAnyway);
export const openApplication = (displayName?: string) =>
  arriveAnyway(ExtraRouteNames.PerfectInfoCompanyStatus, displayName ? { displayName } : undefined);
export const openNewGarage = () => arriveAnyway(ExtraRouteNames.PerfectInfo);
