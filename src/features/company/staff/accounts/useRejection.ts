import { useState } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { sayRefusal } from '#/core/http/handleHttpError';
import { isToldByHost } from '#/core/http/refusals';
import { createDecision } from '#/features/company/staff/decision';
import { lookAgain } from '#/features/company/staff/sayUnchanged';

const questionAbout = (userLoginId = '') => ({
  visible: userLoginId !== '',
  userLoginId,
  rejectReason: '',
  isShowError: false,
  decide: createDecision(),
});

/**
 * Turns applications down, each with its reason. What the prompt that asks for it needs is in `prompt`; an answer closes only
 * its own.
 */
export const useRejection = () => {
  const [asked, setAsked] = useState(questionAbout);
  const close = () => setAsked((current) => ({ ...current, visible: false }));

  const { submit: reject } = useSubmit(
    async ({ decide, userLoginId, rejectReason }: typeof asked) => {
      const answer = await decide({ approveStatus: 'REJECT', rejectReason, userLoginId });
      setAsked((current) => (current.userLoginId === userLoginId ? { ...current, visible: false } : current));
      if (Number(answer.errorCode) > 0) {
        sayRefusal(answer, '操作失败');
        return;
      }
      Toast.info('拒绝入职成功');
      emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
    },
    {
      overlay: false,
      staysOpen: true,
      subjectOf: ({ userLoginId }) => userLoginId,
      onFailure: (failure) => {
        if (!isToldByHost(failure)) Toast.fail('接口异常');
        lookAgain(failure);
      },
    },
  );

  const confirm = () => {
    const isReason = asked.rejectReason.trim() !== '';
    setAsked({ ...asked, isShowError: !isReason });
    if (isReason) reject(asked);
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
  return { ask: (userLoginId: string) => setAsked(questionAbout(userLoginId)), prompt };
};
