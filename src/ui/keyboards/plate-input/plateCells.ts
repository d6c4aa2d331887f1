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

/**
 * What a key does to a plate. The phone only tells the input's whole new text: a character at the end
 * of the plate, or one fewer; either is meant for the selected cell.
 */
export const typeIntoPlate = (plate: string, typed: string, selected: number) => {
  const isDeletion = typed.length < plate.length;
  const cells = plateStrToArray(plate).map((cell, index) => {
    if (index !== selected) return cell;
    return isDeletion ? ' ' : typed.slice(-1);
  });
  const next = selected + (isDeletion ? -1 : 1);
  return { plate: plateArrayToStr(cells), selected: Math.min(Math.max(next, 0), CELLS - 1) };
};
