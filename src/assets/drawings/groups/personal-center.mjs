/*
 * Provides the header, a drawn portrait and the small controls of a personal page. The portrait is
 * built here from discs and shapes, and the rest comes from shared pieces. The post ticks and
 * radioOff use the same marks as other pages, while radioOn has a mark of its own.
 */
import { personalHeader } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { chosen, disc, drawing, icon, radioOn, shape, unchosen } from '../pieces.mjs';

/**
 * The portrait is layered from back to front, so the hair has to follow the face. The shoulders
 * close with an arc of radius 70 from (120, 119) to (20, 119), which follows the rim of the
 * backdrop disc; a change to that disc needs the same change there.
 */
export const PersonalCenterImage = {
  headerBgImage: personalHeader,
  avatarImage: drawing(
    140,
    140,
    disc(70, 70, 70, ink.haze),
    shape('M20 119c4-24 22-37 50-37s46 13 50 37a70 70 0 0 1-100 0z', ink.brandDown),
    disc(70, 54, 25, '#ffe9dc'),
    shape('M45 52c-3-20 9-31 25-31s28 11 25 31c-4-9-12-13-25-13s-21 4-25 13z', '#5a5f75'),
    shape('M58 84l12 14 12-14-12-4z', '#ffe9dc'),
  ),
  arrowRight: icon('arrow-right', ink.pale, 36),
  arrowBottom: icon('drop-down', ink.grey, 36),
  deleteImage: icon('trash', ink.grey, 40),
  postNoSelectedImage: unchosen(),
  postSelectedImage: chosen(),
  radioOn: radioOn(),
  radioOff: unchosen(),
};
