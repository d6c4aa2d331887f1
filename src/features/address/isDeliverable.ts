import type { PostalAddress } from '#/services/PostalAddress';

/** Without its county nothing can be delivered to an address. */
export const isDeliverable = ({ countyGeoName }: PostalAddress) => Boolean(countyGeoName);
