import { withAmount } from './purchaseLines';
import type { PurchaseQuoteLine } from './purchaseRecords';

const stepPrices = [
  { buyMinNum: 5, buyMaxNum: 9, price: 90, btPrice: 80 },
  { buyMinNum: 10, buyMaxNum: 0, price: 70, btPrice: 60 },
];
const line = { stepPrices, quoted: { price: 100, btPrice: 95 }, price: 100, btPrice: 95 } as PurchaseQuoteLine;

test.each([
  ['YES', false, [100, 90, 70, 100], 'price'],
  ['BOTH', true, [100, 90, 70, 100], 'price'],
  ['BOTH', false, [95, 80, 60, 95], 'btPrice'],
  ['NO', true, [95, 80, 60, 95], 'btPrice'],
] as const)(
  'a store that invoices %s (asked for: %s) sells by its steps, there and back',
  (invoiceSupport, invoiceNeed, prices, kind) => {
    const group = { invoiceSupport, invoiceNeed };
    let current = line;
    const paid = [4, 5, 10, 4].map((amount) => {
      current = withAmount(current, amount, group);
      return current[kind];
    });
    expect(paid).toEqual(prices);
  },
);
