/** The logistics company code of the choice that a store recommends. */
export const OrderConstans = { StoreRecomandCode: 'SJTJ' } as const;
