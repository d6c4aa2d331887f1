import { filterEmoji } from '#/core/format/emoji';

/** The length that the list searches measure: a Latin character counts 1, a Chinese one 2. */
export const getByteLen = (text: string) => {
  let length = 0;
  for (let index = 0; index < text.length; index += 1) length += text.charCodeAt(index) > 0xff ? 2 : 1;
  return length;
};

/** A search of fewer bytes would find too much to be asked for. */
const FEWEST_BYTES = 4;
export const isTooShort = (keywords: string) => keywords !== '' && getByteLen(keywords) < FEWEST_BYTES;

/** A search text without emoji, blanks and ASCII punctuation. */
export const removeOtherText = (text?: string | null) => filterEmoji(text).replace(/[ -/:-@[-`{-~]/g, '');
