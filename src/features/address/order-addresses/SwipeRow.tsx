import { type ReactNode, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';

type Props = {
  children: ReactNode;
  /** What lies under the row, at its right end. */
  behind: ReactNode;
};

const OPEN = getRealSize(140);
const FURTHEST = getRealSize(152);
/** Less is a tap, or the list being scrolled. */
const START = 10;

const createSwipe = () => {
  const shift = new Animated.Value(0);
  let rest = 0;
  const settle = (to: number) => {
    rest = to;
    Animated.timing(shift, { toValue: to, duration: 200, useNativeDriver: true }).start();
  };
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > START && Math.abs(dx) > Math.abs(dy) * 2,
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_event, { dx }) => shift.setValue(Math.max(-FURTHEST, Math.min(0, rest + dx))),
    onPanResponderRelease: (_event, { dx }) => settle(rest + dx < -OPEN / 2 ? -OPEN : 0),
    onPanResponderTerminate: () => settle(rest),
  });
  return { panHandlers, style: { transform: [{ translateX: shift }] } };
};

/** A row that slides to the left to uncover what can be done with it. */
export const SwipeRow = ({ children, behind }: Props) => {
  const [{ panHandlers, style }] = useState(createSwipe);
  return (
    <View>
      <View style={StyleSheet.absoluteFill}>{behind}</View>
      <Animated.View style={style} {...panHandlers}>
        {children}
      </Animated.View>
    </View>
  );
};
