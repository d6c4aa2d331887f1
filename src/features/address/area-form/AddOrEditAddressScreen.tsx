import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { paramsOf, type Read } from '#/core/format/readers';
import { Toast } from '#/core/host/Toast';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import type { ChosenArea } from '#/features/address/area-picker/areaChoice';
import { ZuAreaModal } from '#/features/address/area-picker/ZuAreaModal';
import { ContactRows } from '#/features/address/ContactRows';
import { type Contact, contactOf, toSaved } from '#/features/address/contact';
import { postalAddress } from '#/services/PostalAddress';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useUnsaved } from '#/ui/dialogs/useUnsaved';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { FormInput } from '#/ui/fields/FormInput';
import { FormRow } from '#/ui/fields/FormRow';
import { BottomBar } from '#/ui/page/BottomBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Text } from '#/ui/text/Text';
import { areasOf, complaintOfForm, isChosen } from './areaForm';
import { useSaveForOrder } from './useSaveForOrder';

const readParams = paramsOf({
  /** The address to change; without it a new one is entered. */
  addressItem: postalAddress,
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    AddOrEditAddress: Read<typeof readParams>;
  }
}

/** Where an address for an order paid by credit is entered or changed, its area being chosen from lists. */
export const AddOrEditAddressScreen = ({ navigation }: ScreenProps) => {
  const [{ addressItem: former }] = useState(() => readParams(navigation.state.params));
  const [contact, setContact] = useState(() => contactOf(former ?? {}));
  const [areas, setAreas] = useState<ChosenArea[]>(() => (former ? areasOf(former) : []));
  const [address, setAddress] = useState(former?.address ?? '');
  const [isChanged, setChanged] = useState(false);
  const [isAreaAsked, area] = useVisible();
  const { submit: save, isSubmitting } = useSaveForOrder(former, navigation);
  const { goBack, question } = useUnsaved(navigation, { isChanged, isSaving: isSubmitting });
  const hasArea = isChosen(areas);

  const changeContact = (changed: Partial<Contact>) => {
    setContact({ ...contact, ...changed });
    setChanged(true);
  };
  const changeAddress = (changed: string) => {
    setAddress(changed);
    setChanged(true);
  };
  useDeviceEvent(
    DeviceEventName.UPDATE_DETAIL_ADDRESS,
    (edited) => {
      const cleaned = toSaved(edited?.detailedAddress);
      if (cleaned !== address) changeAddress(cleaned);
    },
    { heardBy: 'newest' },
  );

  const onSave = () => {
    const entered = { contact, areas, address };
    const complaint = complaintOfForm(entered);
    if (complaint) Toast.info(complaint);
    else save(entered);
  };

  return (
    <SafeAreaContainer style={styles.page}>
      <ZuNavigation
        navigation={navigation}
        navigationTitle={former ? '编辑地址' : '添加地址'}
        navigationGoBack={goBack}
        style={styles.page}
      />
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" style={styles.form}>
        <ContactRows contact={contact} onChange={changeContact} />
        <Touchable aria-label="所在地区" onPress={area.show}>
          <FormRow label="所在地区" isRequired>
            <Text style={[styles.area, hasArea ? null : styles.placeholder]}>
              {hasArea ? areas.map(({ geoName }) => geoName).join(' ') : '省市区县、乡镇等'}
            </Text>
          </FormRow>
        </Touchable>
        <FormRow label="详细地址" isRequired isTall style={styles.address}>
          <FormInput
            inputAccessibilityLabel="详细地址"
            multiline
            placeholder="街道、楼排号等"
            editable={!hasArea}
            value={address}
            onChangeText={changeAddress}
          />
          {hasArea ? (
            <Touchable
              aria-label="修改详细地址"
              onPress={() =>
                navigation.navigate(RouteNames.EditDetailAddress, {
                  cityGeoId: areas[1]?.geoId,
                  detailedAddress: address,
                })
              }
              style={styles.cover}
            />
          ) : null}
        </FormRow>
      </ScrollView>
      <BottomBar style={styles.foot}>
        <ZuButton text="保存" style={styles.save} onPress={onSave} />
      </BottomBar>
      <ZuAreaModal
        visible={isAreaAsked}
        areaInfo={areas}
        onOk={(chosen) => {
          setAreas(chosen);
          setChanged(true);
        }}
        onClose={area.hide}
      />
      <ZuConfirm {...question} />
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  form: { flex: 1 },
  area: {
    width: getRealSize(450),
    paddingVertical: getRealSize(24),
    fontSize: getRealSize(30),
    color: TextColor.MAIN_TEXT,
  },
  placeholder: { color: TextColor.UNAUTH_CODE_TEXT },
  address: { minHeight: getRealSize(160) },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, width: getRealSize(550) },
  foot: { alignItems: 'center', justifyContent: 'center', height: getRealSize(100) },
  save: { width: getRealSize(702), height: getRealSize(70), borderRadius: getRealSize(35) },
});
