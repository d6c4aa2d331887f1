import type { InquiryPriceDetail } from '#/features/inquiries/priceRecords';

const DAY = 86_400_000;
const USUAL_DAYS = 5;

type Priced = Pick<InquiryPriceDetail, 'updateTime' | 'validDayCount'>;

/** For how many days reference prices hold. */
export const validDays = ({ validDayCount }: Priced) => validDayCount || USUAL_DAYS;

export const arePricesOld = (priced: Priced, now = Date.now()) =>
  now - (priced.updateTime ?? 0) > validDays(priced) * DAY;
