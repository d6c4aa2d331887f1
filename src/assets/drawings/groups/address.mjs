/*
 * Makes three pictures from symbols, one of them on a disc and one passed through asPng.
 */
import { ink } from '../inks.mjs';
import { asPng, icon, onDisc } from '../pieces.mjs';

export const AddressImage = {
  closeModal: asPng(icon('close', ink.grey, 32)),
  addNewAddress: onDisc('plus', ink.brand, 64),
  editAddressIcon: icon('edit', ink.grey, 28),
};
