import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ACCENT } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { markPieces } from './markPieces';

type Props = {
  text?: string | null | undefined;
  /** What stands out: every occurrence of a text, or every character that a pattern matches. */
  splitKey?: string | RegExp | null | undefined;
  style?: StyleProp<TextStyle>;
  markStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
};

/** A part name in which the typed words, or the position characters, stand out. */
export const MarkText = ({ text, splitKey, style, markStyle = styles.mark, numberOfLines }: Props) => (
  <Text style={style} numberOfLines={numberOfLines}>
    {markPieces(text ?? '', splitKey).map((piece, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no name but their place
      <Text key={index} style={piece.isMarked ? markStyle : undefined}>
        {piece.text}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  mark: { color: ACCENT },
});
