import { useAnswer } from '#/core/async/useAnswer';
import { Toast } from '#/core/host/Toast';
import { bareWith } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError } from '#/core/http/handleHttpError';
import { getDraftInfo } from '#/services/agreementService';

const load = async () => {
  const { whiteNoteProfiles } = bareWith('whiteNoteProfiles')(await getDraftInfo());
  return { errorCode: ErrorCode.SUCCESS, data: whiteNoteProfiles };
};

/** What the platform has of the garage's certification. */
export const useDraft = () =>
  useAnswer(load, {
    overlay: true,
    onFailure: (failure) => handleHttpError(failure, () => Toast.info('页面数据加载失败')),
  });
