import { checkCellPhoneNumber, checkNewPassword } from '#/core/format/validators';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { addShopRole, addUser, getVelkEmployeeList, UserPosition } from '#/features/company/staff/staffService';
import { useCreation } from '#/features/company/staff/useCreation';

/** What makes an account; what is given to it afterwards is its role. */
export type AccountFields = { userLoginName: string; contactNumber: string; password: string };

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

/** Creates an account and gives it its role. One that is there without a role only gets that at the next try. */
export const useNewAccount = (roleId: string, onDone: () => void) => {
  const { submit: create, ...stage } = useCreation({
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
  return { submit, ...stage };
};
