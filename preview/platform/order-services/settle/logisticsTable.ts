import type { QueltoEntry } from '#/features/order-services/settle/settleEntries';

type Departure = { displayShiftName: string; lineShiftCode?: string; departureTime: string };
type Place = {
  displayLocation: string;
  logisticsLocationCode: string;
  landingLogisticCompanyCode: string;
  deliverType: string;
  departureTimeDTOS: Departure[];
};
type Transport = { transportationName: string; transportationCode: string; logisticsLocationDTOS: Place[] };
export type Company = {
  displayLogisticsCompaniesName: string;
  displayLogisticsCompaniesCode: string;
  transportWayDTOS: Transport[];
  recommendTag?: string;
  recommendRemark?: string;
};

const departures = (...times: string[]): Departure[] =>
  times.map((time) => ({ displayShiftName: `${time} 发车`, lineShiftCode: `B${time}`, departureTime: time }));

const place = (code: string, displayLocation: string, ...times: string[]): Place => ({
  displayLocation,
  logisticsLocationCode: code,
  landingLogisticCompanyCode: `LD-${code}`,
  deliverType: code.endsWith('HOME') ? 'HOME' : 'SITE',
  departureTimeDTOS: departures(...times),
});

const transport = (transportationCode: string, transportationName: string, ...places: Place[]): Transport => ({
  transportationCode,
  transportationName,
  logisticsLocationDTOS: places,
});

const company = (code: string, name: string, transports: Transport[], tag?: string, remark?: string): Company => ({
  displayLogisticsCompaniesCode: code,
  displayLogisticsCompaniesName: name,
  transportWayDTOS: transports,
  ...(tag && { recommendTag: tag, recommendRemark: remark ?? '' }),
});

export const commonCompanies: Company[] = [
  company(
    'DB',
    '德邦 & 专线联运',
    [
      transport(
        'ROAD',
        '汽运',
        place('DB-HOME', '送货上门', '12:30', '18:00'),
        place('DB-TH', '太和营业点自提', '18:00'),
      ),
      transport('AIR', '空运', place('DB-AIR-HOME', '送货上门')),
    ],
    'RECOMMEND',
    '最近 30 天，从这个仓库发到您所在地区的货物有 98% 准时送达，平均用时 1 天 4 小时。',
  ),
];

export const otherCompanies: Company[] = [
  company('SF', '顺丰速运', [transport('AIR', '空运', place('SF-HOME', '送货上门', '20:00'))]),
  company('KY', '跨越速运', []),
  company(
    'YD',
    '永达货运（白云区石井物流园直达佛山、中山、江门各汽配城）',
    [transport('ROAD', '汽运', place('YD-SITE', '汽配城门口', '06:00', '14:00', '22:00'))],
    'WARNING',
    '这条线路最近经常晚点。',
  ),
];

export const companyOf = (code: string | undefined) =>
  [...commonCompanies, ...otherCompanies].find((one) => one.displayLogisticsCompaniesCode === code);

/** What a choice by codes stands for; what it leaves out stays as it is at its place. */
export const describeLogistics = (
  storeId: string,
  facilityId: string,
  entry: Omit<QueltoEntry, 'storeId' | 'facilityId'>,
) => {
  const carrier = companyOf(entry.logisticsCompanyCode);
  if (!carrier) return undefined;
  const way = carrier.transportWayDTOS.find((one) => one.transportationCode === entry.transportationCode);
  const to = way?.logisticsLocationDTOS.find((one) => one.logisticsLocationCode === entry.logisticsLocationCode);
  const shift = to?.departureTimeDTOS.find((one) => one.displayShiftName === entry.displayShiftName);
  return {
    storeId,
    facilityId,
    logisticsCompanyCode: carrier.displayLogisticsCompaniesCode,
    logisticsCompanyName: carrier.displayLogisticsCompaniesName,
    transportationCode: way?.transportationCode ?? null,
    transportationName: way?.transportationName ?? null,
    logisticsLocationCode: to?.logisticsLocationCode ?? null,
    logisticsLocationName: to?.displayLocation ?? null,
    displayLocation: to?.displayLocation ?? null,
    landingLogisticsLocationCode: to?.landingLogisticCompanyCode ?? null,
    deliverType: to?.deliverType ?? null,
    departureTime: shift?.departureTime ?? null,
    lineShiftCode: shift?.lineShiftCode ?? null,
    displayShiftName: shift?.displayShiftName ?? null,
  };
};

export const STORE_SHIPS = 'SJTJ';
export const PICKED_UP = 'PICKED_INSTORE';

/** What the platform's own logistics offers; the fee is in cents. */
export const offers = [
  { code: 'OY_TODAY', name: '当日达', time: '今天 18:00 前', fee: 1850 },
  { code: 'OY_NEXT', name: '次日达', time: '明天 12:00 前', fee: 800 },
  { code: STORE_SHIPS, name: '商家配送', time: '', fee: 0 },
  { code: PICKED_UP, name: '到店自提', time: '今天 21:00 前', fee: 0 },
];
export const feeOf = (code: string | undefined) => offers.find((offer) => offer.code === code)?.fee ?? 0;

/** In force until the buyer chooses. */
export const proposedOffer = 'OY_NEXT';
