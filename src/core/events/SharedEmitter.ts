import { host } from '#/core/host/modules';
import type { Bare, PayloadOf } from './hostEvents';
import type { RNToRNEvent } from './RNToRNEvent';
import type { ZuEventName } from './ZuEventName';

/** A receiver's address under the names that the host's pages know; what else is known of it may go along. */
type HostAddress = {
  addressId: string;
  contactName?: string;
  contactNumber?: string;
  actualAddress?: string;
  isComplete?: boolean;
};

/** What the host's own pages are told, and what it carries. */
export type SharedEvents = {
  [ZuEventName.UPDATE_USER_INFO]: Bare;
  [ZuEventName.DISMISS_POLICY_ALERT]: Bare;
  [ZuEventName.BIND_PHONE_SUCCESS]: Bare;
  [RNToRNEvent.PLATE_INPUT_COMPLETE]: { carNoText: string };

  [ZuEventName.QUOTE_DETAIL]: Bare;
  [ZuEventName.REFRESH_SUPPLEMENT_DATA]: Bare;
  [ZuEventName.UPDATE_SUPPLEMENT_INFO]: Bare;

  /** Empty when several orders have changed. */
  [ZuEventName.ID_CHANGE_ORDER_STATUS]: { orderId: string } | '';
  [ZuEventName.IM_PAY_RESULT_SUCCESS]: '';

  /** Another address may leave chosen stores without goods. */
  [ZuEventName.SHOW_CUSTOM_STORE_MODAL]: Bare;
  [ZuEventName.UPDATE_INQUIRY_ADDRESS]: HostAddress;
  [ZuEventName.STOCKUP_UPDATE_INQUIRY_ADDRESS]: HostAddress;
  [ZuEventName.UPDATE_GOODS_FILTER_ADDRESS]: HostAddress;
  [ZuEventName.UPDATE_TYRE_GOODS_FILTER_ADDRESS]: HostAddress;
  [ZuEventName.UPDATE_ADDRESS]: HostAddress;
  /** The address as the platform keeps it. */
  [ZuEventName.CHANGE_ORDER_ADDRESS]: { id: string };
  /** A place that was picked near the user. */
  [ZuEventName.UPDATE_ADDRESS_DATA]: { address: object };

  [ZuEventName.UPDATE_WORKORDERLIST_SUCCESS]: Bare;
  [ZuEventName.TRANSFER_WORKMATE_SUCCESS]: Bare;
};

export const SharedEmitter = {
  emit: <Name extends keyof SharedEvents>(name: Name, ...[payload]: PayloadOf<SharedEvents, Name>) =>
    host.SharedEmitter?.emit(name, payload),
};
