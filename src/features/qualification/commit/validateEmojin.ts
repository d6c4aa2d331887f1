import { without } from '#/core/format/emoji';

const pictographs = [
  '[\\u{1F000}-\\u{1FBFF}][\\u200D\\uFE0F]?',
  '[\\d*#]\\uFE0F\\u20E3',
  '[\\d#]\\u20E3',
  '[\\u203C-\\u3299]\\uFE0F\\u200D?',
  '[\\u2122-\\u2B55\\u303D\\u3030\\u00A9\\u00AE]',
];

/** A company's data without what no licence holds. */
export const validateEmojin = without(pictographs.join('|'));
