/*
 * Feeds the pages answers that are well-formed on the outside and wrong within, and checks that
 * they neither break nor claim what they can't know. `spoilt` rewrites the data of a sample
 * platform's answers, and the first tests open every route with the result. The later tests each
 * give one page or one service function a particular bad id, price or body.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { RouteName } from '#/core/navigation/routeNames';
import type { RouteParams } from '#/core/navigation/routeUri';
import {
  postSurveyEditCase,
  requestAccidentSurveyorCheckin,
  requestAccidentSurveyorTransfer,
} from '#/features/accident/survey/reportService';
import { createThirdCar, saveThirdCarDraft } from '#/features/accident/survey/surveyService';
import { addShopRole, approvalCompanyUser } from '#/features/company/staff/staffService';
import { appendQualities } from '#/features/inquiries/inquiryService';
import { joinCompanyReq, saveCompanyInfo } from '#/services/companyService';
import { disableUser } from '#/services/userService';
import { createPlatform } from '#preview/platform/createPlatform';
import { sampleVins } from '#preview/platform/identification/sampleCars';
import { ok } from '#preview/platform/routing';
import { faults, openSample, textsLike } from '#preview/testing/openSample';
import { renderScreen } from '#preview/testing/renderScreen';
import { testPlatform, toasts } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { getNavigationRouterNames, navigators } from './navigators';

playTime();

/**
 * `field` gets every value that is neither a list nor a record, `list` gets whole lists. What is
 * absent leaves its kind as it was.
 */
type Spoil = { field?: (value: unknown) => unknown; list?: (items: unknown[]) => unknown[] };

/** Changes every list, and every field but those that decide what there is to show. */
const spoilt = (value: unknown, spoil: Spoil): unknown => {
  if (Array.isArray(value)) {
    // The items come first, so that what `list` adds is not spoilt in its turn: [1] becomes [null,
    // 1, '暂无'].
    const items = value.map((item) => spoilt(item, spoil));
    return spoil.list ? spoil.list(items) : items;
  }
  // Null counts as a field, though its type is 'object'; `Object.entries` would throw on it.
  if (typeof value !== 'object' || value === null) return spoil.field ? spoil.field(value) : value;
  // The ending is matched with its capital: `orderId` and `quoteStatus` keep their values, and all
  // that lies within them, while `id` and `status` are spoilt.
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, /(Id|Status)$/.test(name) ? field : spoilt(field, spoil)]),
  );
};

/**
 * Counts on through all tests, so that two texts never become the same number.
 */
let last = 10_000;

/**
 * In the second row 80 becomes '80' and '水箱' becomes 10001. Zero, null and the empty text count as
 * no number, so they become the next number too.
 */
const spoils: [string, Spoil][] = [
  ['without names, prices and times', { field: () => null }],
  ['with texts for numbers and numbers for texts', { field: (value) => (Number(value) ? String(value) : ++last) }],
  ['with records for texts', { field: () => ({}) }],
  ['with holes in its lists', { list: (items) => [null, ...items, '暂无'] }],
];

/** Parameters that are as broken as the answers. */
const brokenParams: Partial<Record<RouteName, RouteParams>> = {
  ConfirmParts: { parts: [null, { partsName: '水箱' }, { partsName: 5 }] },
  PlateInput: { plateNumber: 5 },
};

/** What brings further answers onto a page. */
const actions: Partial<Record<RouteName, () => Promise<void>>> = {
  // The brand list must be up before anything is pressed, or the press would prove nothing about
  // it.
  InquiryTab: async () => {
    fireEvent.changeText(screen.getByLabelText('VIN码'), sampleVins.twoModelsOfOneBrand);
    await pass(1000);
    expect(screen.getByText('请选择品牌')).toBeTruthy();
    await press('零件号');
  },
  // The words come from `brokenParams`: the one part there with a proper name.
  ConfirmParts: async () => {
    await press('水箱');
    await pass(1000);
  },
};

