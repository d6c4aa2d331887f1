/*
 * Covers how a user comes to belong to a garage, by founding one, applying to one or using a code,
 * and how an owner manages its staff. The newcomer tests start on the same form and end in the
 * same check that the tabs show the garage. Decisions on an application come only by refreshing,
 * so those steps ask again a limited number of times. The remaining tests guard against a
 * rejection sent twice and a name cut short.
 */
import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator } from 'playwright-core';
import { GUARD, restingBox, tap } from './tap';
import { type Phone, type Tools, test } from './test';

const asNewcomer = async (open: Tools['open']) => {
  const phone = await open('PerfectInfo', {}, { user: 'newcomer' });
  const on = (name: string) => phone.page.locator(`[data-page=${name}][data-covered=false]`);
  return { phone, on, form: on('PerfectInfo') };
};

/** The host shows the garage's tabs, and the user belongs to it. */
const isIn = async ({ page }: Phone, companyName: RegExp) => {
  await page.locator('[data-page="mainPage/Tabs2"][data-covered=false]').waitFor();
  // The first tab asks where the phone is, unless it was told before.
  const question = page.getByRole('dialog', { name: '允许获取当前位置？' });
  // The handler runs whenever the question stands in the way of a later action, so the steps below
  // work whether it appears or not. A plain tap would wait in vain when it does not.
  await page.addLocatorHandler(question, () => question.getByText('拒绝').tap());
  await page.getByRole('tab', { name: '我的' }).tap();
  await page.locator('[data-page=MineTab]').getByText(companyName).waitFor();
};

test('a new user brings a garage onto the platform', async ({ open }) => {
  const { phone, on, form } = await asNewcomer(open);
  await tap(form.getByText('营业执照上的公司名称'));
  await on('PerfectInfoCompanyList').getByPlaceholder('请输入维修厂名称').fill('石井老王汽修');
  await tap(on('PerfectInfoCompanyList').getByText('入驻'));
  await tap(form.getByText('请填写街道、门牌号、楼牌号等'));
  // A city has to be chosen before the address page offers the current place.
  await phone.page.getByRole('button', { name: /^广州市/ }).tap();
  await tap(on('AddressDetail').getByText(/^\(当前\)/));
  await tap(form.getByText('新维修厂入驻'));
  await isIn(phone, /石井老王汽修/);
  await phone.page.getByText('员工管理').waitFor();
});

test('a user who was turned down by one garage is let in by another', async ({ open }) => {
  const { phone, on, form } = await asNewcomer(open);
  const list = on('PerfectInfoCompanyList');
  const status = on('PerfectInfoCompanyStatus');
  // Can be called again after a rejection, because the locators look their pages up anew at each
  // use. The garage's name is shown with a letter missing, and the applicant has to supply it.
  const apply = async (name: string, letter: string) => {
    await tap(form.getByText('营业执照上的公司名称'));
    await list.getByPlaceholder('请输入维修厂名称').fill(name);
    await tap(list.getByText('申请加入', { exact: true }));
    await phone.page.getByLabel('缺少的字').fill(letter);
    await phone.page.getByText('确定', { exact: true }).tap();
    await status.getByText('等待管理员审核').waitFor();
  };
  // Asks before each press, so nothing is pressed once the decision is there, and gives up after 4
  // presses. Running out raises no error here; the step that follows fails instead.
  const refreshUntil = async (isDecided: () => Promise<boolean>) => {
    for (let tries = 0; tries < 4 && !(await isDecided()); tries += 1) await tap(status.getByText('刷新'));
  };

  await apply('诚信', '建');
  // isVisible() answers at once, which suits a question asked between presses; a waiting call
  // would hold up the refresh.
  await refreshUntil(() => status.getByText('知道了').isVisible());
  await tap(status.getByText('知道了'));
  await apply('骏达', '志');
  // An acceptance is read from the preview's user, not from a text on the page. The comparison
  // makes a plain boolean of it.
  await refreshUntil(async () => (await phone.page.evaluate(() => window.preview.user.joinParty)) === true);
  await isIn(phone, /骏达/);
});

