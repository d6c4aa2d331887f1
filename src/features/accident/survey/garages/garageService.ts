import type { DeviceEventName } from '#/core/events/DeviceEventName';
import { flag, handedOn, listOf, number, numberOrText, or, type Read, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';

/** A repair garage of the platform, which gets it back whole. */
export const garageInfo = handedOn(
  record({
    garageId: numberOrText,
    garageName: text,
    garageLevel: numberOrText,
    /** In kilometres from the place that was asked for. */
    distance: numberOrText,
    address: record({ provinceGeoName: text, cityGeoName: text, countyGeoName: text, addressDetail: text }),
    brandList: listOf(record({ brandName: text })),
    recommended: flag,
    /** The one that the platform recommends before all others. */
    firstRecommended: flag,
    unRecommendReason: text,
    /** How much of its repair target the garage has reached, in per cent. */
    repairRate: numberOrText,
    /** What it is short of that target. */
    diffAmount: numberOrText,
    selectTag: text,
    /** False when the case has gone to its first garage already. */
    changeable: flag,
  }),
);
export type GarageInfo = Read<typeof garageInfo>;

declare module '#/core/events/deviceEvents' {
  interface DeviceEvents {
    /** The chosen garage alone, as the platform sent it, or none. */
    [DeviceEventName.SELECTED_MAINTENANCE_SHOP]: { datas: { isSelected: true }[] };
  }
}

const garagePage = record({ list: or(listOf(garageInfo), []), pageNum: or(number, 1), pages: or(number, 1) });
export type GaragePage = Read<typeof garagePage>;

/** What every search for garages says. */
export type GarageSearch = {
  pageNum: number;
  pageSize: number;
  maxDistance: string;
  insuranceCodes: string[];
  garageName: string;
};
type Place = { latitude?: string | undefined; longitude?: string | undefined };

export const getMaintenanceShopList = (search: GarageSearch & Place) =>
  Http.post<ApiResponse>('/garage/find_list', search).then(answerOf(garagePage));
/** Without a search it brings the garages that are recommended for the case. */
export const getSelectedMaintenanceShopList = (
  search: { caseId: string; brands: string[] } & Place & Partial<GarageSearch>,
) => Http.post<ApiResponse>('/garage/select_list', search).then(answerOf(garagePage));
