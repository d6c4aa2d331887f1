const pictographs = new RegExp(
  [
    '[\\u{1F000}-\\u{1FBFF}][\\u200D\\uFE0F]?',
    '[\\d*#]\\uFE0F\\u20E3',
    '[\\d#]\\u20E3',
    '[\\u203C-\\u3299]\\uFE0F\\u200D?',
    '[\\u2122-\\u2B55\\u303D\\u3030\\u00A9\\u00AE]',
  ].join('|'),
  'gu',
);

/** What is typed, without its pictographs. What was read from the licence stays, such as the Ⅱ of a housing estate. */
export const validateEmojin = (typed: string, read = '') =>
  typed.replace(pictographs, (sign) => (read.includes(sign) ? sign : ''));
