/** Why goods can't be ordered any more, as the platform says it. */
export const StatusCode = {
  ADDRESS_INVALID: '500002001',
  CHECK_SALE_AREA: '500002003',
  STORE_ERROR: '50002005',
  PRODUCT_TAKE_DOWN: '500002018',
  PRODUCT_RECODE: '500002019',
  INQUIRY_ORDER_EXPIRED: '500002020',
  INQUIRY_ORDER_RETURN: '500002021',
  INSUFFICIENT_INVENTORY: '500002026',
  NO_WHOLE_BOX_TO_SELL: '500002023',
  BELOW_STARTING_QUANTITY: '500002024',
} as const;

type Status = { statusCode?: string; statusDesc?: string };

const reasonsOf = {
  store: [StatusCode.STORE_ERROR, StatusCode.CHECK_SALE_AREA],
  inquiry: [StatusCode.INQUIRY_ORDER_EXPIRED, StatusCode.INQUIRY_ORDER_RETURN],
  product: [
    StatusCode.INSUFFICIENT_INVENTORY,
    StatusCode.PRODUCT_RECODE,
    StatusCode.PRODUCT_TAKE_DOWN,
    StatusCode.BELOW_STARTING_QUANTITY,
    StatusCode.NO_WHOLE_BOX_TO_SELL,
  ],
} satisfies Record<string, string[]>;

/** The reason that a part's status gives for its store, its inquiry or itself: each is told where it belongs. */
export const reasonFor = (place: keyof typeof reasonsOf, { statusCode = '', statusDesc = '' }: Status = {}) =>
  (reasonsOf[place] as string[]).includes(statusCode) ? statusDesc : '';
