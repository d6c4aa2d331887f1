import { ErrorCode } from '#/core/http/ErrorCode';
import type { PromotionTrialRequest } from '#/features/inquiries/promotionRecords';
import type { PolicyRequest, ProductLabelRequest } from '#/features/order-services/settle/labelRequests';
import type { SettleSubmitRequest } from '#/features/order-services/settle/settleRequests';
import type { SettleRequest } from '#/features/order-services/settle/settleService';
import type { AddressBook } from '../../address/addressBook';
import type { OrderBook } from '../../orders/orderBook';
import { ok, type Routes, refused } from '../../routing';
import { tryCashPrice } from './cashTrial';
import { type OrderedStore, storesOf } from './orderedStores';
import { labelProducts } from './productLabels';
import { createSettlement, type Settlement } from './settleEngine';
import { splitOrder } from './splitOrder';

const unknownSettle = () => refused(ErrorCode.PRE_ORDER_INVALID, '订单已失效，请重新下单');

/** It has been submitted already. */
const USED = '500003033';
const UNSIGNED = '500003004';

const contractOf = ({ stores }: Settlement) => ({
  content: '您购买的商品需要签署供应商合同',
  vars: [],
  exAttrs: {
    contractName: '配件采购合同',
    contractUrl: 'https://example.com/contract.html',
    allNeed: false,
    need: stores.slice(0, 1).flatMap(({ storeName, lines }) =>
      lines.map(({ settleItemId, productName, price, quantity, brandName }) => ({
        settleItemIds: [settleItemId],
        storeName,
        productName,
        price: price / 100,
        quantity,
        brandName,
      })),
    ),
  },
});

/** From the order's page to the created orders: each settlement keeps what is chosen in it. */
export const settleRoutes = (
  addresses: AddressBook,
  settled: Map<string, OrderedStore[]>,
  { place }: Pick<OrderBook, 'place'>,
): Routes => {
  const settlements = new Map<string, Settlement>();
  const used = new Set<string>();
  const signed = new Set<string>();

  const find = (settleId: string) => {
    const known = settlements.get(settleId);
    if (known) return known;
    const stores = settled.get(settleId) ?? storesOf(settleId);
    if (!stores) return undefined;
    const settlement = createSettlement(settleId, stores, addresses);
    settlements.set(settleId, settlement);
    return settlement;
  };

  const needOf = (id: string) =>
    [...settled.values()]
      .flat()
      .flatMap(({ lines }) => lines)
      .find(({ productId }) => productId === id)?.productName;

  const refusalOf = (settlement: Settlement, { settleId }: SettleSubmitRequest) => {
    const [, code] = /^ST-(\d+)$/.exec(settleId) ?? [];
    const isSigned = settlement.stores[0]?.lines.every(({ settleItemId }) => signed.has(settleItemId));
    if (!code || (code === UNSIGNED && isSigned)) return undefined;
    const message =
      code === UNSIGNED
        ? contractOf(settlement)
        : { content: `订单暂时不能提交（${code}）`, vars: settlement.stores.map(({ storeName }) => storeName) };
    return { isSuccess: false, orderIds: null, code, message };
  };

  return {
    'POST /buy/settle': ({ body }) => {
      const { type, settlePayload } = body as SettleRequest;
      const settlement = find(settlePayload.settleId);
      if (!settlement || used.has(settlePayload.settleId)) return unknownSettle();
      if (type !== 'INIT') settlement.apply(type, settlePayload);
      return ok(settlement.look());
    },
    'POST /buy/settle_submit': ({ body }) => {
      const order = body as SettleSubmitRequest;
      const settlement = find(order.settleId);
      if (!settlement) return unknownSettle();
      if (used.has(order.settleId))
        return ok({ isSuccess: false, code: USED, message: { content: '订单已提交', vars: [] } });
      const refusal = refusalOf(settlement, order);
      if (refusal) return ok(refusal);
      used.add(order.settleId);
      const orderIds = splitOrder(settlement).map(place);
      return ok({ isSuccess: true, orderIds, code: null, message: null });
    },
    'POST /promotion/promotion_match': ({ body }) =>
      ok(tryCashPrice(settlements.values(), (body as PromotionTrialRequest).productItems)),
    'POST /buy/sign_contract': ({ body }) => {
      const ids = body.settleItemIds as string[];
      if (body.isAgreeSign) for (const id of ids) signed.add(id);
      else for (const { decline } of settlements.values()) decline(ids);
      return ok({ isSuccess: true });
    },
    'GET /jy/inquiry/channel': ({ query }) =>
      ok(
        query.inquiryId === 'XD3004'
          ? { channelId: null, channelName: '', licensePlate: null }
          : { channelId: 'CH1', channelName: '人保直赔 & 快修', licensePlate: '粤A·8K2F6' },
      ),
    'POST /buy/store_label': ({ body }) =>
      ok({
        list: (body.storeIds as string[]).map((storeId, position) => ({
          storeId,
          storeWeekday: { todayIsWeekday: position === 1, nextWeekday: position === 1 ? '2026-12-28 00:00:00' : null },
          cutOffTimes: position === 0 ? ['12:00', '17:30'] : null,
          invoiceInfo: { limitAmount: position === 2 ? 'null' : 1000, avaiAmount: '385.50', show: position !== 1 },
          openInvoiceType: position === 2 ? 'NO' : 'BOTH',
        })),
      }),
    'POST /buy/product_label': ({ body }) => ok({ list: labelProducts(body as ProductLabelRequest, needOf) }),
    'POST /aftersale/policy/pre': ({ body }) =>
      ok({
        newAfterSalePolicy: (body as PolicyRequest).productIds.map((productId, position) => ({
          productId,
          policyList: position % 2 ? [] : [{ displayName: '7天无理由退货', isShow: true }],
        })),
      }),
    'POST /zizav/is_show_agreement': ({ body }) => ok({ isShow: (body.brandIds as string[]).includes('B-驰安') }),
    'POST /zizav/bind_account_new': () => ok(),
    'GET /terminal-v1/mobile/invoices/available-info': ({ query }) => [
      { limitAmount: query.storeId === 'S103' ? 'null' : 1000, avaiAmount: 385.5, show: true },
    ],
    'GET /users/is_set_recommend_logistics': () => ok({ isSetRecommendLogistics: false }),
    'POST /buy/share_facility/fee': () =>
      ok({ shareFacilityFeeList: [{ tipText: '' }, { tipText: '共享仓合并运费' }] }),
    'GET /invoice/list': () => ok({ content: [] }),
    'GET /invoice/had_not_confirm_invoice': () => ok({ count: 0 }),
    'GET /invoice/:id': ({ params }) => ok({ id: params.id }),
    'POST /invoice/agree/:id': () => ok(true),
    'POST /invoice/disagree/:id': () => ok(true),
  };
};
