import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';

export type TextInputHandle = NativeTextInput;

/** The bare text field under the app's inputs: it keeps its design size, whatever the system's font scale. */
export const TextInput = (props: TextInputProps & { ref?: Ref<NativeTextInput> }) => (
  <NativeTextInput allowFontScaling={false} {...props} />
);

/** The text field that has the focus. */
export const focusedField = () => NativeTextInput.State.currentlyFocusedInput();
