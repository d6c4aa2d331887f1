import { useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';

type Way<Request, Answer> = {
  send: (request: Request) => Promise<Answer>;
  /** The ids of those who are there already as the request describes them. */
  findSame: (request: Request) => Promise<string[]>;
  /** What the platform would have said of somebody with this id. */
  answerFor: (id: string) => Answer;
  hasSucceeded: (answer: Answer) => boolean;
};

/**
 * Creates somebody once. From the moment in which they may be there, `isFixed` keeps what they were made of as it is: else the
 * form would show another person than the platform has.
 */
export const useCreation = <Request, Answer>({ send, findSame, answerFor, hasSucceeded }: Way<Request, Answer>) => {
  const [isFixed, setFixed] = useState(false);
  const [createOnce] = useState(() =>
    sendOnce({
      send,
      lookBefore: findSame,
      findDone: async (request: Request, before: string[] = []) => {
        // A colleague of the same name is not who was created.
        const id = (await findSame(request)).find((same) => !before.includes(same));
        return id === undefined ? undefined : answerFor(id);
      },
      hasSucceeded,
    }),
  );

  const create = async (request: Request) => {
    setFixed(true);
    try {
      const answer = await createOnce(request);
      setFixed(hasSucceeded(answer));
      return answer;
    } catch (failure) {
      const isUnsure = createOnce.isUnsure();
      setFixed(isUnsure);
      // They may be in the list already.
      if (isUnsure) emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
      throw failure;
    }
  };
  return { create, isFixed };
};
