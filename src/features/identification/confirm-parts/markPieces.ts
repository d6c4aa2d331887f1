export type Piece = { text: string; isMarked: boolean };

/** Cuts a text at every occurrence of a key. */
const cutAtKey = (text: string, key: string): Piece[] =>
  text
    .split(key)
    .flatMap((piece, index) => [
      ...(index > 0 ? [{ text: key, isMarked: true }] : []),
      { text: piece, isMarked: false },
    ]);

/** Gathers neighbouring characters that the pattern treats alike. */
const cutByCharacter = (text: string, pattern: RegExp): Piece[] => {
  // A global pattern goes on from its last find; each character is asked afresh.
  const single = new RegExp(pattern.source, pattern.flags.replace('g', ''));
  const pieces: Piece[] = [];
  for (const character of text) {
    const isMarked = single.test(character);
    const last = pieces.at(-1);
    if (last?.isMarked === isMarked) last.text += character;
    else pieces.push({ text: character, isMarked });
  }
  return pieces;
};

/** The text in pieces: those that stand out and those between them. */
export const markPieces = (text: string, splitKey?: string | RegExp | null): Piece[] => {
  if (!splitKey) return [{ text, isMarked: false }];
  const pieces = typeof splitKey === 'string' ? cutAtKey(text, splitKey) : cutByCharacter(text, splitKey);
  return pieces.filter((piece) => piece.text);
};
