import { flag, numberOrText, type Read, record, text } from '#/core/format/readers';

/** The areas of an address; the last is its town. */
export const addressAreas = {
  provinceGeoId: text,
  provinceGeoName: text,
  cityGeoId: text,
  cityGeoName: text,
  countyGeoId: text,
  countyGeoName: text,
  villageGeoId: text,
  villageGeoName: text,
};

/** A receiver address as the platform keeps it. Older ones may lack a town, a house number or a position. */
export const postalAddress = record(
  {
    id: text,
    receiverName: text,
    /** The mobile number; the plain list names it `cellphone`. */
    contactNumber: text,
    cellphone: text,
    contactTel: text,
    ...addressAreas,
    address: text,
    houseNumber: text,
    /** All of it in one text. */
    actualAddress: text,
    isDefaultAddress: flag,
    isComplete: flag,
    isAccurate: flag,
    longitude: numberOrText,
    latitude: numberOrText,
  },
  'id',
);

export type PostalAddress = Read<typeof postalAddress>;
