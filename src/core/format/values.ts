import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';

/** Whether there is nothing in it: no text, no members, no number. Zero, true and false are something. */
export const isEmpty = (value: unknown) => {
  if (typeof value === 'string') return value.trim() === '';
  if (Array.isArray(value)) return value.length === 0;
  if (isPlainObject(value)) return Object.keys(value).length === 0;
  return value == null || Number.isNaN(value);
};

export const formatString = <Value>(value: Value) => value || '';
export const formatNum = <Value>(value: Value) => value || 0;
/** "1,234.5" as a number; absent for no text. */
export const formatUnThousand = (text?: string | null) => (text ? Number(text.replace(/,/g, '')) : undefined);

/** A number with two decimals; a text is taken as already written. */
export const fixedTwoDecimal = (value: unknown) => (typeof value === 'string' ? value : Number(value || 0).toFixed(2));