test('a user joins a garage by its code', async ({ open }) => {
  const { phone, on, form } = await asNewcomer(open);
  await tap(form.getByText('我已有邀请码，加入已有维修厂'));
  await on('JoinCompany').getByLabel('邀请码').fill('SD8F2K');
  await tap(on('JoinCompany').getByText('提交'));
  const status = on('PerfectInfoCompanyStatus');
  await status.getByText('您已申请加入公司，').waitFor();
  // At most 3 presses, and none after the user has joined. If that was not enough, the check below
  // fails.
  for (let tries = 0; tries < 3; tries += 1) {
    if (await phone.page.evaluate(() => window.preview.user.joinParty)) break;
    await tap(status.getByText('刷新'));
  }
  await isIn(phone, /骏达/);
});

test('an owner adds somebody to the staff, takes one in and lets one go', async ({ open }) => {
  const { page } = await open('VelkEmployeeList', { companyId: 'C2001' });
  const on = (name: string) => page.locator(`[data-page=${name}][data-covered=false]`);
  const list = on('VelkEmployeeList');
  // The count is the thread of this test: 22 at first, 23 with the added one, 24 with the one
  // taken in, and 23 again after the deletion.
  await list.getByText('在职员工（22人）').waitFor();

  await tap(list.getByText('添加员工'));
  const form = on('VelkAddEmployee');
  await form.getByLabel('姓名').fill('小李');
  await form.getByLabel('手机').fill('13900139000');
  await form.getByLabel('密码', { exact: true }).fill('Abcd1234');
  await tap(form.getByText('请选择员工岗位'));
  await tap(page.getByRole('radio', { name: '采购' }));
  await tap(form.getByText('确定'));
  await list.getByText('在职员工（23人）').waitFor();

  await tap(list.getByText('通过').first());
  await tap(on('VelkAgreeEmployeeApprove').getByText('同意入职').last());
  await list.getByText('在职员工（24人）').waitFor();

  await tap(list.getByLabel('删除赵师傅'));
  await page.getByText('确定', { exact: true }).tap();
  await list.getByText('在职员工（23人）').waitFor();
  // Nothing is waited for here, so it relies on the count above having shown that the list was
  // redrawn.
  assert.equal(await list.getByText('赵师傅').count(), 0);
});

for (const platform of ['android', 'ios'] as const) {
  test(`a second press on a rejection that was sent meets nothing on ${platform}`, async ({ open }) => {
    const { page } = await open('VelkEmployeeList', { companyId: 'C2001' }, { platform });
    let sent = 0;
    await page.route('**/users/approval', async (route) => {
      sent += 1;
      // Holds the request back, so that the success, and with it the second press, comes at least
      // this long after the first. A button that merely ignores hasty presses would not pass.
      await sleep(GUARD);
      await route.continue();
    });
    await page.getByText('拒绝', { exact: true }).first().tap();
    await page.getByPlaceholder('请填写拒绝原因').fill('不认识');
    // Measured while the button is still there. The touch then goes to a bare point on the screen
    // and meets whatever lies there, where a locator would look for the button again.
    const { x, y, width, height } = await restingBox(page.getByText('确定', { exact: true }));
    const press = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    await press();
    // The question fades out now.
    await page.waitForFunction(() => window.preview.log.some(({ text }) => text === '拒绝入职成功'));
    await press();
    await page.getByPlaceholder('请填写拒绝原因').waitFor({ state: 'detached' });
    // Leaves a second request time to show up before they are counted.
    await sleep(GUARD);
    assert.equal(sent, 1);
  });
}

/** Whether a line ends in dots, if only for want of a hair's breadth. */
const isCut = (line: Locator) =>
  line.evaluate((element) => {
    // A range gives the width of the text in fractions of a pixel, while scrollWidth is rounded: a
    // text of 60.3 in a box of 60 counts as cut here.
    const text = document.createRange();
    text.selectNodeContents(element);
    return text.getBoundingClientRect().width > element.getBoundingClientRect().width;
  });

test('a name is whole as long as what stands beside it can be cut', async ({ open }) => {
  for (const [routeName, names] of [
    ['VelkEmployeeList', ['孙师傅', '赵师傅']],
    ['PersonalCenterTab', ['陈志强']],
  ] as const) {
    const { page } = await open(routeName, { companyId: 'C2001' });
    for (const name of names) {
      const line = page.locator(`[data-page=${routeName}]`).getByText(name, { exact: true });
      await line.waitFor();
      assert.equal(await isCut(line), false, name);
    }
  }
});
