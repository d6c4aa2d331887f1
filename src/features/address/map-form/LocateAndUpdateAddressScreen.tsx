/*
 * Holds the state of the address form: contact, house number and place, each beginning with the
 * address to change or empty for a new one. A place comes from the map by way of `usePlace`, and
 * its town may be added through the area picker. Saving checks the contact first and the place
 * second, then hands all three to `useSaveAddress`, whose `prepare` step may still have to locate
 * the place. What was typed or picked also decides whether leaving needs a question.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { Toast } from '#/core/host/Toast';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { ZuAreaModal } from '#/features/address/area-picker/ZuAreaModal';
import { ContactRows } from '#/features/address/ContactRows';
import { complaintOf, contactOf } from '#/features/address/contact';
import { ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useUnsaved } from '#/ui/dialogs/useUnsaved';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { FormInput } from '#/ui/fields/FormInput';
import { FormRow } from '#/ui/fields/FormRow';
import { BottomBar } from '#/ui/page/BottomBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { PlaceRow } from './PlaceRow';
import { isNamed, isTownMissing, nowhere, type Place, placeOf, shownPlace, withTown } from './place';
import { readParams } from './tellOfSaved';
import { NOT_LOCATED, usePlace } from './usePlace';
import { useSaveAddress } from './useSaveAddress';

const SECONDS_TO_READ = 2.5;

/** What is missing of the place; its text goes first. */
const sayMissing = (place: Place) => {
  // The order matters: `nowhere` counts as accurate and lacks no town, so only the test for a name
  // stops an empty form.
  if (!isNamed(place)) Toast.info('请输入详细地址');
  else if (!place.isAccurate) Toast.info('该地址可能定位不准，请重新选择地址', SECONDS_TO_READ);
  else if (isTownMissing(place)) Toast.info('请点击选择地址街道信息', SECONDS_TO_READ);
  else return false;
  // Reached by each branch that showed a toast; true means that the place cannot be saved yet.
  return true;
};

/** Where a receiver address is entered or changed, its place being picked on the map. */
export const LocateAndUpdateAddressScreen = ({ navigation }: ScreenProps) => {
  const [{ addressDetail: former, ...openedBy }] = useState(() => readParams(navigation.state.params));
  const [contact, setContact] = useState(() => contactOf(former ?? {}));
  const [houseNumber, setHouseNumber] = useState(former?.houseNumber ?? '');
  const [isTyped, setTyped] = useState(false);
  // Kept in state because `isChanged` compares by identity; an object built anew at each render
  // would always look changed.
  const [initialPlace] = useState(() => (former ? placeOf(former) : nowhere));
  // A house number belongs to its place, so `usePlace` is given the means to empty it.
  const { place, setPlace, relocate } = usePlace(initialPlace, () => setHouseNumber(''));
  const [isTownAsked, town] = useVisible();
  const { submit: save, isSubmitting } = useSaveAddress({
    former,
    openedBy,
    navigation,
    prepare: async (picked) => {
      // A place whose areas could not be learnt when it was picked gets another try here, so the
      // user need not pick it again.
      const located = picked.isLocated ? picked : await relocate(picked, () => Toast.fail(NOT_LOCATED));
      // Checked a second time because locating can reveal that a town is still to be chosen, which
      // `onSave` could not know. Undefined means that there is nothing to save.
      return located && !sayMissing(located) ? located : undefined;
    },
  });
  // `isTyped` stays true even if the former text is typed again. A town of another county leaves
  // the place the same object, so choosing one does not count as a change.
  const isChanged = isTyped || place !== initialPlace;
  const { goBack, question } = useUnsaved(navigation, { isChanged, isSaving: isSubmitting });

  const onSave = () => {
    // One complaint at a time: while the contact is wrong, nothing is said of the place.
    const complaint = complaintOf(contact);
    if (complaint) Toast.info(complaint);
    else if (!sayMissing(place)) save({ contact, houseNumber, place });
  };
  const pickPlace = () => {
    const { cityGeoId, areaNames, longitude, latitude } = place;
    // The second area name is the city. For a form without a place it is undefined, and both
    // coordinates are 0.
    const currentAddress = { cityGeoId, cityGeoName: areaNames[1], address: shownPlace(place), longitude, latitude };
    navigation.navigate(ExtraRouteNames.AddressDetail, { currentAddress });
  };

  return (
    <SafeAreaContainer style={styles.page}>
      <ZuNavigation
        navigation={navigation}
        navigationTitle={former ? '编辑地址' : '新增地址'}
        navigationGoBack={goBack}
        style={styles.page}
      />
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" style={styles.form}>
        <ContactRows
          contact={contact}
          onChange={(changed) => {
            // `changed` holds only the fields that were edited; the others must be carried over.
            setContact({ ...contact, ...changed });
            setTyped(true);
          }}
        />
        <PlaceRow place={place} onPickPlace={pickPlace} onPickTown={town.show} />
        <FormRow label="门牌号" isTall>
          <FormInput
            inputAccessibilityLabel="门牌号"
            multiline
            placeholder="例：4栋204室"
            maxLength={75}
            value={houseNumber}
            onChangeText={(typed) => {
              setHouseNumber(typed);
              setTyped(true);
            }}
          />
        </FormRow>
      </ScrollView>
      <BottomBar style={styles.foot}>
        <ZuButton text="保存" shadow onPress={onSave} />
      </BottomBar>
      <ZuAreaModal
        visible={isTownAsked}
        areaInfo={place.areaInfos}
        onOk={(areas) => setPlace(withTown(place, areas))}
        onClose={town.hide}
      />
      <ZuConfirm {...question} />
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  form: { flex: 1 },
  foot: { alignItems: 'center', paddingVertical: getRealSize(20) },
});
