import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { ok, refused } from '#preview/platform/routing';
import { renderScreen } from '#preview/testing/renderScreen';
import { testPlatform, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { goodsText } from './goodsText';
import { PackListScreen } from './PackListScreen';

playTime();

test('goods stand one a line, those of an inquiry run on', () => {
  const names = ['A', 'B', 'C', 'D', 'E'];
  expect(goodsText(names, false)).toBe('A，\nB，\nC\n...');
  expect(goodsText(names.slice(0, 3), false)).toBe('A，\nB，\nC');
  expect(goodsText(names, true)).toBe('A，B，C，D，E');
});

test('a refresh that fails keeps the packages, and a press follows one', async () => {
  const packages = [{ shipGroupId: 7, shipGroupName: '包裹1', logisticsNumber: 'SF1', productNames: null }];
  const answers = [ok({ orderId: 'DD/2', packages }), refused(1, '不行'), ok(), ok({ packages })];
  testPlatform.intercept(() => ({ status: 200, body: answers.shift() }));
  await renderScreen(PackListScreen, 'PackList', { orderId: 'DD/1' });
  await pass();
  const refresher = () => screen.UNSAFE_getByType(RefreshControl).props;
  const toasts = [];
  for (const _refresh of answers.slice()) {
    await act(async () => refresher().onRefresh());
    await pass();
    toasts.push(told('toast').length);
    expect(refresher().refreshing).toBe(false);
  }
  expect(toasts).toEqual([0, 1, 1]);
  const [first, ...later] = testPlatform.received('/packages').map(({ url }) => url.split('/').at(-2));
  expect([first, new Set(later)]).toEqual(['DD%2F1', new Set(['DD%2F2'])]);

  await press(/^包裹1/);
  expect(told('navigate')).toMatchObject([
    { params: { orderId: 'DD/2', shipGroupSeqId: '7', logisticsNumber: 'SF1', logisticsCompany: '' } },
  ]);
});
