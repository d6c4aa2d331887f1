import { getInquityDetailSections } from '#/features/inquiries/needSections';
import type { QualityPrice, QuotePriceItem, QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import { type Choice, changeQuantity, keepChoice, summarize, toggleQuote, toHandOver } from './quoteChoice';
import { stockOf } from './quoteStock';
import { toReInquiry } from './toReInquiry';

const quote = (quotationProductId: string, quotePrice: number, more: Partial<QuotePriceItem> = {}) =>
  ({
    quotationProductId,
    quotePrice,
    source: 'MANUALLY',
    inventory: {},
    afterSalePolicy: [],
    ...more,
  }) as QuotePriceItem;
const quality = (qualityName: string, ...quotePrices: QuotePriceItem[]): QualityPrice => ({
  qualityId: `id ${qualityName}`,
  qualityName,
  quoteStatus: 'QUOTE',
  quotePrices,
});

/** An inquiry as the page keeps it, with the named parts and their qualities. */
const inquiryOf = (parts: Record<string, QualityPrice[]>, more: Partial<QuotesPriceDetail> = {}) =>
  getInquityDetailSections({
    intentionInquiryId: 'CG1',
    inquiryId: 'XJ1',
    parts: Object.entries(parts).map(([name, qualityPrices]) => ({ skuId: name, partsName: name, qualityPrices })),
    ...more,
  }).detail;
const quotesIn = ({ parts }: QuotesPriceDetail) =>
  parts.flatMap(({ qualityPrices }) => qualityPrices).flatMap(({ quotePrices }) => quotePrices ?? []);
const choose = (detail: QuotesPriceDetail, ...ids: string[]) =>
  ids.reduce<QuotePriceItem[]>((chosen, id) => {
    const wanted = quotesIn(detail).find(({ quotationProductId }) => quotationProductId === id);
    return wanted ? toggleQuote(chosen, wanted) : chosen;
  }, []);
const named = (quotes: QuotePriceItem[]) =>
  quotes.map(({ quotationProductId, quantity }) => `${quotationProductId} × ${quantity}`);
const first = ([quoted]: QuotePriceItem[]) => quoted as QuotePriceItem;

const pads = [quality('原厂件', quote('p1', 12.3), quote('p2', 15)), quality('品牌件', quote('p3', 9))];
const detail = inquiryOf({ 刹车片: pads, 水泵: [quality('原厂件', quote('w1', 0.1))], 密封条: [] });

test('one quote is chosen for a part: another takes its place at one piece, the same again gives it up', () => {
  const three = changeQuantity(choose(detail, 'p1', 'w1'), first(choose(detail, 'p1')), 3);
  expect(named(three)).toEqual(['p1 × 3', 'w1 × 1']);
  expect(named(toggleQuote(three, first(choose(detail, 'p3'))))).toEqual(['w1 × 1', 'p3 × 1']);
  expect(named(choose(detail, 'p1', 'w1', 'p1'))).toEqual(['w1 × 1']);
  expect(toggleQuote(three, quote('x', 1))).toBe(three);
});

test('the total is exact to the cent, and a quantity of 0 leaves it', () => {
  const three = changeQuantity(choose(detail, 'p1', 'w1'), first(choose(detail, 'p1')), 3);
  expect(summarize(three, 3)).toEqual({ seletedCount: 2, totalCount: 3, selectedAmount: 3700 });
  expect(summarize(changeQuantity(three, first(three), 0), 3)).toMatchObject({ seletedCount: 1, selectedAmount: 10 });
});

describe('quotes loaded anew', () => {
  const chosen = changeQuantity(choose(detail, 'p1', 'w1'), first(choose(detail, 'p1')), 3);
  const pump = [quality('原厂件', quote('w1', 0.1))];
  const soldOut = quote('p1', 12.3, { source: 'AUTO', inventory: { availableToPromiseTotal: 0 } });

  test.each<[string, QuotesPriceDetail, string[], string[]]>([
    ['the same', inquiryOf({ 水泵: pump, 刹车片: pads }), ['p1 × 3', 'w1 × 1'], []],
    [
      'a price',
      inquiryOf({ 刹车片: [quality('原厂件', quote('p1', 1012.35))], 水泵: pump }),
      ['p1 × 3', 'w1 × 1'],
      ['刹车片：单价由¥12.30变为¥1,012.35'],
    ],
    [
      'a quote gone',
      inquiryOf({ 刹车片: [quality('原厂件', quote('p2', 12.3))], 水泵: pump }),
      ['w1 × 1'],
      ['刹车片：所选报价已失效，请重新选择'],
    ],
    [
      'a quote sold out',
      inquiryOf({ 刹车片: [quality('原厂件', soldOut)], 水泵: pump }),
      ['w1 × 1'],
      ['刹车片：所选报价已无货，请重新选择'],
    ],
    [
      'a quality out of stock',
      inquiryOf({ 刹车片: [{ ...quality('原厂件'), quoteStatus: 'outOfStock' }], 水泵: pump }),
      ['w1 × 1'],
      ['刹车片：所选报价已无货，请重新选择'],
    ],
    [
      'an inquiry expired',
      inquiryOf({ 刹车片: pads, 水泵: pump }, { intentionInquiryStatusId: 'EXPIRED' }),
      [],
      ['询价已过期，所选报价已失效'],
    ],
  ])('%s: the choice keeps what can still be ordered, and says the rest', (_change, loaded, kept, said) => {
    const { selectedQuotes, changes } = keepChoice({ selectedQuotes: chosen, changes: [] }, loaded);
    expect(named(selectedQuotes)).toEqual(kept);
    expect(changes.map(({ text }) => text)).toEqual(said);
  });

  test('again and again, only the latest is said of each part', () => {
    const loads = [
      inquiryOf({ 刹车片: [quality('原厂件', quote('p1', 20))], 水泵: [] }),
      inquiryOf({ 刹车片: [quality('原厂件', quote('p1', 21))], 水泵: [] }),
      inquiryOf({}, { intentionInquiryStatusId: 'EXPIRED' }),
    ];
    let choice: Choice = { selectedQuotes: chosen, changes: [] };
    const said = loads.map((loaded) => {
      choice = keepChoice(choice, loaded);
      return choice.changes.map(({ text }) => text);
    });
    expect(said).toEqual([
      ['刹车片：单价由¥12.30变为¥20.00', '水泵：所选报价已失效，请重新选择'],
      ['刹车片：单价由¥20.00变为¥21.00', '水泵：所选报价已失效，请重新选择'],
      ['询价已过期，所选报价已失效'],
    ]);
  });

  test('are ordered at the new price, in the chosen number, the same wherever the order reads it', () => {
    const loaded = inquiryOf({ 刹车片: [quality('原厂件', quote('p1', 20), quote('p2', 5))], 水泵: pump });
    const { selectedQuotes } = keepChoice({ selectedQuotes: chosen, changes: [] }, loaded);
    const handOver = toHandOver(loaded, selectedQuotes);
    const ordered = quotesIn(handOver.inquiryDetail).filter(({ quotationProductId }) => quotationProductId !== 'p2');
    expect(ordered).toEqual(handOver.selectedQuotes);
    expect(ordered[0]).toMatchObject({ quotePrice: 20, quantity: 3, skuId: '刹车片', qualityName: '原厂件' });
    expect(quotesIn(handOver.inquiryDetail)).toHaveLength(3);
  });
});

test('an inquiry is repeated with all parts and qualities', () => {
  expect(toReInquiry(detail)).toEqual({
    inquiryId: 'XJ1',
    parts: [
      { skuIndex: 0, intentionQualityIds: ['id 原厂件', 'id 品牌件'], inquiriedQualityIds: [] },
      { skuIndex: 1, intentionQualityIds: ['id 原厂件'], inquiriedQualityIds: [] },
      { skuIndex: 2, intentionQualityIds: [], inquiriedQualityIds: [] },
    ],
  });
});

test.each<[string, Partial<QuotePriceItem>]>([
  ['调货3天发', { source: 'MANUALLY', productType: 'DISPATCH_GOODS', arrivalTime: 3 }],
  ['有货', { source: 'MANUALLY', inventory: { availableToPromiseTotal: 0 } }],
  ['已售罄', { source: 'AUTO', inventory: { showInvOrNo: 'N' } }],
  ['有货', { source: 'AUTO', inventory: { availableToPromiseTotal: 7, showInvOrNo: 'N' } }],
  ['7', { source: 'AUTO', inventory: { availableToPromiseTotal: 7, showInvOrNo: 'Y' } }],
])('the stock reads %s', (text, offer) => {
  expect(stockOf(quote('q', 1, offer)).text).toBe(text);
});
