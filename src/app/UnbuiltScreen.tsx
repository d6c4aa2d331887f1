/*
 * Makes a page for a route from no more than a title and the knowledge of who draws the bar.
 * `unbuiltScreen` binds both to a component, which draws the notice and the parameters that it
 * finds in the navigation state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Text } from '#/ui/text/Text';
import type { Screen } from './Screen';

type Props = ScreenProps & { title: string; hasHostBar: boolean };

const UnbuiltScreen = ({ navigation, title, hasHostBar }: Props) => {
  // The page's own address is left out, so that a page opened with nothing else shows no empty
  // box.
  const { protocolUri: _uri, ...params } = navigation.state.params;
  // From a tab no way leads back.
  const isTab = navigation.getCurrentRouterName().endsWith('Tab');
  // Its own bar is drawn only if the host draws none and the route is no tab: 'OrderDetail'
  // without a host bar gets one, 'MineTab' does not.
  return (
    <SafeAreaContainer>
      {!hasHostBar && !isTab && <ZuNavigation navigation={navigation} navigationTitle={title} />}
      <View style={styles.content}>
        <Text style={styles.notice}>{`“${title}”正在建设中`}</Text>
        {Object.keys(params).length > 0 && (
          <ScrollView style={styles.params}>
            <Text style={styles.text}>{JSON.stringify(params, null, 2)}</Text>
          </ScrollView>
        )}
      </View>
    </SafeAreaContainer>
  );
};

/** Stands in for a screen that this version does not have yet: its title, and what it was opened with. */
export const unbuiltScreen = (title: string, hasHostBar: boolean): Screen =>
  Object.assign(
    ({ navigation }: ScreenProps) => <UnbuiltScreen navigation={navigation} title={title} hasHostBar={hasHostBar} />,
    hasHostBar && { navigationOptions: () => createNavigationOptions(title) },
  );

/**
 * Without `flexGrow: 0` the box would fill the free height; so it is as high as its text, and
 * scrolls from 320 points on.
 */
const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 120 },
  notice: { fontSize: 14, textAlign: 'center', color: '#999999' },
  params: { flexGrow: 0, maxHeight: 320, borderRadius: 8, backgroundColor: '#ffffff' },
  text: { padding: 12, fontSize: 13, lineHeight: 18, color: '#666666' },
});
