import { AppRegistry, LogBox } from 'react-native';
import { followBackKey } from '#/core/host/BackPressManager';
import type { PageOptions } from '#/core/host/modules';
import { NativeUtil } from '#/core/host/NativeUtil';
import { followPages } from '#/core/navigation/openPages';
import { CustomKeyboard } from '#/ui/keyboards/CustomKeyboard';
import { getNavigationRouterNames, navigators } from './navigators';
import { silenceConsole } from './silenceConsole';
import { withNavigation } from './withNavigation';

/** Makes every page known to the host. A screen's own module is loaded when its page is first opened. */
export const start = () => {
  followBackKey();
  followPages();
  LogBox.ignoreAllLogs();
  silenceConsole();

  AppRegistry.registerComponent('CustomKeyboard', () => CustomKeyboard);
  const options: Record<string, PageOptions> = {};
  for (const name of getNavigationRouterNames()) {
    const { screen, navigationOptions } = navigators[name];
    AppRegistry.registerComponent(name, () => withNavigation(screen()));
    options[name] = { ...navigationOptions };
  }
  NativeUtil.registerNavConfig(options);
};
