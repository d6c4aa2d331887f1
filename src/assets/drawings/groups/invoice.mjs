/*
 * Makes a small closing cross and two identical white tips, all three passed through asPng.
 */
import { ink } from '../inks.mjs';
import { asPng, icon, tip } from '../pieces.mjs';

export const InvoiceImage = {
  hintClose: asPng(icon('close', ink.grey, 28)),
  triangle: asPng(tip('up', 22, 12, ink.white)),
  bubbleTriangle: asPng(tip('up', 22, 12, ink.white)),
};
