/** The part number without white space; "-" when nothing is left. */
export const formatPartNum = (text?: string | null) => String(text ?? '').replace(/\s/g, '') || '-';

export const sliceText = <Value>(text: Value, length = 6, tail = '...'): Value | string => {
  if (typeof text !== 'string' || text.length <= length) return text;
  return tail ? text.slice(0, length - 1) + tail : text.slice(0, length);
};

export const filterSpace = (text?: string | null) => (text ?? '').replace(/\s/g, '');
