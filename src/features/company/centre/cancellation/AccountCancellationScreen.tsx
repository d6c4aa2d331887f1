import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { standIns } from '#/ui/states/standIns';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { Text } from '#/ui/text/Text';
import { NoticeStep } from './NoticeStep';
import { ReasonStep } from './ReasonStep';
import { type Reason, reasonText } from './reason';
import { useCancellation } from './useCancellation';

const Filed = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.filed}>
    <Image source={CommonImage.appliedIcon} style={styles.picture} />
    <Text style={styles.title}>已提交注销申请</Text>
    <Text style={styles.text}>若您符合注销条件，将会在7个工作日内完成账号注销，请您耐心等待</Text>
    <ZuButton text="我知道了" onPress={onClose} style={styles.button} />
  </View>
);

/** Where users ask for the end of their account: why, what it means, and the last question. */
export const AccountCancellationScreen = ({ navigation }: ScreenProps) => {
  const { reasons, isApplied, isError, load, file } = useCancellation();
  const [reason, setReason] = useState<Reason>({ words: '' });
  const [isReasonGiven, setReasonGiven] = useState(false);
  const [isAsked, question] = useVisible();

  const content = () => {
    if (isApplied) return <Filed onClose={navigation.goBack} />;
    if (!reasons)
      return <ZuEmptyV2 {...(isError ? standIns.failed : standIns.loading)} onPress={load} style={styles.page} />;
    if (isReasonGiven) return <NoticeStep onAgree={question.show} />;
    return <ReasonStep reasons={reasons} reason={reason} onChange={setReason} onNext={() => setReasonGiven(true)} />;
  };

  return (
    <SafeAreaContainer headColor={ViewColor.ZU_WHITE} style={styles.page}>
      <ZuNavigation navigation={navigation} navigationTitle={PERSONAL_CENTER.accountCacellation} style={styles.page} />
      {content()}
      <ZuConfirm
        visible={isAsked}
        hideModal={question.hide}
        title="确认注销吗？"
        content="账号一旦注销，将不可恢复，请您谨慎操作"
        buttons={[{ text: '取消' }, { text: '确认注销', onPress: () => file(reasonText(reason) ?? '') }]}
      />
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  filed: { alignItems: 'center', paddingTop: getRealSize(120), paddingHorizontal: getRealSize(60) },
  picture: { width: getRealSize(116), height: getRealSize(116) },
  title: { marginTop: getRealSize(32), fontSize: getRealSize(36), fontWeight: '500', color: TextColor.MAIN_TEXT },
  text: {
    marginTop: getRealSize(20),
    fontSize: getRealSize(28),
    lineHeight: getRealSize(42),
    textAlign: 'center',
    color: TextColor.COLOR_969799,
  },
  button: { marginTop: getRealSize(80) },
});
