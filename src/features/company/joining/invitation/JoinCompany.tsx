import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { useApplying } from '#/features/company/joining/useApplying';
import { useAppDispatch } from '#/store/AppStore';
import { joinCompany } from '#/store/userActions';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';
import { Text } from '#/ui/text/Text';

/** Joins a garage by the code that somebody there has given out. */
export const JoinCompany = () => {
  const [invitationCode, setInvitationCode] = useState('');
  const [haveSubmit, setHaveSubmit] = useState(false);
  const dispatch = useAppDispatch();
  const { submit: apply, isSubmitting } = useApplying();

  const submit = () =>
    apply('', async () => {
      const hasJoined = await dispatch(joinCompany(invitationCode));
      setHaveSubmit(hasJoined);
      if (hasJoined) {
        Keyboard.dismiss();
        emitDeviceEvent(DeviceEventName.PERSON_PROFILE_REFRESH);
      }
      Toast.info(hasJoined ? '提交成功，等待公司审核' : '申请加入公司失败');
      return hasJoined;
    });

  return (
    <ScrollView
      bounces={false}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      style={styles.page}
    >
      <View style={styles.strip}>
        <Text style={styles.label}>请输入邀请码</Text>
      </View>
      <View style={styles.strip}>
        <ZuInputItem
          type="english"
          maxLength={20}
          placeholder="公司内部邀请码"
          inputAccessibilityLabel="邀请码"
          fontSize={getRealSize(40)}
          value={invitationCode}
          holdOuterValue
          onChangeText={setInvitationCode}
          style={styles.field}
          inputStyle={styles.input}
        />
      </View>
      <Text style={styles.hint}>邀请码由待加入公司提供</Text>
      <View style={styles.foot}>
        <ZuButton text="提交" disabled={!invitationCode || haveSubmit || isSubmitting} onPress={submit} />
      </View>
    </ScrollView>
  );
};
JoinCompany.navigationOptions = () => createNavigationOptions('加入已有维修厂');

const ROW = getRealSize(106);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: getRealSize(16), backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  strip: { paddingHorizontal: getRealSize(30), backgroundColor: ViewColor.ZU_WHITE },
  label: { fontSize: getRealSize(30), lineHeight: getRealSize(103), color: TextColor.MAIN_TEXT },
  field: { flexGrow: 0, flexBasis: ROW, height: ROW, backgroundColor: ViewColor.ZU_WHITE },
  input: { height: ROW, fontFamily: 'System', fontWeight: '500' },
  hint: {
    marginTop: getRealSize(24),
    marginHorizontal: getRealSize(30),
    fontSize: getRealSize(28),
    color: TextColor.REMARK_TEXT_LIGHT,
  },
  foot: { alignItems: 'center', marginTop: getRealSize(93) },
});
