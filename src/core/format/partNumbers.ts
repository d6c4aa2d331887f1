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
