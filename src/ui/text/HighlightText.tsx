import { Text } from './Text';

/** Where a part sits: upper, lower, left, right, front, rear. */
const positions = ['上', '下', '左', '右', '前', '后'];

/** Cuts the first occurrence of a keyword out of the pieces that hold it. */
const cutOut = (pieces: string[], keyword: string) => {
  const place = pieces.findIndex((piece) => piece.includes(keyword));
  const [before, ...rest] = pieces[place]?.split(keyword) ?? [];
  if (before === undefined) return pieces;
  return [...pieces.slice(0, place), before, keyword, rest.join(keyword), ...pieces.slice(place + 1)].filter(Boolean);
};

const toRuns = (content: string, keywords: readonly string[]) => {
  let end = 0;
  return keywords
    .filter(Boolean)
    .reduce(cutOut, [content])
    .map((text) => {
      end += text.length;
      return { end, text, isKeyword: keywords.includes(text) };
    });
};

type Props = {
  content?: string | number | null | undefined;
  keywords?: readonly string[] | null;
  color?: string;
  highlightColor?: string;
  fontSize?: number;
  fontFamily?: string;
  numberOfLines?: number;
};

/** A text in which some words stand out. */
export const HighlightText = ({
  content,
  keywords = positions,
  color,
  highlightColor,
  fontSize,
  fontFamily,
  numberOfLines,
}: Props) => {
  const look = { color, fontSize, fontFamily };
  return (
    // The dots of a text that is cut off take their look from the whole.
    <Text numberOfLines={numberOfLines || 1000} style={look}>
      {toRuns(String(content ?? ''), keywords ?? []).map(({ end, text, isKeyword }) => (
        <Text key={end} style={isKeyword ? [look, { color: highlightColor }] : look}>
          {text}
        </Text>
      ))}
    </Text>
  );
};
