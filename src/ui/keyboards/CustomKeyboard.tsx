import { type KeyboardProps, keyboardOf } from './keyboardRegistry';
import { PlateKeyboardView } from './plate-input/PlateKeyboardView';
import { VinKeyboardView } from './VinKeyboardView';
import { ZuKeyBoardAPI } from './ZuKeyBoardAPI';

// This module is loaded when the host shows its first keyboard, not when the app starts.
ZuKeyBoardAPI('VinKeyboard')(VinKeyboardView);
ZuKeyBoardAPI('PlateKeyboard')(PlateKeyboardView);

/** The root that the host mounts in its keyboard area; a type that nobody registered leaves the area empty. */
export const CustomKeyboard = ({ tag, type }: KeyboardProps & { type: string }) => {
  const Keyboard = keyboardOf(type);
  return Keyboard ? <Keyboard tag={tag} /> : null;
};
