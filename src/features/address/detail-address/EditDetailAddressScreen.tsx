/*
 * Wraps the address field in a page and hands its result back as a device event, not as a return
 * value. Typed text is kept in `typed`, cleaned by `toSaved` at each change, until the button is
 * pressed; a picked suggestion skips that state and ends the page at once. Both ways meet in
 * `handBack`, which emits the event and then goes back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { or, paramsOf, type Read, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { toSaved } from '#/features/address/contact';
import { ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useKeyboard } from '#/ui/keyboards/useKeyboard';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { DetailedAddress } from './DetailedAddress';

/**
 * A parameter that is absent reads as an empty text. Without `cityGeoId` the page still works,
 * only with no suggestions.
 */
const readParams = paramsOf({ detailedAddress: or(text, ''), cityGeoId: or(text, '') });

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    EditDetailAddress: Read<typeof readParams>;
  }
}

/** Where the street and house of an address are typed, or picked from what is found in its city. */
export const EditDetailAddressScreen = ({ navigation }: ScreenProps) => {
  const [{ detailedAddress, cityGeoId }] = useState(() => readParams(navigation.state.params));
  // Starts with the text as it was given: confirming without typing hands it back unchanged, as
  // `toSaved` runs only on a change.
  const [typed, setTyped] = useState(detailedAddress);
  // The keyboard's overlap is measured against this view and becomes its bottom padding, which
  // keeps the button above the keyboard.
  const page = useRef<View>(null);
  const { overlap } = useKeyboard(page);

  const handBack = (address: string) => {
    emitDeviceEvent(DeviceEventName.UPDATE_DETAIL_ADDRESS, { detailedAddress: address });
    navigation.goBack();
  };

  return (
    <SafeAreaContainer>
      <ZuNavigation navigation={navigation} navigationTitle="详细地址" />
      <View ref={page} collapsable={false} style={[styles.page, { paddingBottom: overlap }]}>
        <DetailedAddress
          cityGeoId={cityGeoId}
          detailedAddress={detailedAddress}
          onChangeText={(changed) => setTyped(toSaved(changed))}
          onPressItem={handBack}
        />
        <View style={styles.foot}>
          <ZuButton shadow onPress={() => handBack(typed)} />
        </View>
      </View>
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  foot: { alignItems: 'center', paddingVertical: getRealSize(30), backgroundColor: ViewColor.DEFAULT_BACKGROUND },
});
