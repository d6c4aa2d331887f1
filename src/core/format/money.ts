import { formatCurrency, leadingNumber } from './numbers';

/** Whole cents. Amounts are added, compared and multiplied as cents, and become text only when drawn. */
export type Cents = number & { readonly unit?: 'cents' };

/** An amount as the platform sends it, number or text, in cents; 0 when there is none to read. */
export const toCents = (amount: unknown): Cents => {
  const yuan = leadingNumber(amount);
  // The decimals are rounded before they are shifted: 1.15 * 100 is not 115.
  return Number.isNaN(yuan) ? 0 : Math.round(Number(yuan.toFixed(2)) * 100);
};

/** Cents as the number of yuan that the platform takes. */
export const toYuan = (cents: Cents) => cents / 100;

export const formatCents = (cents: Cents) => formatCurrency(toYuan(cents));

export const sumCents = (amounts: Cents[]): Cents => amounts.reduce((sum, amount) => sum + amount, 0);
