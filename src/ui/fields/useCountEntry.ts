import { useState } from 'react';

type Entry = {
  text: string;
  /** What a step goes on from once the text is emptied. */
  last: number;
  isTyping: boolean;
  /** The caller's quantity that it stands in place of. */
  over: number;
};

export const isQuantity = (text: string) => /^\d*[1-9]\d*$/.test(text);

/**
 * The text in the field of a quantity that the caller keeps: what was typed or reached there stands until the caller gives
 * another quantity. While one types, the caller only repeats what it was told.
 */
export const useCountEntry = (quantity: number, most: number, isDisabled: boolean) => {
  const [entry, setEntry] = useState<Entry>();
  if (entry) {
    const isAnswered = entry.over !== quantity || entry.last > most;
    // A field that is disabled while one types never says that it was left.
    if (isDisabled || (isAnswered && !entry.isTyping)) setEntry(undefined);
  }
  const { text, last } = entry ?? { text: String(quantity), last: quantity };
  return {
    text,
    current: isQuantity(text) ? Number(text) : last,
    /** `read` is the quantity in the text, if there is one. */
    type: (typed: string, read = last) =>
      setEntry({
        text: typed,
        // Whoever deletes 15 leaves a 1 on the way, and never meant it.
        last: text.startsWith(typed) ? last : read,
        isTyping: true,
        over: quantity,
      }),
    reach: (next: number) => setEntry({ text: String(next), last: next, isTyping: false, over: quantity }),
  };
};
