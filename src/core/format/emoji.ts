const keycap = '[#-9]\\uFE0F?\\u20E3';
const beyondBasicPlane = '\\u{10000}-\\u{10FFFF}';
const symbolRanges =
  '\\u2190-\\u21FF\\u2600-\\u27BF\\u23E9-\\u23F3\\u23F8-\\u23FA\\u25AA\\u25AB\\u25FB-\\u25FE\\u2B05-\\u2B07';
const singleSymbols =
  '\\u00A9\\u00AE\\u203C\\u2049\\u2122\\u2139\\u231A\\u231B\\u2328\\u23CF\\u24C2\\u25B6\\u25C0\\u2934\\u2935' +
  '\\u2B1B\\u2B1C\\u2B50\\u2B55\\u3030\\u303D\\u3297\\u3299';

/** One emoji or pictographic symbol, as the source of a pattern with the flag "u". */
const emoji = `(?:${keycap}|[${beyondBasicPlane}${symbolRanges}${singleSymbols}])`;

/** An emoji with the joiners and selectors that belong to it. */
export const emojiSequence = `${emoji}[\\u200D\\uFE0F]*`;

export const without = (pattern: string) => {
  const every = new RegExp(pattern, 'gu');
  return (text?: string | null) => (text ? text.replace(every, '') : '');
};

export const filterEmoji = without(emoji);
export const filterEmojiNew = filterEmoji;
