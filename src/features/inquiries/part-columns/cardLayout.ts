/** Where each of some rows begins, one right below the other. */
export const startsOf = (heights: readonly number[]) => {
  let next = 0;
  return heights.map((height) => {
    const start = next;
    next += height;
    return start;
  });
};

/** The card that is passing the top of the window. */
export const cardAtTop = (starts: readonly number[], scrolled: number) =>
  Math.max(
    0,
    starts.findLastIndex((start) => start < scrolled),
  );

/** How many cards fill a window of that height. */
export const cardsWithin = (starts: readonly number[], height: number) => {
  const outside = starts.findIndex((start) => start >= height);
  return Math.max(1, outside < 0 ? starts.length : outside);
};
