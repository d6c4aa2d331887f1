import { chooseDate, noDates } from './filterChoice';
import { createFilterGroup, DATE_TYPE } from './filterGroups';

const DAY = 86_400_000;
const ago = (days: number) => String(Date.now() - days * DAY);
const { START, END } = DATE_TYPE;
const all = createFilterGroup('');
const noChoice = { ...noDates, groups: { channels: all, statuses: all, users: all, brands: all } };

test.each([
  ['a start on the day of the end', { endDate: ago(3) }, START, ago(3), ''],
  ['a start after the end', { endDate: ago(3) }, START, ago(2), '开始时间必须小于或等于结束时间'],
  ['an end before the start', { startDate: ago(3) }, END, ago(4), '结束时间必须大于或等于开始时间'],
  ['an end before what is shown without a start', {}, END, ago(185), '结束时间必须大于或等于开始时间'],
  ['a start long ago', {}, START, ago(900), ''],
  ['tomorrow', {}, END, ago(-1), '不能大于当前时间'],
] as const)('%s', (_name, dates, type, picked, complaint) => {
  const result = chooseDate({ ...noChoice, ...dates }, type, picked);
  if (complaint) expect(result).toBe(complaint);
  else expect(result).toMatchObject({ startDate: picked, ...dates });
});
