import { useEffect, useState } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { sleep } from '#/core/async/sleep';
import { useSubmit } from '#/core/async/useSubmit';
import { copyText } from '#/core/device/copyText';
import { getRealDP } from '#/core/device/size';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError, handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { useIsOpen } from '#/core/page/useIsOpen';
import { createInvitationCode, queryInvitationCode } from '#/services/userService';
import { TextColor, ViewColor } from '#/theme/palette';
import { SettingImage } from '#/theme/pictures';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Placeholder } from '#/ui/states/Placeholder';
import { Text } from '#/ui/text/Text';

const OVERLAY_GONE = 500;
const sayBusy = () => Toast.info('系统繁忙，请稍后再试');

/** The code by which a colleague joins the garage. */
export const InvitationCodeScreen = () => {
  const [invitationCode, setInvitationCode] = useState('');

  const isOpen = useIsOpen();
  const sayUnused = async () => {
    await sleep(OVERLAY_GONE);
    if (isOpen()) Toast.info('该邀请码暂未被使用');
  };

  const createCode = async () => {
    const answer = await createInvitationCode();
    const { errorCode, data } = answer;
    if (errorCode !== ErrorCode.SUCCESS || !data?.invitationCode) {
      handleHttpErrorV2(answer, sayBusy);
      return;
    }
    setInvitationCode(data.invitationCode);
    Toast.info('更新成功');
  };

  const { submit: getCode } = useSubmit(
    async (isFirst: boolean) => {
      const answer = await queryInvitationCode();
      const { errorCode, data } = answer;
      // A refusal says nothing of the code that there is: a new one would end it.
      if (errorCode !== ErrorCode.SUCCESS || !data) {
        handleHttpErrorV2(answer, sayBusy);
      } else if (data.invitationCode) {
        setInvitationCode(data.invitationCode);
        if (!isFirst) sayUnused();
      } else {
        await createCode();
      }
    },
    {
      staysOpen: true,
      onFailure: (failure) => {
        Logger.warn('查询验证码失败', failure);
        handleHttpError(failure, sayBusy);
      },
    },
  );
  const [wasAsked, setAsked] = useState(false);
  const load = async () => {
    await getCode(true);
    setAsked(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once as the page opens
  useEffect(() => {
    load();
  }, []);

  const copyCode = () => {
    copyText(invitationCode);
    Toast.info('复制邀请码成功,快去邀请同事吧');
  };

  if (wasAsked && !invitationCode) return <Placeholder isError onRefresh={load} />;
  return (
    <ScrollView bounces={false} style={styles.page}>
      <ImageBackground source={SettingImage.invitationCode} resizeMode="stretch" style={styles.card}>
        <Text style={styles.code}>{invitationCode}</Text>
      </ImageBackground>
      <View style={styles.hints}>
        <Text style={styles.hint}>邀请码为邀请同一公司人员加入公司使用，被邀请人</Text>
        <Text style={styles.hint}>点击注册选择邀请码加入公司即可使用</Text>
      </View>
      <View style={styles.buttons}>
        <ZuButton type="lightGray" shadow text="复制邀请码" disabled={!invitationCode} onPress={copyCode} />
        <ZuButton shadow text="重新获取" disabled={!invitationCode} onPress={() => getCode(false)} />
        <Text style={styles.hint}>邀请码会在被使用后更新</Text>
      </View>
    </ScrollView>
  );
};
InvitationCodeScreen.navigationOptions = () => createNavigationOptions('邀请码');

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ViewColor.ZU_WHITE },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: getRealDP(1050),
    height: getRealDP(200),
    marginTop: getRealDP(205),
  },
  code: { fontSize: getRealDP(90), color: TextColor.KEY_TEXT },
  hints: { alignItems: 'center', gap: getRealDP(10), marginTop: getRealDP(40) },
  hint: { fontSize: getRealDP(36), textAlign: 'center', color: TextColor.REMARK_TEXT_LIGHT },
  buttons: { alignItems: 'center', gap: getRealDP(50), marginTop: getRealDP(200), marginBottom: getRealDP(60) },
});
