import { useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { wasRefused } from '#/core/http/handleHttpError';

/**
 * Creates somebody once. From the moment in which they may be there, `isFixed` keeps what they were made of as it is: else the
 * form would show another person than the platform has.
 */
export const useCreation = <Request, Answer extends ApiResponse>(
  send: (request: Request) => Promise<Answer>,
  findDone: (lost: Request) => Promise<Answer | undefined>,
) => {
  const [isFixed, setFixed] = useState(false);
  const [create] = useState(() => {
    const sendFixed = async (request: Request) => {
      setFixed(true);
      try {
        const answer = await send(request);
        setFixed(answer.errorCode === ErrorCode.SUCCESS);
        return answer;
      } catch (failure) {
        const isLost = !wasRefused(failure);
        setFixed(isLost);
        // They may be in the list already.
        if (isLost) emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
        throw failure;
      }
    };
    return sendOnce<Request, Answer>(sendFixed, findDone);
  });
  return { create, isFixed };
};
