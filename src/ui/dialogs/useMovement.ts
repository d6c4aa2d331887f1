import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { type MotionName, motions } from './motions';

export type Movement = {
  /** Without one the dialog is there at once, and gone at once. */
  motion?: MotionName | undefined;
  /** How far a sliding content travels; across the whole window unless given. */
  travel?: number | undefined;
  /** Milliseconds. */
  entryDuration?: number | undefined;
  exitDuration?: number | undefined;
  shadeExitDuration?: number | undefined;
  /** Called when the way in, or the way out, has ended. */
  onShown?: (() => void) | undefined;
  onHidden?: (() => void) | undefined;
};

/** Brings a dialog in when it is first drawn, and out when it closes; turned round on the way, it goes on from there. */
export const useMovement = (
  isOpen: boolean,
  {
    motion,
    travel,
    entryDuration = 300,
    exitDuration = entryDuration,
    shadeExitDuration = exitDuration,
    onShown,
    onHidden,
  }: Movement,
) => {
  const window = useWindowDimensions();
  const start = motion ? 0 : 1;
  const [content] = useState(() => new Animated.Value(start));
  const [shade] = useState(() => new Animated.Value(start));

  const finish = useEffectEvent(() => (isOpen ? onShown : onHidden)?.());
  const move = useEffectEvent((value: Animated.Value, duration: number) =>
    Animated.timing(value, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: only opening and closing move the dialog
  useEffect(() => {
    if (!motion) return finish();
    const movement = Animated.parallel([
      move(content, isOpen ? entryDuration : exitDuration),
      move(shade, isOpen ? entryDuration : shadeExitDuration),
    ]);
    movement.start(({ finished }) => finished && finish());
    return () => movement.stop();
  }, [isOpen]);

  const room = { width: travel ?? window.width, height: travel ?? window.height + getStatusBarHeight() };
  return {
    content: motion && motions[motion][isOpen ? 'entry' : 'exit'](content, room),
    shade: { opacity: shade },
  };
};
