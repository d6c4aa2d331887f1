import { keyMirror } from '#/core/constants/keyMirror';
import { Loading } from '#/core/host/Loading';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import {
  checkInquiryStatus,
  checkStoreStatus,
  type InquiryStatusRequest,
  submitInquiryPreOrder,
  type ToSettleRequest,
} from '#/features/order-services/settle/settleService';
import { getSubmitOrderIsPilot } from '#/services/userService';

// Nothing calls these yet: each moves to its live neighbour with its first caller. None of them fails.

export const SettlePilotFeature = keyMirror(
  'ME_BUY_TO_SETTLE_INQUIRY_APP_FEATURE',
  'ME_BUY_TO_SETTLE_PLATMALL_APP_FEATURE',
);

export const getSubmitInquiryOrderIsPilot = () =>
  getSubmitOrderIsPilot(SettlePilotFeature.ME_BUY_TO_SETTLE_PLATMALL_APP_FEATURE).then(
    ({ errorCode, data }) => errorCode === ErrorCode.SUCCESS && Boolean(data),
    () => false,
  );

type Outcome =
  | { isSuccess: true; settleId: string }
  /** Without an answer there is no error to explain, and the user has been told. */
  | { isSuccess: false; errorData?: { errorCode: number; message: string } };

/** Turns chosen quotes into a settlement. */
export const submitToSettlement = async (quotes: ToSettleRequest): Promise<Outcome> => {
  Loading.show();
  const outcome = await submitInquiryPreOrder(quotes).then(
    ({ errorCode, data, message }): Outcome =>
      errorCode === ErrorCode.SUCCESS && data
        ? { isSuccess: true, settleId: data.settleId ?? '' }
        : { isSuccess: false, errorData: { errorCode, message: message ?? '' } },
    (failure): Outcome => {
      reportBug(failure);
      Toast.fail('去下单异常');
      return { isSuccess: false };
    },
  );
  Loading.hide();
  return outcome;
};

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
