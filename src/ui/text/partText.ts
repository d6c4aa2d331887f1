export type TextLine = { text: string; width: number };

const textOf = (lines: TextLine[]) => lines.map(({ text }) => text).join('');

/**
 * Where a text that ends in a view is parted: the head stands alone, the tail shares its row with the view. A last line
 * that leaves no room for the view joins the head, as long as there is a line left for the view.
 */
export const partText = (lines: TextLine[], numberOfLines: number, room: number) => {
  const hasNoRoom = (lines.at(-1)?.width ?? 0) > room;
  const headLines =
    lines.length < numberOfLines && hasNoRoom ? lines.length : Math.min(lines.length, numberOfLines) - 1;
  return {
    head: textOf(lines.slice(0, headLines)).replace(/\n$/, ''),
    tail: textOf(lines.slice(headLines)).replace(/\s*\n\s*/g, ' '),
  };
};
