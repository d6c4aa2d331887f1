import { ScrollView, StyleSheet } from 'react-native';
import { getRealDP } from '#/core/device/size';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { agreementPage } from './agreementPage';
import { body, parties } from './paymentAgreement';

/** How buyer, supplier and platform deal with money that is paid online. */
export const paymentAgreementScreen = () => (
  <ScrollView style={agreementPage.page} contentContainerStyle={agreementPage.end}>
    <Text style={styles.title}>线上支付服务协议</Text>
    {[...parties, body].map((text) => (
      <Text key={text} style={styles.text}>
        {text}
      </Text>
    ))}
  </ScrollView>
);
paymentAgreementScreen.navigationOptions = () => createNavigationOptions('线上支付服务协议');

const styles = StyleSheet.create({
  title: {
    marginTop: getRealDP(42),
    fontSize: getRealDP(60),
    fontWeight: '600',
    textAlign: 'center',
    color: TextColor.KEY_TEXT,
  },
  text: {
    marginTop: getRealDP(30),
    fontSize: getRealDP(45),
    fontWeight: '600',
    lineHeight: getRealDP(68),
    color: TextColor.KEY_TEXT,
  },
});
