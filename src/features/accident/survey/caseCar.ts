import { numberOrText, type Read, record, text } from '#/core/format/readers';

/** The car and the place of one case, as the pages that choose a garage for it are told. */
export const caseCar = record({
  /** The report number. */
  caseNumber: text,
  caseTime: numberOrText,
  brandCode: text,
  brandName: text,
  brandLogo: text,
  modelName: text,
  plateNumber: text,
  contactPerson: text,
  contactPhone: text,
  countyGeoName: text,
  address: text,
  latitude: numberOrText,
  longitude: numberOrText,
});
export type CaseCar = Read<typeof caseCar>;
