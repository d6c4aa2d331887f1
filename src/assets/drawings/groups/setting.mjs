import { letterBubble } from '../backgrounds.mjs';
import { ink } from '../inks.mjs';
import { asPng, failed, icon, succeeded, tip } from '../pieces.mjs';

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
  invitationCode: icon('qr-code', ink.text, 48),
};
