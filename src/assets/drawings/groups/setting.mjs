/*
 * Provides result marks, small symbols and two grounds for the settings pages. Most entries are
 * single calls to shared pieces, but the invitation ground is composed here.
 */
import { letterBubble } from '../backgrounds.mjs';
import { box } from '../icons.mjs';
import { ink } from '../inks.mjs';
import { asPng, block, drawing, failed, icon, stroke, succeeded, tip } from '../pieces.mjs';

/**
 * In invitationCode, box returns path data and not an element, so it goes through stroke. The
 * dashed frame keeps 12 from each side: 12 + 705 is 717 of 729, and 12 + 115 is 127 of 139.
 */
export const SettingImage = {
  addCompanyFail: failed(128),
  addCompanySuccess: succeeded(128),
  triangle: asPng(tip('down', 24, 12, ink.white)),
  alphabetBg: letterBubble,
  warnIcon: icon('warn', '#fe900b', 28),
  trashIcon: icon('trash', ink.grey, 36),
  editIcon: icon('edit', ink.grey, 36),
  eyeOpenIcon: icon('eye', ink.grey),
  eyeCloseIcon: icon('close-eye', ink.grey),
  // The code stands on it.
  invitationCode: drawing(
    729,
    139,
    block(0, 0, 729, 139, 20, ink.blush),
    stroke(box(12, 12, 705, 115, 12), ink.orange, 2, 'stroke-dasharray="10 10" opacity="0.5"'),
  ),
};
