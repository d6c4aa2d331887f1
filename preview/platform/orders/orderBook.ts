import { sampleUser } from '../../host/sampleUser';
import type { SentInquiry } from '../inquiries/sampleSentInquiries';
import type { DueOrder } from '../payment/dueOrders';
import { at, baskets, repairedCars, type SentOrder } from '../repairs';

/** An order that a settlement makes, with the inquiry that its car is known from. */
export type NewOrder = Omit<DueOrder, 'orderId'> & { inquiryId: string | undefined; productNameList: string[] };

/** Both lists show an order as soon as it is made, and what was paid for it once that has come in. */
export const createOrderBook = (orders: SentOrder[], due: Map<string, DueOrder>, inquiries: SentInquiry[]) => {
  let made = 0;
  const list = ({ productNameList, ...order }: SentOrder & { productNameList: string[] }) =>
    orders.unshift({
      ...order,
      productNameList,
      count: productNameList.length,
      orderDate: Date.now(),
      createdBy: sampleUser.userId ?? null,
    });
  return {
    place: ({ inquiryId, productNameList, ...order }: NewOrder) => {
      made += 1;
      const orderId = `DD${7000 + made}`;
      due.set(orderId, { orderId, ...order });
      const inquiry = inquiries.find((one) => one.inquiryId === inquiryId);
      list({
        orderId,
        vin: inquiry?.vin,
        licensePlate: inquiry?.licensePlate,
        carBrandId: inquiry?.carBrandId,
        carModelInfo: inquiry?.carModelName,
        channelId: inquiry?.channelId,
        channelName: inquiry?.channelName,
        productNameList,
        actualCurrencyAmount: order.amount / 100,
        statusId: 'ORDER_WAIT_PAYED',
      });
      return orderId;
    },
    recordPayment: (orderId: string, cents: number) => {
      const paid = { statusId: 'ORDER_APPROVED', actualCurrencyAmount: cents / 100 } as const;
      const known = orders.find((order) => order.orderId === orderId);
      if (known) Object.assign(known, paid);
      // One that waited from the start, before anybody had an inquiry.
      else list({ orderId, ...repairedCars[0], productNameList: at(baskets, 0), ...paid });
    },
  };
};

export type OrderBook = ReturnType<typeof createOrderBook>;
