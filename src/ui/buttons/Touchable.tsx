import { type ReactNode, type Ref, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { hasPassed } from '#/core/async/hasPassed';
import { AutoTest } from '#/core/constants/AutoTest';

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  children?: ReactNode;
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** The repeat guard: drops a press that comes too soon after the last one that counted. */
  isPreventDouble?: boolean;
  timeout?: number;
  /** How the content looks while it is pressed. */
  activeOpacity?: number;
  /** Lies under the content while it is pressed. */
  underlayColor?: string;
};

export const PRESS_GUARD = 600;
/** The second of two quick taps comes within this time, and is not meant for what the first has brought up. */
export const DOUBLE_TAP = 400;

/** Whatever can be pressed. */
export const Touchable = ({
  style,
  onPress,
  isPreventDouble = true,
  timeout = PRESS_GUARD,
  activeOpacity = 0.6,
  underlayColor,
  accessibilityLabel,
  ...props
}: TouchableProps) => {
  const lastPress = useRef<number>(undefined);

  const press = (event: GestureResponderEvent) => {
    if (isPreventDouble) {
      if (lastPress.current !== undefined && !hasPassed(lastPress.current, timeout)) return;
      lastPress.current = Date.now();
    }
    onPress?.(event);
  };

  return (
    <Pressable
      accessible={accessibilityLabel ? AutoTest.isOpen : undefined}
      accessibilityRole={onPress ? 'button' : undefined}
      {...props}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress ? press : undefined}
      style={({ pressed }) => [
        style,
        pressed && onPress
          ? { opacity: activeOpacity, ...(underlayColor && { backgroundColor: underlayColor }) }
          : null,
      ]}
    />
  );
};
