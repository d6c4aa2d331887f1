import { useRef, useState } from 'react';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { reportBug } from '#/core/host/reportBug';
import { Toast } from '#/core/host/Toast';
import { sayRefusal } from '#/core/http/handleHttpError';
import { wasRefused } from '#/core/http/refusals';
import { approvalCompanyUser } from '#/features/company/staff/staffService';

const closed = { visible: false, userLoginId: '', rejectReason: '', isShowError: false };

/**
 * Turns applications down, each with its reason. What the prompt that asks for it needs is in `prompt`; an answer closes only
 * its own.
 */
export const useRejection = () => {
  const [asked, setAsked] = useState(closed);
  const underWay = useRef(new Set<string>());
  const close = () => setAsked((current) => ({ ...current, visible: false }));

  const reject = async (userLoginId: string, rejectReason: string) => {
    const answer = await approvalCompanyUser({ approveStatus: 'REJECT', rejectReason, userLoginId });
    setAsked((current) => (current.userLoginId === userLoginId ? { ...current, visible: false } : current));
    if (Number(answer.errorCode) > 0) {
      sayRefusal(answer, '操作失败');
      return;
    }
    Toast.info('拒绝入职成功');
    emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
  };
  const sayFailed = (failure: unknown) => {
    reportBug(failure);
    Toast.fail('接口异常');
    if (!wasRefused(failure)) emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
  };

  const confirm = () => {
    const { userLoginId, rejectReason } = asked;
    const isReason = rejectReason.trim() !== '';
    setAsked({ ...asked, isShowError: !isReason });
    if (!isReason || underWay.current.has(userLoginId)) return;
    underWay.current.add(userLoginId);
    reject(userLoginId, rejectReason)
      .catch(sayFailed)
      .then(() => underWay.current.delete(userLoginId));
  };
  const prompt = {
    visible: asked.visible,
    isShowError: asked.isShowError,
    onChangeText: (text: string) => setAsked((current) => ({ ...current, rejectReason: text, isShowError: !text })),
    buttons: [
      { text: '取消', onPress: close },
      { text: '确定', onPress: confirm },
    ],
  };
  return { ask: (userLoginId: string) => setAsked({ ...closed, visible: true, userLoginId }), prompt };
};
