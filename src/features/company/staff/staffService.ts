import { keyMirror } from '#/core/constants/keyMirror';
import { asSent, flag, listOf, number, or, type Read, record, text } from '#/core/format/readers';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { answerOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

// Two generations of staff management: "/staff" keeps the members of a company, each with a post; "/companies" and
// "/users" keep accounts, which are applied for or created, each with roles in the shop.

const employee = record({ userId: text, userName: text, labelName: text, cellphone: text, avatar: text }, 'userId');
export type Employee = Read<typeof employee>;

const employeePost = record({ labelId: text, labelName: or(text, '') }, 'labelId');
export type EmployeePost = Read<typeof employeePost>;

const companyUser = record(
  {
    userLoginId: text,
    userName: text,
    contactNumber: text,
    roles: or(listOf(record({ roleName: text })), []),
    /** The account of whoever is signed in. */
    isSelf: flag,
  },
  'userLoginId',
);
export type CompanyUser = Read<typeof companyUser>;

const shopRole = record({ roleId: text, roleName: or(text, '') }, 'roleId');
export type ShopRole = Read<typeof shopRole>;

/** What an account may do in its company: lead the staff, or not. */
export const UserPosition = keyMirror('MANAGER', 'CHILD_ACCOUNT');
export type UserPositionName = keyof typeof UserPosition;

type Decision =
  | { userLoginId: string; approveStatus: 'PASS'; position: UserPositionName }
  | { approveStatus: 'REJECT'; rejectReason: string; userLoginId: string };
type NewEmployee = Record<'companyId' | 'userName' | 'cellphone' | 'labelId', string> & { roleId: 'COMPANY_STAFF' };
type NewUser = Record<'userLoginName' | 'username' | 'contactNumber' | 'password', string> & {
  position: UserPositionName;
};

const success = answerOf(record({ isSuccess: flag }));

/** Some requests say no only by a code above 0: whatever else they bring is a yes. */
const unlessRefused = <Answer extends ApiResponse>(answer: Answer): Answer =>
  Number(answer.errorCode) > 0 ? answer : { ...answer, errorCode: ErrorCode.SUCCESS };

export const getEmployeeList = (companyId: string) =>
  Http.get<ApiResponse>(url`/staff?companyId=${companyId}`).then(answerOf(listOf(employee)));
export const delectEmployee = (userId: string) => Http.delete<ApiResponse>(url`/staff/${userId}`).then(success);
export const addEmployee = (member: NewEmployee) => Http.post<ApiResponse>('/staff', member).then(success);
export const getEmployeePost = () => Http.get<ApiResponse>('/staff/label').then(answerOf(listOf(employeePost)));

/** Who has applied to join, or who serves. */
export const getVelkEmployeeList = (status: 'APPROVE' | 'INCUMBENCY', pageNum = 1, pageSize = 10) =>
  Http.get<ApiResponse>(url`/companies/_current/users?status=${status}&pageNum=${pageNum}&pageSize=${pageSize}`)
    .then(answerOf(record({ users: or(listOf(companyUser), []), totalElements: number })))
    .then(unlessRefused);
export const approvalCompanyUser = (decision: Decision) =>
  Http.post<ApiResponse>('/companies/users/approval', decision).then(answerOf(asSent));
export const delCompanyUser = (userLoginId: string) =>
  Http.delete<ApiResponse>(url`/companies/users/${userLoginId}`).then(success);
export const addUser = (user: NewUser) =>
  Http.post<ApiResponse>('/companies/_current/users', user).then(answerOf(record({ userLoginId: text })));
export const addShopRole = (role: { userLoginId: string; roleIds: string[] }) =>
  Http.post<ApiResponse>('/companies/roles', role).then(answerOf(asSent));
export const getShopRoleInfo = () =>
  Http.get<ApiResponse>('/users/roles?companyType=GARAGE&roleType=COMMON').then(
    answerOf(record({ roles: or(listOf(shopRole), []) })),
  );
