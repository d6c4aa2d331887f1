import { useRef } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import type { PaymentPasswordIntention } from '#/core/constants/orders';
import { isAndroid } from '#/core/device/platform';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { checkCellPhoneNumber } from '#/core/format/validators';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure, sayRefusal } from '#/core/http/handleHttpError';
import { openHostPage } from '#/core/navigation/hostPages';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { useArrival } from '#/core/page/useArrival';
import { getCompanyByCellphone, updateCellPhone } from '#/services/userService';
import { useAppDispatch } from '#/store/AppStore';
import { updateCellphone } from '#/store/userActions';
import { TOLD } from './verifyCode';

type Options = {
  intention: PaymentPasswordIntention;
  fromScreen: string;
  /** A payment password is set next. */
  isSettingPassword: boolean;
  /** The user has to bind a phone before anything else. */
  isHideBack: boolean;
  navigation: Pick<NavigationProp, 'backToRouter'>;
  /** Says that the number can't be had. */
  tellTaken: (message: string) => void;
};

const TAKEN = '该手机号已绑定其他账号，可联系客服注销账号后再绑定';
const FAILED = '绑定失败，请重试';

/** Whether a number belongs to an account. When nobody can say, the binding itself finds out. */
const findOwner = (cellphone: string): Promise<'taken' | 'free' | 'unknown'> =>
  getCompanyByCellphone(cellphone).then(
    ({ errorCode, data }) => {
      if (errorCode !== ErrorCode.SUCCESS) return 'unknown';
      return data?.company ? 'taken' : 'free';
    },
    () => 'unknown',
  );

/** Makes a number the account's phone, and leads on to what it was bound for. */
export const useBindPhone = ({
  intention,
  fromScreen,
  isSettingPassword,
  isHideBack,
  navigation,
  tellTaken,
}: Options) => {
  const dispatch = useAppDispatch();
  const arrive = useArrival();
  /** The number that may be this account's by now, also when the answer was lost: asked again, it would seem taken. */
  const ownNumber = useRef('');

  const goOn = async () => {
    if (isSettingPassword) {
      await openHostPage('user/setupPaymentPassword', { intention, fromScreen }, arrive);
      return;
    }
    navigation.backToRouter(fromScreen);
    if (isHideBack && isAndroid) SharedEmitter.emit(ZuEventName.BIND_PHONE_SUCCESS);
  };

  return useSubmit(
    async (phoneNum: string, verificationCode: string) => {
      if (!checkCellPhoneNumber(phoneNum)) return false;
      if (phoneNum !== ownNumber.current) {
        const owner = await findOwner(phoneNum);
        if (owner === 'taken') {
          tellTaken(TAKEN);
          return false;
        }
        if (owner === 'free') ownNumber.current = phoneNum;
      }
      const answer = await updateCellPhone(phoneNum, verificationCode);
      if (answer.errorCode !== ErrorCode.SUCCESS) {
        sayRefusal(answer, FAILED, TOLD);
        return false;
      }
      ownNumber.current = phoneNum;
      Toast.info('绑定成功', TOLD);
      await goOn();
      dispatch(updateCellphone(phoneNum));
      emitDeviceEvent(DeviceEventName.UPDATE_PHONEFORCREATE, { phone: phoneNum });
      return true;
    },
    { onFailure: (failure) => sayFailure(failure, FAILED, TOLD) },
  );
};
