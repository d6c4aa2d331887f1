import { InquiryState } from '#/core/constants/enumerations';
import { flag, listOf, number, or, type Read, record, text, time } from '#/core/format/readers';
import type { InquiryId } from '#/services/ids';

export type InquiryStateId = keyof typeof InquiryState;

const ended: (string | undefined)[] = [InquiryState.ABATE, InquiryState.EXPIRED, InquiryState.IS_CLOSED];
export const hasEnded = (statusId?: InquiryStateId) => ended.includes(statusId);

/** What narrows the inquiry list. An empty text or list leaves its field open; dates are YYYY-MM-DD. */
export type InquiryListQuery = {
  searchContext: string;
  channelIds: string[];
  carBrandIds: string[];
  statusIds: string[];
  createdBys: string[];
  startDate?: string;
  endDate?: string;
};

const inquiryListItem = record(
  {
    inquiryId: text<InquiryId>,
    statusId: text<InquiryStateId>,
    vin: text,
    licensePlate: text,
    carModelName: text,
    carBrandId: text,
    channelName: text,
    /** The parts asked for, in one line. */
    userNeed: text,
    createdName: text,
    createdBy: text,
    createdStamp: time,
    /** How many parts wait for pictures or a description. */
    complementGraphNumber: number,
  },
  'inquiryId',
);
export type InquiryListItem = Read<typeof inquiryListItem>;
export const inquiryPage = record({ data: or(listOf(inquiryListItem), []), total_page: or(number, 0) });

/** What the list can be narrowed to. */
export const inquiryFilterConditions = record({
  inquiryStatus: listOf(record({ statusId: text, statusName: or(text, '') }, 'statusId')),
  inquiryUsers: listOf(record({ userId: text, userName: or(text, '') }, 'userId')),
});
export const channel = record({ channelId: text, displayName: or(text, '') }, 'channelId');
const carBrand = record({ carBrandId: text, carBrandName: or(text, '') }, 'carBrandId');
/** Whatever can't be read counts as no brands: a list's other filters are of use without them. */
export const carBrands = or(listOf(carBrand), []);

export const inquiryStatusItem = record(
  { inquiryId: text<InquiryId>, inquiryStatus: text<InquiryStateId> },
  'inquiryId',
);

/** Whether an inquiry may be asked for more qualities, and if not, why. */
export const allowedAppend = record({ isAllowAppend: or(flag, false), message: or(text, '') });
