import type { SubmitErrorMessage } from '#/features/order-services/settle/settleService';
import { SignType } from '#/features/order-services/settle/settleTypes';
import { OrderFromScreen } from '#/features/settlement/newOrderService';

type ContractItem = NonNullable<SubmitErrorMessage['exAttrs']>['need'][number];
export type ContractStore = { storeName: string; contractItems: ContractItem[] };

/** A contract that the buyer has to sign with suppliers, and what is ordered under it. */
export type ContractData = {
  contractName: string;
  contractUrl: string;
  isAllNeedSign: boolean;
  stores: ContractStore[];
  brands: string[];
};

export const parseMessageToContractData = (message?: SubmitErrorMessage): ContractData => {
  const { contractName = '', contractUrl = '', allNeed = false, need = [] } = message?.exAttrs ?? {};
  const stores = new Map<string, ContractItem[]>();
  for (const item of need) {
    const { storeName = '' } = item;
    stores.set(storeName, [...(stores.get(storeName) ?? []), item]);
  }
  return {
    contractName,
    contractUrl,
    isAllNeedSign: allNeed,
    stores: [...stores].map(([storeName, contractItems]) => ({ storeName, contractItems })),
    brands: [...new Set(need.flatMap(({ brandName }) => brandName || []))],
  };
};

export const getContractSettleItemIds = (message?: SubmitErrorMessage) =>
  (message?.exAttrs?.need ?? []).flatMap(({ settleItemIds }) => settleItemIds);

export const signTypeOf = (fromScreen: string) =>
  fromScreen === OrderFromScreen.INQUIRY || fromScreen === OrderFromScreen.INQUIRY_CART
    ? SignType.INQUIRY
    : SignType.MALL;

/** What the list of parts under a contract is shown for. */
export const IType = { view: 'view', cart: 'cart', mall: 'mall', inquiry: 'inquiry' } as const;
export type ListType = keyof typeof IType;

export const listTitles: Record<ListType, string> = {
  view: '含以下商品',
  cart: '以下商品将会被放回购物车',
  mall: '取消购买以下商品',
  inquiry: '取消购买以下商品',
};

/** What becomes of the parts when the buyer doesn't sign depends on where they were chosen. */
export const declinedListOf = (fromScreen: string): ListType => {
  if (fromScreen === OrderFromScreen.SHOPPING_MALL || fromScreen === OrderFromScreen.INQUIRY_CART) return IType.cart;
  return fromScreen === OrderFromScreen.ACTIVITY ? IType.mall : IType.inquiry;
};
