/*
 * Draws the marks of a four-step row, each step in an active and a disabled form, along with a
 * ticked mark and a company symbol on a tile. The step marks share one square sheet, and both
 * forms place the digit through the same helper. A step therefore keeps its size and digit
 * position when one picture replaces the other.
 */
import { ink } from '../inks.mjs';
import { disc, drawing, onTile, stroke, text } from '../pieces.mjs';

const SIZE = 46;
/**
 * Both the centre and the largest radius that fits the sheet, 23.
 */
const middle = SIZE / 2;
/**
 * The digit's y lies 9 below the centre, at 32, because it marks the line the digit stands on.
 */
const number = (step, colour) => text(step, middle, middle + 9, 25, colour, { weight: 700 });
/**
 * The green disc covers the pale one up to radius 18.5, which leaves a pale ring 4.5 wide.
 */
const active = (step) =>
  drawing(
    SIZE,
    SIZE,
    disc(middle, middle, middle, '#dff5da'),
    disc(middle, middle, 18.5, ink.green),
    number(step, ink.white),
  );
/**
 * The radius is 21 and half of the 2.5 edge lies outside it, so the disc ends at 22.25 and isn't
 * cut off at 23.
 */
const disabled = (step) =>
  drawing(
    SIZE,
    SIZE,
    disc(middle, middle, middle - 2, ink.white, 'stroke="#cbcbcb" stroke-width="2.5"'),
    number(step, '#b5b5b5'),
  );

export const CertificationImage = {
  stepOneActive: active(1),
  stepOneDisabled: disabled(1),
  stepTwoActive: active(2),
  stepTwoDisabled: disabled(2),
  stepThreeActive: active(3),
  stepThreeDisabled: disabled(3),
  stepFourActive: active(4),
  stepFourDisabled: disabled(4),
  stepCheck: drawing(
    SIZE,
    SIZE,
    disc(middle, middle, middle - 1, ink.green),
    stroke('M13.5 24l7 7 12.5-14', ink.white, 4),
  ),
  companyInfoIcon: onTile('company', ink.brand, 50),
};
