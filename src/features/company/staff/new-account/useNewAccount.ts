import { checkCellPhoneNumber, checkNewPassword } from '#/core/format/validators';
import { successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getAllAccounts } from '#/features/company/staff/allAccounts';
import { addShopRole, addUser, UserPosition } from '#/features/company/staff/staffService';
import { useCreation } from '#/features/company/staff/useCreation';

/** What makes an account; what is given to it afterwards is its role. */
export type AccountFields = { userLoginName: string; contactNumber: string; password: string };

type NewUser = Parameters<typeof addUser>[0];

const findSame = async ({ username, contactNumber }: NewUser) =>
  (await getAllAccounts('INCUMBENCY'))
    .filter((user) => user.userName === username && user.contactNumber === contactNumber)
    .map(({ userLoginId }) => userLoginId);

/** Creates an account and gives it its role. One that is there without a role only gets that at the next try. */
export const useNewAccount = (roleId: string, onDone: () => void) => {
  const { submit: create, ...state } = useCreation({
    send: addUser,
    findSame,
    answerFor: (userLoginId) => successOf({ userLoginId }),
    hasSucceeded: ({ errorCode }) => errorCode === ErrorCode.SUCCESS,
    complete: ({ data }) => addShopRole({ userLoginId: data?.userLoginId ?? '', roleIds: [roleId] }),
    failed: '接口异常',
    onDone,
  });
  const submit = ({ userLoginName, contactNumber, password }: AccountFields) => {
    if (!checkNewPassword(password) || !checkCellPhoneNumber(contactNumber)) return;
    create({
      userLoginName,
      username: userLoginName,
      contactNumber,
      password,
      position: UserPosition.CHILD_ACCOUNT,
    });
  };
  return { submit, ...state };
};
