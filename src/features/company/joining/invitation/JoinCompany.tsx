import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { sendOnce } from '#/core/async/sendOnce';
import { useSubmit } from '#/core/async/useSubmit';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { SharedEmitter } from '#/core/events/SharedEmitter';
import { ZuEventName } from '#/core/events/ZuEventName';
import { Toast } from '#/core/host/Toast';
import { getECUserInfo } from '#/core/host/userInfo';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { keepAppliedGarage, readApplication } from '#/features/company/joining/applied';
import { userInviteCodeJoinNewCompany } from '#/services/companyService';
import { useAppDispatch } from '#/store/AppStore';
import { joinCompany } from '#/store/userActions';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';
import { Text } from '#/ui/text/Text';

type Entry = Parameters<typeof userInviteCodeJoinNewCompany>[0];
type Answer = Awaited<ReturnType<typeof userInviteCodeJoinNewCompany>>;

/** After a lost answer, whoever waits for a garage has joined it by the code, and joins no other. */
const createEntry = () =>
  sendOnce<Entry, Answer>(
    (entry, earlier) => (earlier ? Promise.resolve(earlier.answer) : userInviteCodeJoinNewCompany(entry)),
    async () => ((await readApplication()) === 'none' ? undefined : { success: true }),
    ({ success }) => success === true,
  );

/** Joins a garage by the code that somebody there has given out. */
export const JoinCompany = () => {
  const [invitationCode, setInvitationCode] = useState('');
  const [haveSubmit, setHaveSubmit] = useState(false);
  const [enter] = useState(createEntry);
  const dispatch = useAppDispatch();
  const arrive = useArrival();

  const { submit } = useSubmit(async () => {
    setHaveSubmit(true);
    if (!(await dispatch(joinCompany(invitationCode, enter)))) {
      Toast.info('申请加入公司失败');
      setHaveSubmit(false);
      return false;
    }
    Keyboard.dismiss();
    Toast.info('提交成功，等待公司审核');
    // The garage of an earlier application is not the one that gave out the code.
    await keepAppliedGarage('', (await getECUserInfo())?.userLoginId);
    emitDeviceEvent(DeviceEventName.PERSON_PROFILE_REFRESH);
    SharedEmitter.emit(ZuEventName.UPDATE_USER_INFO);
    return arrive(ExtraRouteNames.PerfectInfoCompanyStatus);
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
        <ZuButton text="提交" disabled={!invitationCode || haveSubmit} onPress={submit} />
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
