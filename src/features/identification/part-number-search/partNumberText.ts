import { handleInputValue } from '#/core/format/partNumbers';

export const MOST_CHARACTERS = 500;

/** What the field makes of a typed or pasted text: one part number after the other, in capitals. */
export const cleanPartNumberText = (text: string) => handleInputValue(text.toUpperCase()).slice(0, MOST_CHARACTERS);

/** The part numbers in a cleaned text, without their blanks and hyphens. */
export const partNumbersOf = (text: string) =>
  text
    .split(/[\n,，]/)
    .map((piece) => piece.replace(/[\s-]/g, ''))
    .filter(Boolean);
