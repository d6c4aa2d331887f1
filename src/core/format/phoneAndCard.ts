/*
 * Strips white space from phone and card numbers before grouping or masking them, so input that is
 * already grouped gives the same result.
 */
import { Logger } from '#/core/host/Logger';
import { filterSpace } from './texts';

/** In groups of three, four and the rest. */
export const formatPhone = (text?: string | null) => {
  const number = filterSpace(text);
  if (number.length < 4) return number;
  return [number.slice(0, 3), number.slice(3, 7), number.slice(7)].filter(Boolean).join(' ');
};

/** In groups of four. */
export const formatBankCard = (text?: string | null) => filterSpace(text).replace(/(.{4})(?=.)/g, '$1 ');

export const masked = (value: unknown, shortest: number, mask: (digits: string) => string) => {
  if (typeof value !== 'string') {
    Logger.log('请输入string格式的参数');
    return '';
  }
  const text = filterSpace(value);
  // Text with other characters, or too short, comes back without its spaces but unmasked.
  return /^\d+$/.test(text) && text.length >= shortest ? mask(text) : text;
};

/**
 * With eight digits or more, the three and four that stay visible never overlap.
 */
export const maskCellphone = (text: unknown, mask = '****') =>
  masked(text, 8, (digits) => digits.slice(0, 3) + mask + digits.slice(-4));
