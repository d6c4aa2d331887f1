import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, type KeyboardEvent, type View } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { isAndroid, isIOS } from '#/core/device/platform';
import { useIsInFront } from '#/core/page/useIsInFront';

/** How far below the top of the screen views are measured from. The keyboard's place is always told from the top. */
const originOfViews = () => (isAndroid ? getStatusBarHeight() : 0);

/**
 * Whether the system keyboard is up, and how much of a view it covers. That is measured: where a page ends above the
 * screen's edge depends on the host's tabs, and some phones shrink the page instead of covering it.
 */
export const useKeyboard = (view?: RefObject<View | null>) => {
  const [overlap, setOverlap] = useState<number>();
  const isInFront = useIsInFront();
  const hide = useEffectEvent(() => {
    // Android's own key closes the keyboard without leaving the field, and what was typed would not count yet.
    if (isAndroid && isInFront()) Keyboard.dismiss();
    setOverlap(undefined);
  });
  useEffect(() => {
    const measure = ({ endCoordinates }: KeyboardEvent) => {
      if (!view) setOverlap(0);
      view?.current?.measureInWindow((_x, top, _width, height) =>
        setOverlap(Math.max(0, originOfViews() + top + height - endCoordinates.screenY)),
      );
    };
    const subscriptions = [
      Keyboard.addListener(isIOS() ? 'keyboardWillShow' : 'keyboardDidShow', measure),
      Keyboard.addListener(isIOS() ? 'keyboardWillHide' : 'keyboardDidHide', hide),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [view]);
  return { isUp: overlap !== undefined, overlap: overlap ?? 0 };
};