describe.each(spoils)('an answer %s', (_name, spoil) => {
  test.each(getNavigationRouterNames())('leaves %s with what it has', async (name) => {
    // A platform of its own, since an interception can only answer in place of the test's
    // platform, not change what that one says.
    const platform = createPlatform();
    testPlatform.intercept((request) => {
      const { status, body } = platform.answer(request);
      const { data, ...envelope } = body as { data: unknown };
      // Only `data` is spoilt. With the rest of the envelope whole, the app takes the answer for a
      // success and goes on to draw it.
      return { status, body: { ...envelope, data: spoilt(data, spoil) } };
    });
    const seen = await openSample(name, { params: brokenParams[name], change: (stored) => spoilt(stored, spoil) });
    // Some samples name nothing that is always seen; for them the check for faults must do.
    if (seen) expect(screen.getAllByText(seen).length).toBeGreaterThan(0);
    await actions[name]?.();
    // The words of the error boundary are among the faults, so a page that broke while drawing
    // fails here too. The texts are compared rather than counted, to show which one was wrong.
    expect(textsLike(faults)).toEqual([]);
  });
});

// In an address '..' climbs one step, so an id put into a path would ask for something else. No
// request may leave at all.
test('an id that would lead to another request leaves its page standing', async () => {
  await renderScreen(navigators.OrderDetail.screen(), 'OrderDetail', { orderId: '..' });
  await pass(1000);
  expect(screen.getByText('点击刷新')).toBeTruthy();
  expect(testPlatform.received()).toEqual([]);
});

// Of the three prices the first has none and the second has words for one. Only the third, '80',
// may be ticked.
test('a quote without a price is not offered, least of all for nothing', async () => {
  const price = { quotationProductId: 'B1', inventory: {}, source: 'MANUALLY' };
  const quotePrices = [
    price,
    { ...price, quotationProductId: 'B2', quotePrice: '面议' },
    { ...price, quotePrice: '80' },
  ];
  const qualityPrices = [{ qualityId: 'Q', quoteStatus: 'QUOTE', quotePrices }];
  testPlatform.intercept(() => ({ status: 200, body: ok({ parts: [{ skuId: 'S', qualityPrices }] }) }));
  await renderScreen(navigators.QuotesDetail.screen(), 'QuotesDetail', { intentionInquiryId: 'CG1' });
  await pass();
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
});

test.each([[''], [ok(null)], [ok({})], [ok('暂无')]])(
  'parts that were sent and answered with %j are not thought to have arrived',
  async (body) => {
    await renderScreen(navigators.ConfirmParts.screen(), 'ConfirmParts', { parts: [{ partsName: '水箱' }] });
    // Set after the page has opened, so only the sending meets the bad answer.
    testPlatform.intercept(() => ({ status: 200, body }));
    await press('去查价');
    expect(toasts()).toEqual(['没有收到平台答复，请再点一次，不会重复提交']);
  },
);

// All these functions are called with an empty record, as the answer alone decides here.
test.each<[string, (anything: never) => Promise<unknown>]>([
  ['a decision about an application', approvalCompanyUser],
  ['a role', addShopRole],
  ['an application', joinCompanyReq],
  ['a new garage', saveCompanyInfo],
  ['the end of an account', disableUser],
  ['a check-in', requestAccidentSurveyorCheckin],
  ['a hand-over', requestAccidentSurveyorTransfer],
  ['a corrected report', postSurveyEditCase],
  ['a car of a case', createThirdCar],
  ['the draft of a car', saveThirdCarDraft],
  ['further qualities', appendQualities],
])('for %s the page of a gateway is no answer, neither yes nor no', async (_name, send) => {
  // The status is 200, so axios reports no failure: each function must notice by itself that the
  // body is no envelope.
  testPlatform.intercept(() => ({ status: 200, body: '<html>Bad gateway</html>' }));
  await expect(send({} as never)).rejects.toThrow('No answer of the platform');
});
