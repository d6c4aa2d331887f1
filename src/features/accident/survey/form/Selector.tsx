/*
 * Looks like a text field but is one large button: a press calls onPress, and the owner supplies
 * the text once something is chosen. The touch area is worked out from the same height as the
 * frame it surrounds.
 */
import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';
import { FIELD_HEIGHT, FieldBox } from './FieldBox';

/**
 * An undefined and an empty text both count as nothing chosen, so either shows the placeholder in
 * its paler colour.
 */
type Props = { label: string; text: string | undefined; placeholder: string; hasArrow?: boolean; onPress: () => void };

/** A field that is filled in elsewhere. */
export const Selector = ({ label, text, placeholder, hasArrow = true, onPress }: Props) => (
  <Touchable aria-label={label} hitSlop={touchReach(FIELD_HEIGHT)} onPress={onPress} style={styles.selector}>
    <FieldBox>
      <Text style={[styles.text, text ? null : styles.placeholder]}>{text || placeholder}</Text>
      {hasArrow ? <Image source={CommonImage.arrowBottom} resizeMode="contain" style={styles.arrow} /> : null}
    </FieldBox>
  </Touchable>
);

const styles = StyleSheet.create({
  selector: { flex: 1 },
  text: {
    flex: 1,
    paddingVertical: getRealSize(12),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.COLOR_2A2B2C,
  },
  placeholder: { color: TextColor.COLOR_C8C9CC },
  arrow: { width: getRealSize(20), height: getRealSize(20) },
});
