import {
  ALL_ID,
  AllOption,
  createFilterGroup,
  createNewFilterData,
  DATE_TYPE,
  type FilterGroup,
  getDefaultStartDate,
} from './filterGroups';
import {
  createFilterBrandItemsFromApi,
  createFilterDataFromApi,
  getFilterSubmitParams,
  isInquiryFilterSelected,
} from './inquiryFilter';

const group = createFilterGroup('状态', [
  { id: 'a', text: 'A' },
  { id: 'b', text: 'B' },
]);

const tap = (start: FilterGroup, ...ids: string[]) =>
  ids.reduce((current, id) => {
    const option = current.options.find((candidate) => candidate.id === id);
    return option ? createNewFilterData(option, current) : current;
  }, start);

test.each([
  [['a'], ['a']],
  [
    ['a', 'b'],
    ['a', 'b'],
  ],
  [['a', 'b', 'a', 'b'], [ALL_ID]],
  [['a', 'b', ALL_ID], [ALL_ID]],
  [[ALL_ID], [ALL_ID]],
])('taps on %j leave %j chosen', (taps, chosen) => {
  const { options, isSelectedAll } = tap(group, ...taps);
  expect(options.filter(({ selected }) => selected).map(({ id }) => id)).toEqual(chosen);
  expect(isSelectedAll).toBe(chosen[0] === ALL_ID);
  expect(AllOption.selected).toBe(true);
});

test('the submitted filter holds days and chosen ids, and nothing while nothing is chosen', () => {
  const all = createFilterGroup('全');
  const none = getFilterSubmitParams(DATE_TYPE.START, DATE_TYPE.END, all, all, all, all);
  expect(none).toEqual({ startDate: '', endDate: '', statusIds: [], createdBys: [], carBrandIds: [], channelIds: [] });
  expect(isInquiryFilterSelected(none)).toBe(false);

  const start = String(new Date(2026, 2, 5, 23, 59).getTime());
  const some = getFilterSubmitParams(start, DATE_TYPE.END, all, tap(group, 'b', 'a'), all, all);
  expect(some).toEqual({ ...none, startDate: '2026-03-05', statusIds: ['a', 'b'] });
  expect(isInquiryFilterSelected(some)).toBe(true);
  expect(isInquiryFilterSelected({ ...none, endDate: '2026-03-05' })).toBe(true);
});

test('a source that is missing or lacks its lists gives groups of the all-option alone', () => {
  for (const conditions of [undefined, null, {}, { inquiryStatus: null }]) {
    const { statusData, usersData } = createFilterDataFromApi(conditions);
    expect([statusData.options, usersData.options]).toEqual([[AllOption], [AllOption]]);
  }
  expect(createFilterBrandItemsFromApi([{ carBrandId: '12', carBrandName: '奥迪' }])).toEqual({
    type: '车辆品牌',
    isSelectedAll: true,
    options: [AllOption, { id: '12', text: '奥迪' }],
  });
});

test('the default start is a local midnight that many days ago', () => {
  const day = new Date(Number(getDefaultStartDate(183)));
  const expected = new Date();
  expected.setDate(expected.getDate() - 183);
  expect([day.getHours(), day.getMinutes(), day.toDateString()]).toEqual([0, 0, expected.toDateString()]);
});
