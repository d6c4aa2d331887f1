import type {
  Calculation,
  CalculationRequest,
  PromotionMatch,
  Recommendation,
} from '#/features/inquiries/promotionRecords';
import { changeLine, changeLines } from '#/features/order-services/purchase-needs/purchaseLines';
import type {
  PurchaseConfirm,
  PurchaseQuoteLine,
  PurchaseStoreGroup,
} from '#/features/order-services/purchase-needs/purchaseRecords';
import type { QuoteId } from '#/services/ids';
import { defaultFacility } from './purchaseRequests';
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

/** Lets the platform choose a promotion for each line. */
const proposals = (purchase: PurchaseConfirm) =>
  boughtLines(purchase).map(({ line }) => ({ productId: line.quoteId, promotionCode: '' }));

/** A line and the promotion that the buyer has picked for it; "" for none. */
export type Pick = { quoteId: QuoteId; code: string };

/** Asks what everything that is bought comes to. */
export const toCalculation = (purchase: PurchaseConfirm, pick?: Pick): CalculationRequest => {
  const bought = boughtLines(purchase);
  return {
    productItems: bought.map((one) => ({
      ...toProductItem(purchase, one),
      facilityId: defaultFacility(one.line.stockInfo),
    })),
    promotionItems: pick
      ? bought.map(({ line: { quoteId, selectedPromotionCode } }) => ({
          productId: quoteId,
          promotionCode: quoteId === pick.quoteId ? pick.code || NO_PROMOTION : selectedPromotionCode,
        }))
      : proposals(purchase),
    ...frameOf(purchase),
  };
};

/** Asks which promotions a line could use that isn't ticked. */
export const toLineCalculation = (purchase: PurchaseConfirm, one: Line, code?: string): CalculationRequest => ({
  productItems: [toProductItem(purchase, one)],
  promotionItems: code === undefined ? proposals(purchase) : [{ productId: one.line.quoteId, promotionCode: code }],
  ...frameOf(purchase),
});

export const withOffers = (purchase: PurchaseConfirm, { productItems }: Calculation) =>
  changeLines(purchase, (line) => {
    const item = productItems.find(({ quotationProductId }) => quotationProductId === line.quoteId);
    return item ? { ...line, promotionList: item.promotions } : line;
  });

const couponName = ({ promotionList = [] }: PurchaseQuoteLine, code: string | undefined) =>
  promotionList.find(({ promotionCode }) => promotionCode === code)?.coupons[0]?.couponName;

const isFor = ({ storeId, selectedItems = [] }: PromotionMatch, line: PurchaseQuoteLine) =>
  storeId === line.storeId && selectedItems.some(({ quotationProductId }) => quotationProductId === line.quoteId);

/** The same proposals with a name each: one that came without is called like the offer that it stands for. */
export const nameMatches = ({ needs }: PurchaseConfirm, { promotionMatches }: Recommendation): Recommendation => {
  const lines = needs.flatMap(({ quoteResults }) => quoteResults);
  return {
    promotionMatches: promotionMatches.map((match) => {
      if (match.discountName) return match;
      const line = lines.find((one) => one.selected && isFor(match, one));
      const discountName = line && couponName(line, match.promotionCode);
      return discountName ? { ...match, discountName } : match;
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

/** Puts a picked promotion in force on a line that isn't ticked. */
export const updateUnSelectedSKUPromotion = (purchase: PurchaseConfirm, { quoteId, code }: Pick) =>
  changeLine(purchase, quoteId, (line) => {
    const picked = line.promotionList?.find(({ promotionCode }) => promotionCode === code);
    return {
      ...line,
      selectedPromotionCode: picked?.promotionCode ?? '',
      selectedDiscountName: picked?.coupons[0]?.couponName ?? '',
      selectedPromotionAvailable: true,
    };
  });
