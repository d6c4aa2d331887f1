import { getApiUrl } from '#/uncalled/orders/afterSaleService';
import { convertAfterSaleData, isShowReturn } from '#/uncalled/orders/policyItems';
import { combineUrlParam, sortAfterSalePolicies, transformWarrantyTime } from '#/uncalled/orders/policyKeys';
import { getIdFromUrl, isShowChannel } from './policyKeys';

const link = 'https://pages.example/detail';

test.each([
  [`${link}?query=${encodeURIComponent('{"id":12,"name":"a=b&c"}')}`, 12],
  [`${link}?query={"id":"C-1"}`, 'C-1'],
  [combineUrlParam(`${link}?from=x&query=${encodeURIComponent('{"id":1,"type":5}')}`, { id: 2 }), 2],
  [link, undefined],
  [`${link}?query=null`, undefined],
  [`${link}?query=%E0%A4%A`, undefined],
  [undefined, undefined],
])('the id of %s', (address, id) => expect(getIdFromUrl(address)).toBe(id));

test.each([
  ['1Y', '12个月'],
  ['1.5Y', '18个月'],
  ['15D', '15天'],
  ['2W', '2周'],
  ['06M', '6个月'],
  ['3X', '3X'],
  ['D', 'D'],
  ['ABCD', 'ABCD'],
  ['', ''],
])('the period %s reads %s', (period, told) => expect(transformWarrantyTime(period)).toBe(told));

test('policies are worded for the garage, and unknown ones stay as they are', () => {
  const unknown = { key: 'toString', value: null };
  const items = convertAfterSaleData([
    { key: 'ZorerevQualityAssurePolicy', value: '1Y', content: '两年' },
    { key: 'QualityAssurePolicy' },
    { key: 'CompensationPolicy', value: '3' },
    { key: 'CompensationPolicy', value: 3 },
    { key: 'ReturnAndChangePolicy', value: '7天无理由退货' },
    { key: 'FreeShippingPolicy' },
    unknown,
  ]);
  expect(items).toMatchObject([
    { title: '质保12个月', desc: '该配件提供两年质保服务', display: false },
    { title: '质保', display: true },
    { title: '假一赔三' },
    { title: '假一赔十' },
    { title: '7天无理由退货' },
    { title: '包邮' },
    {},
  ]);
  expect(items[5]).not.toHaveProperty('display');
  expect(items[6]).toBe(unknown);
});

test('of each after-sale kind the first policy counts, in a fixed order', () => {
  const keys = ['CompensationPolicy', 'QualityAssurePolicy', 'FreeShippingPolicy', 'QualityAssurePolicy'];
  const policies = keys.map((key, id) => ({ key, id }));
  expect(sortAfterSalePolicies(policies).map(({ id }) => id)).toEqual([1, 0]);
});

test('small questions', () => {
  expect(['CHANNEL_STRICT', 'channel_strict', 'toString', undefined].map(isShowChannel)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect([null, {}, { statusIds: ['RETURN_CLOSED'] }, { statusIds: ['RETURN_CLOSED', 'A'] }].map(isShowReturn)).toEqual(
    [false, false, false, true],
  );
  expect(getApiUrl('/returns', { status: 'A&B=C?', ids: [1, null, 2], page: 1, keyword: undefined })).toBe(
    '/returns?status=ABC&ids=1,,2&page=1',
  );
  expect(getApiUrl('/returns', {})).toBe('/returns');
});
