/*
 * Checks a code sent to the account's phone and, once the service accepts it, moves on either to
 * binding another phone or to the host's page for a payment password. The parameters of the route
 * decide which channel sends the code, how the phone is looked up and what comes next. Asking for
 * a code leaves its channel in a ref, and the button later sends that channel along with the typed
 * code, so asking has to come before confirming.
 */
import { useRef, useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { PaymentPasswordIntention } from '#/core/constants/orders';
import { formatPhone } from '#/core/format/phoneAndCard';
import { flag, or, paramsOf, type Read, text } from '#/core/format/readers';
import { useUserInfo } from '#/core/host/userInfo';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure, sayRefusal } from '#/core/http/handleHttpError';
import { openHostPage } from '#/core/navigation/hostPages';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useAccountPhone } from '#/features/payment/useAccountPhone';
import { identfyVerification, type VerifyCodeChannel } from '#/services/userService';
import { BindPhoneNum } from './BindPhoneNum';
import { IdentityPage } from './IdentityPage';
import { channelOf, sendVerifyCode, TOLD } from './verifyCode';

/**
 * Opened without parameters, the page counts as a step of setting up a payment password: SETUP, no
 * fromScreen, no change of phone.
 */
const readParams = paramsOf({
  intention: or(text<PaymentPasswordIntention>, PaymentPasswordIntention.SETUP),
  /** Where what follows leads back to. */
  fromScreen: or(text, ''),
  /** The account gets another phone next, instead of a payment password. */
  isChangePhoneNum: or(flag, false),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    Authentication: Read<typeof readParams>;
  }
}

const REFUSED = '身份验证失败';

/** Proves that the phone of the account is at hand. */
export const AuthenticationScreen = ({ navigation }: ScreenProps) => {
  // The initializer runs on the first render, so a later change of the route's parameters can't
  // switch the channel or the next page halfway.
  const [{ intention, fromScreen, isChangePhoneNum }] = useState(() => readParams(navigation.state.params));
  const { userInfo } = useUserInfo();
  const [verificationCode, setVerificationCode] = useState('');
  // A ref will do, as the channel is needed when the code is confirmed and is not drawn.
  const channelId = useRef<VerifyCodeChannel>('CHANGE_CELLPHONE');
  const findPhone = useAccountPhone();
  const arrive = useArrival();

  const getVerifyCode = async () => {
    const cellphone = await findPhone({ intention, fromScreen, isSettingPassword: !isChangePhoneNum });
    // Without a phone nothing is sent, and false tells the form so; the ref then still names the
    // channel of the code before.
    if (!cellphone) return false;
    channelId.current = channelOf({ isChangePhoneNum, intention });
    return sendVerifyCode(channelId.current, cellphone);
  };

  const { submit: identifyVerification } = useSubmit(
    async () => {
      const answer = await identfyVerification(verificationCode, channelId.current);
      // A refusal comes back as an answer with another errorCode and ends here; a request that
      // throws goes to onFailure instead. Both ways have REFUSED as their text to fall back on.
      if (answer.errorCode !== ErrorCode.SUCCESS) {
        sayRefusal(answer, REFUSED, TOLD);
        return false;
      }
      // The intention matters to the password page alone; the page that binds a phone gets
      // fromScreen and takes its own defaults for the rest.
      return isChangePhoneNum
        ? arrive(RouteNames.BindPhoneNum, { fromScreen })
        : openHostPage('user/setupPaymentPassword', { intention, fromScreen }, arrive);
    },
    { onFailure: (failure) => sayFailure(failure, REFUSED, TOLD) },
  );

  return (
    <IdentityPage navigation={navigation} title="身份验证">
      <BindPhoneNum
        phoneNumber={formatPhone(userInfo.cellphone)}
        PhoneNumberEditable={false}
        VerificationAutoFocus
        getVerifyCode={getVerifyCode}
        onChangeVerificationCode={setVerificationCode}
        buttonTitle="下一步"
        buttonDisable={!verificationCode}
        onPressButton={identifyVerification}
      />
    </IdentityPage>
  );
};
