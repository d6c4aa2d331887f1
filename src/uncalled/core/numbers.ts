/*
 * Shortens numbers for display: decimals, byte sizes, and counts or amounts in units of ten
 * thousand. The count and money functions first reject what `isNumberOrText` refuses, then divide
 * by `TEN_THOUSAND` and let `formatDecimal` cut the quotient. Below their threshold some return
 * the value as it came, so the result need not be a string.
 */
import { formatToNumber, isNumberOrText } from '#/core/format/numbers';

/** Cut, not rounded, after the given number of decimals. */
export const formatDecimal = (value: unknown, digits = 2) => {
  // Works on the text, so extra decimals are dropped before any rounding: 1.999 becomes 1.99.
  const [whole = '', decimals = ''] = String(value ?? '').split('.');
  return formatToNumber(`${whole}.${decimals.slice(0, digits)}`).toFixed(digits);
};

/**
 * Rounds, unlike `formatDecimal`: 1.999 becomes 2.00 and gives 00.
 */
export const getDecimals = (value: unknown) => {
  const number = isNumberOrText(value) ? Number(value) : Number.NaN;
  return Number.isFinite(number) ? number.toFixed(2).slice(-2) : '00';
};

/**
 * Limits rise, and the first match wins. Each is a tenth of the next unit, so 512 bytes show as
 * 0.50KB.
 */
const byteUnits = [
  { below: 102.4, unit: 'B', size: 1 },
  { below: 104857.6, unit: 'KB', size: 1024 },
  { below: 107374182.4, unit: 'MB', size: 1048576 },
  { below: Number.POSITIVE_INFINITY, unit: 'GB', size: 1073741824 },
];
export const conver = (bytes: number) => {
  const { unit = 'GB', size = 1 } = byteUnits.find(({ below }) => bytes < below) ?? {};
  return `${(bytes / size).toFixed(2).replace(/\.00$/, '')}${unit}`;
};

const TEN_THOUSAND = 10_000;
export const formatCountForMany = (value: unknown) => {
  if (!isNumberOrText(value)) return '0';
  const many = Number(value) / TEN_THOUSAND;
  return many >= 1 ? `${formatDecimal(many)}万+` : value;
};

/**
 * Shortening starts at 100,000: 123,456 gives 12w+. From 9,990,000 the text stays at 999w+.
 */
export const formatCountForManyWithW = (value: unknown) => {
  if (!isNumberOrText(value)) return '0';
  const many = Number(value) / TEN_THOUSAND;
  if (many >= 999) return '999w+';
  return many >= 10 ? `${formatDecimal(many, 0)}w+` : value;
};

export const formatWalletMoney = (value: unknown) => {
  if (!isNumberOrText(value)) return '--';
  if (!Number(value)) return '0.00';
  const many = Number(value) / TEN_THOUSAND;
  if (many < 1) return formatDecimal(value);
  // Larger amounts lose their decimal: 12,345 gives 1.2万+, but 1,234,567 gives 123万+.
  return `${formatDecimal(many, many >= 100 ? 0 : 1)}万+`;
};

export const formatMoneySimple = (value: unknown) => {
  if (!isNumberOrText(value)) return '--';
  if (!Number(value)) return '0';
  const many = Number(value) / TEN_THOUSAND;
  if (many < 1) return value;
  return `${formatDecimal(many, many >= 100 ? 0 : 2)}万`;
};
