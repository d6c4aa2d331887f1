/** Widths of kinds of characters, in parts of the font size; the wider letters of a kind count. */
const kinds: [RegExp, number][] = [
  [/[\u2e80-\uffff]/, 1],
  [/[A-Z&%@]/, 0.7],
  [/[a-z0-9]/, 0.62],
];
const OTHERS = 0.4;

/**
 * About how wide a text is on one line, known without drawing it. It rather says too much: a card that gives a text
 * too much room looks fine, one that cuts it off doesn't.
 */
export const textWidth = (text: string, fontSize: number) =>
  fontSize * [...text].reduce((width, letter) => width + (kinds.find(([kind]) => kind.test(letter))?.[1] ?? OTHERS), 0);
