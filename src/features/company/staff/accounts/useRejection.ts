import { useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { approvalCompanyUser } from '#/features/company/staff/staffService';

/** Turns an application down, with a reason. What the prompt that asks for it needs is in `prompt`. */
export const useRejection = () => {
  const [rejectId, setRejectId] = useState('');
  const [visible, setVisible] = useState(false);
  const [rejectReason, setRejectReason] = useState('');
  const [isShowError, setShowError] = useState(false);
  const close = () => setVisible(false);

  const { submit } = useSubmit(
    async () => {
      const { errorCode, message } = await approvalCompanyUser({
        approveStatus: 'REJECT',
        rejectReason,
        userLoginId: rejectId,
      });
      close();
      if (Number(errorCode) > 0) {
        Toast.info(message || '操作失败');
        return;
      }
      Toast.info('拒绝入职成功');
      emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
    },
    { overlay: false, staysOpen: true, onFailure: () => Toast.fail('接口异常') },
  );

  const ask = (userLoginId: string) => {
    setRejectId(userLoginId);
    setRejectReason('');
    setShowError(false);
    setVisible(true);
  };
  const confirm = () => {
    const isReason = rejectReason.trim() !== '';
    setShowError(!isReason);
    if (isReason) submit();
  };
  const prompt = {
    visible,
    isShowError,
    onChangeText: (text: string) => {
      setRejectReason(text);
      setShowError(!text);
    },
    buttons: [
      { text: '取消', onPress: close },
      { text: '确定', onPress: confirm },
    ],
  };
  return { ask, prompt };
};
