import { fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import type { RouteName } from '#/core/navigation/routeNames';
import { refusedRole, takenLoginName } from '#preview/platform/company/staff';
import { ok, refused } from '#preview/platform/routing';
import { holdBack } from '#preview/testing/holdBack';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testPlatform, timeOut, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { VelkAddEmployeeScreen } from './new-account/VelkAddEmployeeScreen';
import { AddEmployeeScreen } from './new-member/AddEmployeeScreen';

playTime();

const heard = listenTo(DeviceEventName.REFRESH_EMPLOYEE_LIST);

const open = async (Page: Parameters<typeof renderScreen>[0], name: RouteName) => {
  await renderScreen(Page, name, { companyId: 'C 1&2' });
  await pass();
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const choosePost = async (name: string) => {
  await press(/^请选择员工岗位$|^采购$|^财务$/);
  await pass(500);
  await press(name);
  await pass(700);
};
const sent = (part: string) => testPlatform.received(part).map(({ body }) => body);

const fillIn = async (role: string, { name = '小李', phone = '13900139000', password = 'Abcd1234' } = {}) => {
  await open(VelkAddEmployeeScreen, 'VelkAddEmployee');
  type('姓名', name);
  type('手机', phone);
  type('密码', password);
  await choosePost(role);
};
const fillInMember = async () => {
  await open(AddEmployeeScreen, 'AddEmployee');
  type('姓名', '小李');
  type('手机', '13900139000');
  await choosePost('采购');
};
const confirm = async () => {
  await pass(700);
  await press('确定');
  await pass();
};

describe('a new account', () => {
  const created = () => sent('POST /companies/_current/users');

  test.each([
    ['a weak password', { password: 'abcd1234', phone: '23900139000' }, /^请输入8-26位/],
    ['no mobile number', { phone: '23900139000' }, /^请输入正确的手机号格式$/],
  ])('with %s is not sent', async (_name, fields, complaint) => {
    await fillIn('采购', fields);
    await confirm();
    expect(toasts()).toEqual([expect.stringMatching(complaint)]);
    expect(created()).toEqual([]);
  });

  test('whose role was refused is not created again', async () => {
    await fillIn(refusedRole.roleName);
    await confirm();
    expect([toasts(), heard.length]).toEqual([['财务岗位人数已满'], 1]);
    expect(screen.getByLabelText('密码').props.editable).toBe(false);
    await choosePost('服务顾问');
    await confirm();
    expect(created()).toEqual([
      {
        userLoginName: '小李',
        username: '小李',
        contactNumber: '13900139000',
        password: 'Abcd1234',
        position: 'CHILD_ACCOUNT',
      },
    ]);
    expect(sent('companies/roles')).toEqual([
      { userLoginId: 'N1', roleIds: [refusedRole.roleId] },
      { userLoginId: 'N1', roleIds: ['ADVISOR'] },
    ]);
    expect(told('pop')).toHaveLength(1);
  });

  test('without a role has the staff read again once there is a network for it', async () => {
    await fillIn('采购');
    const isCreation = (method: string, url: string) => method === 'POST' && url.endsWith('/users');
    testPlatform.intercept(({ method, url }) => (isCreation(method, url) ? undefined : noNetwork));
    await confirm();
    expect([toasts(), heard.length]).toEqual([['网络不可用，请检查网络设置'], 0]);
    testPlatform.intercept(() => undefined);
    await confirm();
    expect([created().length, heard.length, told('pop').length]).toEqual([1, 1, 1]);
  });

  test('whose answer was lost is found again, on whichever page of the staff it stands', async () => {
    await fillIn('采购');
    testPlatform.loseAnswer('POST /companies/_current/users');
    await confirm();
    await confirm();
    expect([created().length, sent('companies/roles')]).toEqual([1, [{ userLoginId: 'N1', roleIds: ['PURCHASER'] }]]);
  });

  test('is not taken for that of a colleague of the same name, who keeps their role', async () => {
    await fillIn('采购', { name: '赵师傅', phone: '13900001001' });
    testPlatform.intercept(({ method, url }) =>
      `${method} ${url}`.startsWith('POST /companies/_') ? timeOut : undefined,
    );
    await confirm();
    testPlatform.intercept(() => undefined);
    await confirm();
    expect([toasts().at(-1), sent('companies/roles')]).toEqual(['登录名已存在', []]);
  });

  test('with a name that is taken can be corrected', async () => {
    await fillIn('采购', { name: takenLoginName });
    await confirm();
    expect(toasts()).toEqual(['登录名已存在']);
    type('姓名', '小李');
    await confirm();
    expect([created().length, told('pop').length]).toEqual([2, 1]);
  });
});

const answer = (part: string, by: unknown) =>
  testPlatform.intercept(({ method, url }) => {
    if (!`${method} ${url}`.includes(part)) return undefined;
    return by instanceof Error ? by : { status: 200, body: by };
  });
const hints = () => screen.queryAllByText(/不能(再|修)改/).length;

const no = refused(700, '该手机号已是员工');

describe.each([
  ['a member', fillInMember, 'POST /staff', 'GET /staff?', { ...no, errorCode: 0, data: { isSuccess: false } }],
  ['an account', () => fillIn('采购'), 'POST /companies/_current/users', 'status=INCUMBENCY', no],
] as const)('a press that adds %s', (_name, fill, creation, staff, refusal) => {
  test.each([
    ['without network', '', noNetwork, ['网络不可用，请检查网络设置']],
    ['that is refused', creation, refusal, [no.message]],
    ['after the session has ended', creation, refused(655, '请重新登录'), []],
  ])('%s leaves all as it was, to be corrected', async (_case, part, by, said) => {
    await fill();
    answer(part, by);
    await confirm();
    expect([toasts(), hints(), told('pop').length]).toEqual([said, 0, 0]);
    testPlatform.intercept(() => undefined);
    expect(screen.getByLabelText('手机').props.editable).toBe(true);
    type('手机', '13900139001');
    await confirm();
    expect([JSON.stringify(sent(creation).at(-1)), told('pop').length]).toEqual([
      expect.stringContaining('13900139001'),
      1,
    ]);
  });

  test('needs no list of the staff', async () => {
    await fill();
    answer(staff, refused(700, '无权限'));
    await confirm();
    expect([toasts(), sent(creation).length, told('pop').length]).toEqual([[], 1, 1]);
  });

  test.each([
    ['the first of the staff', { status: 200, body: ok(null) }, 0],
    ['looked for on a slow network', undefined, 4000],
  ])('finds them after a lost answer, also as %s', async (_case, earlier, delay) => {
    await fill();
    testPlatform.intercept(({ method, url }) =>
      `${method} ${url}`.includes(staff) && sent(creation).length === 0
        ? new Promise((resolve) => setTimeout(resolve, delay, earlier))
        : undefined,
    );
    testPlatform.loseAnswer(creation);
    await confirm();
    await pass(delay);
    await confirm();
    expect([sent(creation).length, told('pop').length]).toEqual([1, 1]);
  });

  test('says after a lost answer why nothing can be changed, and adds nobody twice', async () => {
    await fill();
    const release = holdBack(creation);
    testPlatform.loseAnswer(creation);
    await confirm();
    expect([screen.getByLabelText('手机').props.editable, hints()]).toEqual([false, 0]);
    release();
    await pass();
    expect([screen.getByLabelText('手机').props.editable, hints(), heard.length]).toEqual([false, 1, 1]);
    await confirm();
    expect([sent(creation).length, told('pop').length, hints()]).toEqual([1, 1, 0]);
  });
});

test('a new member is added with a post, which is asked for again when it was not there', async () => {
  testPlatform.intercept(({ url }) => (url === '/staff/label' ? { status: 200, body: ok([]) } : undefined));
  await open(AddEmployeeScreen, 'AddEmployee');
  testPlatform.intercept(() => undefined);
  type('姓名', '小李');
  type('手机', '13900139000');
  await choosePost('采购');
  await press('确定');
  expect(sent('POST /staff')).toEqual([
    { companyId: 'C 1&2', userName: '小李', cellphone: '13900139000', roleId: 'COMPANY_STAFF', labelId: 'L1' },
  ]);
  expect([heard.length, told('pop').length]).toEqual([1, 1]);
});
