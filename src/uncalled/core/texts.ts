/*
 * Cleans, masks, shortens and escapes texts for fields and display. Most functions are single
 * replacements that return a new string; some are built from others, as `filterPassword` is from
 * three filters. `splitString` reads a pasted list with the help of the raw text, and
 * `omitDomainAndWatermarkForUrl` reduces a picture address to its path. Tolerance of missing input
 * differs: some give an empty string, others need a real string.
 */
import { uniq } from 'es-toolkit/array/uniq';
import { escape as escapeHtml } from 'es-toolkit/string/escape';
import { emojiSequence, filterEmojiNew, without } from '#/core/format/emoji';
import { PatternMap } from '#/core/format/patterns';
import { masked } from '#/core/format/phoneAndCard';
import { store, WATERMARK } from '#/core/format/pictureUrls';
import { filterSpace } from '#/core/format/texts';

export const filterWeChatEmoji = (text: string) => filterEmojiNew(text).replace(PatternMap.allSquare, '');

/** The part numbers of a pasted list, each once. A field of one line has lost the line feeds that `rawText` still has. */
export const splitString = (text: string, rawText: string) => {
  const cleaned = text.replace(PatternMap.allSpaceQuotation, '');
  // The raw text is used only if, stripped of its line feeds as well, it equals the cleaned field.
  // Once the field has been edited the two differ, and the field's own text counts.
  const hasLostLines = rawText.includes('\n') && rawText.replace(PatternMap.allSpaceLineQuotation, '') === cleaned;
  const list = hasLostLines ? rawText.replace(PatternMap.allSpaceQuotation, '') : cleaned;
  // Emoji go before empties and duplicates, so a piece of emoji alone disappears and two pieces
  // that differ only by emoji count once.
  return uniq(list.split(PatternMap.allTapLineSplit).map(filterWeChatEmoji).filter(Boolean));
};

export const maskBankCardNumber = (text: unknown) =>
  masked(text, 9, (digits) => `${digits.slice(0, 4)} **** **** ${digits.slice(-4)}`);
/** Inside the platform's own network the second piece of the store's host ends differently. */
const internalStore = () => store().replace(/^(https?:\/\/[^./]+\.[^./]+)/, '$1-internal');
export const omitDomainAndWatermarkForUrl = (address?: string | null) => {
  if (!address) return '';
  // Every string starts with an empty one, so an empty host is skipped. An address on neither host
  // keeps its domain.
  const domain = [store(), internalStore()].find((start) => start && address.startsWith(start)) ?? '';
  // The watermark is removed only at the very end of the address; parameters before it stay.
  return address.slice(domain.length).replace(new RegExp(`[?&]${WATERMARK}$`), '');
};

/**
 * The dots come on top of the length: "abcdef" cut at 4 gives "abcd...", seven characters.
 */
export const ellipsizeStr = (value: unknown, length: number) => {
  if (typeof value !== 'string' && typeof value !== 'number') return '';
  const text = String(value);
  return text.length > length ? `${text.slice(0, length)}...` : text;
};

/**
 * Anything but a string comes back untouched, null and numbers included.
 */
export const removeComma = (text: unknown) => (typeof text === 'string' ? text.replace(/,/g, '') : text);
export const formatTagNum = (text: unknown) => (typeof text === 'string' ? text.replace('APL/', '') : '');
export const formatBankCardNo = (text: string) => `${text.slice(0, 4)} **** **** ${text.slice(-4)}`;
/**
 * Keeps two characters in front and one at the end: 京A12345 gives 京A****5.
 */
export const formatCarNo = (text?: string | null) => (text ? `${text.slice(0, 2)}****${text.slice(-1)}` : '');
export const formatHeadAndEndEmpty = (text: string) => text.trim();
/**
 * Removes ordinary spaces only; tabs and line feeds stay.
 */
export const formatAllEmpty = (text: string) => text.replace(/ /g, '');
export const putOfflineFeed = (text: string) => text.replace(/[\r\n]/g, '');
export const filterChinese = (text: string) => text.replace(/[\u4E00-\u9FFF]/g, '');
export const filterAllEmoji = without(emojiSequence);
export const filterPassword = (text: string) => filterAllEmoji(filterChinese(filterSpace(text)));
/**
 * Escaping comes first, or the ampersand of each `&nbsp;` would itself be escaped.
 */
export const escapeString = (text: string) => escapeHtml(text).replace(/ /g, '&nbsp;');
/**
 * Each escape gives one UTF-16 unit: %u4E2D becomes 中 and %20 a space. The `&nbsp;` step runs
 * last, so it also catches one that decoding has just produced.
 */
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
    // With widths 1 and 2 and a line of 5, "ab中文" adds up to 1, 2, 4, 6, so the break falls before
    // 文. Reaching the width exactly also breaks.
    if (width >= lineWidth) return `${text.slice(0, place)}\n${text.slice(place)}`;
  }
  return text;
};
