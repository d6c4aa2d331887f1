import { ErrorCode } from '#/core/http/ErrorCode';
import { verifyInvoiceSupport } from '#/features/inquiries/inquiryService';
import type { LogisticsCouponChange } from '#/features/order-services/coupons/couponRecords';
import type { LogisticsOption } from '#/features/order-services/logistics/logisticsOptions';
import type { InvoiceChange } from '#/features/order-services/settle/settleEntries';
import {
  continueRefreshPreOrder,
  continueUpdatePreOrderParamsForAddress,
  continueUpdatePreOrderParamsForCoupons,
  continueUpdatePreOrderParamsForDiscountCard,
  continueUpdatePreOrderParamsForGoldCoin,
  continueUpdatePreOrderParamsForInvoice,
  continueUpdatePreOrderParamsForLogisitc,
  continueUpdatePreOrderParamsForLogisticsCoupon,
  continueUpdatePreOrderParamsForStoreCoupons,
} from '#/features/order-services/settle/settleRequests';
import type { SettleRequest } from '#/features/order-services/settle/settleService';
import { GetSettleType, NeedInvoiceType } from '#/features/order-services/settle/settleTypes';
import {
  type LogisticsStation,
  returnSelectAddressData,
  type SettleData,
} from '#/features/order-services/settle/settleView';
import type { PostalAddress } from '#/services/PostalAddress';

/** Makes the request for a change of the settlement that is kept by then; none when nothing would change. */
export type SettleChange = (kept: SettleData) => SettleRequest | undefined | Promise<SettleRequest | undefined>;

export const refresh: SettleChange = (kept) => ({
  type: GetSettleType.REFRESH,
  settlePayload: continueRefreshPreOrder(kept),
});

export const toGoldCoin =
  (selected: boolean): SettleChange =>
  (kept) => ({
    type: GetSettleType.GOLD_COIN,
    settlePayload: continueUpdatePreOrderParamsForGoldCoin(selected, kept),
  });

export const toDiscountCard =
  (selected: boolean): SettleChange =>
  (kept) => ({
    type: GetSettleType.SELECTION_CARD,
    settlePayload: continueUpdatePreOrderParamsForDiscountCard(selected, kept),
  });

export const toCoupon =
  (selected: boolean, couponId: string): SettleChange =>
  (kept) => ({
    type: GetSettleType.PLATMALL_COUPON,
    settlePayload: continueUpdatePreOrderParamsForCoupons(selected, couponId, kept),
  });

export const toStoreCoupon =
  (selected: boolean, storeId: string, couponId: string): SettleChange =>
  (kept) => ({
    type: GetSettleType.STORE_COUPON,
    settlePayload: continueUpdatePreOrderParamsForStoreCoupons(selected, storeId, couponId, kept),
  });

/** The store's answer may be a no, which its message explains to `refuse`. Without an answer the settlement decides. */
export const toInvoice =
  (invoice: InvoiceChange, refuse: (message: string) => void): SettleChange =>
  async (kept) => {
    const openInvoice = invoice.needInvoice === NeedInvoiceType.A ? 'YES' : 'NO';
    const support = await verifyInvoiceSupport([{ openInvoice, storeId: invoice.storeId }]).then(
      ({ errorCode, data }) => (errorCode === ErrorCode.SUCCESS ? data?.invoiceInfo[0] : undefined),
      () => undefined,
    );
    if (support && !support.isChange) {
      refuse(support.message ?? '');
      return undefined;
    }
    return { type: GetSettleType.INVOICE, settlePayload: continueUpdatePreOrderParamsForInvoice(invoice, kept) };
  };

/** An address that was only looked at changes nothing: settled again, the order would lose the chosen logistics. */
const isAsSettled = (address: PostalAddress, { settlePostalAddress }: SettleData) => {
  const settled = returnSelectAddressData(settlePostalAddress);
  return (
    settled.id === address.id &&
    settled.receiverName === address.receiverName &&
    (settled.contactNumber || settled.contactTel) ===
      (address.contactNumber || address.cellphone || address.contactTel) &&
    settled.actualAddress === address.actualAddress &&
    Boolean(settled.complete) === Boolean(address.isComplete) &&
    Boolean(settled.accurate) === Boolean(address.isAccurate)
  );
};

export const toAddress =
  (address: PostalAddress, isUpdate: boolean): SettleChange =>
  (kept) =>
    isUpdate || !isAsSettled(address, kept)
      ? { type: GetSettleType.ADDRESS, settlePayload: continueUpdatePreOrderParamsForAddress(address.id, kept) }
      : undefined;

/** An offer of the platform's own logistics and a freight coupon of the store don't go together. */
const withoutFreightCoupon = (state: SettleData, storeId: string): SettleData => ({
  ...state,
  validGroups: state.validGroups.map((group) =>
    group.storeId === storeId && group.storeLogisticCoupons
      ? {
          ...group,
          storeLogisticCoupons: group.storeLogisticCoupons.map((coupon) =>
            !coupon.storeId || coupon.storeId === storeId ? { ...coupon, selected: false } : coupon,
          ),
        }
      : group,
  ),
});

export const toLogistics =
  ({ storeId, facilityId }: LogisticsStation, chain: LogisticsOption[]): SettleChange =>
  (kept) => {
    const [chosen] = chain;
    if (!chosen) return undefined;
    const { displayLogisticsCompaniesCode: logisticsCompanyCode = '', warehouseType } = chosen;
    const isPlatforms = Boolean(chosen.zelTrak || chosen.specialZelTrak);
    const group = kept.validGroups.find((one) => one.storeId === storeId);
    const station = group?.stations?.find((one) => one.facilityId === facilityId);
    if (isPlatforms && station?.defaultValue[0]?.displayLogisticsCompaniesCode === logisticsCompanyCode)
      return undefined;

    const released = isPlatforms ? group?.selectedLogisticCoupons?.logisticsCouponId : undefined;
    return {
      type: chosen.zelTrak ? GetSettleType.ZELTRAK : GetSettleType.LOGISTICS,
      settlePayload: continueUpdatePreOrderParamsForLogisitc(
        { storeId, facilityId, defaultValue: chain, logisticsCompanyCode, isZeltrak: Boolean(chosen.zelTrak) },
        isPlatforms ? withoutFreightCoupon(kept, storeId) : kept,
        {
          ...(released && { logisticCoupon: { couponId: released, storeId } }),
          zeltrakService: {
            centralizeFlag: chosen.isRecommendWarehouse ?? false,
            facilityId,
            logisticsCompanyCode,
            storeId,
            ...(warehouseType !== undefined && { warehouseType }),
          },
        },
      ),
    };
  };

export const toFreightCoupon =
  ({ selectedCoupon, storeId, isCancelCoupon }: LogisticsCouponChange): SettleChange =>
  (kept) => ({
    type: GetSettleType.LOGISTIC_COUPON,
    settlePayload: continueUpdatePreOrderParamsForLogisticsCoupon(
      { storeId, logisticsCouponId: selectedCoupon.logisticsCouponId ?? '', isCancelCoupon },
      kept,
    ),
  });
