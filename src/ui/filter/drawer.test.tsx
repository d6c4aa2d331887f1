import { fireEvent, render, screen } from '@testing-library/react-native';
import { pressShade } from '#preview/testing/user';
import { FilterBrandItem, FilterNomalItem } from './FilterOptions';
import { FilterTimeItem } from './FilterTimeItem';
import { createFilterGroup, DATE_TYPE } from './filterGroups';
import { RightDrawer } from './RightDrawer';

const names = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `b${index}`, text: `品牌${index}` }));

test.each([
  ['a plain group', FilterNomalItem],
  ['the brands', FilterBrandItem],
])('of %s more than 15 options are shown when the title is pressed', async (_, Item) => {
  const onSelect = jest.fn();
  render(<Item data={createFilterGroup('车辆品牌', names(15))} onSelect={onSelect} />);
  expect(await screen.findByText('品牌13')).toBeTruthy();
  expect(screen.queryByText('品牌14')).toBeNull();
  fireEvent.press(screen.getByText('车辆品牌'));
  fireEvent.press(await screen.findByText('品牌14'));
  expect(onSelect.mock.calls).toEqual([[{ id: 'b14', text: '品牌14' }, '车辆品牌']]);
  fireEvent.press(screen.getByText('车辆品牌'));
  expect(screen.queryByText('品牌14')).toBeNull();
});

test('the drawer asks its owner to close and stays until it does', async () => {
  const requestClose = jest.fn();
  const showDatePicker = jest.fn();
  render(
    <RightDrawer visible requestClose={requestClose}>
      <FilterTimeItem
        startDate={DATE_TYPE.START}
        endDate={String(new Date(2026, 4, 17).getTime())}
        showDatePicker={showDatePicker}
      />
    </RightDrawer>,
  );
  fireEvent.press(await screen.findByText('2026-05-17'));
  fireEvent.press(screen.getByText('开始时间'));
  expect(showDatePicker.mock.calls).toEqual([['结束时间'], ['开始时间']]);
  pressShade();
  expect(requestClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('2026-05-17')).toBeTruthy();
});
