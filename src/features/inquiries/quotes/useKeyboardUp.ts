import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isIOS } from '#/core/device/platform';

/** Whether the system keyboard is on the screen. */
export const useKeyboardUp = () => {
  const [isUp, setUp] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setUp(true)),
      Keyboard.addListener(isIOS() ? 'keyboardWillHide' : 'keyboardDidHide', () => setUp(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isUp;
};
