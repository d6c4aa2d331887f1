import { PaymentPasswordIntention } from '#/core/constants/orders';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayRefusal } from '#/core/http/handleHttpError';
import { newGetVerifyCode, type VerifyCodeChannel } from '#/services/userService';

/** Seconds: these texts are read while something else is typed. */
export const TOLD = 2;

const passwordChannels: Partial<Record<string, VerifyCodeChannel>> = {
  [PaymentPasswordIntention.SETUP]: 'PAYMENT_PASSWORD_CREATE',
  [PaymentPasswordIntention.UPDATE]: 'PAYMENT_PASSWORD_UPDATE',
};

/** What a code is asked for when the account's own phone has to be proved. */
export const channelOf = ({ isChangePhoneNum, intention }: { isChangePhoneNum: boolean; intention: string }) =>
  (!isChangePhoneNum && passwordChannels[intention]) || 'CHANGE_CELLPHONE';

const NOT_SENT = '获取验证码失败，请重试';

/** Has a code sent to a phone, and says what came of it. Gives whether it was sent. */
export const sendVerifyCode = async (channel: VerifyCodeChannel, cellphone: string) => {
  try {
    const answer = await newGetVerifyCode(channel, cellphone);
    const isSent = answer.errorCode === ErrorCode.SUCCESS;
    if (isSent) Toast.info('验证码已发送', TOLD);
    else sayRefusal(answer, NOT_SENT, TOLD);
    return isSent;
  } catch (failure) {
    reportBug(failure);
    Toast.info(NOT_SENT, TOLD);
    return false;
  }
};
