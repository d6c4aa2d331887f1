import { StyleSheet } from 'react-native';
import { getRealDP } from '#/core/device/size';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { TextColor } from '#/theme/palette';
import { List } from '#/ui/page/List';
import { Text } from '#/ui/text/Text';
import { agreementPage } from './agreementPage';
import { enterAgreement } from './enterAgreement';

/** What a garage agrees to when it joins the platform. */
export const EnterAgreementScreen = () => (
  <List
    data={enterAgreement}
    keyExtractor={({ text }) => text}
    renderItem={({ item: { kind, text } }) => <Text style={styles[kind]}>{text}</Text>}
    style={agreementPage.page}
    contentContainerStyle={agreementPage.end}
  />
);
EnterAgreementScreen.navigationOptions = () => createNavigationOptions('入驻协议');

const INK = '#333';

const styles = StyleSheet.create({
  title: { marginTop: getRealDP(42), fontSize: getRealDP(60), fontWeight: '700', textAlign: 'center', color: INK },
  section: { marginTop: getRealDP(42), fontSize: getRealDP(48), fontWeight: '700', color: TextColor.RAD_LINT },
  plain: { marginTop: getRealDP(30), fontSize: getRealDP(42), lineHeight: getRealDP(63), color: INK },
  clause: { marginTop: getRealDP(18), fontSize: getRealDP(36), lineHeight: getRealDP(56), color: INK },
});
