/** The part number without white space; "-" when nothing is left. */
export const formatPartNum = (text?: string | null) => String(text ?? '').replace(/\s/g, '') || '-';

export const sliceText = <Value>(text: Value, length = 6, tail = '...'): Value | string => {
  if (typeof text !== 'string' || text.length <= length) return text;
  return tail ? text.slice(0, length - 1) + tail : text.slice(0, length);
};

export const ellipsizeStr = (value: unknown, length: number) => {
  if (typeof value !== 'string' && typeof value !== 'number') return '';
  const text = String(value);
  return text.length > length ? `${text.slice(0, length)}...` : text;
};

export const removeComma = (text: unknown) => (typeof text === 'string' ? text.replace(/,/g, '') : text);

export const formatTagNum = (text: unknown) => (typeof text === 'string' ? text.replace('APL/', '') : '');

export const formatBankCardNo = (text: string) => `${text.slice(0, 4)} **** **** ${text.slice(-4)}`;

export const formatCarNo = (text?: string | null) => (text ? `${text.slice(0, 2)}****${text.slice(-1)}` : '');

export const formatHeadAndEndEmpty = (text: string) => text.trim();

export const formatAllEmpty = (text: string) => text.replace(/ /g, '');
