/*
 * Finds out whether inquiries can still be ordered and which of their needs are in the way. The
 * status requests feed two checks, one for inquiries that are over and one for needs being decoded
 * again, and both give an object without status when they find nothing. The ids of the needs in
 * such a result can then be used to take the matching items out of a cart request.
 */
import { reportBug } from '#/core/host/reportBug';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { InquiryStateId } from '#/features/inquiries/inquiryRecords';
import { getInquiriesStatus, getSimpleDemandInquiriesStatus } from '#/features/inquiries/inquiryService';
import type { InquiryId } from '#/services/ids';
import { getProductSetsNew } from '#/uncalled/inquiries/masterDataService';

// What keeps inquiries from being ordered.

type UserNeed = {
  userNeedsItemId: string;
  userNeedsItemStatus: string;
  userNeedName?: string;
  userNeedNumber?: number;
};
type StoreNeeds = { storeId: string; storeName: string; userNeeds: UserNeed[] };
export type InquiryStatusItem = { inquiryId: InquiryId; inquiryStatus: InquiryStateId; partInfo: StoreNeeds[] };

export type InquiryStatusResult =
  /** Inquiries that are over; `complete` when all of them are. */
  | { status: 'bate'; bateData: InquiryStatusItem[]; complete: boolean }
  /** Needs that are being decoded again; `complete` when there is no other to buy. */
  | { status: 'decode'; decodeData: StoreNeeds[]; inquiryDecodeData: InquiryStatusItem[]; complete: boolean }
  | { status?: undefined };

type Wanted = Pick<UserNeed, 'userNeedsItemId' | 'userNeedNumber'>;

const over: string[] = ['ABATE', 'IS_CLOSED', 'RETURNED'];
const buyable = ['SALABLE', 'ORDERED'];
const isDecoded = ({ userNeedsItemStatus }: UserNeed) => userNeedsItemStatus === 'RE_DECODE';

/**
 * With 2 of 3 inquiries over, bateData holds those 2 and complete is false. An empty list gives no
 * status.
 */
export const continueBateObject = (items: InquiryStatusItem[]): InquiryStatusResult => {
  const bateData = items.filter(({ inquiryStatus }) => over.includes(inquiryStatus));
  return bateData.length > 0 ? { status: 'bate', bateData, complete: bateData.length === items.length } : {};
};

/**
 * Collects the needs being decoded again in two shapes: by inquiry, where inquiries without any
 * stay in with empty lists, and by store across all inquiries.
 */
export const continueRecode = (items: InquiryStatusItem[], wanted: Wanted[] = []): InquiryStatusResult => {
  const inWanted = (need: UserNeed) => {
    // The number the buyer wants replaces the one in the answer; a need not found in wanted keeps
    // its own.
    const { userNeedNumber } = wanted.find(({ userNeedsItemId }) => userNeedsItemId === need.userNeedsItemId) ?? {};
    return userNeedNumber === undefined ? need : { ...need, userNeedNumber };
  };
  const inquiryDecodeData = items.map((item) => ({
    ...item,
    partInfo: item.partInfo.map((store) => ({ ...store, userNeeds: store.userNeeds.filter(isDecoded).map(inWanted) })),
  }));
  // One store can appear in several inquiries, so its needs are joined under its id, in order of
  // first appearance. Stores with nothing to decode are left out, which lets the size of the map
  // tell whether there is a result.
  const stores = new Map<string, StoreNeeds>();
  for (const { storeId, storeName, userNeeds } of inquiryDecodeData.flatMap(({ partInfo }) => partInfo)) {
    if (userNeeds.length === 0) continue;
    const known = stores.get(storeId)?.userNeeds ?? [];
    stores.set(storeId, { storeId, storeName, userNeeds: [...known, ...userNeeds] });
  }
  // Counted over the unfiltered items, as the filtered ones hold no buyable needs and complete
  // would then come out true each time.
  const needs = items.flatMap(({ partInfo }) => partInfo.flatMap(({ userNeeds }) => userNeeds));
  const complete = !needs.some(({ userNeedsItemStatus }) => buyable.includes(userNeedsItemStatus));
  return stores.size > 0 ? { status: 'decode', decodeData: [...stores.values()], inquiryDecodeData, complete } : {};
};

/** What keeps these inquiries from being ordered; absent when nothing does, or nobody can say. */
export const checkInquiriesStatus = (
  inquiries: Parameters<typeof getInquiriesStatus>[0],
  wanted?: Wanted[],
): Promise<InquiryStatusResult | undefined> =>
  getInquiriesStatus(inquiries)
    .then(({ errorCode, data }) => {
      if (errorCode !== ErrorCode.SUCCESS || !data) return undefined;
      const items = data as InquiryStatusItem[];
      // Order matters: inquiries that are over win over needs being decoded again. A result
      // without status is skipped, so undefined means neither applies.
      return [continueBateObject(items), continueRecode(items, wanted)].find(({ status }) => status);
    })
    .catch(reportBug) as Promise<InquiryStatusResult | undefined>;

/**
 * Checks only for inquiries that are over; decoding is not looked at. An object without status
 * becomes undefined, as in checkInquiriesStatus.
 */
export const checkSimpleDemandInquiriesStatus = (inquiryIds: InquiryId[]): Promise<InquiryStatusResult | undefined> =>
  getSimpleDemandInquiriesStatus(inquiryIds)
    .then(({ errorCode, data }) => {
      const result = errorCode === ErrorCode.SUCCESS && data ? continueBateObject(data as InquiryStatusItem[]) : {};
      return result.status ? result : undefined;
    })
    .catch(reportBug) as Promise<InquiryStatusResult | undefined>;

const storesIn = (result: InquiryStatusResult) => {
  if (result.status === 'bate') return result.bateData.flatMap(({ partInfo }) => partInfo);
  return result.status === 'decode' ? result.decodeData : [];
};

export const getInquiryStatusIds = (result: InquiryStatusResult) =>
  storesIn(result).flatMap(({ userNeeds }) => userNeeds.map(({ userNeedsItemId }) => userNeedsItemId));

/** A request for a cart without the items that can't be ordered. */
export const filterCartItemIds = <Request extends { cartItemIds: string[] }>(
  cartItems: Partial<Record<string, string>> | undefined,
  result: InquiryStatusResult,
  request: Request,
): Request => {
  // A need without a cart item gives undefined here, which equals no cart item id and so removes
  // nothing.
  const gone = getInquiryStatusIds(result).map((needId) => cartItems?.[needId]);
  return { ...request, cartItemIds: request.cartItemIds.filter((cartItemId) => !gone.includes(cartItemId)) };
};

/**
 * Gives the first product set only. A failed request, an error code and an empty answer all end as
 * undefined, so callers can't tell them apart.
 */
export const getInquiryProductSets = (request: object): Promise<unknown> =>
  getProductSetsNew(request).then(
    ({ errorCode, data }) =>
      errorCode === ErrorCode.SUCCESS ? (data as { productsSets?: unknown[] } | null)?.productsSets?.[0] : undefined,
    () => undefined,
  );
