/*
 * Names the settlement pilot features and turns one feature lookup into a plain yes or no.
 */
import { keyMirror } from '#/core/constants/keyMirror';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getSubmitOrderIsPilot } from '#/services/userService';

export const SettlePilotFeature = keyMirror(
  'ME_BUY_TO_SETTLE_INQUIRY_APP_FEATURE',
  'ME_BUY_TO_SETTLE_PLATMALL_APP_FEATURE',
);

/**
 * True needs both a `SUCCESS` code and truthy `data`; a success carrying `0` or `null` gives
 * false.
 */
export const getSubmitInquiryOrderIsPilot = () =>
  getSubmitOrderIsPilot(SettlePilotFeature.ME_BUY_TO_SETTLE_PLATMALL_APP_FEATURE).then(
    ({ errorCode, data }) => errorCode === ErrorCode.SUCCESS && Boolean(data),
    () => false,
  );
