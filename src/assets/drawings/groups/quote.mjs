/*
 * Builds the pictures of a quote page from backgrounds and shared pieces. The brand and grey
 * headers have the same measures and symbol, so one can replace the other in place. The ticks
 * cover four states, chosen or not and locked or not. The card comes in three pieces, top, middle
 * and bottom, each passed through asPng.
 */
import { brandHeader, cardBottom, cardMiddle, cardTop, greyHeader, storeHead } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { arrow, asPng, chosen, chosenLocked, icon, onDisc, unchosen, unchosenLocked } from '../pieces.mjs';

export const QuoteImage = {
  defaultCarLogo: onDisc('car', ink.greyDown, 64),
  issync: icon('replace', ink.blue, 32),
  customerIcon: icon('customer-service', ink.text, 44),
  topBackground: brandHeader(750, 240, 'check-quote'),
  topBackgroundGray: greyHeader(750, 240, 'check-quote'),
  cartStoreBg: storeHead,
  circleCheck: unchosen(),
  circleChecked: chosen(),
  circleCheckDisabled: unchosenLocked(),
  circleCheckedDisabled: chosenLocked(),
  suitClose: arrow('down', 24, 16, ink.orange),
  suitOpen: arrow('up', 24, 16, ink.orange),
  suitUp: icon('arrowUpRound', ink.orange, 36),
  upArrow: arrow('up', 24, 16, ink.grey),
  customerLineIcon: icon('customer-service', ink.orange),
  itemTopImage: asPng(cardTop),
  itemBottomImage: asPng(cardBottom),
  itemMiddleImage: asPng(cardMiddle),
};
