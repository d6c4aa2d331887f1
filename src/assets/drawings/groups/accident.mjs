/*
 * Makes four pictures from named symbols when the module loads, each with its own ink and size.
 */
import { ink } from '../inks.mjs';
import { icon } from '../pieces.mjs';

export const AccidentImage = {
  accidentAddressIcon: icon('location', ink.blue, 28),
  accidentPhoneIcon: icon('telPhone', ink.blue, 28),
  accidentStoreIcon: icon('shop', ink.text, 36),
  accidentTimeIcon: icon('clock', ink.white, 32),
};
