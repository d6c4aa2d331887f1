import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { keyMirror } from '#/core/constants/keyMirror';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { reportBug } from '#/core/host/reportBug';
import { JsonStorage } from '#/core/host/storage';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { hasSessionEnded, isToldByHost } from '#/core/http/refusals';
import {
  checkInquiryStatus,
  checkStoreStatus,
  type InquiryStatusRequest,
  submitInquiryPreOrder,
  type ToSettleRequest,
} from '#/features/order-services/settle/settleService';

// None of these requests fails.

/** Where a settlement was begun. */
export const OrderFromScreen = keyMirror('ACTIVITY', 'SHOPPING_MALL', 'INQUIRY', 'INQUIRY_CART');

/** A value of the configuration that the host keeps; of any kind, and absent when there is none. */
export const getStorageForApolloConfig = async (key: string): Promise<unknown> => {
  const configuration = await JsonStorage.getItem(StorageKeyName.STORAGE_KEY_ALL);
  return isPlainObject(configuration) ? configuration[key] : undefined;
};

export type ToOrderError = { errorCode: number; message: string };
type Outcome =
  | { isSuccess: true; settleId: string }
  /** Without an answer there is no error to explain, and the user has been told. */
  | { isSuccess: false; errorData?: ToOrderError };

const FAILED = '去下单异常';

/** Turns chosen quotes into a settlement. */
export const submitToSettlement = (quotes: ToSettleRequest): Promise<Outcome> =>
  submitInquiryPreOrder(quotes)
    .then(({ errorCode, data, message }): Outcome => {
      if (hasSessionEnded(errorCode)) return { isSuccess: false };
      if (errorCode !== ErrorCode.SUCCESS)
        return { isSuccess: false, errorData: { errorCode, message: message || FAILED } };
      if (!data?.settleId) throw new Error('A settlement without id');
      return { isSuccess: true, settleId: data.settleId };
    })
    .catch((failure): Outcome => {
      reportBug(failure);
      if (!isToldByHost(failure)) Toast.fail(FAILED);
      return { isSuccess: false };
    });

/** The stores among these that take no orders now. */
export const getCheckStoreStatusName = (storeIds: string[]) =>
  checkStoreStatus({ storeIds }).then(
    ({ errorCode, data }) =>
      errorCode === ErrorCode.SUCCESS && data
        ? data.stores
            .filter(({ isOffLine, isEnabled }) => isOffLine === true || isEnabled === false)
            .map(({ storeId }) => storeId)
        : [],
    (): string[] => [],
  );

/** The quotes whose part has got into one of these states. */
const quotesIn = (inquiries: InquiryStatusRequest, ...states: string[]) =>
  checkInquiryStatus(inquiries).then(
    ({ errorCode, data }) =>
      errorCode === ErrorCode.SUCCESS && data
        ? data.list
            .filter(({ state }) => state === 'Y')
            .flatMap(({ quotationProducts }) => quotationProducts)
            .filter(({ state = '' }) => states.includes(state))
            .map(({ quotationProductId }) => quotationProductId)
        : [],
    (): string[] => [],
  );

export const getCheckInquiryDecodeList = (inquiries: InquiryStatusRequest) => quotesIn(inquiries, 'RE_DECODE');
export const getCheckInquiryOffList = (inquiries: InquiryStatusRequest) =>
  quotesIn(inquiries, 'PRODUCT_OFF', 'NOT_FOUND');
