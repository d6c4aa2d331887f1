import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { getRealSize } from '#/core/device/size';

/** A list takes a swipe after fewer points: so it always comes first. */
const START = 20;
const LONG_ENOUGH = getRealSize(80);

/** Lets the content follow a finger that pulls it down, and tells of a pull that was long enough. */
export const useSwipeDown = (onSwipeDown: (() => void) | undefined) => {
  const [pulled] = useState(() => new Animated.Value(0));
  const report = useRef(onSwipeDown);
  useLayoutEffect(() => {
    report.current = onSwipeDown;
  });
  const [responder] = useState(() => {
    const letGo = () => Animated.timing(pulled, { toValue: 0, duration: 300, useNativeDriver: true }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => !!report.current && dy > START && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => pulled.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy }) => {
        if (dy > LONG_ENOUGH) report.current?.();
        letGo();
      },
      onPanResponderTerminate: letGo,
    });
  });
  return { handlers: responder.panHandlers, style: { transform: [{ translateY: pulled }] } };
};
