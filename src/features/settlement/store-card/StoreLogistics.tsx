/*
 * Lists a store's stations, each with a picker for its logistics, and asks before a choice is
 * passed on that may touch other stores. Stations with trakLogistics send their choice through
 * `pick`, which either reports it at once or parks it in `waiting` and opens the dialog;
 * confirming there reports the parked choice. The other stations report straight to
 * onChangeLogistic. The row for freight coupons appears as soon as one station has trakLogistics.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import { Navigation } from '#/core/navigation/Navigation';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { NewFreeShippingItem } from '#/features/order-services/coupons/NewFreeShippingItem';
import type { LogisticsOption } from '#/features/order-services/logistics/logisticsOptions';
import type { PickupAddress } from '#/features/order-services/logistics/logisticsRecords';
import { NewLogisticItem } from '#/features/order-services/logistics/NewLogisticItem';
import { NewTrakLogisticItem } from '#/features/order-services/logistics/NewTrakLogisticItem';
import type { LogisticsStation, SettleGroup } from '#/features/order-services/settle/settleView';
import { ViewColor } from '#/theme/palette';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';

export type LogisticsProps = {
  /**
   * Handed on unchanged to the picker of each station.
   */
  pickupAddressDTOS: PickupAddress[];
  /** The platform's warehouses that ship for these stores: one that ships for two stands there twice. */
  yunWarehouseArr: string[];
  /** Says whether other logistics can be chosen now. */
  onLogisticsPress: () => boolean;
  /**
   * Receives the station along with the chosen chain; applying the choice is up to the caller, as
   * nothing is stored here.
   */
  onChangeLogistic: (station: LogisticsStation, chain: LogisticsOption[]) => void;
};

type Pick = { station: LogisticsStation; chain: LogisticsOption[] };

/**
 * Decides which picker a station gets and whether the coupon row is drawn; a missing list counts
 * as empty.
 */
const isServed = ({ trakLogistics = [] }: LogisticsStation) => trakLogistics.length > 0;

/** How a store's goods travel from each of its warehouses, and the coupon that pays for it. */
export const StoreLogistics = ({
  group,
  pickupAddressDTOS,
  yunWarehouseArr,
  onLogisticsPress,
  onChangeLogistic,
}: LogisticsProps & { group: SettleGroup }) => {
  // Coupons get no default on purpose of the row below: a missing list makes isFree false, while
  // an empty one makes it true, since `every` holds for no elements.
  const { stations = [], storeLogisticCoupons: coupons, selectedLogisticCoupons } = group;
  // The choice that the dialog is about. It stays set after the dialog closes, and the next choice
  // that needs a question replaces it.
  const [waiting, setWaiting] = useState<Pick>();
  const [isAsking, question] = useVisible();
  const { ids } = AutoTest;

  /** What is chosen at a shared warehouse holds for every store that it ships for. */
  const pick = (station: LogisticsStation, chain: LogisticsOption[]) => {
    const uses = yunWarehouseArr.filter((facilityId) => facilityId === station.facilityId).length;
    // Exactly one entry means one store, so no question is needed. With ['F0', 'F0'] station F0
    // counts 2 and is asked about; so is a station that isn't listed, or has no id.
    if (station.facilityId && uses === 1) {
      onChangeLogistic(station, chain);
      return;
    }
    // Stored before the dialog opens, since its confirm button reads the choice from here.
    setWaiting({ station, chain });
    question.show();
  };

  return (
    <View style={styles.panel}>
      {stations.map((station, index) => {
        // Holds the kind of station as well as its id, as in "trueF0", so a station whose kind
        // changes gets a new key.
        const key = `${isServed(station)}${station.facilityId}`;
        const shared = { station, pickupAddressDTOS, defaultValue: station.defaultValue };
        return isServed(station) ? (
          <NewTrakLogisticItem key={key} {...shared} onConfirm={pick} />
        ) : (
          <NewLogisticItem
            key={key}
            {...shared}
            isLast={index === stations.length - 1}
            onPress={onLogisticsPress}
            onConfirm={onChangeLogistic}
            selectLogisticsAccessibilityLabel={`${ids.inquiry_orderConfirmLogistics_btn}_${index}`}
            closeAccessibilityLabel={ids.inquiry_orderConfirmLogisticsCancel_btn}
          />
        );
      })}
      {stations.some(isServed) ? (
        <NewFreeShippingItem
          isFree={coupons?.every(({ available }) => available === false) ?? false}
          logisticsCouponType={selectedLogisticCoupons?.couponTypeName ?? ''}
          onPress={() =>
            Navigation.navigate(ExtraRouteNames.NewLogisticsCouponList, { isFromInquiryCart: true, validItem: group })
          }
        />
      ) : null}
      <ZuConfirm
        visible={isAsking}
        hideModal={question.hide}
        title="修改物流"
        content="修改共享仓物流方式，相同共享仓将会一同修改，确定要修改吗？"
        isAutoCloseModal={false}
        buttons={[
          { text: '取消' },
          { text: '确定修改', onPress: () => waiting && onChangeLogistic(waiting.station, waiting.chain) },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
});
