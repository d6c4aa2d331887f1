/*
 * Turns what the buyer chose into the platform's request for a pre-order and sends it. The origin
 * of the source decides everything: it picks the function that builds the items and invoice
 * settings, the cart channel, and the extra id that group buying or a quotation needs. Inquiry
 * quotes have no origin and take the longest path, where box fees are split from the prices. Apart
 * from the sending and the platform check, the functions only compute from their arguments.
 */
import { isIOS } from '#/core/device/platform';
import { OrderItemTypes } from '#/features/order-services/purchase-needs/purchaseRecords';
import { createPreOrder as sendPreOrder } from '#/services/orderService';
import type { PreOrderRequest } from '#/services/preOrderRecords';
import { OrderChannel, OrderConfirmFromType, OrderMappingType } from './orderKinds';
import type { MallSource, NeedsSource, PreOrderSource, ProductSource, TyreSource } from './preOrderSources';

type Contents = Pick<PreOrderRequest, 'items' | 'openInvoiceConfig'>;

/** A part is named by its number when it has no name. */
const nameOf = (name?: string | null, partNumber?: string | null) => name || partNumber?.replace(/\s/g, '');

/**
 * After-sale policies are held per store, so each item gets a copy of its store's. No prices are
 * sent for the mall's cart.
 */
const mallContents = ({ commodityStoreInfos }: MallSource): Contents => ({
  items: commodityStoreInfos.flatMap(({ afterSalePolicys, commodityInfos }) =>
    commodityInfos.map((item) => ({
      choiceFaclityId: item.stationId,
      quantity: item.quantity,
      productId: item.productId,
      taxRate: item.taxRate,
      objectId: item.objectId,
      promotions: item.promotions,
      presents: item.presents,
      afterSalePolicys,
    })),
  ),
  openInvoiceConfig: [],
});

/**
 * Sends prices only where the origin calls for them: group buying sends all six, an activity the
 * four at and bt ones, a hot sale or quotation none.
 */
const productContents = (source: ProductSource): Contents => {
  const { origin, atPrice, btPrice, buyerAtPrice, buyerBtPrice } = source;
  const isGroupBuying = origin === OrderMappingType.GROUP_BUYING;
  // An atPrice of 0, null or an empty string counts as no activity price, and then none of the
  // four is sent.
  const isPricedActivity = origin === OrderMappingType.ACTIVITY && Boolean(atPrice);
  // Spreading false adds no key, so a field that doesn't apply is absent rather than undefined.
  const item = {
    choiceFaclityId: source.stationId,
    quantity: source.quantity,
    productId: source.productId,
    taxRate: source.taxRate,
    promotions: source.promotions,
    presents: source.presents,
    ...(origin === OrderMappingType.QUOTATION && { objectId: source.objectId }),
    ...((isPricedActivity || isGroupBuying) && { atPrice, btPrice, buyerAtPrice, buyerBtPrice }),
    ...(isGroupBuying && { price: source.price, buyerPrice: source.buyerPrice }),
  };
  return { items: [item], openInvoiceConfig: [] };
};

const DISPATCHED = 'DISPATCH_GOODS';

const tyreContents = ({ items, priceType }: TyreSource): Contents => {
  // Invoice settings go out once per store, while items may repeat a store. The first item of a
  // store supplies its openInvoiceType and taxRate.
  const firstOfStore = items.filter(
    ({ storeId }, index) => items.findIndex((other) => other.storeId === storeId) === index,
  );
  return {
    items: items.map((item) => {
      // Prices may arrive as text: "8.5" becomes 8.5 and null becomes 0, but an absent price
      // becomes NaN.
      const [price, atPrice, btPrice] = [item.price, item.atPrice, item.btPrice].map(Number);
      return {
        choiceFaclityId: item.facilityId,
        choiceFaclityName: item.facilityName,
        quantity: item.count,
        productId: item.sourceId,
        productName: nameOf(item.partsName, item.partsNum),
        taxRate: item.taxRate,
        promotions: item.promotions,
        afterSalesPolicys: item.afterSalePolicys,
        quotedId: item.quotationProductId,
        dispatch: item.stockUpType === DISPATCHED,
        dispatchTime: item.stockUpTime,
        price,
        atPrice,
        btPrice,
        buyerPrice: price,
        buyerAtPrice: atPrice,
        buyerBtPrice: btPrice,
        checkInventory: item.quotedType !== 'MANUALLY',
        partItemType: OrderItemTypes.PRODUCT_ORDER_ITEM,
        quotedUserId: item.createdBy,
      };
    }),
    openInvoiceConfig: firstOfStore.map(({ openInvoiceType, storeId, taxRate }) => ({
      openInvoiceType,
      priceType,
      productStoreId: storeId,
      taxRate,
    })),
  };
};

type Need = NeedsSource['needs'][number];
type Line = Need['quoteResults'][number];

/** The warehouse that a quote ships from; a quote by hand names its own. */
export const facilityOf = ({ isQuickQuote, stockInfos, departureId, departure }: Line) => {
  // A quick quote takes the stock marked as default; with none marked, both fields are empty
  // strings.
  if (!isQuickQuote) return { facilityId: departureId, facilityName: departure };
  const { facilityId = '', facilityName = '' } = stockInfos.find(({ isDefault }) => isDefault) ?? {};
  return { facilityId, facilityName };
};

/**
 * Gives one promotion at most. The check that promotionId is present matters when nothing is
 * selected: a promotion without an id would otherwise equal the missing selection.
 */
