import { isEqual } from 'es-toolkit/predicate/isEqual';
import type { SettleData, SettleGroup } from '#/features/order-services/settle/settleView';

/** A new answer in which the stores that it leaves as they were keep their records: only what differs is drawn anew. */
export const keepEqualGroups = (answer: SettleData, kept?: SettleData): SettleData => {
  const keep = (groups: SettleGroup[], before: SettleGroup[] = []) =>
    groups.map((group) => before.find((one) => one.storeId === group.storeId && isEqual(one, group)) ?? group);
  return {
    ...answer,
    validGroups: keep(answer.validGroups, kept?.validGroups),
    invalidGroups: keep(answer.invalidGroups, kept?.invalidGroups),
  };
};

export type StoreRow = {
  key: string;
  isValid: boolean;
  group: SettleGroup;
  /** How many inquiries stand above it: they are numbered through, those that can't be ordered by themselves. */
  inquiriesBefore: number;
};

const toRows = (groups: SettleGroup[], isValid: boolean) => {
  let inquiriesBefore = 0;
  return groups.map((group, position): StoreRow => {
    const row = {
      // A store whose goods can be had in part stands in both lists.
      key: `${isValid ? 'valid' : 'invalid'}-${group.storeId || position}`,
      isValid,
      group,
      inquiriesBefore,
    };
    inquiriesBefore += group.inquiryItems.length;
    return row;
  });
};

export const toStoreRows = ({ validGroups, invalidGroups }: SettleData) => [
  ...toRows(validGroups, true),
  ...toRows(invalidGroups, false),
];

/** Warehouses of the platform that ship for these stores: one that ships for two stands there twice. */
export const toYunWarehouses = ({ validGroups }: SettleData) =>
  validGroups
    .flatMap(({ zeltrakLogisticsService }) => zeltrakLogisticsService)
    .flatMap(({ warehouseType, facilityId }) => (warehouseType === 'YUN' && facilityId) || []);
