import { useRef } from 'react';
import { useSubmit } from '#/core/async/useSubmit';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { checkCellPhoneNumber, checkNewPassword } from '#/core/format/validators';
import { Toast } from '#/core/host/Toast';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleSubmitError, sayRefusal } from '#/core/http/handleHttpError';
import { addShopRole, addUser, getVelkEmployeeList, UserPosition } from '#/features/company/staff/staffService';
import { useCreation } from '#/features/company/staff/useCreation';

/** What makes an account; what is given to it afterwards is its role. */
export type AccountFields = { userLoginName: string; contactNumber: string; password: string };

const FAILED = '接口异常';
const PAGE_SIZE = 50;

type NewUser = Parameters<typeof addUser>[0];

/** Who is in the staff under this name and number, on whichever page. */
const findSame = async ({ username, contactNumber }: NewUser) => {
  const same: string[] = [];
  for (let page = 1, hasMore = true; hasMore; page += 1) {
    const { users, totalElements = 0 } = dataOf(await getVelkEmployeeList('INCUMBENCY', page, PAGE_SIZE));
    const found = users.filter((user) => user.userName === username && user.contactNumber === contactNumber);
    same.push(...found.map(({ userLoginId }) => userLoginId));
    hasMore = users.length > 0 && page * PAGE_SIZE < totalElements;
  }
  return same;
};

const isDone = (answer: ApiResponse) => {
  if (answer.errorCode === ErrorCode.SUCCESS) return true;
  sayRefusal(answer, FAILED);
  return false;
};

/** Creates an account and gives it its role. One that is there without a role only gets that at the next try. */
export const useNewAccount = (onDone: () => void) => {
  const { create, isFixed } = useCreation({
    send: addUser,
    findSame,
    answerFor: (userLoginId) => successOf({ userLoginId }),
    hasSucceeded: ({ errorCode }) => errorCode === ErrorCode.SUCCESS,
  });
  const userLoginId = useRef<string>(undefined);

  const createAccount = async ({ userLoginName, contactNumber, password }: AccountFields) => {
    const answer = await create({
      userLoginName,
      username: userLoginName,
      contactNumber,
      password,
      position: UserPosition.CHILD_ACCOUNT,
    });
    if (!isDone(answer)) return;
    userLoginId.current = answer.data?.userLoginId ?? '';
    emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST);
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
    { onFailure: (failure) => handleSubmitError(failure, () => Toast.info(FAILED)) },
  );
  return { submit, isFixed };
};
