import { buildRouteUri, type RouteParams } from '#/core/navigation/routeUri';
import { tabGroups } from '../host/routes';

/** What a page is opened with from the start links; pages without an entry open without parameters. */
const startParams: Partial<Record<string, RouteParams>> = {
  AddPartNumQuery: {
    inquiryId: 'XJ1003',
    brandInfo: { brandId: 'TOYOTA', brandName: '丰田', brandLogoUrl: '/platform/pictures/brand_logo/TOYOTA.png' },
  },
  ConfirmParts: {
    vin: 'LSVAB2183E2104526',
    carBrandId: 'VW',
    carBrandName: '大众',
    carModelId: 'SVW7167',
    carModelName: '朗逸 2014款 1.6L 自动舒适版',
    parts: [
      { partsName: '前刹车片' },
      { partsName: '前大灯' },
      { partsName: '机油滤清器' },
      { partsName: '后桥总成', isStandard: true },
      { partsName: '水箱', oeCode: '5QD164400B' },
      { partsName: '右侧后视镜的镜片和外壳' },
    ],
  },
  InquiryDetail: { inquiryId: 'XJ1001' },
  PartNumSearchResult: { brandId: 'VW', oeCode: '9004A' },
  QuotesDetail: { intentionInquiryId: 'CG2001' },
};

/** Where a start link leads: a tab is shown among its tabs, any other page above them. */
export const startUri = (routeName: string) => {
  for (const { page, tabs } of tabGroups) {
    const tabIndex = tabs.findIndex((tab) => tab.routeName === routeName);
    if (tabIndex >= 0) return buildRouteUri(page, { tabIndex }, 'native');
  }
  return buildRouteUri(routeName, startParams[routeName] ?? {});
};
