import type { InquiryPriceDetail } from '#/features/inquiries/priceRecords';

const DAY = 86_400_000;
const USUAL_DAYS = 5;

type Priced = Pick<InquiryPriceDetail, 'updateTime' | 'validDayCount'>;

/** For how many days reference prices hold. */
export const validDays = ({ validDayCount }: Priced) => validDayCount || USUAL_DAYS;

/** Prices whose time isn't known count as new, and so do those that were determined on this page: a phone's clock may be wrong. */
export const arePricesOld = (priced: Priced, pricedAt = priced.updateTime, now = Date.now()) =>
  pricedAt !== undefined && now - pricedAt > validDays(priced) * DAY;
