import { COMMON } from '#/core/constants/texts';
import { testHost, toasts, told } from '#preview/testing/seams';
import type { ApiResponse } from './ApiResponse';
import { bareWith, dataOf, needsData, pageOf } from './answerOf';
import { handleHttpError, handleSubmitError, sayFailure } from './handleHttpError';
import { nobodyKnows } from './refusals';
import { runAsync } from './runAsync';

const overlay = () => told('loading').map(({ isShown }) => isShown);

test.each<[string, ApiResponse, unknown, string | null, string[]]>([
  ['data', { errorCode: 0, data: [], message: '好' }, [], null, []],
  ['a success without data', { errorCode: 0, data: null, message: '没有数据' }, null, '没有数据', ['没有数据']],
  ['a refusal', { errorCode: 700, data: { a: 1 }, message: '不行' }, null, '不行', ['不行']],
  ['a refusal without a reason', { errorCode: 700, message: '' }, null, null, ['请求失败']],
  ['the end of the session', { errorCode: 655, message: '请登录' }, null, '请登录', []],
])('the answer is %s', async (_name, answer, data, errorMessage, shown) => {
  expect(await runAsync(Promise.resolve(answer))).toEqual({ data, errorMessage });
  expect([toasts(), overlay()]).toEqual([shown, [true, false]]);
});

test('a failed request is told once, under no overlay when none is wanted', async () => {
  const failed = runAsync(Promise.reject({ code: 500 }), { isShowLoading: false });
  expect(await failed).toEqual({ data: null, errorMessage: null });
  expect([toasts(), overlay()]).toEqual([['系统繁忙，请稍后再试~'], []]);
});

test('what is no request is refused at once', () => {
  expect(() => runAsync({ errorCode: 0 } as never)).toThrow('请传入 Promise 数据类型');
  expect(overlay()).toEqual([]);
});

test.each([
  ['a refused sign-in', { code: '401' }, []],
  ['an ended session', { code: 652 }, []],
  ['one that ended elsewhere', { code: 655, refusal: '请重新登录' }, []],
  ['a busy server that says why', { code: 999, refusal: '今晚维护' }, ['今晚维护']],
  ['a busy server, whatever else', { code: 999, message: 'NETWORK_UNAVAILABLE' }, ['系统繁忙']],
  ['no network', { message: 'NETWORK_UNAVAILABLE' }, ['网络不可用，请检查网络设置']],
  ['a time-out', { code: 'ECONNABORTED' }, ['网络超时']],
  ['a token that was not renewed', { response: { statusText: 'REFRESH_TOKEN_FAIL' } }, []],
  ['anything else', { code: 401 }, ['fallback']],
])('%s speaks before the caller does', (_name, failure, shown) => {
  handleHttpError(failure, () => testHost.modules.ECToast?.info('fallback', 1));
  expect(toasts()).toEqual(shown);
});

test.each([
  ['a refusal', { code: 700, refusal: '案件已关闭' }, ['案件已关闭']],
  ['an ended session', { code: 655, refusal: '请重新登录' }, []],
  ['no network', { message: 'NETWORK_UNAVAILABLE' }, ['提交失败，请重试']],
  ['what nobody can know', nobodyKnows, [COMMON.nobodyKnows]],
])('a page with words of its own leaves some to others: %s', (_name, failure, shown) => {
  sayFailure(failure, '提交失败，请重试');
  expect(toasts()).toEqual(shown);
});

test.each<[string, () => unknown, string[]]>([
  ['a record that is missing', () => dataOf({ errorCode: 711, message: '询价单已关闭' }), ['询价单已关闭']],
  ['a page of a list', () => pageOf({ errorCode: 711, message: '询价单已关闭' }), ['询价单已关闭']],
  ['a bare record', () => bareWith('carts')({ errorCode: 711, message: '询价单已关闭' } as never), ['询价单已关闭']],
  ['an ended session', () => dataOf({ errorCode: 655, message: '请重新登录' }), []],
  ['a success without anything', () => dataOf({ errorCode: 0 }), [COMMON.lostAnswer]],
  ['a success that only says why', () => needsData({ errorCode: 0, message: '询价单已关闭' }), ['询价单已关闭']],
])('what a press needs can say no: %s', (_name, read, shown) => {
  const fail = async () => read();
  return fail().catch((failure) => {
    handleSubmitError(failure);
    expect(toasts()).toEqual(shown);
  });
});
