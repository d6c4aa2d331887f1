import type { HostModules } from '#/core/host/modules';
import type { Host } from './createHost';
import { inputOf, tagOf } from './inputTags';

/** As long as a phone takes to slide its keyboard away: focus that comes back by then keeps it. */
const SLIDE = 150;

/** Edits as the phone does: at the caret, within the field's own limit, without touching the focus. */
const edit = (tag: number, change: (input: HTMLInputElement, start: number, end: number) => void) => {
  const input = inputOf(tag);
  if (!input) return;
  const { selectionStart, selectionEnd, value } = input;
  change(input, selectionStart ?? value.length, selectionEnd ?? value.length);
  if (input.value !== value) input.dispatchEvent(new Event('input', { bubbles: true }));
};

/** Shows the app's own keyboard for the inputs that ask for one, in place of the system's. */
export const customKeyboard = ({ platform, change, getState, emit }: Host): HostModules['CustomKeyboard'] => {
  const types = new Map<number, string>();
  let hiding: ReturnType<typeof setTimeout> | undefined;

  const tell = (event: 'showCustomKeyboard' | 'hideCustomKeyboard', tag: number) => {
    if (platform === 'android') emit(event, { tag });
  };
  const hide = () => {
    const { keyboard } = getState();
    if (!keyboard) return;
    change({ keyboard: undefined });
    tell('hideCustomKeyboard', keyboard.tag);
  };

  const follow = () => {
    const tag = tagOf(document.activeElement) ?? 0;
    const type = types.get(tag);
    const shown = getState().keyboard;
    clearTimeout(hiding);
    if (type === undefined) {
      if (shown) hiding = setTimeout(hide, SLIDE);
    } else if (shown?.tag !== tag || shown.type !== type) {
      hide();
      change({ keyboard: { tag, type } });
      tell('showCustomKeyboard', tag);
    }
  };
  document.addEventListener('focusin', follow);
  // At this moment the focus is nowhere yet.
  document.addEventListener('focusout', () => setTimeout(follow));

  return {
    install: (tag, type) => {
      types.set(tag, type);
      const input = inputOf(tag);
      if (input) input.inputMode = 'none';
      follow();
    },
    insertText: (tag, text) =>
      edit(tag, (input, start, end) => {
        const isFull = input.maxLength >= 0 && input.value.length - (end - start) + text.length > input.maxLength;
        if (!isFull) input.setRangeText(text, start, end, 'end');
      }),
    backSpace: (tag) =>
      edit(tag, (input, start, end) =>
        input.setRangeText('', start === end ? Math.max(start - 1, 0) : start, end, 'end'),
      ),
    clearAll: (tag) => edit(tag, (input) => input.setRangeText('', 0, input.value.length, 'end')),
  };
};
