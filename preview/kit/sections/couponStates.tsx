/*
 * Draws the platform coupon row and the freight coupon card in a range of statuses, using one
 * sample settlement that is read once, when the module loads. The first coupon of each kind is
 * turned into a record, and the items spread that record and override just the fields they want to
 * show. The select handlers do nothing, so the pictures stay as they were drawn.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import {
  ELogisticsCouponType,
  logisticsCoupon,
  PlatformCouponStatus,
  platformCoupon,
} from '#/features/order-services/coupons/couponRecords';
import { NewCouponListItem } from '#/features/order-services/coupons/NewCouponListItem';
import { NewLogisticsCouponCard } from '#/features/order-services/coupons/NewLogisticsCouponCard';
import { sampleSettlement } from '../../platform/order-services/settle/sampleSettlement';
import type { Section } from '../Section';

const { settlePlatCoupon, validGroups } = sampleSettlement().look();
const nothing = () => undefined;
const styles = StyleSheet.create({ cards: { paddingBottom: getRealSize(20) } });

const order = platformCoupon(settlePlatCoupon.coupons[0]);
/**
 * If the settlement has no group, or the first group no freight coupon, undefined goes in; a falsy
 * result leaves the card view empty.
 */
const freight = logisticsCoupon(validGroups[0]?.storeLogisticCoupons[0]);

export const orderCoupons: Section = {
  title: 'NewCouponListItem',
  states: {
    '各种状态；最后一张不可用': (
      <View style={styles.cards}>
        {Object.keys(PlatformCouponStatus).map((status) => (
          <NewCouponListItem key={status} data={{ ...order, status, selected: false }} onSelected={nothing} />
        ))}
        <NewCouponListItem data={{ ...order, available: false, reason: '还差 385.50 元' }} onSelected={nothing} />
      </View>
    ),
  },
};

/**
 * OTHER_STORE is appended to the enum's keys to drive isUsed. UNUSED gives a chosen card, EXPIRED
 * and USED give disabled ones, and the remaining keys set none of the three flags.
 */
export const freightCouponCards: Section = {
  title: 'NewLogisticsCouponCard',
  states: {
    '各种状态；最后一张已被其他商家使用': (
      <View style={styles.cards}>
        {freight
          ? [...Object.keys(ELogisticsCouponType), 'OTHER_STORE'].map((status) => (
              <NewLogisticsCouponCard
                key={status}
                logisticsCouponItem={{ ...freight, status }}
                isChosen={status === 'UNUSED'}
                isDisabled={status === 'EXPIRED' || status === 'USED'}
                isUsed={status === 'OTHER_STORE'}
                onSelect={nothing}
              />
            ))
          : null}
      </View>
    ),
  },
};
