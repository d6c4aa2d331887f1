export const isNumberOrText = (value: unknown): value is number | string =>
  typeof value === 'number' || typeof value === 'string';

/** The number at the start of a text, without currency and thousands marks; NaN when there is none. */
export const leadingNumber = (value: unknown) => {
  if (typeof value === 'number') return Number.isFinite(value) ? value : Number.NaN;
  const number = isNumberOrText(value) ? Number.parseFloat(String(value).replace(/[$,]/g, '')) : Number.NaN;
  return Number.isFinite(number) ? number : Number.NaN;
};

/** Rounded half away from zero; a value that rounds to zero has no sign. */
const roundedText = (value: number, digits: number) => {
  const text = Math.abs(value).toFixed(digits);
  return value < 0 && Number(text) !== 0 ? `-${text}` : text;
};

/** An amount as the user reads it: two decimals, thousands grouped, "0.00" for anything unreadable. */
export const formatCurrency = (value: unknown) => {
  const number = leadingNumber(value);
  if (Number.isNaN(number)) return '0.00';
  const [whole = '', decimals = ''] = roundedText(number, 2).split('.');
  return `${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${decimals}`;
};

export const hidePrice = (value: unknown) => {
  const [whole = '', decimals = ''] = formatCurrency(value).split('.');
  return `${whole.replace(/[^,]/g, '?')}.${decimals}`;
};

export const formatToNumber = (value: unknown) => (value ? Number(value) || 0 : 0);

export const formatMoneyType = (value: unknown) => (typeof value === 'string' ? Number(value) : value);

export const getInteger = (value: unknown) => (isNumberOrText(value) ? roundedText(formatToNumber(value), 0) : '0');

/** The page to load next when that many rows are loaded. */
export const getPage = (count: number, pageSize = 10) => Math.floor(count / pageSize) + 1;

export const formatDistance = (kilometres: unknown) => {
  if (typeof kilometres !== 'number' || Number.isNaN(kilometres)) return '';
  if (kilometres < 0.1) return '<100m';
  if (kilometres < 1) return `${Math.floor(kilometres * 1000)}m`;
  return `${kilometres.toFixed(kilometres > 100 ? 0 : 1)}km`;
};
