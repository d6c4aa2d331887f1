import { sendOnce } from '#/core/async/sendOnce';
import { dataOf, successOf } from '#/core/http/answerOf';
import { approvalCompanyUser, getVelkEmployeeList } from './staffService';

type Decision = Parameters<typeof approvalCompanyUser>[0];

export const MOST_APPLICANTS = 50;

/** Sends once what was decided about an application. Whoever no longer waits after a lost answer has been told. */
export const createDecision = () =>
  sendOnce({
    send: approvalCompanyUser,
    findDone: async ({ userLoginId }: Decision) => {
      const { users } = dataOf(await getVelkEmployeeList('APPROVE', 1, MOST_APPLICANTS));
      return users.some((user) => user.userLoginId === userLoginId) ? undefined : successOf(null);
    },
  });
