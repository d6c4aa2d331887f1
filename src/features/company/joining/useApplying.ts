import { useSubmit } from '#/core/async/useSubmit';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { sayFailure } from '#/core/http/handleHttpError';
import { keepAppliedGarage, readApplication } from './applied';
import { openApplication } from './wayOn';

export const BUSY = '系统繁忙，请稍后再试';

/**
 * Applies to a garage, and shows how far the application is. Nobody has two: one that waits already, such as one whose answer
 * was lost, is shown instead.
 */
export const useApplying = () =>
  useSubmit(
    async (
      /** Of the garage; none when only the platform knows which it is. */
      displayName: string,
      /** Gives false when the platform has said no, and the user has been told. */
      send: (userLoginName: string) => Promise<boolean>,
    ) => {
      const { state, userLoginName, userLoginId } = await readApplication();
      if (state !== 'none') return openApplication();
      // Before it is sent: if its answer is lost, the page that follows it must not name an earlier one.
      await keepAppliedGarage(displayName, userLoginId);
      if (!(await send(userLoginName))) return false;
      SharedEmitter.emit(ZuEventName.UPDATE_USER_INFO);
      return openApplication(displayName);
    },
    { onFailure: (failure) => sayFailure(failure, BUSY) },
  );
