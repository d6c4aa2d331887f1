import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Text } from '#/ui/text/Text';
import type { Screen } from './Screen';

const titles: Partial<Record<string, string>> = {
  PlatformService: '平台服务协议',
  PartNumSearchResult: 'EPC',
  JoinCompany: '加入已有维修厂',
  UserLicenseAgreement: '岱鸣比价平台用户使用许可',
  EnterAgreement: '入驻协议',
  PaymentAgreement: '线上支付服务协议',
  QualificationList: '认证资料',
  Qualification: '资质认证',
  QualificationDetail: '资质认证',
  QualificationCommit: '资质认证',
  InvitationCode: '邀请码',
};

/** Stands in for a screen that this version does not have yet: its name, and what it was opened with. */
export const UnbuiltScreen: Screen = ({ navigation }) => {
  const { protocolUri: _uri, ...params } = navigation.state.params;
  const routeName = navigation.getCurrentRouterName();
  const title = titles[routeName];
  const hasHostBar = title !== undefined && routeName !== 'PlatformService';
  // From a tab no way leads back.
  const isTab = routeName.endsWith('Tab');
  return (
    <SafeAreaContainer>
      {!hasHostBar && !isTab && <ZuNavigation navigation={navigation} navigationTitle={title ?? routeName} />}
      <View style={styles.content}>
        <Text style={styles.notice}>此页面正在建设中</Text>
        <ScrollView style={styles.params}>
          <Text style={styles.text}>{JSON.stringify(params, null, 2)}</Text>
        </ScrollView>
      </View>
    </SafeAreaContainer>
  );
};
UnbuiltScreen.navigationOptions = ({ navigation }) => titles[navigation.getCurrentRouterName()];

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 120 },
  notice: { fontSize: 14, textAlign: 'center', color: '#999999' },
  params: { flexGrow: 0, maxHeight: 320, borderRadius: 8, backgroundColor: '#ffffff' },
  text: { padding: 12, fontSize: 13, lineHeight: 18, color: '#666666' },
});
