/*
 * Wraps the platform's requests about the user's account: verification codes, the phone number,
 * invitation codes, pilot features and cancellation. Most answers run through `answerOf` with a
 * reader, so callers get the record inside the response; `asSent` is used where no shape is
 * described. `getSubmitOrderIsPilot` and its caller deal with the whole response instead.
 */
import { asSent, record, text, texts } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { Http } from '#/core/http/Http';
import { CONSTAN_HEADER_ENCRYPT_VALUE } from '#/core/http/requests';
import { url } from '#/core/http/url';

/** What a code sent to a phone is good for. */
export type VerifyCodeChannel =
  'CHANGE_CELLPHONE' | 'BIND_CELLPHONE' | 'PAYMENT_PASSWORD_CREATE' | 'PAYMENT_PASSWORD_UPDATE';

/**
 * Shared by the query and the creation of a code, so both resolve to the same record.
 */
const invitationCode = record({ invitationCode: text });
type Cancellation = Record<'companyName' | 'cellphone' | 'userName' | 'reason', string>;

/**
 * The code is asked for under a channel; pass the same one to `identfyVerification`, which sends
 * it along with the code.
 */
export const newGetVerifyCode = (channelId: VerifyCodeChannel, cellphone: string) =>
  Http.get<ApiResponse>(url`/public/verify_code?channelId=${channelId}&cellphone=${cellphone}`).then(answerOf(asSent));
export const identfyVerification = (verifyCode: string, channelId: VerifyCodeChannel) =>
  Http.get<ApiResponse>(url`/users/identify_Verification?verifyCode=${verifyCode}&channelId=${channelId}`).then(
    answerOf(asSent),
  );
/** A `company` in the answer means that the number belongs to another account. */
export const getCompanyByCellphone = (cellphone: string) =>
  Http.get<ApiResponse>(url`/users/company_by_tel?cellphone=${cellphone}`).then(answerOf(record({ company: asSent })));
/**
 * Number and code travel in the body and not in the address, and the header asks for their
 * encryption.
 */
export const updateCellPhone = (cellphone: string, verifyCode: string) =>
  Http.put<ApiResponse>(
    '/users/update_cellphone',
    { cellphone, verifyCode },
    { headers: { 'local-encrypt': CONSTAN_HEADER_ENCRYPT_VALUE } },
  ).then(answerOf(asSent));
/**
 * Resolves to the response and not to the flag. The response object is truthy even when the flag
 * inside is false, so look at its data.
 */
export const getSubmitOrderIsPilot = (featureId: string) =>
  Http.get<ApiResponse<boolean>>(url`/users/is_pilot?featureId=${featureId}`);
export const queryInvitationCode = () => Http.get<ApiResponse>('/users/invitation_code').then(answerOf(invitationCode));
export const createInvitationCode = () =>
  Http.post<ApiResponse>('/users/invitation_code').then(answerOf(invitationCode));
/** Why users want their accounts to be cancelled; "其他" is one of them. */
export const getDisableReasons = () =>
  Http.get<ApiResponse>('/users/disable/reasons').then(answerOf(record({ reasons: texts })));
export const disableUser = (request: Cancellation) =>
  Http.post<ApiResponse>('/users/disable', request).then(answerOf(asSent));
