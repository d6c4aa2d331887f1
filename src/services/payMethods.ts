import { keyMirror } from '#/core/constants/keyMirror';

/** How an order is paid: by the company's credit, as "白条" or "挂账", or through a channel. */
export const EPayMethodType = keyMirror('VELKLOAN', 'COMPANY_ACCOUNT', 'PAY_ONLINE', 'DEPOSIT', 'MIX_PAY');
