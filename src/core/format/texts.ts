import { escape as escapeHtml } from 'es-toolkit/string/escape';
import { filterAllEmoji } from './emoji';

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

export const filterSpace = (text?: string | null) => (text ?? '').replace(/\s/g, '');

export const putOfflineFeed = (text: string) => text.replace(/[\r\n]/g, '');

export const filterChinese = (text: string) => text.replace(/[\u4E00-\u9FFF]/g, '');

export const filterPassword = (text: string) => filterAllEmoji(filterChinese(filterSpace(text)));

export const escapeString = (text: string) => escapeHtml(text).replace(/ /g, '&nbsp;');

export const unescapeString = (text: string) =>
  text
    .replace(/%u([\da-f]{4})|%([\da-f]{2})/gi, (_escaped, wide?: string, narrow?: string) =>
      String.fromCharCode(Number.parseInt(wide ?? narrow ?? '', 16)),
    )
    .replace(/&nbsp;/g, ' ');

/** Breaks a text once, before the character that reaches the line's width. */
export const handleCELineFeed = (text: string, otherWidth: number, chineseWidth: number, lineWidth: number) => {
  let width = 0;
  for (let place = 0; place < text.length; place++) {
    width += /[\u4E00-\u9FA5]/.test(text.charAt(place)) ? chineseWidth : otherWidth;
    if (width >= lineWidth) return `${text.slice(0, place)}\n${text.slice(place)}`;
  }
  return text;
};
