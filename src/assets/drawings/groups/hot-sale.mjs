/*
 * Builds the pictures of a sale page: grounds, coupons, worded stamps, labels and symbols. The
 * stamps differ mostly in wording and share 120 by 120, except couponReceived, which is 130 by
 * 132. The coupons come in finished from the backgrounds module, while the rest is made here on
 * load.
 */
import { plainGround, platformCoupon, promo, storeCoupon } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { arrow, asPng, drawing, icon, label, onDisc, onTile, stamp, text } from '../pieces.mjs';

/**
 * Centres bold words on a sheet of their own, with letter size and position taken from the height.
 * A sheet of 180 by 48 puts them at x 90 and y 37.44 in size 38.4. The width isn't checked against
 * the words, so longer wording needs a wider sheet.
 */
const wording = (content, width, height, colour) =>
  drawing(width, height, text(content, width / 2, height * 0.78, height * 0.8, colour, { weight: 700 }));

export const HotSaleImage = {
  banner: promo(710, 240),
  seckillBg: promo(710, 160, ink.redDown),
  seckillText: wording('限时抢购', 180, 48, ink.red),
  seckillLight: icon('bolt', ink.yellow, 40),
  looting: label('抢购中', 96, 36, ink.red),
  complete: stamp('已抢完', 120, 120, ink.grey),
  outStock: stamp('暂无货', 120, 120, ink.grey),
  stockOut: stamp('已售罄', 120, 120, ink.grey),
  invalid: stamp('已失效', 120, 120, ink.grey),
  shelves: stamp('已下架', 120, 120, ink.grey),
  zizavLogo: onTile('settings', ink.brand, 72),
  downArrow: arrow('down', 24, 16, ink.grey),
  moreImg: icon('ellipsis', ink.grey),
  lineLeftImg: asPng(plainGround(64, 4, 2, ink.brand)),
  lineRightImg: asPng(plainGround(64, 4, 2, ink.brand)),
  getedImg: stamp('已领取', 120, 120, ink.orange),
  couponBg: platformCoupon,
  couponMerchatBg: storeCoupon,
  couponReceived: stamp('已领取', 130, 132, ink.pale),
  attention: icon('heart', ink.red),
  waitAttention: icon('heart', ink.grey),
  zhouNianQing: label('周年庆', 96, 36, ink.brand),
  shareIcon: icon('share', ink.text),
  toolBarBackCircle: onDisc('arrow-left', '#00000066', 60),
  hotSaleFlash: icon('bolt', ink.red),
};
