/*
 * Holds one grey download symbol, built once on load.
 */
import { ink } from '../inks.mjs';
import { icon } from '../pieces.mjs';

export const NewHomePage = {
  refreshIconDownArrow: icon('download', ink.grey, 40),
};
