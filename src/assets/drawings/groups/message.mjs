/*
 * Holds one button ground whose third number, 41, is half its height.
 */
import { plainGround } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';

export const MessageImage = {
  contactsBtn: plainGround(344, 82, 41, ink.brand),
};
