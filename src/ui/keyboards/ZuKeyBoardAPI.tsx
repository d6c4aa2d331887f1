import type { ComponentType } from 'react';
import { findNodeHandle } from 'react-native';
import { host } from '#/core/host/modules';
import { focusedField, type TextInputHandle } from '#/ui/fields/TextInput';
import { KeyBoard, type KeyboardFaceProps } from './KeyBoard';
import { type KeyboardProps, type KeyboardType, registerKeyboard } from './keyboardRegistry';

/** Takes the focus from the text input with this handle. */
export const clearFocus = (tag: number) => {
  const input = focusedField() as TextInputHandle | null;
  if (input && findNodeHandle(input) === tag) input.blur();
};

const hostCalls = {
  insertText: (tag: number, text: string) => host.CustomKeyboard?.insertText(tag, text),
  backSpace: (tag: number) => host.CustomKeyboard?.backSpace(tag),
  clearAll: (tag: number) => host.CustomKeyboard?.clearAll(tag),
};

/** Makes a keyboard of a face, and known to the host's inputs under a type name. */
export const ZuKeyBoardAPI = (type: KeyboardType) => (KeyBoardView: ComponentType<KeyboardFaceProps>) => {
  const Keyboard = (props: KeyboardProps) => (
    <KeyBoard
      {...hostCalls}
      clearFocus={clearFocus}
      onConfirm={() => undefined}
      KeyBoardView={KeyBoardView}
      {...props}
    />
  );
  registerKeyboard(type, () => Keyboard);
  return Keyboard;
};
