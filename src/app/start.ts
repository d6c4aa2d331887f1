import { AppRegistry, LogBox } from 'react-native';
import { followBackKey } from '#/core/host/BackPressManager';
import type { PageOptions } from '#/core/host/modules';
import { NativeUtil } from '#/core/host/NativeUtil';
import { followPages } from '#/core/page/openPages';
import { AppStore } from '#/store/AppStore';
import { getECUserInfo } from '#/store/userActions';
import { CustomKeyboard } from '#/ui/keyboards/CustomKeyboard';
import { getNavigationRouterNames, navigators } from './navigators';
import { silence } from './silence';
import { withNavigation } from './withNavigation';

/** A root that the host draws again keeps its state only while its component is the same. */
const once = <Component>(make: () => Component) => {
  let made: Component | undefined;
  return () => {
    made ??= make();
    return made;
  };
};

/** Makes every page known to the host. A screen's own module is loaded when its page is first opened. */
export const start = () => {
  followBackKey();
  followPages();
  // Whoever signs in after somebody else finds nothing of that person, whichever page opens first.
  NativeUtil.addLoginSucceListener(() => AppStore.dispatch(getECUserInfo()));
  LogBox.ignoreAllLogs();
  // Whoever works on the app hears it; once shipped, the host's log is its way out.
  if (!__DEV__) silence(console);

  AppRegistry.registerComponent('CustomKeyboard', () => CustomKeyboard);
  const options: Record<string, PageOptions> = {};
  for (const name of getNavigationRouterNames()) {
    const { screen, navigationOptions } = navigators[name];
    AppRegistry.registerComponent(
      name,
      once(() => withNavigation(screen())),
    );
    options[name] = { ...navigationOptions };
  }
  NativeUtil.registerNavConfig(options);
};
