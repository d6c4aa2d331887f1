/*
 * The staff pages are rendered against a simulated platform, which records requests and can be
 * told to refuse, hold back or lose an answer. A page test opens its screen, presses through the
 * dialogs and compares toasts, requests and rows on show; a few tests call the helpers for rows,
 * decisions and lists directly. Time is moved on by `pass` between the steps, so a step must not
 * be checked before its wait.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { COMMON } from '#/core/constants/texts';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import type { RouteName } from '#/core/navigation/routeNames';
import { ok, refused } from '#preview/platform/routing';
import { holdBack } from '#preview/testing/holdBack';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testPlatform, timeOut, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { VelkAgreeEmployeeScreen } from './account-approval/VelkAgreeEmployeeScreen';
import { accountRows } from './accounts/accountRows';
import { VelkEmployeeListScreen } from './accounts/VelkEmployeeListScreen';
import { createDecision } from './decision';
import { EmployeeListScreen } from './members/EmployeeListScreen';
import { getVelkEmployeeList } from './staffService';

playTime();

/**
 * Tests that count these events expect exactly 1, so events from earlier tests must not be left in
 * it.
 */
const heard = listenTo(DeviceEventName.REFRESH_EMPLOYEE_LIST);

/**
 * The space and the ampersand in the company id are deliberate: they would break a query into
 * which the id was put unescaped.
 */
const open = async (Page: Parameters<typeof renderScreen>[0], name: RouteName, params = {}) => {
  await renderScreen(Page, name, { companyId: 'C 1&2', ...params });
  await pass();
};
/**
 * The first press only opens the confirmation; the deletion is sent after the second one.
 */
const remove = async (name: string) => {
  fireEvent.press(screen.getByLabelText(`删除${name}`));
  await pass(700);
  await press('确定');
  await pass();
};
/**
 * The length of this list counts the requests, also where a request has no body.
 */
const sent = (part: string) => testPlatform.received(part).map(({ body }) => body);

test('applications stand before the staff, and the heading counts everybody', () => {
  const account = (kind: 'Approve' | 'Default', userLoginId: string) => ({ kind, user: { userLoginId, roles: [] } });
  const applicant = account('Approve', 'A');
  // The 35 in the heading comes from the second argument, not from the two staff rows given here.
  // `isLast` is worked out for each group, so the single applicant is last although staff rows
  // follow.
  const rows = accountRows([applicant, account('Default', 'A'), account('Default', 'B')], 35);
  expect(rows.map((row) => (row.kind === 'heading' ? row.text : [row.kind, row.isLast]))).toEqual([
    '待审批员工申请',
    ['Approve', true],
    '在职员工（35人）',
    ['Default', false],
    ['Default', true],
  ]);
  // Without a total there are no rows at all, not even for the applicant.
  expect(accountRows([applicant])).toEqual([]);
});

test('an id reaches the platform as one value', async () => {
  await open(EmployeeListScreen, 'EmployeeList');
  // The space becomes %20 and the ampersand %26. Unescaped, the ampersand would end the value
  // after "C 1".
  expect(testPlatform.received('GET /staff')[0]?.url).toBe('/staff?companyId=C%201%262');
});

test('only a code above 0 refuses the list of accounts', async () => {
  // As -1 is not above 0, `unlessRefused` replaces it with the success code and leaves the data as
  // it is.
  testPlatform.intercept(() => ({ status: 200, body: { errorCode: -1, data: { users: [] } } }));
  expect(await getVelkEmployeeList('APPROVE')).toMatchObject({ errorCode: 0 });
});

