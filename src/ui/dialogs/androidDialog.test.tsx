/*
 * Checks that a dialog asked to cover the status bar gives its Modal a translucent one on Android
 * API 34 but not on 35.
 */
import '#preview/testing/onAndroid';
import { render, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { Dialog } from './Dialog';

test.each([
  [34, true],
  [35, false],
])('on Android with API %s a dialog may reach under the status bar: %s', (osVersion, mayCover) => {
  Object.assign(Platform.constants, { osVersion });
  render(<Dialog visible statusBar="covered" />);
  expect(screen.UNSAFE_getByType(Modal).props.statusBarTranslucent).toBe(mayCover);
});
