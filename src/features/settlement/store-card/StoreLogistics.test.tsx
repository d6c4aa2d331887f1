/*
 * Renders StoreLogistics with the first valid group of a sample settlement and checks two things:
 * when a choice of logistics is reported, and what the coupon row says.
 */
import { render, screen } from '@testing-library/react-native';
import { settleData } from '#/features/order-services/settle/settleRecords';
import { getDefaultValueData, type SettleGroup } from '#/features/order-services/settle/settleView';
import { sampleSettlement } from '#preview/platform/order-services/settle/sampleSettlement';
import { pass, playTime, press } from '#preview/testing/user';
import { StoreLogistics } from './StoreLogistics';

playTime();

const sent = settleData(sampleSettlement().look());
const group = (sent && getDefaultValueData(sent).validGroups[0]) as SettleGroup;

// The station's warehouse is F0. Listed once, it ships for one store and the choice is reported at
// once; listed twice or not at all, the count is 2 or 0 and the question comes first.
test.each([
  ['one store', ['F0'], ['OY_TODAY']],
  ['two stores', ['F0', 'F0'], []],
  ['no platform warehouse', [], []],
])('the logistics of a warehouse with %s are changed at once, or after a question', async (_uses, yun, atOnce) => {
  // Collects the code of the first offer in each reported chain, so an empty list means that
  // nothing was reported.
  const picked: (string | undefined)[] = [];
  render(
    <StoreLogistics
      group={group}
      pickupAddressDTOS={[]}
      yunWarehouseArr={yun}
      onLogisticsPress={() => true}
      onChangeLogistic={(_station, [offer]) => picked.push(offer?.code)}
    />,
  );
  await press('当日达');
  expect(picked).toEqual(atOnce);
  if (atOnce.length > 0) return;
  await press('取消');
  await pass(1000);
  // Cancelling must not report the choice that was waiting; the next one, once confirmed, must
  // arrive alone.
  expect(picked).toEqual([]);
  await press('次日达');
  await press('确定修改');
  await pass(1000);
  expect(screen.queryByText('修改物流')).toBeNull();
  expect(picked).toEqual(['OY_NEXT']);
});

const coupon = { logisticsCouponId: 'FC1', couponTypeName: '单次免邮券' };

// A coupon counts as unusable only if `available` is exactly false. The first case has one coupon
// without that field, which is enough to offer saving.
test.each([
  ['of which nobody says that it can’t be used', [{ ...coupon, available: false }, coupon], '用劵省运费'],
  ['that can’t be used', [{ ...coupon, available: false }], '暂无可用券'],
  ['that there isn’t', [], '暂无可用券'],
])('the freight row on a coupon %s', (_name, storeLogisticCoupons, text) => {
  render(
    <StoreLogistics
      group={{ ...group, storeLogisticCoupons }}
      pickupAddressDTOS={[]}
      yunWarehouseArr={[]}
      onLogisticsPress={() => true}
      onChangeLogistic={() => undefined}
    />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