describe('the accounts', () => {
  const openList = () => open(VelkEmployeeListScreen, 'VelkEmployeeList');

  test('are read again when somebody was deleted; nobody deletes themselves', async () => {
    await openList();
    expect(screen.queryByLabelText('删除陈志强')).toBeNull();
    await remove('赵师傅');
    expect([toasts(), sent('DELETE /companies/users/A2').length, heard.length]).toEqual([['删除账号成功'], 1, 1]);
    expect(screen.queryByText('赵师傅')).toBeNull();
    expect(screen.getByText('在职员工（21人）')).toBeTruthy();
  });

  test('turn down an application once, with a reason', async () => {
    await openList();
    fireEvent.press(screen.getAllByText('拒绝')[0] as never);
    await pass(500);
    // A reason of blanks counts as empty: the prompt stays open and says so.
    fireEvent.changeText(screen.getByPlaceholderText('请填写拒绝原因'), '  ');
    await press('确定');
    expect(screen.getByText('拒绝原因不能为空')).toBeTruthy();
    fireEvent.changeText(screen.getByPlaceholderText('请填写拒绝原因'), ' 不认识 ');
    // The answer is held so that the second confirmation falls into the time in which the first is
    // still under way. Just one request may come of both, and its reason keeps the blanks around
    // it.
    const release = holdBack('users/approval');
    await pass(700);
    await press('确定');
    await pass(700);
    await press('确定');
    release();
    await pass();
    expect(sent('users/approval')).toEqual([{ approveStatus: 'REJECT', rejectReason: ' 不认识 ', userLoginId: 'W1' }]);
    expect(toasts()).toEqual(['拒绝入职成功']);
    expect(screen.queryByText('何晓燕')).toBeNull();
  });

  test('close only the prompt of the application that was answered', async () => {
    await openList();
    const ask = async (position: number) => {
      fireEvent.press(screen.getAllByText('拒绝')[position] as never);
      await pass(700);
    };
    // The first application's answer arrives only after its prompt was cancelled and the second
    // one's was opened. That late answer must leave the open prompt alone.
    const release = holdBack('users/approval');
    await ask(0);
    fireEvent.changeText(screen.getByPlaceholderText('请填写拒绝原因'), '不认识');
    await press('确定');
    await press('取消');
    await pass(700);
    await ask(1);
    release();
    await pass(700);
    expect(screen.getByPlaceholderText('请填写拒绝原因')).toBeTruthy();
  });

  test('turn down several applications side by side', async () => {
    await openList();
    // These answers are never released, so the second refusal is sent while the first still waits.
    // The guard against double presses must therefore hold for one application, not for the whole
    // page.
    holdBack('users/approval');
    for (const position of [0, 1]) {
      fireEvent.press(screen.getAllByText('拒绝')[position] as never);
      await pass(700);
      fireEvent.changeText(screen.getByPlaceholderText('请填写拒绝原因'), '不认识');
      await press('确定');
      await press('取消');
      await pass(700);
    }
    expect(sent('users/approval')).toMatchObject([{ userLoginId: 'W1' }, { userLoginId: 'W2' }]);
  });

  test('are told by a second press what came of a decision whose answer was lost', async () => {
    // The pattern fits the confirm button of the refusal prompt as well as the one of the approval
    // page, so both go through the same steps.
    const decide = async (loses: boolean) => {
      if (loses) testPlatform.loseAnswer('users/approval');
      await pass(700);
      await press(/^确定$|^同意入职$/);
      await pass(700);
    };
    await openList();
    fireEvent.press(screen.getAllByText('拒绝')[0] as never);
    await pass(700);
    fireEvent.changeText(screen.getByPlaceholderText('请填写拒绝原因'), '不认识');
    await decide(true);
    // The changed reason is never sent, because the first request has already been carried out.
    fireEvent.changeText(screen.getByPlaceholderText('请填写拒绝原因'), '不认识此人');
    await decide(false);
    await open(VelkAgreeEmployeeScreen, 'VelkAgreeEmployeeApprove', { userLoginId: 'W2', userName: '老周' });
    for (const loses of [true, false]) await decide(loses);
    // Four presses make two requests, one for each application. The second press of each pair is
    // answered by finding that the application no longer waits.
    expect(sent('users/approval')).toHaveLength(2);
    expect(toasts()).toEqual(['接口异常', '拒绝入职成功', COMMON.lostAnswer, '操作成功']);
  });

  test('are decided once nobody waits any more, and the platform names no list', async () => {
    const decide = createDecision();
    const decision = { userLoginId: 'W1', approveStatus: 'REJECT', rejectReason: '不认识' } as const;
    testPlatform.loseAnswer('users/approval');
    await expect(decide(decision)).rejects.toMatchObject({ code: timeOut.code });
    // From here on each request is accepted without data, which the list reader takes for nobody
    // waiting. The second call succeeds on that alone, and no second approval is sent.
    testPlatform.intercept(() => ({ status: 200, body: ok(null) }));
    expect(await decide(decision)).toMatchObject({ errorCode: 0 });
    expect(sent('users/approval')).toEqual([decision]);
  });

  test('are still undecided wherever they stand among many', async () => {
    const decide = createDecision();
    const decision = { userLoginId: 'W1', approveStatus: 'REJECT', rejectReason: '不认识' } as const;
    testPlatform.intercept(() => timeOut);
    await expect(decide(decision)).rejects.toMatchObject({ code: timeOut.code });
    testPlatform.intercept(({ url }) => {
      if (!url.includes('status=APPROVE')) return undefined;
      // W1 stands behind the first page, and the total of 51 tells the search to read on. Stopping
      // at page 1, which has only W9, would take W1 for decided, and the second request would be
      // missing. The ampersand keeps page 10 from passing for page 1.
      const userLoginId = url.includes('pageNum=1&') ? 'W9' : 'W1';
      return { status: 200, body: ok({ users: [{ userLoginId }], totalElements: 51 }) };
    });
    await decide(decision);
    expect(sent('users/approval')).toEqual([decision, decision]);
  });

  test.each([
    ['applications', 'status=APPROVE'],
    ['staff', 'status=INCUMBENCY'],
  ])('are not shown without the %s, and can be asked for again', async (_name, part) => {
    // One of the two reads is refused while the other works. Half a page must not be shown, so
    // even the button for adding staff is absent.
    testPlatform.intercept(({ url }) => (url.includes(part) ? { status: 200, body: refused(999, '') } : undefined));
    await openList();
    expect(screen.queryByText('添加员工')).toBeNull();
    // An interceptor that gives undefined leaves requests to the platform's usual answers, which
    // ends the refusal.
    testPlatform.intercept(() => undefined);
    await press('点击刷新');
    await pass();
    expect(screen.getByText('何晓燕')).toBeTruthy();
  });

  test('wait for a load in full, whatever else is read meanwhile', async () => {
    await openList();
    const readAgain = async () => {
      // The event comes from outside React, so `act` lets the updates it causes finish before the
      // test goes on.
      act(() => emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST));
      await pass();
    };
    testPlatform.intercept(() => noNetwork);
    await readAgain();
    // Both lists carry a status in their address, so the load started by the press is still held
    // when the refresh event arrives. No staff may appear until it is released.
    const release = holdBack('status=');
    await press('点击刷新');
    await readAgain();
    expect(screen.queryByText('赵师傅')).toBeNull();
    release();
    await pass();
    expect(screen.getByText('赵师傅')).toBeTruthy();
  });

  test('take in who has applied, with the position that was chosen', async () => {
    await open(VelkAgreeEmployeeScreen, 'VelkAgreeEmployeeApprove', { userLoginId: 'W2', userName: '老周' });
    await press('管理员');
    await pass(500);
    await press('普通员工');
    await pass(700);
    await press('同意入职');
    // The chosen position is sent as `CHILD_ACCOUNT`; an acceptance carries a position where a
    // refusal carries a reason.
    expect(sent('users/approval')).toEqual([{ userLoginId: 'W2', approveStatus: 'PASS', position: 'CHILD_ACCOUNT' }]);
    expect([toasts(), heard.length, told('pop').length]).toEqual([['操作成功'], 1, 1]);
  });
});

