/*
 * Sends the requests of a settlement and reads their answers into typed records. Chosen quotes are
 * posted first and yield a settleId; with it the settlement is asked for, asked again with the
 * full selection after a change, and finally submitted. Labels, policies, states and the inquiry's
 * channel are fetched by separate calls. Most calls pass the answer through a reader declared
 * above them, and the exported types are derived from those readers, so a field added to a reader
 * appears in its type too. Nothing is kept between calls.
 */
import { asSent, flag, listOf, numberOrText, or, type Read, record, text, texts } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf, needsData } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { PolicyRequest, ProductLabelRequest } from './labelRequests';
import { settleData } from './settleRecords';
import type { SettleSelection, SettleSubmitRequest } from './settleRequests';
import type { GetSettleType, SignType } from './settleTypes';

/** Asks what an order comes to: at first by its id alone, then with all that is chosen. */
export type SettleRequest =
  | { type: typeof GetSettleType.INIT; settlePayload: { settleId: string } }
  | { type: Exclude<keyof typeof GetSettleType, 'INIT'>; settlePayload: SettleSelection };

/**
 * Has the fields of InquiryChannel, which continueSubmitOrderParams fills up with empty strings
 * where they are undefined.
 */
const channel = record({ channelId: text, channelName: text, licensePlate: text });

/** From which amount on a store makes out invoices; "null" stands for none. */
export const invoiceInfo = record({ limitAmount: numberOrText, avaiAmount: numberOrText, show: flag });
const storeLabel = record(
  {
    storeId: text,
    storeWeekday: record({ todayIsWeekday: flag, nextWeekday: numberOrText }),
    cutOffTimes: texts,
    invoiceInfo,
    openInvoiceType: text,
  },
  'storeId',
);
export type StoreLabel = Read<typeof storeLabel>;

const suitePart = record({ partName: text, quantity: numberOrText, partCodeTrim: text });
/**
 * The list of parts falls back to an empty one, while the text fields have no fallback and may be
 * missing.
 */
export const suiteDetail = record({
  /** "OTHER_SUITE" for a kit of no named kind. */
  suiteTypeCode: text,
  suiteTypeName: text,
  remark: text,
  products: or(listOf(suitePart), []),
});
/** Parts that are sold together. */
export type SuiteDetail = Read<typeof suiteDetail>;

const imageAndDescInfo = record({ resourceType: text, resourceValue: text, photoDescription: text });
/** A picture or a video of a part, by its seller. */
export type ImageAndDescInfo = Read<typeof imageAndDescInfo>;

/**
 * A kit can be described in two places: under suiteDetailInfo with its own reader, or flat in the
 * productSet fields with products beside them. The two lists of parts name their fields
 * differently, so they can't be swapped.
 */
const productLabel = record(
  {
    productId: text,
    userNeedName: text,
    arrivalTime: numberOrText,
    productType: text,
    engineType: text,
    carModelName: text,
    originalPartsNums: texts,
    replacePartsNum: text,
    isSuite: flag,
    suiteDetailInfo: record({ suiteDetail }),
    descriptions: text,
    imageAndDescInfos: or(listOf(imageAndDescInfo), []),
    /** The kit of a part that can't be ordered any more. */
    productSetName: text,
    productSetCode: text,
    productSetImgs: texts,
    products: or(listOf(record({ productName: text, productCode: text, productCount: numberOrText })), []),
  },
  'productId',
);
export type ProductLabel = Read<typeof productLabel>;

/**
 * The settleItemIds are of the kind that signHSContract takes, so an entry tells which items a
 * signature covers.
 */
const signed = record({
  settleItemIds: texts,
  storeName: text,
  productName: text,
  price: numberOrText,
  quantity: numberOrText,
  brandName: text,
});

/** Why an order was refused, and what its dialog needs to know. */
const refusal = record({
  content: text,
  vars: texts,
  exAttrs: record({
    contractName: text,
    contractUrl: text,
    allNeed: or(flag, false),
    /** What is ordered under a contract that has to be signed. */
    need: or(listOf(signed), []),
  }),
});
/**
 * Describes the message of a submit answer, which is a record here, whereas the message of
 * settleData is plain text.
 */
export type SubmitErrorMessage = Read<typeof refusal>;

/**
 * A missing isSuccess counts as false, so an answer that doesn't state success is not taken for
 * one. orderIds has no empty list to fall back on and needs a check before use.
 */
const submitted = record({ isSuccess: or(flag, false), orderIds: listOf(text), code: text, message: refusal });

/**
 * The policies themselves pass through unread, so their shape is not checked here.
 */
const afterSalePolicies = record({
  newAfterSalePolicy: or(listOf(record({ productId: text, policyList: or(listOf(asSent), []) }, 'productId')), []),
});

