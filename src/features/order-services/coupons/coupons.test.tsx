/*
 * Drives the two coupon screens and the store's hint as a user would, by the texts on them, and
 * checks what they tell the rest of the app. The screens are judged by the device events they emit
 * and by going back once, the hint by its callback and by what it shows. Two helpers are checked
 * directly at the end.
 */
import { render, screen } from '@testing-library/react-native';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { sampleSettlement } from '#preview/platform/order-services/settle/sampleSettlement';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { validity } from './couponDates';
import { NewLogisticsCouponListScreen } from './NewLogisticsCouponListScreen';
import { NewOrderCouponsScreen } from './NewOrderCouponsScreen';
import { parsePayments } from './parsePayments';
import { SupplierCouponsHint } from './SupplierCouponsHint';

playTime();

/**
 * Holds pairs of event name and payload. The tests compare the whole list, so each case relies on
 * hearing only its own events.
 */
const heard = listenTo(DeviceEventName.UPDATE_NEW_ORDER_COUPON, DeviceEventName.UPDATE_SETTLE_LOGISTICS_COUPON);
const { validGroups, settlePlatCoupon } = sampleSettlement().look();
/**
 * Also proves that saving goes back exactly once, whether or not an event was emitted.
 */
const save = async () => {
  await press('保存');
  expect(told('pop')).toHaveLength(1);
};

const [one, other] = ['新人满减券', '全场九八折'];

// Each row gives the coupon in use, the names pressed and the events expected. In the third row
// PC2 is chosen and then PC1 again, which ends where it began and so emits nothing.
test.each([
  ['another one', 'PC1', [other], [{ selected: true, couponId: 'PC2' }]],
  ['none any more', 'PC1', [one], [{ selected: false, couponId: 'PC1' }]],
  ['the same', 'PC1', [other, one], []],
  ['one that can’t be used', 'PC1', [/^大额/], []],
  ['none at all', '', [], []],
])('the order learns of its coupon when the user has chosen %s', async (_name, selectedId, presses, events) => {
  // Sets the flags from selectedId, because the screen takes its first choice from the flags and
  // compares it with the id.
  const coupons = settlePlatCoupon.coupons.map((coupon) => ({ ...coupon, selected: coupon.id === selectedId }));
  await renderScreen(NewOrderCouponsScreen, 'NewOrderCoupons', { coupons, selectedId });
  for (const name of presses) await press(name);
  await save();
  expect(heard.map(([, change]) => change)).toEqual(events);
});

const freight = { FC1: '单次免邮券', FC2: '月度免邮券', FC3: '活动免邮券' };

// Unlike the order's screen, this one emits on each save, so the first row expects FC1 without a
// press. In the second, pressing FC1 clears it and it is reported as cancelled.
test.each([
  ['as it was', 'FC1', [], { selectedCoupon: { logisticsCouponId: 'FC1' }, isCancelCoupon: false }],
  ['none any more', 'FC1', ['FC1'], { selectedCoupon: { logisticsCouponId: 'FC1' }, isCancelCoupon: true }],
  ['another one', 'FC1', ['FC2'], { selectedCoupon: { logisticsCouponId: 'FC2' }, isCancelCoupon: false }],
  ['one that can’t be used', '', ['FC3'], { selectedCoupon: {}, isCancelCoupon: false }],
] as const)('a store’s freight is paid by a coupon: %s', async (_name, chosen, presses, change) => {
  // The empty id becomes null, a store without a coupon. Thanks to as const, the remaining values
  // are known keys of freight.
  const validItem = {
    ...validGroups[0],
    selectedLogisticCoupons: chosen ? { logisticsCouponId: chosen, couponTypeName: freight[chosen] } : null,
  };
  await renderScreen(NewLogisticsCouponListScreen, 'NewLogisticsCouponList', { isFromInquiryCart: true, validItem });
  for (const id of presses) await press(freight[id]);
  await save();
  expect(heard).toMatchObject([['UPDATE_SETTLE_LOGISTICS_COUPON', { storeId: 'S101', ...change }]]);
});

test('a store’s coupon is used, or no longer, by a press in its sheet', async () => {
  const onChange = jest.fn();
  const storeCoupons = [
    {
      id: 'A',
      name: '满减',
      couponType: 'REACH_AMOUNT_REDUCE',
      available: true,
      selected: true,
      actualCouponAmount: 12.5,
    },
    { id: 'B', name: '未达到', couponType: 'REACH_AMOUNT_REDUCE', available: false },
  ];
  // Coupon B is unavailable, so its press neither calls back nor closes the sheet; the press on A
  // that follows would fail otherwise.
  render(<SupplierCouponsHint storeCoupons={storeCoupons} onChangeStoreCoupon={onChange} />);
  expect(screen.getByText('已优惠¥12.50元')).toBeTruthy();
  await press('查看');
  await press('未达到');
  expect(onChange).not.toHaveBeenCalled();
  await press('满减');
  expect(onChange.mock.calls).toEqual([[false, 'A']]);
  await pass();
  expect(screen.queryByText('优惠券')).toBeNull();
  // Only B is left, and with no available coupon the hint disappears altogether.
  screen.rerender(<SupplierCouponsHint storeCoupons={storeCoupons.slice(1)} onChangeStoreCoupon={onChange} />);
  expect(screen.queryByText('查看')).toBeNull();
});

test('a coupon without an end does not seem to end today, and unknown payments are left out', () => {
  // The missing end becomes an empty text, yet the dash stays because the two parts are joined in
  // any case.
  expect(validity('2026-01-02 00:00:00', null)).toBe('2026.01.02-');
  expect(parsePayments('LOAN,OTHER,CASH')).toBe('白条,现付');
});
