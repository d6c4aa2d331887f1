import type {
  ActivityProductGroup,
  SettleInquiryItem,
  SettleProductItem,
} from '#/features/order-services/settle/settleRecords';
import type { StoreRow } from './storeRows';

type InquiryRow = {
  store: StoreRow;
  inquiryItem: SettleInquiryItem;
  /** The number that it stands under. */
  orderNo: number;
  isExpand: boolean;
};

/** What the list of a settlement draws by itself: an unfolded part is a row, so that only those near the window are drawn. */
export type OrderRow = { key: string } & (
  | { kind: 'store' | 'storeEnd'; store: StoreRow; isExpand: boolean }
  | ({ kind: 'inquiry' | 'inquiryEnd' } & InquiryRow)
  | { kind: 'activity'; activity: NonNullable<ActivityProductGroup['storeActivityItem']> }
  | { kind: 'part'; isValid: boolean; product: SettleProductItem; hasStoreActivity: boolean; isLastOfGroup: boolean }
  | { kind: 'totals' | 'unavailable' }
);

/** The parts of an inquiry in full, each group under the promotion that it shares. */
const toPartRows = ({ store: { isValid }, inquiryItem }: InquiryRow, key: string) => {
  const { activityProductItems, productItems } = inquiryItem;
  const groups: ActivityProductGroup[] = isValid ? activityProductItems : [{ productItems }];
  return groups.flatMap(({ storeActivityItem: activity, productItems: products }, place): OrderRow[] => [
    ...(activity ? [{ key: `${key}-activity-${place}`, kind: 'activity' as const, activity }] : []),
    ...products.map((product, index) => ({
      key: `${key}-part-${product.settleItemId || `${place}-${index}`}`,
      kind: 'part' as const,
      isValid,
      product,
      hasStoreActivity: activity !== undefined,
      isLastOfGroup: index === products.length - 1,
    })),
  ]);
};

const toRows = (store: StoreRow, isExpand: boolean): OrderRow[] => {
  const { key, isValid, group, inquiriesBefore } = store;
  return [
    { key, kind: 'store', store, isExpand },
    ...group.inquiryItems.flatMap((inquiryItem, index) => {
      const inquiry = { store, inquiryItem, orderNo: inquiriesBefore + index + 1, isExpand };
      const inquiryKey = `${key}-${inquiryItem.inquiryId || index}`;
      return [
        { key: inquiryKey, kind: 'inquiry' as const, ...inquiry },
        ...(isExpand ? toPartRows(inquiry, inquiryKey) : []),
        ...(isValid ? [{ key: `${inquiryKey}-end`, kind: 'inquiryEnd' as const, ...inquiry }] : []),
      ];
    }),
    { key: `${key}-end`, kind: 'storeEnd', store, isExpand },
  ];
};

/** The order from top to bottom: what can be had with its totals, then what can't. */
export const toOrderRows = (stores: StoreRow[], expanded: string[]): OrderRow[] => {
  const rowsOf = (isWanted: boolean) =>
    stores
      .filter(({ isValid }) => isValid === isWanted)
      .flatMap((store) => toRows(store, expanded.includes(store.key)));
  const [valid, invalid] = [rowsOf(true), rowsOf(false)];
  return [
    ...valid,
    ...(valid.length > 0 ? [{ key: 'totals', kind: 'totals' as const }] : []),
    ...(invalid.length > 0 ? [{ key: 'unavailable', kind: 'unavailable' as const }] : []),
    ...invalid,
  ];
};
