import { asSent, flag, handedOn, listOf, numberOrText, or, type Read, record, text, time } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { CompanyIds } from '#/services/companyIds';
import type { PriceInquiryId } from '#/services/ids';
import type { ConfirmPartsParams, NeededPart } from './NeededPart';

/** One car model that a VIN stands for. The host gets it whole, with fields that this app doesn't know. */
const carModel = handedOn(
  record({
    /** The VIN as the platform recognised it. */
    vinCode: text,
    carBrandCode: text,
    carBrandName: text,
    brandLogo: text,
    isSupport: flag,
    saleModelCode: text,
    saleModelName: text,
    model: text,
    locationId: asSent,
    locationName: text,
    seriesId: asSent,
    seriesZh: text,
    seriesEn: text,
  }),
);
export type VinCarModel = Read<typeof carModel>;

/** What a car found by its VIN is called. */
export const carTitle = ({ saleModelName, model, carBrandName }: VinCarModel) =>
  saleModelName || model || carBrandName || '';

/** The lists of brands that the catalogue keeps. */
export const EGetBrandInfoType = {
  OESEARCH_BRAND_LIST: 'APP_BRAND_OESEARCH_BRAND_LIST',
  LOGO_LIST: 'APP_BRAND_LOGO_LIST',
} as const;
type BrandInfoType = (typeof EGetBrandInfoType)[keyof typeof EGetBrandInfoType];

/** A brand without its id can't be searched. */
const epcBrand = record({ brandId: numberOrText, brandName: or(text, ''), brandLogoUrl: or(text, '') }, 'brandId');
export type EpcBrandInfo = Read<typeof epcBrand>;
const brandLists = record({ brandList: listOf(epcBrand) }, 'brandList');

/** A vehicle type that a part is made for. The host gets it whole. */
const carType = handedOn(
  record({
    epcModelName: text,
    /** The dealer's price, with thousands separators. */
    price4s: text,
    info: text,
  }),
);
export type OeCarType = Read<typeof carType>;

/** What the catalogue knows of one part number; for a number that it doesn't know there is none. */
const searchResult = record({
  /** As the catalogue writes it, with blanks or hyphens. */
  oeCode: text,
  oeName: text,
  stdName: text,
  stdNameObj: record({ stdNameCode: numberOrText, categoryCode: numberOrText }),
  cartTypes: listOf(carType),
});
export type OeSearchResult = Read<typeof searchResult>;

export type AddedParts = CompanyIds & { parts: NeededPart[] };
export type NewPriceInquiry = AddedParts &
  Pick<ConfirmPartsParams, 'vin' | 'carBrandId' | 'carBrandName' | 'carModelId' | 'carModelName'>;

/** An inquiry of the price-check history. One made from part numbers has no car model and no VIN. */
const inquiryEntry = record({
  inquiryId: or(text<PriceInquiryId>, ''),
  updateTime: time,
  carBrandLogo: text,
  carBrandName: text,
  carModelName: text,
  vin: text,
  partsName: text,
});
export type InquiryPriceListEntry = Read<typeof inquiryEntry>;

/** The parts of an inquiry by their names alone. */
const namedPart = record({ partsName: text, oeCode: text });
export type NamedPart = Read<typeof namedPart>;
const inquiryParts = record({ parts: listOf(or(namedPart, {})) }, 'parts');

/** The inquiry that parts were sent for. */
const sentInquiry = record({ inquiryId: text<PriceInquiryId> }, 'inquiryId');

export const getCarModel = (vin: string) =>
  Http.get<ApiResponse>(url`/inquiries/car_models?vin=${vin}`).then(answerOf(listOf(carModel)));
export const getEPCBrands = (type: BrandInfoType) =>
  Http.get<ApiResponse>(url`/maindata/brand_info?type=${type}`).then(answerOf(brandLists));
export const getMatchVehicleType = (brandId: number | string, oeCodes: readonly string[]) =>
  Http.get<ApiResponse>(url`/maindata/oe_search?brandId=${brandId}&oeCode=${oeCodes}`).then(
    answerOf(listOf(searchResult)),
  );

export const createInquiryPrice = (inquiry: NewPriceInquiry) =>
  Http.post<ApiResponse>('/inquiry_price', inquiry).then(answerOf(sentInquiry));
export const addInquiryPriceParts = (inquiryId: PriceInquiryId, parts: AddedParts) =>
  Http.put<ApiResponse>(url`/inquiry_price/add/${inquiryId}`, parts).then(answerOf(sentInquiry));
/** What the inquiry holds; its prices are read by the page that shows them. */
export const getInquiryPriceParts = (inquiryId: PriceInquiryId) =>
  Http.get<ApiResponse>(url`/inquiry_price/${inquiryId}`).then(answerOf(inquiryParts));
export const getInquiryPriceList = () =>
  Http.get<ApiResponse>('/inquiry_price/inquiries').then(answerOf(listOf(inquiryEntry), []));
