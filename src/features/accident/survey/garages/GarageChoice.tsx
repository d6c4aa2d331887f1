import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';

type Props = {
  /** One of several, or taken and left by itself. */
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A garage that is chosen by a press on anything that is told of it. */
export const GarageChoice = ({ role, isChosen, onPress, style, children }: Props) => (
  <Touchable
    accessibilityRole={role}
    aria-checked={isChosen}
    isPreventDouble={false}
    activeOpacity={1}
    onPress={onPress}
    style={[styles.card, style]}
  >
    <Image source={CommonImage[isChosen ? 'circleSelectedOrigin' : 'circleDefault']} style={styles.mark} />
    <View style={styles.texts}>{children}</View>
  </Touchable>
);

const MARK = getRealSize(36);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(16),
  },
  mark: { width: MARK, height: MARK },
  texts: { flex: 1, gap: getRealSize(12) },
});
