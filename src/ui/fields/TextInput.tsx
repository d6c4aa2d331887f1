import type { Ref } from 'react';
import { Keyboard, TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { sleep } from '#/core/async/sleep';

export type TextInputHandle = NativeTextInput;

/** Settles when the field that has the focus has been left, and all that follows from it was begun. */
let leaving: { promise: Promise<void>; resolve: () => void } | undefined;

const enter = () => {
  let resolve: () => void = () => undefined;
  const promise = new Promise<void>((settle) => {
    resolve = settle;
  });
  leaving = { promise, resolve };
};

/** The bare text field under the app's inputs: it keeps its design size, whatever the system's font scale. */
export const TextInput = ({ onFocus, onBlur, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) => (
  <NativeTextInput
    allowFontScaling={false}
    {...props}
    onFocus={(event) => {
      enter();
      onFocus?.(event);
    }}
    onBlur={(event) => {
      onBlur?.(event);
      leaving?.resolve();
      leaving = undefined;
    }}
  />
);

/** For a field that is as high as its text: on iOS a page follows the caret only where the field doesn't scroll by itself. */
export const growsWithText = { scrollEnabled: false } as const;

/** The text field that has the focus. */
export const focusedField = () => NativeTextInput.State.currentlyFocusedInput();

/** A field that is taken off the screen never says that it was left. */
const PATIENCE = 500;

/**
 * Leaves the field that is typed into. A press on a button doesn't do that on a phone, and what is typed counts only when
 * its field is left: what sends it along waits for this first.
 */
export const endEditing = async () => {
  if (!leaving) return;
  const left = leaving;
  Keyboard.dismiss();
  await Promise.race([left.promise, sleep(PATIENCE)]);
  // Another field can have been entered at once.
  if (leaving === left) leaving = undefined;
};
