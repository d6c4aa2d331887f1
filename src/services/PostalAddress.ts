/** A receiver address as the platform keeps it. Older ones may lack a town, a house number or a position. */
export type PostalAddress = {
  id: string;
  receiverName?: string | null;
  contactNumber?: string | null;
  contactTel?: string | null;
  provinceGeoId?: string | null;
  provinceGeoName?: string | null;
  cityGeoId?: string | null;
  cityGeoName?: string | null;
  countyGeoId?: string | null;
  countyGeoName?: string | null;
  villageGeoId?: string | null;
  villageGeoName?: string | null;
  address?: string | null;
  houseNumber?: string | null;
  actualAddress?: string | null;
  isDefaultAddress?: boolean | null;
  isComplete?: boolean | null;
  isAccurate?: boolean | null;
  longitude?: string | number | null;
  latitude?: string | number | null;
};
