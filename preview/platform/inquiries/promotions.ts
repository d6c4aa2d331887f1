/*
 * Answers questions about quotes before they are ordered: what a card saves, whether a store lets
 * the invoice be changed, and which parts make up a set. The answers depend on the request alone
 * or are fixed.
 */
import type { CardInduction, CardInductionRequest } from '#/uncalled/inquiries/inquiryService';
import type { ProductSet } from '#/uncalled/inquiries/masterDataService';
import { ok, type Routes } from '../routing';

/** Yuan with whole cents. */
const yuan = (amount: number) => Math.round(amount * 100) / 100;
/**
 * Rounds the total, not its parts: two savings of 0.125 make 0.25, not 0.26. Store totals are
 * rounded one by one and can thus differ from the overall total by a cent.
 */
const sum = (amounts: number[]) => yuan(amounts.reduce((total, amount) => total + amount, 0));

/** What a quote costs less with a card. */
const CARD = 0.02;

const induceCard = ({ productItems }: CardInductionRequest): CardInduction => {
  const savings = productItems.map(({ storeId, price, quantity }) => ({ storeId, saving: price * quantity * CARD }));
  // Names a store once, in the order of first appearance, even if several items come from it.
  const stores = [...new Set(savings.map(({ storeId }) => storeId))];
  return {
    storeSummaries: stores.map((storeId) => ({
      storeId,
      totalDiscountAmount: sum(savings.filter((saving) => saving.storeId === storeId).map(({ saving }) => saving)),
    })),
    summaries: {
      cardName: '省钱卡 & 包邮',
      cardProductId: 'CARD1',
      totalDiscountAmount: sum(savings.map(({ saving }) => saving)),
    },
  };
};

const kit: ProductSet = {
  products: [
    { productCode: '04465-02200', productName: '前刹车片', productCount: 1 },
    { productCode: '43512-02330', productName: '前刹车盘', productCount: 2 },
  ],
};

/** What quotes cost, and what can be said about them, before they are ordered. It keeps no state. */
export const promotionRoutes: Routes = {
  'GET /mobile/maindata/product_set/:id': () => ok(kit),
  'POST /invoice/types': ({ body }) => {
    // The body is a list here. The answers carry no store id, so they have to keep its order.
    const stores = body as unknown as { storeId: string; openInvoice: 'YES' | 'NO' }[];
    return ok({
      invoiceInfo: stores.map(({ storeId }) =>
        storeId.endsWith('0')
          ? { isChange: false, message: '该商家不支持修改开票' }
          : { isChange: true, message: null },
      ),
    });
  },
  'POST /promotion/card/induction': ({ body }) => ok(induceCard(body as CardInductionRequest)),
};
