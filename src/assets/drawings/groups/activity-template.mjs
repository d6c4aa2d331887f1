/*
 * Joins grounds, a gift and a location symbol into one set of pictures; the two prize grounds
 * share their measures and differ in ink.
 */
import { plainGround, prizeGround } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { gift } from '../payMarks.mjs';
import { icon } from '../pieces.mjs';

export const ActivityTemplate = {
  entityPrizeBg: prizeGround(560, 600, ink.brandDown),
  prizeBg: prizeGround(560, 600, ink.redDown),
  turnUpGiftBg: plainGround(560, 200, 24, ink.blush),
  winningModalAddressIcon: icon('location', ink.orange),
  luckyBag: gift(200),
};
