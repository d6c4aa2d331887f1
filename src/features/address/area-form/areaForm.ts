import { filterSpace } from '#/core/format/texts';
import type { ChosenArea } from '#/features/address/area-picker/areaChoice';
import { type Contact, complaintOf, isLandline, toSaved, toSavedContact } from '#/features/address/contact';
import type { TypedAddress } from '#/services/addressService';
import type { PostalAddress } from '#/services/PostalAddress';

export type Entered = {
  contact: Contact;
  /** From the province down; none while no area is chosen. */
  areas: ChosenArea[];
  address: string;
};

const areaOf = (geoId?: string, geoName?: string): ChosenArea => ({
  ...(geoId && { geoId }),
  ...(geoName && { geoName }),
});

export const areasOf = (address: PostalAddress) => [
  areaOf(address.provinceGeoId, address.provinceGeoName),
  areaOf(address.cityGeoId, address.cityGeoName),
  areaOf(address.countyGeoId, address.countyGeoName),
  areaOf(address.villageGeoId, address.villageGeoName),
];

export const isChosen = (areas: ChosenArea[]) => areas.some(({ geoName }) => geoName);

/** What keeps the address from being saved; the first counts. */
export const complaintOfForm = ({ contact, areas, address }: Entered) => {
  const complaint = complaintOf(contact);
  if (complaint) return complaint;
  if (contact.landline && !isLandline(contact.landline)) return '亲，请填写真实的“固定号码”~';
  if (!isChosen(areas)) return '请选择所在地区';
  return filterSpace(address) ? undefined : '请输入详细地址';
};

export const toTypedAddress = ({ contact, areas, address }: Entered): TypedAddress => {
  const [province = {}, city = {}, county = {}, village = {}] = areas;
  return {
    provinceGeoId: province.geoId ?? '',
    cityGeoId: city.geoId ?? '',
    countyGeoId: county.geoId ?? '',
    villageGeoId: village.geoId ?? '',
    provinceGeoName: province.geoName ?? '',
    cityGeoName: city.geoName ?? '',
    countyGeoName: county.geoName ?? '',
    villageGeoName: village.geoName ?? '',
    ...toSavedContact(contact),
    address: toSaved(address),
  };
};
