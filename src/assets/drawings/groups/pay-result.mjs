/*
 * Builds the pictures shown after a payment, from its outcome to the rewards that follow. The
 * reward marks gift, coupon, points and money are functions of size, so one drawing serves several
 * entries. The three newer outcome pictures come in finished, and the three rewardCode entries
 * share symbol and size and differ in the colour behind them.
 */
import { plainGround, prizeGround, promo } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { coupon, gift, money, paid, points, refused, underway } from '../payMarks.mjs';
import { arrow, drawing, icon, label, onDisc, text, tip } from '../pieces.mjs';

/**
 * Works like a heading of its own: 360 by 56 puts the words at x 180 and y 41.44 in size 39.2.
 * Nothing shrinks words that are too long for the width.
 */
const wording = (content, width, height, colour) =>
  drawing(width, height, text(content, width / 2, height * 0.74, height * 0.7, colour, { weight: 700 }));

/**
 * Calls without a size, such as gift() and points(), take the default set in payMarks. The symbols
 * circle-check and delete are discs with the mark cut out, and both get the on colour; the clock
 * has no cut and gets none.
 */
export const PayResultImage = {
  payBigPackage: gift(240),
  payCounpons: coupon(),
  payPoints: points(),
  payRedPackage: gift(),
  paySuccess: icon('circle-check', ink.white, 48, { on: '#fb783a' }),
  payFail: icon('delete', ink.white, 48, { on: '#fb783a' }),
  payPending: icon('clock', ink.white, 48),
  paySuccessNew: paid,
  payFailNew: refused,
  payLoadingNew: underway,
  payBlack: arrow('left', 18, 34, ink.white, 3.5),
  zizavContent: wording('感谢您的信任', 360, 56, ink.soft),
  zizavTitle: wording('支付有礼', 240, 64, ink.red),
  payUnbindBg: plainGround(600, 320, 24, ink.blush),
  activityRedpacket: gift(96),
  activityArrowRight: arrow('right', 14, 24, ink.red),
  payResultCoupon: coupon(80),
  payResultGold: money(80),
  payResultIntegral: points(80),
  payRewardBg: promo(710, 180),
  payReward: gift(160),
  payRewardNext: icon('arrow-right', ink.white, 36),
  rewardCode: onDisc('gift', ink.goldDown, 64),
  rewardCodeCurrent: onDisc('gift', ink.brandDown, 64),
  rewardCodeDisabled: onDisc('gift', ink.greyDown, 64),
  rewardPopover: tip('down', 24, 12, ink.white),
  payWarnIcon: onDisc('lock', ink.brandDown, 120),
  payweChatGuide: icon('share', ink.white, 96),
  inquiryRedpacket: gift(100),
  rankingModalBg: prizeGround(600, 680, ink.redDown),
  rankingModalButton: label('立即查看', 300, 80, ink.brand),
};
