/** The logistics company code of the choice that a store recommends. */
export const OrderConstans = { StoreRecomandCode: 'SJTJ' } as const;
/** The value of the request header "local-encrypt". */
export const CONSTAN_HEADER_ENCRYPT_VALUE = '1';
export const CONSTAN_DATA_ERROR = '数据加载失败，请重试~';
export const LONG_PRESS_TIME = 600;
