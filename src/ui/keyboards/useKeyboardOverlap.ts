import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, type View } from 'react-native';
import { isIOS } from '#/core/device/platform';

/**
 * How much of a view the system keyboard covers, in layout units; undefined while there is no keyboard.
 * It is measured: where a page ends above the screen's edge depends on the host's tabs, and some phones shrink the
 * page instead of covering it.
 */
export const useKeyboardOverlap = (view: RefObject<View | null>) => {
  const [overlap, setOverlap] = useState<number>();
  useEffect(() => {
    const measure = ({ endCoordinates }: KeyboardEvent) =>
      view.current?.measureInWindow((_x, top, _width, height) =>
        setOverlap(Math.max(0, top + height - endCoordinates.screenY)),
      );
    const subscriptions = [
      Keyboard.addListener(isIOS() ? 'keyboardWillShow' : 'keyboardDidShow', measure),
      Keyboard.addListener(isIOS() ? 'keyboardWillHide' : 'keyboardDidHide', () => setOverlap(undefined)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [view]);
  return overlap;
};
