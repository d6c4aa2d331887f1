/*
 * Pairs a ready expired-page picture with two bubbles and two pay arrows. The arrows are one
 * symbol, turned by 180 for the upward one, so they match in weight and size.
 */
import { pageExpired } from '../emptyStates.mjs';
import { ink } from '../inks.mjs';
import { bubble, icon } from '../pieces.mjs';

export const NewOrderImage = {
  invalidEmpty: pageExpired,
  recommendBubble: bubble('推荐', 70, 36, ink.brand),
  riskBubble: bubble('风险', 70, 36, ink.red),
  payDownArrow: icon('drop-down', ink.blue, 24, { bold: 1.2 }),
  payUpArrow: icon('drop-down', ink.blue, 24, { bold: 1.2, turn: 180 }),
};
