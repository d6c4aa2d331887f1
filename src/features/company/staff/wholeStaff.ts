/*
 * Pages are read one after another and joined in order.
 */
import { dataOf } from '#/core/http/answerOf';
import { type CompanyUser, getVelkEmployeeList } from './staffService';

const PAGE_SIZE = 50;

/** Everybody who serves in the garage, from all pages. */
export const getWholeStaff = async () => {
  const staff: CompanyUser[] = [];
  for (let page = 1, hasMore = true; hasMore; page += 1) {
    const { users, totalElements = 0 } = dataOf(await getVelkEmployeeList('INCUMBENCY', page, PAGE_SIZE));
    staff.push(...users);
    // With 120 in all, 50 and 100 read on and 150 stops. An empty page stops too, so a total that
    // is too high can't loop forever.
    hasMore = users.length > 0 && page * PAGE_SIZE < totalElements;
  }
  return staff;
};
