import type {
  Calculation,
  CalculationRequest,
  PromotionMatch,
  Recommendation,
} from '#/features/inquiries/promotionRecords';
import { changeLine, changeLines, defaultFacility } from '#/features/order-services/purchase-needs/purchaseLines';
import type {
  PurchaseConfirm,
  PurchaseQuoteLine,
  PurchaseStoreGroup,
} from '#/features/order-services/purchase-needs/purchaseRecords';
import type { QuoteId } from '#/services/ids';
import { boughtLines, getDisplayPrice } from './purchaseTotals';

// Which promotion each line uses: what is asked, and what the answers change.

/** What the platform reads as "none", where an empty code lets it choose. */
const NO_PROMOTION = 'NULL';

type Line = { group: PurchaseStoreGroup; line: PurchaseQuoteLine };

const toProductItem = ({ id }: PurchaseConfirm, { group, line }: Line) => ({
  baseUnitPrice: getDisplayPrice(group, line),
  inquiryId: id,
  mallProductId: line.productId,
  productId: line.quoteId,
  quantity: line.amount,
  storeId: line.storeId,
});

const frameOf = ({ id, inquiryType, addressId }: PurchaseConfirm) =>
  ({
    businessGroup: 'INQUIRY',
    businessUnit: inquiryType,
    inquiryId: id,
    arriveAddressId: addressId,
  }) as const;

/** The buyer's own choice; without one that which is in force, or "", with which the platform chooses. */
const toPromotionItem = ({ quoteId, pickedPromotion, selectedPromotionCode }: PurchaseQuoteLine, isKept: boolean) => ({
  productId: quoteId,
  promotionCode:
    pickedPromotion === undefined ? (isKept && selectedPromotionCode) || '' : pickedPromotion || NO_PROMOTION,
});

/** Asks what everything that is bought comes to. */
export const toCalculation = (
  purchase: PurchaseConfirm,
  /** Nothing but a promotion was changed: the others stay in force. */
  keepsPromotions = false,
): CalculationRequest => {
  const bought = boughtLines(purchase);
  return {
    productItems: bought.map((one) => ({
      ...toProductItem(purchase, one),
      facilityId: defaultFacility(one.line.stockInfo),
    })),
    promotionItems: bought.map(({ line }) => toPromotionItem(line, keepsPromotions)),
    ...frameOf(purchase),
  };
};

/** Asks which promotions a line could use that isn't ticked. */
export const toLineCalculation = (purchase: PurchaseConfirm, one: Line): CalculationRequest => ({
  productItems: [toProductItem(purchase, one)],
  promotionItems:
    one.line.pickedPromotion === undefined
      ? boughtLines(purchase).map(({ line }) => toPromotionItem(line, false))
      : [{ productId: one.line.quoteId, promotionCode: one.line.pickedPromotion }],
  ...frameOf(purchase),
});

export const withOffers = (purchase: PurchaseConfirm, { productItems }: Calculation) =>
  changeLines(purchase, (line) => {
    const item = productItems.find(({ quotationProductId }) => quotationProductId === line.quoteId);
    return item ? { ...line, promotionList: item.promotions } : line;
  });

const couponName = ({ promotionList = [] }: PurchaseQuoteLine, match: PromotionMatch) =>
  promotionList.find(({ promotionCode }) => promotionCode === match.promotionCode)?.coupons[0]?.couponName;

const isFor = ({ storeId, selectedItems = [] }: PromotionMatch, line: PurchaseQuoteLine) =>
  storeId === line.storeId && selectedItems.some(({ quotationProductId }) => quotationProductId === line.quoteId);

/** The same proposals with a name each: one that came without is called like the offer that it stands for. */
export const nameMatches = ({ needs }: PurchaseConfirm, { promotionMatches }: Recommendation): Recommendation => {
  const lines = needs.flatMap(({ quoteResults }) => quoteResults);
  return {
    promotionMatches: promotionMatches.map((match) => {
      if (match.discountName) return match;
      const names = lines.filter((line) => line.selected && isFor(match, line)).map((line) => couponName(line, match));
      return { ...match, discountName: names.find(Boolean) };
    }),
  };
};

/** Puts the proposed promotions in force. */
export const updateSelectedSKUPromotion = (purchase: PurchaseConfirm, { promotionMatches }: Recommendation) =>
  changeLines(purchase, (line) => {
    if (!line.selected) return line;
    const match = promotionMatches.find((one) => isFor(one, line));
    return {
      ...line,
      selectedPromotionCode: match?.promotionCode ?? '',
      selectedDiscountName: match?.discountName ?? '',
      selectedPromotionAvailable: match?.available,
    };
  });

/** Shows on a line that isn't ticked which promotion the buyer has picked for it. */
export const updateUnSelectedSKUPromotion = (purchase: PurchaseConfirm, quoteId: QuoteId) =>
  changeLine(purchase, quoteId, (line) => {
    if (line.selected || line.pickedPromotion === undefined) return line;
    const picked = line.promotionList?.find(({ promotionCode }) => promotionCode === line.pickedPromotion);
    return {
      ...line,
      selectedPromotionCode: picked?.promotionCode ?? '',
      selectedDiscountName: picked?.coupons[0]?.couponName ?? '',
      selectedPromotionAvailable: true,
    };
  });
