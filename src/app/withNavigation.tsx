/*
 * Wraps a screen into a page root that the host can draw. The host's properties become parameters
 * held in state, and from these a navigation object is built on each render and handed to the
 * screen. The page record and its closers are made once and live as long as the page; effects
 * enter the page, dispatch the user check and send the title.
 */
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { text } from '#/core/format/readers';
import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { type HostProperties, initialParams } from '#/core/navigation/initialParams';
import { Navigation } from '#/core/navigation/Navigation';
import { createNavigation, type NavigationProp, pageClosers } from '#/core/navigation/NavigationProp';
import { getCurrentRouterName } from '#/core/navigation/routeUri';
import { enterPage, type OpenPage } from '#/core/page/openPages';
import { PageContext } from '#/core/page/PageContext';
import { AppStore } from '#/store/AppStore';
import { recogniseUser } from '#/store/userActions';
import { ErrorBoundary } from './ErrorBoundary';
import type { Screen } from './Screen';

type Options = { forwardRef?: boolean };
type PageProps = HostProperties & { onRef?: Ref<unknown> };

/**
 * The title is worked out first, so a screen without one never asks for the stack index. Nobody
 * awaits this call, so a throw or a rejection is caught and logged here.
 */
const sendTitle = async (Screen: Screen, navigation: NavigationProp) => {
  try {
    const title = Screen.navigationOptions?.({ navigation });
    if (title === undefined) return;
    const index = await Navigation.getLastestStackIndex(navigation.getCurrentRouterName());
    NativeUtil.setTitle(title, index);
  } catch (reason) {
    Logger.warn('setTitle', reason);
  }
};

/** The root of one page: it gives a screen its parameters, its way to other pages, and the store. */
export const withNavigation = (Screen: Screen, { forwardRef = true }: Options = {}) => {
  const ComponentWithNavigation = (props: PageProps) => {
    const { onRef, ...hostProperties } = props;
    // The initialiser runs on the first render only; later host properties do not reset parameters
    // the screen has changed.
    const [params, setParams] = useState(() => initialParams(hostProperties));
    const [page] = useState<OpenPage>(() => ({
      routeName: getCurrentRouterName(text(hostProperties.protocolUri)),
      isOpen: true,
    }));
    // Kept in state so that the screen and the error view close the page through the same closers,
    // however often it renders.
    const [closers] = useState(() => pageClosers(page));
    // Changes are merged into the latest parameters, one level deep: { orderId: '9' } replaces the
    // order id and leaves note as it was.
    const navigation = createNavigation(params, closers, (changed) =>
      setParams((current) => ({ ...current, ...changed })),
    );

    // What enterPage returns serves as the effect's cleanup when the page goes.
    useEffect(() => enterPage(page), [page]);
    // From the first page on it is known whose data the store holds.
    useEffect(() => {
      AppStore.dispatch(recogniseUser());
    }, []);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the title is sent once, as the page opens
    useEffect(() => {
      sendTitle(Screen, navigation);
    }, []);

    // The boundary encloses only the screen, so store and page context outlast a screen that
    // throws.
    return (
      <Provider store={AppStore}>
        <PageContext value={page}>
          <View style={styles.page}>
            <ErrorBoundary onBack={closers.goBack}>
              <Screen {...hostProperties} navigation={navigation} {...(forwardRef && onRef ? { ref: onRef } : {})} />
            </ErrorBoundary>
          </View>
        </PageContext>
      </Provider>
    );
  };
  const displayName = `withNavigation(${Screen.displayName ?? Screen.name})`;
  return Object.assign(ComponentWithNavigation, { navigationOptions: Screen.navigationOptions, displayName });
};

const styles = StyleSheet.create({ page: { flex: 1 } });
