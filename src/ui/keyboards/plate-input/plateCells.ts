const CELLS = 8;
/** The eighth cell is for new-energy cars alone. */
const NEEDED = 7;

/** A plate as its eight cells; an empty one holds a blank. */
export const plateStrToArray = (plate: string) => [...plate.padEnd(CELLS).slice(0, CELLS)];

export const plateArrayToStr = (cells: string[]) => cells.join('').trimEnd();

export const isPlateComplete = (plate: string) =>
  plateStrToArray(plate)
    .slice(0, NEEDED)
    .every((cell) => cell.trim());

/** A plate while it is typed: what it is, the text that the phone's field holds, and the cell that a key is meant for. */
export type Typing = { plate: string; text: string; selected: number };

/**
 * What a key does to a plate. The phone only tells the field's whole new text: a character more at the end,
 * or one fewer; either is meant for the selected cell. In between it may have set the field back to the plate.
 */
export const typeIntoPlate = ({ plate, text, selected }: Typing, typed: string): Typing => {
  const isLonger = [text, plate].some((before) => typed.length > before.length && typed.startsWith(before));
  const cells = plateStrToArray(plate).map((cell, index) => {
    if (index !== selected) return cell;
    return isLonger ? typed.slice(-1) : ' ';
  });
  const next = selected + (isLonger ? 1 : -1);
  return { plate: plateArrayToStr(cells), text: typed, selected: Math.min(Math.max(next, 0), CELLS - 1) };
};
