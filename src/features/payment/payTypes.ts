import { keyMirror } from '#/core/constants/keyMirror';
import { EPayMethodType } from '#/services/payMethods';

/** What kind of channel pays online. */
export const PayType = keyMirror(
  'WECHAT',
  'ALIPAY',
  'GATEWAY2C',
  'GATEWAY2B',
  'QUICKPAY',
  'WALLET',
  'AGGREGATE',
  'POS',
  'CREDIT',
);

/** How a channel is launched. */
export const IVelkPayProduct = keyMirror(
  'AlipayAPP',
  'AlipayProgram',
  'WechatAPP',
  'WechatProgram',
  'QuickPay',
  'Balance',
  'PayForOther',
);

/** Who processes its payments. */
export const IVelkPayChannelType = keyMirror(
  'PINGAN',
  'ALLIN',
  'LIANLIAN',
  'ALIPAY',
  'WECHAT',
  'UNIONPAY',
  'BAOFU',
  'MYBANK',
);

/** Two codes that the platform writes in lower case. */
const onlineTypes: string[] = [PayType.WECHAT, PayType.ALIPAY, PayType.QUICKPAY, 'ce', 'cp'];
const creditTypes: string[] = [EPayMethodType.VELKLOAN, EPayMethodType.COMPANY_ACCOUNT];

export const isOnlinePay = (payType: string) => onlineTypes.includes(payType);
export const isWhiteOrCompanyAmountPay = (payType: string) => creditTypes.includes(payType);

/** A kind, a product and an institution that this app can launch together. */
export type PayOption = {
  payType: keyof typeof PayType;
  payProduct: keyof typeof IVelkPayProduct;
  payChannelType: keyof typeof IVelkPayChannelType;
};

export const toPayOptions = (...rows: [PayOption['payType'], PayOption['payProduct'], PayOption['payChannelType']][]) =>
  rows.map(([payType, payProduct, payChannelType]): PayOption => ({ payType, payProduct, payChannelType }));

/** What an order can be paid with. */
export const PAY_OPTIONALS = toPayOptions(
  ['WECHAT', 'WechatProgram', 'PINGAN'],
  ['WECHAT', 'WechatProgram', 'WECHAT'],
  ['WECHAT', 'WechatProgram', 'ALLIN'],
  ['WECHAT', 'WechatProgram', 'LIANLIAN'],
  ['WECHAT', 'WechatProgram', 'UNIONPAY'],
  ['WECHAT', 'WechatProgram', 'BAOFU'],
  ['ALIPAY', 'AlipayAPP', 'ALIPAY'],
  ['ALIPAY', 'AlipayAPP', 'LIANLIAN'],
  ['ALIPAY', 'AlipayProgram', 'UNIONPAY'],
  ['ALIPAY', 'AlipayProgram', 'BAOFU'],
  ['ALIPAY', 'AlipayProgram', 'ALLIN'],
  ['ALIPAY', 'AlipayProgram', 'MYBANK'],
);
