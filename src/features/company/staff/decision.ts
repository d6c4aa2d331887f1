import { sendOnce } from '#/core/async/sendOnce';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { successOf } from '#/core/http/answerOf';
import { getAllAccounts } from './allAccounts';
import { approvalCompanyUser } from './staffService';

type Decision = Parameters<typeof approvalCompanyUser>[0];

/** Sends once what was decided about an application. Whoever no longer waits after a lost answer has been told. */
export const createDecision = () =>
  sendOnce<Decision, ApiResponse>({
    // Whoever was turned down stays so, whatever the reason says by now.
    send: async (decision, earlier) =>
      earlier && decision.approveStatus === 'REJECT' ? earlier.answer : approvalCompanyUser(decision),
    findDone: async ({ userLoginId }) => {
      const applicants = await getAllAccounts('APPROVE');
      return applicants.some((user) => user.userLoginId === userLoginId) ? undefined : successOf(null);
    },
  });
