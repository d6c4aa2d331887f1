import { StatusBar, type StatusBarProps } from 'react-native';
import { isAndroid } from '#/core/device/platform';
import { ViewColor } from '#/theme/palette';

/** What lies under Android's status bar while a page is open: without a colour the bar would be black. */
export const AndroidStatusBar = ({
  backgroundColor = ViewColor.DEFAULT_BACKGROUND,
  barStyle,
}: Pick<StatusBarProps, 'backgroundColor' | 'barStyle'>) =>
  isAndroid ? <StatusBar backgroundColor={backgroundColor} barStyle={barStyle} /> : null;