/**
 * Neither flag has a fallback: a state that wasn't sent stays distinct from false, and the caller
 * decides what it means.
 */
const storeStates = record({
  stores: or(listOf(record({ storeId: text, isOffLine: flag, isEnabled: flag }, 'storeId')), []),
});
/**
 * There is a state for the inquiry and one for each quoted product. No demandId is read, though
 * the request is grouped by it, so answers are matched to what was asked through
 * quotationProductId.
 */
const inquiryStates = record({
  list: or(
    listOf(
      record({
        state: text,
        quotationProducts: or(listOf(record({ quotationProductId: text, state: text }, 'quotationProductId')), []),
      }),
    ),
    [],
  ),
});

/**
 * Serves both the store and the inquiry lists of ToSettleRequest. productIds may be undefined, but
 * the type requires the key to be written.
 */
type Activity = { activityId: string; sellerStoreId: string; inquiryId: string; productIds: string[] | undefined };

/** Chosen quotes that are to be settled. */
export type ToSettleRequest = {
  application: 'IOS' | 'ANDROID';
  businessGroup: 'INQUIRY';
  businessUnit: string;
  originSource: 'INQUIRY_CONFIRM';
  terminal: 'APP';
  storeActivity: { storeActivities: Activity[] };
  inquiryActivities: Activity[];
  toSettleItems: {
    facilityId: string;
    itemInvoice: 'Y' | 'N';
    productId: string;
    needInvoice: 'A' | 'B';
    quantity: number;
    sellerStoreId: string;
    inquiryId: string;
  }[];
};

/**
 * Quoted products are grouped under their demandId, each with the warehouse and the quantity that
 * are to be checked.
 */
export type InquiryStatusRequest = {
  list: {
    demandId: string;
    quotationProducts: { quotationProductId: string; defaultFacilityId: string; quantity: number }[];
  }[];
};

/**
 * The settleId read here is what the INIT request needs. It has no fallback, so check it before
 * going on.
 */
export const submitInquiryPreOrder = (quotes: ToSettleRequest) =>
  Http.post<ApiResponse>('/buy', quotes).then(answerOf(record({ settleId: text })));
/**
 * INIT carries the settleId alone, and the other types a whole SettleSelection, as the builders in
 * settleRequests make it. needsData ends the chain here and in submitOrder, but in none of the
 * other calls.
 */
export const requestInquiryPreOrderData = (request: SettleRequest) =>
  Http.post<ApiResponse>('/buy/settle', request).then(answerOf(settleData)).then(needsData);
export const requestInquiryChannel = (inquiryId: string) =>
  Http.get<ApiResponse>(url`/jy/inquiry/channel?inquiryId=${inquiryId}`).then(answerOf(channel));
/**
 * The list falls back to an empty one, so a store without a label is simply absent; look it up by
 * storeId and not by position.
 */
export const requestStoreLabel = (stores: { storeIds: string[] }) =>
  Http.post<ApiResponse>('/buy/store_label', stores).then(answerOf(record({ list: or(listOf(storeLabel), []) })));
export const requestProductLabel = (products: ProductLabelRequest) =>
  Http.post<ApiResponse>('/buy/product_label', products).then(answerOf(record({ list: or(listOf(productLabel), []) })));
export const requestAftersalePolicyPre = (products: PolicyRequest) =>
  Http.post<ApiResponse>('/aftersale/policy/pre', products).then(answerOf(afterSalePolicies));
/**
 * Look at isSuccess even when the promise resolves: the record has room for a refusal in message,
 * with the contracts still to be signed under exAttrs.need.
 */
export const submitOrder = (order: SettleSubmitRequest) =>
  Http.post<ApiResponse>('/buy/settle_submit', order).then(answerOf(submitted)).then(needsData);
export const checkStoreStatus = (stores: { storeIds: string[] }) =>
  Http.post<ApiResponse>('/store/status', stores).then(answerOf(storeStates));
export const checkInquiryStatus = (inquiries: InquiryStatusRequest) =>
  Http.post<ApiResponse>('/inquiries/verify', inquiries).then(answerOf(inquiryStates));
/**
 * Unlike the other calls it resolves to the response itself, with no reader applied; isSuccess is
 * typed unknown and has to be tested before it is relied on.
 */
export const signHSContract = (contract: {
  isAgreeSign: boolean;
  settleItemIds: string[];
  signType: keyof typeof SignType;
}) => Http.post<ApiResponse<{ isSuccess?: unknown }>>('/buy/sign_contract', contract);
/** Whether the maker of some ordered parts wants to open an account for the buyer. */
export const getShowAgreement = (brandIds: string[]) =>
  Http.post<ApiResponse>('/zizav/is_show_agreement', { brandIds }).then(answerOf(record({ isShow: flag })));
