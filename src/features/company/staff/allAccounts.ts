import { allRows } from '#/core/async/allRows';
import { dataOf } from '#/core/http/answerOf';
import { getVelkEmployeeList } from './staffService';

/** Everybody who has applied, or who serves in the garage, from all pages. */
export const getAllAccounts = (status: 'APPROVE' | 'INCUMBENCY') =>
  allRows(50, async (page, pageSize) => {
    const answer = await getVelkEmployeeList(status, page, pageSize);
    const { users: rows, totalElements: total = 0 } = dataOf(answer, { users: [] });
    return { rows, total };
  });
