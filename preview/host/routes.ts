/*
 * Reads page addresses into their parts and holds the tab bars of the app's main pages.
 * `readRoute` splits an address into kind, name and parameters, with the app's own helpers for the
 * parts they know, and `tabsOf` chooses a tab group by the user's label.
 */
import type { NativeUserInfo } from '#/core/host/userInfo';
import { getCurrentRouterName, getRouterQuery, type RouteParams } from '#/core/navigation/routeUri';

export type Route = { kind: string; name: string; params: RouteParams };

/** A page address as the host reads it: zededezo://route/<kind>/<name>?query=<params>. */
export const readRoute = (uri: string): Route => {
  const [address = ''] = uri.split('?');
  const [, kind = '', name = ''] = /^zededezo:\/\/route\/([^/]+)\/(.+)$/.exec(address) ?? [];
  return { kind, name: kind === 'rn' ? getCurrentRouterName(uri) : name, params: getRouterQuery(uri) };
};

export type TabGroup = { page: string; tabs: { label: string; routeName: string; symbol: string }[] };

/**
 * `tabsOf` chooses by position, the last group for a surveyor and the first for everyone else, so
 * a new group belongs in between.
 */
export const tabGroups: TabGroup[] = [
  {
    page: 'mainPage/Tabs',
    tabs: [
      { label: '查价', routeName: 'InquiryTab', symbol: 'search' },
      { label: '记录', routeName: 'InquiryHistoryTab', symbol: 'history' },
      { label: '采购', routeName: 'PurchaseTab', symbol: 'cart' },
      { label: '事故车', routeName: 'AccidentListTab', symbol: 'car' },
      { label: '我的', routeName: 'PersonalCenterTab', symbol: 'person' },
    ],
  },
  {
    page: 'mainPage/Tabs2',
    tabs: [
      { label: '推修', routeName: 'AccidentListTab', symbol: 'car' },
      { label: '询价单', routeName: 'InquiryListTab', symbol: 'history' },
      { label: '订单', routeName: 'OrderListTab', symbol: 'cart' },
      { label: '我的', routeName: 'MineTab', symbol: 'person' },
    ],
  },
  {
    page: 'mainPage/SurveyorTabs',
    tabs: [
      { label: '工单', routeName: 'WorkOrderTab', symbol: 'history' },
      { label: '维修厂', routeName: 'SearchMaintenanceShopTab', symbol: 'home' },
      { label: '我的', routeName: 'MineTab', symbol: 'person' },
    ],
  },
];

/** The tabs that the app starts with. */
export const tabsOf = ({ labelName }: NativeUserInfo) =>
  tabGroups[labelName === '查勘员' ? tabGroups.length - 1 : 0] as TabGroup;
