import { useRef, useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleSubmitError, sayRefusal } from '#/core/http/handleHttpError';
import { isOffline } from '#/core/http/refusals';

type Way<Request, Answer> = {
  send: (request: Request) => Promise<Answer>;
  /** The ids of those who are there already as the request describes them. */
  findSame: (request: Request) => Promise<string[]>;
  /** What the platform would have said of somebody with this id. */
  answerFor: (id: string) => Answer;
  hasSucceeded: (answer: Answer) => boolean;
  /** What they still need once they are there. */
  complete?: (answer: Answer) => Promise<ApiResponse>;
  /** Said of a refusal without a reason. */
  failed: string;
  onDone: () => void;
};

/**
 * Who is created without a look before can't be told from others later, and would never get a role: on a slow network that is
 * worth a wait.
 */
const PATIENCE = 5000;

/** What the form holds: somebody to be described, on their way, perhaps there, or there but not complete. */
export type Stage = 'open' | 'sending' | 'unsure' | 'created';

/**
 * Adds somebody to the staff once. From the moment in which they may be there, what they were made of is fixed: else the form
 * would show another person than the platform has.
 */
export const useCreation = <Request, Answer extends ApiResponse>({
  send,
  findSame,
  answerFor,
  hasSucceeded,
  complete,
  failed,
  onDone,
}: Way<Request, Answer>) => {
  const [stage, setStage] = useState<Stage>('open');
  /** Whoever is there, but not yet complete. */
  const created = useRef<Answer>(undefined);
  const [createOnce] = useState(() =>
    sendOnce({
      send,
      lookBefore: findSame,
      patience: PATIENCE,
      findDone: async (request: Request, before: string[] = []) => {
        // A colleague of the same name is not who was created.
        const id = (await findSame(request)).find((same) => !before.includes(same));
        return id === undefined ? undefined : answerFor(id);
      },
      hasSucceeded,
    }),
  );

  /** The next press is the user's. Gives what `useSubmit` takes for a no. */
  const giveBack = (failure?: unknown) => {
    const reached = created.current ? 'created' : createOnce.isUnsure() ? 'unsure' : 'open';
    setStage(reached);
    // They may be in the list already. Without network the page below would only lose it.
    if (reached !== 'open' && !isOffline(failure)) emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
    return false;
  };
  const refuse = (answer: ApiResponse) => {
    sayRefusal(answer, failed);
    return giveBack();
  };

  const { submit } = useSubmit(
    async (request: Request) => {
      setStage('sending');
      const answer = created.current ?? (await createOnce(request));
      if (!hasSucceeded(answer)) return refuse(answer);
      created.current = answer;
      const completion = await complete?.(answer);
      if (completion && completion.errorCode !== ErrorCode.SUCCESS) return refuse(completion);
      emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
      onDone();
      return true;
    },
    {
      onFailure: (failure) => {
        giveBack(failure);
        handleSubmitError(failure, () => Toast.info(failed));
      },
    },
  );
  return { submit, stage, isFixed: stage !== 'open' };
};
