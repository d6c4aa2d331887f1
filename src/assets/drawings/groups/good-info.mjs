/*
 * Holds one red arrow that points right, built once on load.
 */
import { ink } from '../inks.mjs';
import { arrow } from '../pieces.mjs';

export const GoodInfoImage = {
  arrowRed: arrow('right', 16, 28, ink.red),
};
