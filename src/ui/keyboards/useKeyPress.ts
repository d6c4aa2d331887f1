import { useEffect, useRef } from 'react';

/** The key under the finger that came down last. */
let held: (() => void) | undefined;

const settle = () => {
  const press = held;
  held = undefined;
  press?.();
};

const letGo = (press: typeof held) => {
  if (held === press) held = undefined;
};

/**
 * What makes a key of a pressable. Who types with two thumbs puts the second down before the first is up; the phone
 * reports no press for that second key, but its touches. So touches type: a key counts when its finger
 * leaves, or as soon as the next one comes down.
 */
export const useKeyPress = (press: () => void) => {
  const own = useRef<() => void>(undefined);
  const isTouched = useRef(false);
  // A key that goes from under a finger would else type when the next one is touched, maybe into another field.
  useEffect(() => () => letGo(own.current), []);

  return {
    onTouchStart: () => {
      settle();
      isTouched.current = true;
      own.current = press;
      held = press;
    },
    onTouchEnd: () => {
      isTouched.current = false;
      if (held === own.current) settle();
    },
    onTouchCancel: () => {
      isTouched.current = false;
      letGo(own.current);
    },
    /** A mouse or a screen reader presses without touching. */
    onPress: () => {
      if (!isTouched.current) press();
    },
  };
};
