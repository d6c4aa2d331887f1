/*
 * Answers the requests about a garage's people from two separate sets of data. The shop's accounts
 * move from waiting to serving when they are approved, and the signed-in user is added from
 * accounts on reading. The older management has its own list of members, which the account
 * requests don't touch. Changes replace a list instead of altering it, so the sample rows stay
 * intact for the next set of routes.
 */
import { ErrorCode } from '#/core/http/ErrorCode';
import type { CompanyUser, Employee, ShopRole } from '#/features/company/staff/staffService';
import { sampleUser } from '../../host/sampleUser';
import { ok, type Routes, refused } from '../routing';
import type { Accounts } from './accounts';
import { sampleStaff } from './sampleStaff';

/** A login name that somebody else has. */
export const takenLoginName = 'zhangsan';
/** Its company may have no more people of this role. */
export const refusedRole = { roleId: 'FINANCE', roleName: '财务' };

const roles: ShopRole[] = [
  { roleId: 'PURCHASER', roleName: '采购' },
  { roleId: 'ADVISOR', roleName: '服务顾问' },
  refusedRole,
  { roleId: 'STORE', roleName: '仓管（含到货验收、退换货登记）' },
];
/**
 * Turns the position sent with an approval into the role name that the list shows.
 */
const positions: Record<string, string> = { MANAGER: '管理员', CHILD_ACCOUNT: '普通员工' };
const posts = ['采购', '机修工', '钣金', '前台'].map((labelName, index) => ({ labelId: `L${index + 1}`, labelName }));

/**
 * Seven fixed digits and four counted ones make eleven: index 0 gives '13900001000', index 500
 * gives '13900001500'.
 */
const phoneOf = (index: number) => `1390000${String(1000 + index)}`;

/**
 * The string is spread into single surnames, so 赵 becomes '赵师傅', while index 0 keeps its full
 * name. That makes 21 people, and every fifth of them has no role.
 */
const colleagues = ['阿布都热依木·买买提艾力', ...'赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许'].map((name, index) => ({
  userLoginId: `A${index + 1}`,
  userName: index ? `${name}师傅` : name,
  contactNumber: phoneOf(index),
  roles: index % 5 === 4 ? [] : [{ roleName: roles[index % roles.length]?.roleName }],
  isSelf: false,
}));

/**
 * Phone numbers start at index 500, clear of those of the colleagues.
 */
const applicants = ['何晓燕', '老周', '欧阳建国（顺德分店，原诚信汽修）'].map((userName, index) => ({
  userLoginId: `W${index + 1}`,
  userName,
  contactNumber: phoneOf(500 + index),
  roles: [],
}));

const text = (value: unknown) => String(value ?? '');

/** The people of a garage: the accounts of its shop, and the members of the older management. */
export const staffRoutes = (accounts: Accounts): Routes => {
  /** A garage that is new on the platform has nobody but its founder. */
  const isNew = () => accounts.present().companyId !== sampleUser.companyId;
  // Built on each request, so a phone number or role changed in accounts shows at once.
  const own = (): CompanyUser => {
    const { userLoginId = '', userName, contactNumber, roles = [] } = accounts.present();
    return { userLoginId, userName, contactNumber, roles, isSelf: true };
  };
  let serving: CompanyUser[] = colleagues;
  let waiting: CompanyUser[] = applicants;
  // The third member has an empty label; the others take their post by index.
  let members: Employee[] = sampleStaff.map((member, index) => ({
    ...member,
    cellphone: phoneOf(index),
    labelName: index === 2 ? '' : posts[index % posts.length]?.labelName,
    avatar: '',
  }));
  let created = 0;
  // Accounts and members share one counter, so after 'N1' the next member is 'M2'.
  const nextId = (kind: string) => {
    created += 1;
    return `${kind}${created}`;
  };

  return {
    'GET /companies/_current/users': ({ query: { status, pageNum, pageSize } }) => {
      // The status 'APPROVE' asks for those still waiting; any other lists the people serving.
      const others = isNew() ? [] : status === 'APPROVE' ? waiting : serving;
      const users = status === 'APPROVE' ? others : [own(), ...others];
      // Pages count from 1. With the user and 21 colleagues, page 3 of size 10 is slice(20, 30)
      // and holds two people, while the total stays 22.
      const [page, size] = [Number(pageNum), Number(pageSize)];
      return ok({ users: users.slice((page - 1) * size, page * size), totalElements: users.length });
    },
    'POST /companies/users/approval': ({ body: { userLoginId: id, approveStatus, position } }) => {
      const applicant = waiting.find((user) => user.userLoginId === id);
      // A decided applicant has left the waiting list, so deciding twice is refused.
      if (!applicant) return refused(ErrorCode.BUSINESS_ERROR, '该申请已处理');
      waiting = waiting.filter((user) => user !== applicant);
      // Any status but 'PASS' just drops the applicant from the waiting list.
      if (approveStatus === 'PASS')
        serving = [...serving, { ...applicant, roles: [{ roleName: positions[text(position)] }] }];
      return ok();
    },
    'DELETE /companies/users/:id': ({ params: { id } }) => {
      const left = serving.filter((user) => user.userLoginId !== id);
      // A shorter list shows that the id was there; an unknown id changes nothing and gives false.
      const isSuccess = left.length < serving.length;
      serving = left;
      return ok({ isSuccess });
    },
    'POST /companies/_current/users': ({ body: { userLoginName, username, contactNumber: phone } }) => {
      const isTaken = userLoginName === takenLoginName || serving.some((user) => user.userName === userLoginName);
      if (isTaken) return refused(ErrorCode.BUSINESS_ERROR, '登录名已存在');
      // The account starts without roles; 'POST /companies/roles' needs the id returned here to
      // give it one.
      const id = nextId('N');
      serving = [...serving, { userLoginId: id, userName: text(username), contactNumber: text(phone), roles: [] }];
      return ok({ userLoginId: id });
    },
    'POST /companies/roles': ({ body: { userLoginId: id, roleIds } }) => {
      // Only the first id counts, and the role found replaces those the user had. An id that isn't
      // in roles leaves the user with none.
      const [roleId] = roleIds as string[];
      if (roleId === refusedRole.roleId) return refused(ErrorCode.BUSINESS_ERROR, '财务岗位人数已满');
      const given = roles.filter((role) => role.roleId === roleId);
      serving = serving.map((user) => (user.userLoginId === id ? { ...user, roles: given } : user));
      return ok();
    },
    'GET /users/roles': () => ok({ roles }),

    'GET /staff': () => ok(members),
    'GET /staff/label': () => ok(posts),
    'POST /staff': ({ body: { userName: name, cellphone, labelId } }) => {
      // The phone number has to be unique among the members, compared exactly as it was sent.
      if (members.some((member) => member.cellphone === cellphone)) {
        return refused(ErrorCode.BUSINESS_ERROR, '该手机号已是员工');
      }
      // A label id that matches no post leaves the name undefined, and the member is added all the
      // same.
      const labelName = posts.find((post) => post.labelId === labelId)?.labelName;
      members = [...members, { userId: nextId('M'), userName: text(name), cellphone: text(cellphone), labelName }];
      return ok({ isSuccess: true });
    },
    'DELETE /staff/:id': ({ params: { id } }) => {
      const left = members.filter(({ userId }) => userId !== id);
      const isSuccess = left.length < members.length;
      members = left;
      return ok({ isSuccess });
    },
  };
};
