import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** The key under the finger that came down last. */
let held: (() => void) | undefined;

const settle = () => {
  const press = held;
  held = undefined;
  press?.();
};

/**
 * What makes a key of a pressable. Who types with two thumbs puts the second down before the first is up; the phone
 * reports no press for that second key, but its touches. So touches type: a key counts when its finger
 * leaves, or as soon as the next one comes down.
 */
export const useKeyPress = (press: () => void) => {
  const own = useRef<() => void>(undefined);
  const isTouched = useRef(false);
  return {
    onTouchStart: () => {
      settle();
      isTouched.current = true;
      own.current = press;
      held = press;
    },
    onTouchEnd: (event: GestureResponderEvent) => {
      // A browser sends a click after it, to whatever key a new layout has put there by then.
      event.preventDefault();
      isTouched.current = false;
      if (held === own.current) settle();
    },
    onTouchCancel: () => {
      isTouched.current = false;
      if (held === own.current) held = undefined;
    },
    /** A mouse or a screen reader presses without touching. */
    onPress: () => {
      if (!isTouched.current) press();
    },
  };
};
