import { useRef, useState } from 'react';
import { useSettled } from '#/core/async/useSettled';
import { getByteLen, isTooShort, removeOtherText } from './searchText';

type Options = {
  /** Hears of each settled text, also of one that searches for nothing. */
  onType?: (keywords: string) => void;
  /** Whether the last search is still to be done: the same text counts then. */
  isDue?: () => boolean;
};

/**
 * The text that a list is searched by. It counts once the typing has settled, without what no search finds, and when it is
 * new and long enough.
 */
export const useListSearch = (search: (keywords: string) => void, { onType, isDue }: Options = {}) => {
  const [keywords, setKeywords] = useState('');
  const [isChina, setChina] = useState(false);
  const held = useRef('');
  const hold = (text: string) => {
    held.current = text;
    setKeywords(text);
  };

  const onSearch = useSettled((typed: string) => {
    setChina(getByteLen(typed.charAt(0)) === 2);
    const cleaned = removeOtherText(typed);
    const isNew = cleaned !== held.current || isDue?.() === true;
    hold(cleaned);
    onType?.(cleaned);
    if (cleaned && (isTooShort(cleaned) || !isNew)) return;
    search(cleaned);
  });

  return {
    keywords,
    isChina,
    /** The text as it is now, for steps that have waited. */
    read: () => held.current,
    onSearch,
    onClearSearch: () => {
      onSearch.cancel();
      hold('');
      search('');
    },
  };
};
