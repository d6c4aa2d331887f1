import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRecord } from '#/core/async/useRecord';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { or, paramsOf, type Read, text } from '#/core/format/readers';
import { Toast } from '#/core/host/Toast';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import { CaseCarInfo } from '#/features/accident/survey/CaseCarInfo';
import { caseCar } from '#/features/accident/survey/caseCar';
import { AreaField } from '#/features/accident/survey/form/AreaField';
import { FormLine } from '#/features/accident/survey/form/FormLine';
import { FormPage } from '#/features/accident/survey/form/FormPage';
import { PhoneInput } from '#/features/accident/survey/form/PhoneInput';
import { Selector } from '#/features/accident/survey/form/Selector';
import { TextAreaInput } from '#/features/accident/survey/form/TextAreaInput';
import { TextSingleInput } from '#/features/accident/survey/form/TextSingleInput';
import { TextColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { Text } from '#/ui/text/Text';
import { complaintOf, noGarage } from './externalGarage';
import { useReasons } from './useReasons';

const readParams = paramsOf({
  caseCarInfo: or(caseCar, {}),
  /** The form that the garage is for, below the list of garages. */
  returnTo: text,
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    AddExternalGarage: Read<typeof readParams>;
  }
}

/** Where a surveyor enters a garage that is not on the platform. */
export const AddGarageScreen = ({ navigation }: ScreenProps) => {
  const [{ caseCarInfo, returnTo }] = useState(() => readParams(navigation.state.params));
  const { shown: garage, change } = useRecord(noGarage);
  const { reasons, isAsked, ask, close } = useReasons();

  const submit = () => {
    const complaint = complaintOf(garage);
    if (complaint) {
      Toast.info(complaint);
      return;
    }
    emitDeviceEvent(DeviceEventName.ADD_EXTERNAL_GARAGE, garage);
    if (returnTo) navigation.backToRouter(returnTo);
    else navigation.goBack();
  };

  return (
    <FormPage
      navigation={navigation}
      title="添加外部维修厂"
      buttons={<ZuButton onPress={submit} style={styles.button} />}
    >
      <CaseCarInfo caseData={caseCarInfo} />
      <SectionMainContainer title="请填写外部维修厂信息">
        <FormLine label="门店名:">
          <TextSingleInput
            label="门店名"
            value={garage.garageName}
            onChangeText={(garageName) => change({ garageName })}
            placeholder="请输入门店名称"
          />
        </FormLine>
        <FormLine label="地址:">
          <AreaField {...garage} onChange={change} />
        </FormLine>
        <FormLine label="" required={false}>
          <TextSingleInput
            label="详细地址"
            value={garage.detailAddress}
            onChangeText={(detailAddress) => change({ detailAddress })}
            placeholder="详细地址"
          />
        </FormLine>
        <FormLine label="联系人:">
          <TextSingleInput
            label="联系人"
            value={garage.contactPerson}
            onChangeText={(contactPerson) => change({ contactPerson })}
            placeholder="请输入联系人姓名"
          />
        </FormLine>
        <FormLine label="手机号:">
          <PhoneInput value={garage.contactPhone} onChangeText={(contactPhone) => change({ contactPhone })} />
        </FormLine>
        <FormLine label="原因:">
          <Selector label="原因" text={garage.reason} placeholder="请选择原因" onPress={ask} />
        </FormLine>
        <FormLine label="" required={false}>
          <TextAreaInput
            label="原因补充"
            value={garage.description}
            onChangeText={(description) => change({ description })}
            placeholder="原因补充"
          />
        </FormLine>
      </SectionMainContainer>
      <Text style={styles.hint}>门店信息录入后，将被保存</Text>
      <ActionSheet
        visible={isAsked}
        title="选择原因"
        options={reasons}
        onChoose={(position) => change({ reason: reasons[position] ?? '' })}
        onClose={close}
      />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  button: { width: getRealSize(698), height: getRealSize(80) },
  hint: { fontSize: getRealSize(24), textAlign: 'center', color: TextColor.COLOR_2A2B2C },
});
