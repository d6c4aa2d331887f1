import { uniq } from 'es-toolkit/array/uniq';
import { filterEmojiNew } from './emoji';
import { PatternMap } from './patterns';

/** Typed part numbers: one "，" between two of them, no empty entries, no empty lines. */
export const handleInputValue = (text: string) =>
  text
    .replace(/[^A-Za-z0-9\s,，-]/g, '')
    .replace(/\r/g, '\n')
    .replace(/[,，]+/g, '，')
    .replace(/(^|\n)[，\n]+/g, '$1');

export const filterWeChatEmoji = (text: string) => filterEmojiNew(text).replace(PatternMap.allSquare, '');

/** The part numbers of a pasted list, each once. A field of one line has lost the line feeds that `rawText` still has. */
export const splitString = (text: string, rawText: string) => {
  const cleaned = text.replace(PatternMap.allSpaceQuotation, '');
  const hasLostLines = rawText.includes('\n') && rawText.replace(PatternMap.allSpaceLineQuotation, '') === cleaned;
  const list = hasLostLines ? rawText.replace(PatternMap.allSpaceQuotation, '') : cleaned;
  return uniq(list.split(PatternMap.allTapLineSplit).map(filterWeChatEmoji).filter(Boolean));
};
