import { Navigation } from './Navigation';

const openTabs = (page: string, tabIndex = -1) =>
  Navigation.navigate(page, tabIndex >= 0 ? { tabIndex } : {}, 'native');

/** Closes all pages and shows one of the host's tabs, the last one shown when no position is given. */
export const navigateToTabs = (tabIndex?: number) => openTabs('mainPage/Tabs', tabIndex);
export const navigateToGarageTabs = (tabIndex?: number) => openTabs('mainPage/Tabs2', tabIndex);
