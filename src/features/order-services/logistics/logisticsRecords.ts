import { flag, listOf, numberOrText, or, type Read, record, text } from '#/core/format/readers';

/** What the platform says about a choice: RECOMMEND or WARNING, and why. */
const hint = { recommendTag: text, recommendRemark: text };

const departure = record({ ...hint, displayShiftName: text, lineShiftCode: numberOrText, departureTime: numberOrText });
export type DepartureRecord = Read<typeof departure>;

const deliveryLocation = record({
  ...hint,
  displayLocation: text,
  logisticsLocationCode: numberOrText,
  landingLogisticCompanyCode: numberOrText,
  deliverType: numberOrText,
  departureTimeDTOS: or(listOf(departure), []),
});
export type LocationRecord = Read<typeof deliveryLocation>;

const transport = record({
  ...hint,
  transportationName: text,
  transportationCode: numberOrText,
  logisticsLocationDTOS: or(listOf(deliveryLocation), []),
});
export type TransportRecord = Read<typeof transport>;

/** A logistics company with all that can be chosen below it. */
export const logisticsCompany = record({
  ...hint,
  displayLogisticsCompaniesName: text,
  displayLogisticsCompaniesCode: text,
  transportWayDTOS: or(listOf(transport), []),
});
export type CompanyRecord = Read<typeof logisticsCompany>;

/** An offer of the platform's own logistics, complete with its fee. */
export const zeltrakOffer = record({
  displayLogisticsCompaniesName: text,
  displayLogisticsCompaniesCode: text,
  deliveryTime: text,
  remainFee: numberOrText,
  originFee: numberOrText,
  logisticsFee: numberOrText,
  platformPackage: flag,
  crossSplitFeeFlag: flag,
  isRecommendWarehouse: flag,
  warehouseType: text,
  desc: text,
});
export type ZeltrakOffer = Read<typeof zeltrakOffer>;

/** The ordinary logistics in force at a warehouse; none without a company. Codes go back as they came. */
export const defaultLogistics = record(
  {
    storeId: text,
    facilityId: text,
    logisticsCompanyCode: text,
    logisticsCompanyName: text,
    transportationCode: numberOrText,
    transportationName: text,
    logisticsLocationCode: numberOrText,
    logisticsLocationName: text,
    displayLocation: text,
    landingLogisticsLocationCode: numberOrText,
    landingLogisticsLocationName: text,
    deliverType: numberOrText,
    departureTime: numberOrText,
    lineShiftCode: numberOrText,
    lineShiftName: text,
    displayShiftName: text,
  },
  'logisticsCompanyCode',
);
export type DefaultLogistics = Read<typeof defaultLogistics>;

export const pickupAddress = record({
  storeId: text,
  facilityId: text,
  actualAddress: text,
  contactName: text,
  contactNumber: text,
  latitude: numberOrText,
  longitude: numberOrText,
});
/** Where goods are handed over to whoever picks them up at the store. */
export type PickupAddress = Read<typeof pickupAddress>;
