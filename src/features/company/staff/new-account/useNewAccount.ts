import { useRef, useState } from 'react';
import { sendOnce } from '#/core/async/sendOnce';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { checkCellPhoneNumber, checkNewPassword } from '#/core/format/validators';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleSubmitError, wasRefused } from '#/core/http/handleHttpError';
import { addShopRole, addUser, getVelkEmployeeList, UserPosition } from '#/features/company/staff/staffService';

/** What makes an account; what is given to it afterwards is its role. */
export type AccountFields = { userLoginName: string; contactNumber: string; password: string };

const FAILED = '接口异常';
const PAGE_SIZE = 50;

type NewUser = Parameters<typeof addUser>[0];

/** Looks through the staff for an account whose creation was never answered. */
const findAccount = async ({ username, contactNumber }: NewUser) => {
  for (let page = 1, hasMore = true; hasMore; page += 1) {
    const { users, totalElements = 0 } = dataOf(await getVelkEmployeeList('INCUMBENCY', page, PAGE_SIZE));
    const found = users.find((user) => user.userName === username && user.contactNumber === contactNumber);
    if (found) return { errorCode: ErrorCode.SUCCESS, data: { userLoginId: found.userLoginId } };
    hasMore = users.length > 0 && page * PAGE_SIZE < totalElements;
  }
  return undefined;
};

const isDone = ({ errorCode, message }: ApiResponse) => {
  if (errorCode === ErrorCode.SUCCESS) return true;
  Toast.info(message || FAILED);
  return false;
};

/**
 * Creates an account and gives it its role. An account that is there without one only gets the role at the next try, and
 * from the moment in which it may be there, what it was made of stays as it is.
 */
export const useNewAccount = (onDone: () => void) => {
  const [isFixed, setFixed] = useState(false);
  const [create] = useState(() => sendOnce(addUser, findAccount));
  const userLoginId = useRef<string>(undefined);

  const createAccount = async ({ userLoginName, contactNumber, password }: AccountFields) => {
    setFixed(true);
    const answer = await create({
      userLoginName,
      username: userLoginName,
      contactNumber,
      password,
      position: UserPosition.CHILD_ACCOUNT,
    });
    if (isDone(answer)) {
      userLoginId.current = answer.data?.userLoginId ?? '';
      emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
    } else {
      setFixed(false);
    }
  };

  const { submit } = useSubmit(
    async (account: AccountFields, roleId: string) => {
      if (userLoginId.current === undefined) {
        if (!checkNewPassword(account.password) || !checkCellPhoneNumber(account.contactNumber)) return false;
        await createAccount(account);
      }
      if (userLoginId.current === undefined) return false;
      if (!isDone(await addShopRole({ userLoginId: userLoginId.current, roleIds: [roleId] }))) return false;
      emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
      onDone();
      return true;
    },
    {
      onFailure: (failure) => {
        if (wasRefused(failure) && userLoginId.current === undefined) setFixed(false);
        handleSubmitError(failure, () => Toast.info(FAILED));
      },
    },
  );
  return { submit, isFixed };
};
