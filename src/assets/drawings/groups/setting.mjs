import { letterBubble } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { asPng, disc, drawing, icon, stroke, tip } from '../pieces.mjs';

const outcome = (pale, strong, mark) =>
  drawing(128, 128, disc(64, 64, 63, pale), disc(64, 64, 47, strong), stroke(mark, ink.white, 8));

export const SettingImage = {
  addCompanyFail: outcome('#feeded', ink.redDown, 'M48 48l32 32M80 48L48 80'),
  addCompanySuccess: outcome('#e8f8e4', ink.green, 'M43 65l15 15 28-30'),
  triangle: asPng(tip('down', 24, 12, ink.white)),
  alphabetBg: letterBubble,
  warnIcon: icon('warn', '#fe900b', 28),
  trashIcon: icon('trash', ink.grey, 36),
  editIcon: icon('edit', ink.grey, 36),
  eyeOpenIcon: icon('eye', ink.grey),
  eyeCloseIcon: icon('close-eye', ink.grey),
  invitationCode: icon('qr-code', ink.text, 48),
};
