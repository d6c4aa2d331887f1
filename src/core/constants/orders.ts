/** The logistics company code of the choice that a store recommends. */
export const OrderConstans = { StoreRecomandCode: 'SJTJ' } as const;
export const CONSTAN_DATA_ERROR = '数据加载失败，请重试~';
export const LONG_PRESS_TIME = 600;
