/*
 * Fills the store's coupon list and logistics records for a pre-order. Coupons load inside the
 * pre-order's line, so they are marked by the couponId that earlier steps left, while choosing one
 * changes only the marks in the store. Logistics records come page by page, and the reducer
 * appends each page unless it is empty and not the last, which starts the list over.
 */
import { createLine } from '#/core/async/createLine';
import { getPage } from '#/core/format/numbers';
import { Loading } from '#/core/host/Loading';
import { Logger } from '#/core/host/Logger';
import { getCouponsList, getLogisticsList as requestLogisticsList } from '#/services/orderService';
import { updateAvailableCoupons, updateLogisticsList } from '#/store/actions';
import { inLine } from './preOrderLine';
import { type AvailableCoupons, noRecords, type PreOrderThunk } from './preOrderStore';

/** Loads the platform coupons that the pre-order could use. */
export const loadAvailableCoupons = () =>
  inLine(async ({ option, couponId }, dispatch, getState) => {
    const { coupons, ...list } = await getCouponsList(option);
    // Another pre-order may have been opened during the request, and its coupons must not be
    // replaced by these.
    if (getState().preOrder?.option !== option) return;
    const known = coupons ?? [];
    dispatch(
      updateAvailableCoupons({
        ...list,
        coupons: known.map((coupon) => ({
          ...coupon,
          isSelected: coupon.id === couponId,
          availableChannels: [coupon.availableChannel],
          payments: [coupon.payment],
        })),
        couponsAvailable: known.some(({ available }) => available),
      }),
    );
  });

/** Selects a coupon, or none when it was selected already. It counts once it is saved. */
export const selectedOrderCoupon =
  ({ id }: Pick<AvailableCoupons['coupons'][number], 'id'>): PreOrderThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const list = getState().availableCoupons;
    // With A selected, choosing B leaves just B; choosing B again leaves none.
    const coupons = list.coupons.map((coupon) => ({ ...coupon, isSelected: coupon.id === id && !coupon.isSelected }));
    dispatch(updateAvailableCoupons({ ...list, coupons }));
  };

const PAGE_SIZE = 20;

const { follow } = createLine();

/** Loads the next page of the buyer's logistics records, or the first one anew. */
export const getLogisticsList =
  (isRefresh: boolean): PreOrderThunk<Promise<void>> =>
  (dispatch, getState) =>
    follow(async () => {
      const { concordance, isLast } = getState().logisticsListObject;
      // An empty list counts as a first load even without isRefresh, so a call after a failure
      // asks for page 1.
      const goesOn = !isRefresh && concordance.length > 0;
      if (goesOn && isLast) return;
      if (goesOn) Loading.show();
      else dispatch(updateLogisticsList({ ...noRecords, refreshing: true }));
      try {
        const answer = await requestLogisticsList(goesOn ? getPage(concordance.length, PAGE_SIZE) : 1);
        const records = answer?.content ?? [];
        Logger.log('获取物流信息成功', answer);
        // An empty further page is marked as the last one; otherwise the reducer would take it for
        // a fresh start and drop the records already held.
        dispatch(
          updateLogisticsList({
            ...noRecords,
            concordance: records.map(({ recordId }) => recordId),
            logisticsEntities: Object.fromEntries(records.map((one) => [one.recordId, one])),
            isLast: (goesOn && records.length === 0) || (answer?.last ?? false),
          }),
        );
      } catch (failure) {
        // Drops the pages loaded so far as well, and ends the refreshing state before the caller
        // gets the failure.
        dispatch(updateLogisticsList({ ...noRecords }));
        throw failure;
      } finally {
        Loading.hide();
      }
    });
