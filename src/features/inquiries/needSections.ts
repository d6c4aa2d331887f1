import { getRealSize } from '#/core/device/size';
import type { InquiryPriceDetail, InquiryPricePart } from './priceRecords';
import type { QuotePart, QuotesPriceDetail } from './quoteRecords';
import { textWidth } from './textWidth';

/** Stands in a card's header in place of the part number. */
export const QUOTE_HINT_TEXT = '（译出多个配件）';
export const PRICE_HINT_TEXT = '（按名称查参考价）';

/** A part's entry in the index; `index` is its position in the inquiry, `itemIndex` that in its section. */
export type NeedEntry = Pick<QuotePart, 'partsName' | 'isSkuOrdered'> & { index: number; itemIndex: number };
/** The parts asked for on one day; "" for those without a day. */
export type NeedSection = { sectionIndex: number; inquiryDay: string; data: NeedEntry[] };

type Part = QuotePart | InquiryPricePart;
/** A part as its card shows it; `data` holds its qualities, or one without id and name. */
type PartRow<Shown extends Part> = Shown & {
  index: number;
  sectionIndex: number;
  itemIndex: number;
  isTwoLine: boolean;
  data: Shown['qualityPrices'];
};
export type QuoteRow = PartRow<QuotePart>;
export type PriceRow = PartRow<InquiryPricePart>;

/** Whether a part's name and number, or the hint in its place, need a line each in the header of its card. */
export const isTwoLineCalculate = (partsName?: string | null, oeCode?: string | null, hint = QUOTE_HINT_TEXT) => {
  const separator = oeCode ? getRealSize(20) : 0;
  const besideName = oeCode ? textWidth(oeCode, getRealSize(32)) : textWidth(hint, getRealSize(26));
  return getRealSize(438) - textWidth(partsName ?? '', getRealSize(32)) - besideName - separator < 0;
};

const noQuality = [{ qualityId: '', qualityName: '' }];

const toSections = <Shown extends Part>(parts: Shown[], hint: string) => {
  const needList: NeedSection[] = [];
  const sectionOf = (inquiryDay: string) => {
    const known = needList.find((section) => section.inquiryDay === inquiryDay);
    if (known) return known;
    const section: NeedSection = { sectionIndex: needList.length, inquiryDay, data: [] };
    needList.push(section);
    return section;
  };
  const quoteList = parts.map((part, index): PartRow<Shown> => {
    const { sectionIndex, data } = sectionOf(part.inquiryDay ?? '');
    const itemIndex = data.length;
    const { partsName, oeCode, qualityPrices } = part;
    data.push({ index, itemIndex, partsName, ...('isSkuOrdered' in part && { isSkuOrdered: part.isSkuOrdered }) });
    const isTwoLine = isTwoLineCalculate(partsName, oeCode, hint);
    return {
      ...part,
      index,
      sectionIndex,
      itemIndex,
      isTwoLine,
      data: qualityPrices.length ? qualityPrices : noQuality,
    };
  });
  return { needList, quoteList };
};

/** A part whose quotes know what they are for, as the choice and the order need them. */
const withOrigins = (part: QuotePart): QuotePart => {
  const { partsName, skuId, qualityPrices } = part;
  return {
    ...part,
    qualityPrices: qualityPrices.map((quality) => {
      const { qualityName, quotePrices } = quality;
      if (!quotePrices) return quality;
      const origin = { partsName, skuId, qualityName, quantity: 1 };
      return { ...quality, quotePrices: quotePrices.map((quote) => ({ ...quote, ...origin })) };
    }),
  };
};

/** The index and the cards of a purchase inquiry, and the inquiry with quotes that know what they are for. */
export const getInquityDetailSections = (sent: QuotesPriceDetail) => {
  const detail = { ...sent, parts: sent.parts.map(withOrigins) };
  return { detail, ...toSections(detail.parts, QUOTE_HINT_TEXT) };
};

/** The index and the cards of an inquiry for reference prices. */
export const getPriceDetailSections = ({ parts }: InquiryPriceDetail) => toSections(parts, PRICE_HINT_TEXT);
