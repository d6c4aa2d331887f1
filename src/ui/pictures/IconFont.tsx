/*
 * Turns an icon's name into the character at its code point and draws that as text, with the line
 * as high as the glyph.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { IconGlyphMap } from '#/theme/icons';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = {
  name?: keyof typeof IconGlyphMap | undefined;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

/** A glyph of the icon font; without a name it draws nothing. */
export const IconFont = ({ name, size = 12, color = TextColor.BLACK, style }: Props) => {
  if (!name) return null;
  const glyph = String.fromCodePoint(IconGlyphMap[name]);
  // `style` comes last and wins; a `fontSize` given there leaves `lineHeight` at `size`.
  return <Text style={[{ fontFamily: 'anticon', fontSize: size, lineHeight: size, color }, style]}>{glyph}</Text>;
};
