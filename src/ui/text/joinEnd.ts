/** Nothing to see, and no line ends at it. */
export const JOINER = '\u2060';

/** So few characters stand on one line everywhere. */
const SHORT = 4;

/** The last character, with the marks that never begin a line, and a blank before it. */
const END = /( ?)(.[）】》”。，、；：！？)~]*)$/su;

/**
 * The text with its last two characters on one line: one alone below the others reads like a slip. A blank between them, as
 * in "88 号", ends no line either.
 */
export const joinEnd = (text = '') =>
  text.length > SHORT
    ? text.replace(END, (_all, blank: string, end: string) => `${blank && '\u00a0'}${JOINER}${end}`)
    : text;
