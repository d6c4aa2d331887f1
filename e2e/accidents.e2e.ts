/*
 * Plays two accident-order flows in the preview: a garage follows a repair until the car has come,
 * and a surveyor checks in on the spot and passes another case on. Both choose a city first. Pages
 * are then reached through locators that match a page only while nothing covers it, so a wait on
 * the list behind a detail also proves that the way back was taken.
 */
import assert from 'node:assert/strict';
import { tap } from './tap';
import { type Phone, test } from './test';

const shownBy =
  ({ page }: Phone) =>
  (name: string) =>
    page.locator(`[data-page=${name}][data-covered=false]`);

const standIn = ({ page }: Phone, city: RegExp) => tap(page.getByRole('button', { name: city }));

test('a garage follows an accident repair until the car has come', async ({ open }) => {
  const phone = await open('mainPage/Tabs2', { tabIndex: 0 }, { kind: 'native' });
  const on = shownBy(phone);
  const list = on('AccidentListTab');
  await standIn(phone, /^广州市/);

  await tap(list.getByText('跟进', { exact: true }).first());
  await phone.page.getByText('接受', { exact: true }).tap();
  await phone.page.getByText('否', { exact: true }).tap();
  await phone.page.getByLabel('备注').fill('下午三点到');
  await tap(phone.page.getByText('确定', { exact: true }));
  // The repair just accepted is among these 2; its arrival, confirmed further down, brings the
  // count to 1.
  await list.getByText('即将到店 2').waitFor();

  await tap(list.getByText('粤A 7K2M9'));
  const detail = on('AccidentDetail');
  await detail.getByText('备注：下午三点到').waitFor();
  await tap(detail.getByText('车辆到店'));
  await tap(phone.page.getByText('确定', { exact: true }));
  await detail.getByText('车辆已到店').waitFor();
  // count() answers at once without waiting, so the new state has to be there first.
  assert.equal(await detail.getByText('线索跟进').count(), 0);

  await phone.back();
  await list.getByText('即将到店 1').waitFor();
  await list.getByText('已完成').first().waitFor();
});

test('a surveyor checks in on the spot, and hands another case to a colleague', async ({ open }) => {
  const phone = await open(undefined, {}, { user: 'surveyor' });
  const on = shownBy(phone);
  const orders = on('WorkOrderTab');
  const report = on('ReportDetail');
  await standIn(phone, /^广州市/);

  await tap(orders.getByText(/^大众 朗逸/).first());
  await tap(report.getByText('到达现场'));
  await report.getByText('查勘&推修').waitFor();
  await phone.back();

  await tap(orders.getByText(/^奔驰 C级/));
  await tap(report.getByText('转给同事'));
  await tap(phone.page.getByText('跟进', { exact: true }).first());
  await orders.getByText('推修被拒').waitFor();
  // A covered page would count as detached too, so the wait for 推修被拒 must come first: it proves
  // that the list is in front again.
  await orders.getByText(/^奔驰 C级/).waitFor({ state: 'detached' });
});
