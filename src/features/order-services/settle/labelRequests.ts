import type { SettleInquiryItem, SettleProductItem } from './settleRecords';
import { BusinessGroupType } from './settleTypes';
import type { SettleData, SettleGroup } from './settleView';

export type ProductLabelEntry = Record<
  'productId' | 'inquiryId' | 'brandCode' | 'productsetCode' | 'logisticsCompanyCode',
  string
> & { policyList?: unknown };
export type ProductLabelRequest = { type: string; products: ProductLabelEntry[]; postalAddressId: string };

export type PolicyRequest = {
  businessGroup: string;
  productIds: string[];
  postalAddressId: string;
  logisticsCompanyRequests: { productId: string; logisticsCompanyCode: string }[];
};

type IsWarehouse = (service: { storeId?: string; facilityId?: string }) => boolean;

const isServed = ({ queltoLogisticsService, zeltrakLogisticsService }: SettleGroup, isWarehouse: IsWarehouse) =>
  [...zeltrakLogisticsService, ...queltoLogisticsService].some(isWarehouse);

/** The company that carries from a warehouse; the platform's own logistics counts before others. */
const companyAt = ({ queltoLogisticsService, zeltrakLogisticsService }: SettleGroup, isWarehouse: IsWarehouse) => {
  const zeltrak = zeltrakLogisticsService.findLast(isWarehouse);
  if (zeltrak) return zeltrak.zeltrakRecommendLogistics?.displayLogisticsCompaniesCode ?? '';
  return queltoLogisticsService.findLast(isWarehouse)?.defaultLogisticsDTO?.logisticsCompanyCode ?? '';
};

type Line = { group: SettleGroup; inquiry: SettleInquiryItem; product: SettleProductItem };

const linesOf = (groups: SettleGroup[]): Line[] =>
  groups.flatMap((group) =>
    group.inquiryItems.flatMap((inquiry) => inquiry.productItems.map((product) => ({ group, inquiry, product }))),
  );

export const combineStoreLabelParams = (state: SettleData) => state.validGroups.map(({ storeId = '' }) => storeId);

/** A part that can't be named has no label. */
const getProductItemsArray = (groups: SettleGroup[]): ProductLabelEntry[] =>
  linesOf(groups).flatMap(({ group, inquiry, product }) => {
    const { productId, brandId, partsNum, facilityId, aftersalePolices } = product;
    if (!productId || !brandId || !partsNum) return [];
    return {
      productId,
      ...(aftersalePolices !== undefined && { policyList: aftersalePolices }),
      inquiryId: inquiry.inquiryId ?? '',
      brandCode: brandId,
      productsetCode: partsNum,
      logisticsCompanyCode: companyAt(group, (service) => service.facilityId === facilityId),
    };
  });

export const combineProductLabelParams = (
  state: SettleData,
  type: string = BusinessGroupType.INQUIRY,
): ProductLabelRequest => ({
  type,
  products: getProductItemsArray([...state.validGroups, ...state.invalidGroups]),
  postalAddressId: state.settlePostalAddress?.selectedPostalAddressId ?? '',
});

/** What can be returned depends on where a part goes and who carries it. */
export const combineAftersalePolicyParams = (
  postalAddressId: string,
  labels: { productId?: string }[],
  businessGroup: string,
  state: SettleData,
): PolicyRequest => {
  const lines = linesOf(state.validGroups);
  const companyOf = (productId: string) => {
    const carriers = lines.flatMap(({ group, inquiry, product }) => {
      const isPlace = ({ storeId, facilityId }: { storeId?: string; facilityId?: string }) =>
        storeId === inquiry.storeId && facilityId === product.facilityId;
      return product.productId === productId && isServed(group, isPlace) ? companyAt(group, isPlace) : [];
    });
    return carriers.at(-1) ?? '';
  };
  return {
    businessGroup,
    productIds: labels.map(({ productId = '' }) => productId),
    postalAddressId,
    logisticsCompanyRequests: labels.map(({ productId = '' }) => ({
      productId,
      logisticsCompanyCode: companyOf(productId),
    })),
  };
};
