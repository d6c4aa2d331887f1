import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { BubbleColor, TextColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = { text: string; hasArrow?: boolean; onPress: () => void; children?: ReactNode };

/** Something to know about the company's credit, and mostly to do about it. */
export const TipBubble = ({ text, hasArrow = true, onPress, children }: Props) => (
  <Touchable onPress={onPress} style={styles.bubble}>
    <Text numberOfLines={2} style={styles.text}>
      {text}
    </Text>
    {hasArrow ? <Image source={OrderImage.rightArrow} style={styles.arrow} /> : null}
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(12),
    minHeight: getRealSize(70),
    marginTop: getRealSize(6),
    paddingHorizontal: getRealSize(20),
    borderRadius: getRealSize(12),
    backgroundColor: BubbleColor.BUBBLE_YELLOW,
  },
  text: { flexShrink: 1, fontSize: getRealSize(24), color: TextColor.ORANGE_DEEP_TEXT },
  arrow: { width: getRealSize(12), height: getRealSize(22) },
});
