/** The part number without white space; "-" when nothing is left. */
export const formatPartNum = (text?: string | null) => String(text ?? '').replace(/\s/g, '') || '-';

export const sliceText = <Value>(text: Value, length = 6, tail = '...'): Value | string => {
  if (typeof text !== 'string' || text.length <= length) return text;
  return tail ? text.slice(0, length - 1) + tail : text.slice(0, length);
};

/** The beginning of a text. An emoji or a rare character is not cut in half: no request could carry that. */
export const beginningOf = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

export const filterSpace = (text?: string | null) => (text ?? '').replace(/\s/g, '');