// The same three cases run for both generations of staff. For members the deletion is matched by
// the start of its address, without an id. `as const` keeps the route names literal, as `open`
// needs them.
describe.each([
  ['account', VelkEmployeeListScreen, 'VelkEmployeeList', 'DELETE /companies/users/A2', '赵师傅'],
  ['member', EmployeeListScreen, 'EmployeeList', 'DELETE /staff/', '李美玲'],
] as const)('the %s that is deleted', (_name, Page, routeName, deletion, name) => {
  const isThere = () => screen.queryByText(name) !== null;

  test('can be deleted again once they were let in again', async () => {
    await open(Page, routeName);
    await remove(name);
    expect(isThere()).toBe(false);
    // The reset brings the deleted person back and starts the record of requests anew, so the 1
    // expected below is the second deletion alone. A page that went on hiding deleted ids would
    // fail here.
    testPlatform.reset();
    act(() => emitDeviceEvent(DeviceEventName.REFRESH_EMPLOYEE_LIST));
    await pass(700);
    expect(isThere()).toBe(true);
    await remove(name);
    expect([sent(deletion).length, isThere()]).toEqual([1, false]);
  });

  test('stays on show without network', async () => {
    await open(Page, routeName);
    // The deletion and a new read of the list would both fail now; the row has to outlast either.
    testPlatform.intercept(() => noNetwork);
    await remove(name);
    expect([toasts(), isThere()]).toEqual([['网络不可用，请检查网络设置'], true]);
  });

  test('is gone although the answer was lost', async () => {
    await open(Page, routeName);
    // The platform carries out the deletion, but the page gets a failure and so never reaches
    // `takeOut`. The row goes because the list is read again.
    testPlatform.loseAnswer(deletion);
    await remove(name);
    expect([toasts(), isThere()]).toEqual([[COMMON.lostAnswer], false]);
  });
});

describe('members of the older management', () => {
  test('stay on show when they can’t be read again', async () => {
    await open(EmployeeListScreen, 'EmployeeList');
    fireEvent.press(screen.getByLabelText('删除李美玲'));
    await pass(500);
    // Only reads of the list are refused; the deletion goes to `/staff/` and still succeeds. The
    // deleted member has to be taken out of the list on show, and the other one has to stay.
    testPlatform.intercept(({ method, url }) =>
      method === 'GET' && url.startsWith('/staff?') ? { status: 200, body: refused(999, '') } : undefined,
    );
    await press('确定');
    await pass();
    expect([toasts(), screen.queryAllByText(/^(王建国|李美玲)$/).length]).toEqual([['删除账号成功'], 1]);
  });

  test('can be deleted by a second press after a lost answer, which finds them gone', async () => {
    await open(EmployeeListScreen, 'EmployeeList');
    testPlatform.loseAnswer('DELETE /staff/');
    // With the list unreadable as well, the page can't learn that the deletion was done, and the
    // row stays for a second press. That press finds nobody of this id, which `useDeletion`
    // reports as a success.
    testPlatform.intercept(({ url }) => (url.startsWith('/staff?') ? noNetwork : undefined));
    await remove('李美玲');
    testPlatform.intercept(() => undefined);
    await remove('李美玲');
    expect([toasts().at(-1), screen.queryAllByText('李美玲').length]).toEqual(['删除账号成功', 0]);
  });
});
