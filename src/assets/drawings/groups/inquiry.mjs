/*
 * Builds the pictures for asking after parts and choosing among quotes, mostly from the shared
 * pieces. The guide pictures come in finished, while the two headers are made here at the same 750
 * by 220. The inquiry and quote ticks come from the same calls, so they look alike. The price
 * refresh has two entries with one symbol and size, told apart by ink.
 */
import { brandHeader, dashes, greyHeader } from '../backgrounds.mjs';
import { partsDiagram, whereIsTheVin } from '../guides.mjs';
import { ink } from '../inks.mjs';
import {
  arrow,
  asPng,
  block,
  chosen,
  chosenLocked,
  drawing,
  icon,
  onDisc,
  onTile,
  stroke,
  symbol,
  text,
  unchosen,
  unchosenLocked,
} from '../pieces.mjs';

/**
 * Gives both EPC marks one size and one letter position. The block is inset by 1, so its edge, 2
 * wide, reaches from 0 to 56 and from 0 to 32 without being cut. Without an edge colour the stroke
 * is none, though the inset stays.
 */
const catalogueMark = (fill, colour, edge = 'none') =>
  drawing(
    56,
    32,
    block(1, 1, 54, 30, 7, fill, `stroke="${edge}" stroke-width="2"`),
    text('EPC', 28, 23, 20, colour, { weight: 700 }),
  );

/**
 * In listMenu the three h.1 pieces are the dots before the lines. They are a tenth of a unit long,
 * so they show as dots 3.5 wide only through their line caps.
 */
export const InquiryImage = {
  epcIcon: catalogueMark('none', ink.white, ink.white),
  arrowRight: arrow('right', 14, 24, ink.grey),
  inputVinBg: whereIsTheVin,
  partsBacket: icon('pack-car', ink.text, 48),
  epcGuideImg: partsDiagram,
  partSearch: onTile('settings', ink.brand, 72),
  vinSearch: onTile('vin-scan', ink.brand, 72),
  epcMark: catalogueMark(ink.cream, '#f96a0e', '#ffb68a'),
  refreshPrice: icon('refresh', ink.text, 44),
  unRefreshPrice: icon('refresh', ink.pale, 44),
  addParts: icon('add-item', ink.text, 44),
  inquiryUnselected: unchosen(),
  inquirySelected: chosen(),
  quoteSelected: chosen(),
  quoteUnSelected: unchosen(),
  quoteDisable: unchosenLocked(),
  hasInquiry: icon('inquiry-check', ink.text, 44),
  quoteHasInquiry: chosenLocked(),
  inquiryCartIcon: onDisc('gouwuche', ink.brand, 88),
  quoteCart: icon('gouwuche', ink.text, 44),
  quoteBought: icon('order', ink.text, 44),
  filterIcon: icon('filter', ink.text, 32),
  warnLogo: icon('delta-warn', ink.orange, 48),
  storeReminder: icon('shop', ink.orange, 32),
  addChecked: icon('check', ink.red, 44),
  editRemark: icon('edit', ink.grey, 32),
  listMenu: drawing(28, 26, stroke('M10 4h16M10 13h16M10 22h16M2.5 4h.1M2.5 13h.1M2.5 22h.1', '#fb6a39', 3.5)),
  supplementCamera: icon('camera', ink.grey, 56),
  supplementDashLine: asPng(dashes(670)),
  codedBackground: greyHeader(750, 220, 'return-order'),
  codingBackground: brandHeader(750, 220, 'clock'),
  uncodingIcon: icon('hourglass', ink.white, 36),
  additionalClose: icon('inquiry-close', ink.grey, 48),
  storeActivityLeftIcon: drawing(32, 32, symbol('gift', ink.red, 0, 0, 32)),
};
