import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';

type Props = {
  isTicked: boolean;
  /** Nothing that it stands for can be bought. */
  isOut: boolean;
  onPress: () => void;
  accessibilityLabel: string;
  /** What it says beside its picture. */
  children?: ReactNode;
};

const pictureOf = (isTicked: boolean, isOut: boolean) => {
  if (isOut) return OrderImage.circleCheckDisabled;
  return isTicked ? OrderImage.circleChecked : OrderImage.circleCheck;
};

/** Whether a line, a store or everything is bought. */
export const Tick = ({ isTicked, isOut, onPress, accessibilityLabel, children }: Props) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="checkbox"
    aria-checked={isTicked}
    aria-disabled={isOut}
    // Two quick taps are a tick and its taking back.
    isPreventDouble={false}
    hitSlop={12}
    onPress={() => {
      if (!isOut) onPress();
    }}
    style={styles.tick}
  >
    <Image source={pictureOf(isTicked, isOut)} style={styles.picture} />
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  tick: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: getRealSize(16) },
  picture: { width: getRealSize(32), height: getRealSize(32) },
});
