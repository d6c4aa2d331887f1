/** What goods cost when they are paid online, in cents. */
export const onlinePrice = (amount: number) => Math.round(amount * 0.99);

/** An order that waits for its payment; amounts in cents. */
export type DueOrder = {
  orderId: string;
  storeId: string;
  storeName: string;
  amount: number;
  /** Paid online; without it the whole amount counts as goods. */
  online?: number;
  logistics?: string;
  /** What there is to stumble over, by the time that the order is paid. */
  fate?: Fate;
};

type Fate =
  /** It closes: before the cashier has opened, or while the buyer still looks at it. */
  | 'closed'
  | 'closesSoon'
  /** It costs something else by the first checkout. */
  | 'changesOnce'
  /** The bank refuses. */
  | 'fails';

/** Orders to pay that exist from the start. */
export const sampleDueOrders = {
  plain: 'DD9001',
  second: 'DD9002',
  closed: 'DD9003',
  closesSoon: 'DD9004',
  changesOnce: 'DD9005',
  fails: 'DD9006',
};

const order = (orderId: string, amount: number, more: Partial<DueOrder> = {}): DueOrder => ({
  orderId,
  storeId: 'S101',
  storeName: '广州车配汇汽配',
  amount,
  logistics: '次日达（明天 12:00 前）',
  ...more,
});

export const onlineAmountOf = ({ amount, online = onlinePrice(amount) }: DueOrder) => online;

export const createDueOrders = () => {
  const { plain, second, closed, closesSoon, changesOnce, fails } = sampleDueOrders;
  const samples = [
    order(plain, 123_450),
    order(second, 36_008, {
      storeId: 'S102',
      storeName: '湛江港口汽车配件有限公司南海分公司 & 永福路直营店',
      logistics: undefined,
    }),
    order(closed, 8_000, { fate: 'closed' }),
    order(closesSoon, 20_000, { fate: 'closesSoon' }),
    order(changesOnce, 50_000, { fate: 'changesOnce' }),
    order(fails, 66_600, { fate: 'fails' }),
  ];
  return new Map(samples.map((due) => [due.orderId, due]));
};
