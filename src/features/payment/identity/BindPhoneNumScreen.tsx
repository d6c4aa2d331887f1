/*
 * Takes a new phone number and the code sent to it, and hands both to useBindPhone, which does the
 * binding. The screen holds the two typed values and derives from them whether the button can be
 * pressed. With isHideBack the user can't simply step back: the header's way back gives place to
 * an empty view, the back key is answered to match, and signing out is offered instead. The same
 * flag decides how a phone that is already taken is reported.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PaymentPasswordIntention } from '#/core/constants/orders';
import { flag, or, paramsOf, type Read, text } from '#/core/format/readers';
import { filterSpace } from '#/core/format/texts';
import { checkCellPhoneNumber } from '#/core/format/validators';
import { Toast } from '#/core/host/Toast';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { useBackKey } from '#/core/page/useBackKey';
import { useAppDispatch } from '#/store/AppStore';
import { signOut } from '#/store/userActions';
import { useMessage } from '#/ui/dialogs/useMessage';
import { ZuAlert } from '#/ui/dialogs/ZuAlert';
import { BindPhoneNum } from './BindPhoneNum';
import { IdentityPage } from './IdentityPage';
import { useBindPhone } from './useBindPhone';
import { sendVerifyCode, TOLD } from './verifyCode';

/**
 * Without parameters this is a plain binding: the button reads as the last step, and the way back
 * is there.
 */
const readParams = paramsOf({
  intention: or(text<PaymentPasswordIntention>, PaymentPasswordIntention.SETUP),
  fromScreen: or(text, ''),
  isSettingPassword: or(flag, false),
  isHideBack: or(flag, false),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    BindPhoneNum: Read<typeof readParams>;
  }
}

/**
 * Compared with the number after filterSpace has been applied: with 10 characters the button stays
 * disabled, with 11 and a code it can be pressed.
 */
const PHONE_LENGTH = 11;

/** Where an account gets its phone, or another one. */
export const BindPhoneNumScreen = ({ navigation }: ScreenProps) => {
  const [params] = useState(() => readParams(navigation.state.params));
  const { isSettingPassword, isHideBack } = params;
  const [phoneNum, setPhoneNum] = useState('');
  const [verificationCode, setVerificationCode] = useState('');
  // The state of the dialog at the end of the page, which is opened through tellTaken when
  // isHideBack is set; otherwise a toast is enough.
  const [message, { show: showMessage }] = useMessage();
  const dispatch = useAppDispatch();
  // The parameters are spread in whole, so a field added to readParams reaches useBindPhone too.
  const { submit: bind } = useBindPhone({
    ...params,
    navigation,
    tellTaken: isHideBack ? showMessage : (taken) => Toast.info(taken, TOLD),
  });
  // Has to agree with the header, or the key would lead out of a page whose way back is hidden.
  useBackKey(() => isHideBack);

  // The check comes first and cuts the rest short: for a number it turns down, no code is
  // requested and the form gets false.
  const getVerifyCode = async () => checkCellPhoneNumber(phoneNum) && sendVerifyCode('BIND_CELLPHONE', phoneNum);

  return (
    <IdentityPage navigation={navigation} title="绑定手机号" left={isHideBack ? <View /> : undefined}>
      <BindPhoneNum
        title="输入绑定手机号"
        phoneNumberAutoFocus
        onChangeValue={(phone) => setPhoneNum(filterSpace(phone))}
        getVerifyCode={getVerifyCode}
        onChangeVerificationCode={setVerificationCode}
        buttonTitle={isSettingPassword ? '下一步' : '完成'}
        buttonDisable={!verificationCode || phoneNum.length !== PHONE_LENGTH}
        onPressButton={() => bind(phoneNum, verificationCode)}
        isShowBack={isHideBack}
        logout={() => dispatch(signOut())}
      />
      <ZuAlert {...message} buttonText="取消" isAutoCloseModal={false} onRequestClose={() => undefined} />
    </IdentityPage>
  );
};
