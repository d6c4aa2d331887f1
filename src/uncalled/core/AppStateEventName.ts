/*
 * Two groups of names, each turned into a lookup constant by `keyMirror`.
 */
import { keyMirror } from '#/core/constants/keyMirror';

export const AppStateEventName = keyMirror('APP_FOREGROUND', 'APP_BACKGROUND');
export const CartDeleteModal = keyMirror(
  'SINGLE_DELETE_PRODUCE',
  'CART_DELETE_MODAL',
  'INQUIRY_CART_DELETE',
  'ISHOW_DELETE_MODAL',
);
