/*
 * Holds a single square ground, 48 by 48, built once on load.
 */
import { plainGround } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';

export const ActivityImage = {
  timeLeftBg: plainGround(48, 48, 8, ink.brandDown),
};
