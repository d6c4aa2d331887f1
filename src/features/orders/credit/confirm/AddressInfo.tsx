import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { paramsOf } from '#/core/format/readers';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { ReceiverCard } from '#/features/orders/credit/ReceiverCard';
import { type PostalAddress, postalAddress } from '#/services/PostalAddress';
import { AddressImage, CommonImage } from '#/theme/pictures';

type Props = {
  navigation: Pick<NavigationProp, 'navigate'>;
  item: PostalAddress | undefined;
  modifyAddress: (address: PostalAddress | undefined) => void;
};

const readChoice = paramsOf({ itemAddress: postalAddress });

const toReceiver = (item: PostalAddress) => ({
  name: item.receiverName,
  phone: item.cellphone,
  address: [item.provinceGeoName, item.cityGeoName, item.countyGeoName, item.villageGeoName, item.address].join(''),
});

/** Where the order goes; the address list says which one was chosen, or that it is gone. */
export const AddressInfo = ({ navigation, item, modifyAddress }: Props) => {
  const hear = (choice: unknown) => modifyAddress(readChoice(choice).itemAddress);
  useDeviceEvent(DeviceEventName.SELECTED_ITEM_ADDRESS, hear, { heardBy: 'newest' });
  // The host's own pages may know the event by this name.
  useDeviceEvent('selectedItemAddress', hear, { heardBy: 'newest' });
  return (
    <ReceiverCard
      receiver={item && toReceiver(item)}
      emptyPicture={AddressImage.addNewAddress}
      border={CommonImage.borderBar}
      addressLines={2}
      onPress={() => navigation.navigate(RouteNames.JyAddressList, item ? { address: item } : {})}
      style={styles.card}
    />
  );
};

const styles = StyleSheet.create({ card: { height: getRealSize(176), paddingVertical: 0 } });
