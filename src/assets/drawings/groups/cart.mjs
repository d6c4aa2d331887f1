/*
 * Gathers the cart's pictures from shared pieces, built once on load. The two stamps share size
 * and ink and differ in wording alone, so either can stand in the same place.
 */
import { plainGround } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { asPng, icon, onDisc, stamp, tip, unchosenLocked } from '../pieces.mjs';

export const CartImage = {
  allSoldOutUri: stamp('已售罄', 120, 120, ink.grey),
  shelvesUri: stamp('已下架', 120, 120, ink.grey),
  unableCheck: unchosenLocked(),
  cartIcon: icon('gouwuche', ink.text, 44),
  trilateral: asPng(tip('down', 20, 12, ink.orange)),
  stepPriceBg: plainGround(240, 48, 8, ink.blush),
  leftSlide: icon('arrow-left', ink.white, 48),
  longPress: onDisc('hand', ink.brand, 72),
};
