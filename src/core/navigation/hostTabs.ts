import { openHostPage } from './hostPages';

const openTabs = (page: 'mainPage/Tabs' | 'mainPage/Tabs2', tabIndex = -1) =>
  openHostPage(page, tabIndex >= 0 ? { tabIndex } : {});

/** Closes all pages and shows one of the host's tabs, the last one shown when no position is given. */
export const navigateToTabs = (tabIndex?: number) => openTabs('mainPage/Tabs', tabIndex);
export const navigateToGarageTabs = (tabIndex?: number) => openTabs('mainPage/Tabs2', tabIndex);
