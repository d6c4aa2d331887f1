/*
 * Draws a switch whose state belongs to its owner: a press only asks for the opposite value. The
 * thumb and the track colour follow one animated position between 0 and 1, which moves when the
 * value prop changes. If the owner refuses the change, nothing moves.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';

type Props = { label: string; value: boolean; onValueChange: (value: boolean) => void };

const WIDTH = getRealSize(64);
const HEIGHT = getRealSize(40);
const INSET = HEIGHT / 10;
/**
 * Before scaling, a height of 40 gives an inset of 4 and a thumb of 32, which travels from 4 to 64
 * - 32 - 4 = 28.
 */
const THUMB = HEIGHT - 2 * INSET;
const MOVEMENT = 180;

/** Yes or no. It shows what its owner holds, and moves there. */
export const SwitchComponent = ({ label, value, onValueChange }: Props) => {
  // Starts at the current value, so a switch that is already on doesn't slide there when it first
  // appears.
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    // The native driver can't animate left or backgroundColor, so this has to run in JavaScript.
    const movement = Animated.timing(position, { toValue: value ? 1 : 0, duration: MOVEMENT, useNativeDriver: false });
    movement.start();
    // Stops a movement that is still under way when the value flips again or the switch is
    // unmounted.
    return movement.stop;
  }, [position, value]);

  return (
    <Touchable
      accessibilityRole="switch"
      aria-label={label}
      aria-checked={value}
      isPreventDouble={false}
      activeOpacity={1}
      hitSlop={touchReach(HEIGHT, WIDTH)}
      onPress={() => onValueChange(!value)}
    >
      <Animated.View
        style={[
          styles.track,
          { backgroundColor: position.interpolate({ inputRange: [0, 1], outputRange: ['#e5e5e5', '#27c027'] }) },
        ]}
      >
        <Animated.View
          style={[
            styles.thumb,
            { left: position.interpolate({ inputRange: [0, 1], outputRange: [INSET, WIDTH - THUMB - INSET] }) },
          ]}
        />
      </Animated.View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  track: { width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2 },
  thumb: {
    position: 'absolute',
    top: INSET,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: ViewColor.ZU_WHITE,
    boxShadow: '0 2px 3px rgba(0, 0, 0, 0.15)',
  },
});
