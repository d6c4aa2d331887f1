import { useLayoutEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { getRealSize } from '#/core/device/size';

/** A list takes a swipe after fewer points: so it always comes first. */
const START = 20;
const LONG_ENOUGH = getRealSize(80);

/** Follows a finger that pulls down, and tells whoever listens of a pull that was long enough. */
const createPull = () => {
  const pulled = new Animated.Value(0);
  let report: (() => void) | undefined;
  const letGo = () => Animated.timing(pulled, { toValue: 0, duration: 300, useNativeDriver: true }).start();
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => !!report && dy > START && dy > Math.abs(dx),
    onPanResponderMove: (_event, { dy }) => pulled.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_event, { dy }) => {
      if (dy > LONG_ENOUGH) report?.();
      letGo();
    },
    onPanResponderTerminate: letGo,
  });
  return {
    pulled,
    handlers: panHandlers,
    tell: (listener: typeof report) => {
      report = listener;
    },
  };
};

/** Lets the content of a view be pulled down. */
export const useSwipeDown = (onSwipeDown: (() => void) | undefined) => {
  const [{ pulled, handlers, tell }] = useState(createPull);
  useLayoutEffect(() => tell(onSwipeDown));
  return { handlers, style: { transform: [{ translateY: pulled }] } };
};
