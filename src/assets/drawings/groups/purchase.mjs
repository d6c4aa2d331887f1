/*
 * Collects a tab mark, arrows, symbols and a ready empty view. The two arrows share direction and
 * measures and differ in ink alone, so they can replace each other without a shift. The tab's
 * third number, 4, is half its height.
 */
import { plainGround } from '../backgrounds.mjs';
import { noInquiries } from '../emptyStates.mjs';
import { ink } from '../inks.mjs';
import { arrow, icon, onDisc } from '../pieces.mjs';

export const PurchaseImage = {
  PurchaseImageTab: plainGround(48, 8, 4, ink.brand),
  PurchaseImageArrow: arrow('right', 14, 24, ink.grey),
  PurchaseImageSearch: icon('shouyesousuo', ink.grey, 28, { bold: 1.1 }),
  PurchaseImageCarDefault: onDisc('car', ink.greyDown, 64),
  purchase_emptyView: noInquiries,
  purchaseImageLightArrow: arrow('right', 14, 24, ink.pale),
};
