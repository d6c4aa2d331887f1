/*
 * Checks how parts are grouped by day, how quotes learn which part they belong to, and when a
 * card's header needs two lines. The grouping cases go through getPriceDetailSections, the quotes
 * through getInquityDetailSections; both end in the same grouping code.
 */
import { getInquityDetailSections, getPriceDetailSections, isTwoLineCalculate } from './needSections';
import type { QuotePart, QuotePriceItem } from './quoteRecords';

const part = (partsName: string, inquiryDay?: string, qualityPrices: QuotePart['qualityPrices'] = []): QuotePart => ({
  skuId: `sku-${partsName}`,
  partsName,
  inquiryDay,
  qualityPrices,
});

/**
 * Boils the result down to positions. A section reads as its day followed by the inquiry positions
 * of its parts: ['1日', 0, 2] holds the first and third part.
 */
const places = (parts: QuotePart[]) => {
  const { needList, quoteList } = getPriceDetailSections({ parts });
  return {
    sections: needList.map(({ inquiryDay, data }) => [inquiryDay, ...data.map(({ index }) => index)]),
    rows: quoteList.map(({ partsName, sectionIndex, itemIndex }) => [partsName, sectionIndex, itemIndex]),
  };
};

it.each([
  ['no parts', [], { sections: [], rows: [] }],
  [
    'parts without a day',
    [part('A'), part('B')],
    {
      sections: [['', 0, 1]],
      rows: [
        ['A', 0, 0],
        ['B', 0, 1],
      ],
    },
  ],
  [
    'parts of two days, mixed',
    [part('A', '1日'), part('B', '2日'), part('C', '1日')],
    {
      sections: [
        ['1日', 0, 2],
        ['2日', 1],
      ],
      rows: [
        ['A', 0, 0],
        ['B', 1, 0],
        ['C', 0, 1],
      ],
    },
  ],
])('groups %s by day and keeps their order', (_name, parts, expected) => {
  expect(places(parts)).toEqual(expected);
});

it('tells each quote of a purchase inquiry what it is for, and leaves the answer as it came', () => {
  const quote = { quotationProductId: 'q1', quotePrice: 12 } as QuotePriceItem;
  const parts = [part('水泵', '', [{ qualityId: 'o', qualityName: '原厂件', quotePrices: [quote] }]), part('水箱')];
  const { detail, quoteList } = getInquityDetailSections({ intentionInquiryId: 'CG1', parts });
  // The quote passed in must not gain the added fields; they belong on copies.
  expect(quote).toEqual({ quotationProductId: 'q1', quotePrice: 12 });
  expect(detail.parts[0]?.qualityPrices[0]?.quotePrices).toEqual([
    {
      quotationProductId: 'q1',
      quotePrice: 12,
      skuId: 'sku-水泵',
      partsName: '水泵',
      qualityName: '原厂件',
      quantity: 1,
    },
  ]);
  // A part without qualities still gets one blank entry.
  expect(quoteList[1]?.data).toEqual([{ qualityId: '', qualityName: '' }]);
});

it('takes a second line for a name that does not fit beside its number', () => {
  // The room is 438 units. If a Chinese character is as wide as its font size, six at 32 take 192
  // and the eight of the hint at 26 take 208: 400 fits. Nine characters take 288, and 496 does
  // not.
  expect(isTwoLineCalculate('水泵', '16100-02200')).toBe(false);
  expect(isTwoLineCalculate('左前大灯总成', '5QD 811 170 B')).toBe(true);
  expect(isTwoLineCalculate('左前大灯总成', '')).toBe(false);
  expect(isTwoLineCalculate('左前车门外拉手总成', '')).toBe(true);
});
