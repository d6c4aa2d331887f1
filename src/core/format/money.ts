import { formatCurrency, leadingNumber } from './numbers';

declare const unit: unique symbol;

/**
 * Whole cents. Amounts are added, compared and multiplied as cents, and become text only when drawn. They are made here
 * alone, so that an amount in yuan can't be taken for one in cents.
 */
export type Cents = number & { readonly [unit]: 'cents' };

/** An amount as the platform sends it, as number or text. */
export type Yuan = (number | string) & { readonly [unit]?: never };

const cents = (number: number) => number as Cents;

export const NO_CENTS = cents(0);

/** 0 when there is no amount to read. */
export const toCents = (amount: Yuan | null | undefined) => {
  const yuan = leadingNumber(amount);
  // The decimals are rounded before they are shifted: 1.15 * 100 is not 115.
  return cents(Number.isNaN(yuan) ? 0 : Math.round(Number(yuan.toFixed(2)) * 100));
};

/** Cents as the number of yuan that the platform takes. */
export const toYuan = (amount: Cents) => amount / 100;

export const formatCents = (amount: Cents) => formatCurrency(toYuan(amount));

export const sumCents = (amounts: Cents[]) => cents(amounts.reduce<number>((sum, amount) => sum + amount, 0));

/** What a number of pieces costs. */
export const timesCents = (amount: Cents, count: number) => cents(amount * count);

export const leastCents = (amounts: Cents[]) => cents(Math.min(...amounts));
export const mostCents = (amounts: Cents[]) => cents(Math.max(...amounts));
