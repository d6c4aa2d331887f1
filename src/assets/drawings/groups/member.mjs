/*
 * Holds one grey closing cross, drawn slightly bolder through the bold option.
 */
import { ink } from '../inks.mjs';
import { asPng, icon } from '../pieces.mjs';

export const MemberImage = {
  closeModal: asPng(icon('close', ink.grey, 28, { bold: 1.1 })),
};