const promotionsOf = ({ promotions, selectedPromotionId }: Need) =>
  (promotions ?? [])
    .filter(({ promotionId }) => promotionId && promotionId === selectedPromotionId)
    .slice(0, 1)
    .map(({ promotionId, promotionType, promotionName }) => ({
      promotionId,
      promotionType,
      promotionDesc: promotionName,
      selected: true,
    }));

/** Boxes are priced apart. The platform wants the fee with an invoice at price "B", and the other one at "A". */
const boxFees = ({ atBoxFee, btBoxFee }: Line) =>
  Number(atBoxFee) > 0
    ? {
        quoteAdjustments: [
          { invoiceType: 'B', fee: atBoxFee },
          { invoiceType: 'A', fee: btBoxFee },
        ].map(({ invoiceType, fee }) => ({
          invoiceType,
          adjustmentType: 'NAIL_BOX',
          sellerAdjustment: fee,
          buyyerAdjustment: -Number(fee || 0),
        })),
      }
    : {};

/**
 * Builds one item per quote and one invoice entry per store. The need is passed first and the
 * quote second, because the invoice choice and the promotion belong to the store and hold for all
 * its quotes.
 */
const needsContents = ({ needs, isNeedWholePrice, isRequireItemInvoice }: NeedsSource): Contents => {
  const itemOf = (need: Need) => (line: Line) => {
    const { facilityId, facilityName } = facilityOf(line);
    // Fees are written by the supplier and can be text or missing; a missing one counts as 0 so
    // that the subtractions below still work.
    const [atBoxFee, btBoxFee] = [line.atBoxFee, line.btBoxFee].map((fee) => Number(fee || 0)) as [number, number];
    // The box fee comes off here because boxFees lists it as an adjustment of its own. A
    // sellerPrice of 100 with a fee of "5" gives an atPrice of 95 and an adjustment of 5; leaving
    // it in would count the box twice.
    const atPrice = Number(line.sellerPrice) - atBoxFee;
    const btPrice = Number(line.sellerBtPrice) - btBoxFee;
    const buyerAtPrice = Number(line.price) - atBoxFee;
    const buyerBtPrice = Number(line.btPrice) - btBoxFee;
    return {
      choiceFaclityId: facilityId,
      choiceFaclityName: facilityName,
      quantity: line.amount,
      productId: line.productId,
      productName: nameOf(line.partsName, line.partsNum),
      taxRate: line.taxRate,
      promotions: promotionsOf(need),
      afterSalesPolicys: line.afterSalePolicys,
      quotedId: line.quoteId,
      isLandedPrice: isNeedWholePrice,
      isItemInvoice: Boolean(isRequireItemInvoice && need.invoiceNeed),
      dispatch: line.productType === DISPATCHED,
      dispatchTime: line.arrivalTime,
      price: need.invoiceNeed ? atPrice : btPrice,
      atPrice,
      btPrice,
      buyerPrice: need.invoiceNeed ? buyerAtPrice : buyerBtPrice,
      buyerAtPrice,
      buyerBtPrice,
      checkInventory: line.isQuickQuote,
      partItemType: line.partItemType,
      quotedUserId: line.quotedUserId,
      quotedUserName: line.quotedUserName,
      quotedUserTel: line.quotedUserTel,
      ...boxFees(line),
    };
  };
  // Each store's taxRate is that of its last quote, or null when there is no quote or no rate.
  // Stores keep the order of the needs.
  return {
    items: needs.flatMap((need) => need.quoteResults.map(itemOf(need))),
    openInvoiceConfig: needs.map(({ storeId, invoiceSupport, invoiceNeed, quoteResults }) => ({
      openInvoiceType: invoiceSupport,
      priceType: invoiceNeed ? 'A' : 'B',
      productStoreId: storeId,
      taxRate: quoteResults.at(-1)?.taxRate ?? null,
    })),
  };
};

/**
 * The origin also narrows the type of the source, so each builder gets the fields it reads. A new
 * origin that isn't a single product needs a case of its own, since the default treats it as one.
 */
const contentsOf = (source: PreOrderSource) => {
  switch (source.origin) {
    case undefined:
      return needsContents(source);
    case OrderConfirmFromType.TYRE_INQUIRY:
      return tyreContents(source);
    case OrderMappingType.SHOPPING_CART:
      return mallContents(source);
    default:
      return productContents(source);
  }
};

/**
 * Inquiry quotes and tyres are not listed here; they fall back to the source's inquiryType as
 * their channel.
 */
const channels: Partial<Record<string, string>> = {
  [OrderMappingType.HOT_SALE]: OrderChannel.PLATMALL,
  [OrderMappingType.SHOPPING_CART]: OrderChannel.PLATMALL,
  [OrderMappingType.GROUP_BUYING]: OrderChannel.GROUP_BUY,
  [OrderMappingType.QUOTATION]: OrderChannel.QUOTATION,
  [OrderMappingType.ACTIVITY]: OrderChannel.PROMOTION,
};

/**
 * The group-buying and quotation ids are added only for their own origin; other requests don't
 * carry the key at all.
 */
export const preOrderRequestOf = (source: PreOrderSource) => ({
  cartFromEnum: isIOS() ? 'VELKIOS' : 'VELKANDROID',
  inquiryId: source.id,
  ...contentsOf(source),
  isZeltrak: true as const,
  cartChannelEnum: channels[source.origin ?? ''] ?? source.inquiryType ?? '',
  ...(source.origin === OrderMappingType.GROUP_BUYING && { groupBuyingId: source.groupBuying }),
  ...(source.origin === OrderMappingType.QUOTATION && { quotationId: source.quoteId }),
});

/** Has the platform keep an order that is not submitted yet. */
export const createPreOrder = (source: PreOrderSource) => sendPreOrder(preOrderRequestOf(source) as PreOrderRequest);
