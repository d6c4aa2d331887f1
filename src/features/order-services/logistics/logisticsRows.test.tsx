import { fireEvent, render, screen } from '@testing-library/react-native';
import { settleData } from '#/features/order-services/settle/settleRecords';
import { getDefaultValueData, type LogisticsStation } from '#/features/order-services/settle/settleView';
import { sampleSettlement } from '#preview/platform/order-services/settle/sampleSettlement';
import { toasts } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { NewLogisticItem } from './NewLogisticItem';
import { NewTrakLogisticItem, postageNote } from './NewTrakLogisticItem';

playTime();

const { validGroups, pickupAddressDTOS } = getDefaultValueData(settleData(sampleSettlement().look()) as never);
const [served, carried] = validGroups.flatMap(({ stations = [] }) => stations) as [LogisticsStation, LogisticsStation];
const onConfirm = jest.fn();
const open = async () => {
  await pass(600);
  fireEvent.press(screen.getByLabelText('choose'));
  await pass();
};

test('the sheet opens where it was left, and begins anew with other logistics', async () => {
  const row = (defaultValue = carried.defaultValue) => (
    <NewLogisticItem
      station={carried}
      defaultValue={defaultValue}
      onConfirm={onConfirm}
      selectLogisticsAccessibilityLabel="choose"
    />
  );
  render(row());
  await open();
  expect(screen.getByText('12:30 发车')).toBeTruthy();
  await press('德邦 & 专线联运');
  await press(/^永达货运/);
  fireEvent.press(screen.getByLabelText('关闭'));
  await pass();
  expect(onConfirm).not.toHaveBeenCalled();
  await open();
  await press('14:00 发车');
  expect(onConfirm.mock.calls.map(([station, chain]) => [station.facilityId, chain.length])).toEqual([['F1', 4]]);
  expect(screen.queryByText('请选择')).toBeNull();

  screen.rerender(row([]));
  await open();
  expect(screen.getByText('本线路常用')).toBeTruthy();
});

test('a closed choice says so, and an owner can keep the sheet shut', async () => {
  render(<NewLogisticItem station={carried} isRecommend selectLogisticsAccessibilityLabel="choose" />);
  await open();
  screen.rerender(
    <NewLogisticItem station={carried} onPress={() => false} selectLogisticsAccessibilityLabel="choose" />,
  );
  await open();
  expect(toasts()).toEqual(['您所在门店已关闭物流选择']);
  expect(screen.queryByText('请选择')).toBeNull();
});

test('an offer of the platform’s logistics is reported, and a pickup shows where', async () => {
  const row = (code: string) => (
    <NewTrakLogisticItem
      station={served}
      defaultValue={[{ title: code, code, displayLogisticsCompaniesCode: code, zelTrak: true }]}
      pickupAddressDTOS={pickupAddressDTOS}
      onConfirm={onConfirm}
    />
  );
  render(row('OY_NEXT'));
  expect(screen.queryByText(/提货地址/)).toBeNull();
  await press('当日达');
  expect(onConfirm).toHaveBeenCalledWith(served, [expect.objectContaining({ code: 'OY_TODAY', zelTrak: true })]);
  expect(screen.getAllByText('运费线下结算')).toHaveLength(1);
  screen.rerender(row('PICKED_INSTORE'));
  expect(screen.getAllByText(/提货地址/)).toHaveLength(1);
});

test.each([
  ['a warehouse that stores share', 'OY_NEXT', [], '共享仓支持合并计算运费'],
  ['nothing chosen', undefined, ['A', 'B'], '已享A，B'],
  ['both', 'OY_NEXT', ['A'], '共享仓支持合并计算运费，已享A'],
  ['neither', undefined, [], ''],
])('the note on freight with %s', (_name, code, names, note) => {
  const freightLabel = names.map((freightActivityName) => ({ freightApplyType: 'CROSS', freightActivityName }));
  const own = [{ freightApplyType: 'STORE', freightActivityName: 'C' }, ...freightLabel];
  expect(postageNote({ ...served, freightLabel: own }, code)).toBe(note);
});
