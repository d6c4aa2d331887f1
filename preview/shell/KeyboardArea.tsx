import { useSyncExternalStore } from 'react';
import { phone } from '../host/phone';
import { RegisteredRoot } from './RegisteredRoot';
import './keyboard.css';

/**
 * Keys hear touches. A browser makes a click of each touch as well, which comes later, to whatever lies there by then:
 * another key after a change of layout. A phone knows no such click.
 */
let isKeyTouched = false;
document.addEventListener(
  'touchstart',
  ({ target }) => {
    isKeyTouched = target instanceof Element && target.closest('.keyboard') !== null;
  },
  { capture: true, passive: true },
);
document.addEventListener(
  'click',
  (event) => {
    if (isKeyTouched && (event as PointerEvent).pointerType === 'touch') event.stopPropagation();
  },
  { capture: true },
);

/** Where the phone shows the keyboard that an input has asked for. */
export const KeyboardArea = () => {
  const { keyboard } = useSyncExternalStore(phone.subscribe, phone.getState);
  if (!keyboard) return null;
  return (
    <div
      className="keyboard"
      role="toolbar"
      aria-label="键盘"
      data-platform={phone.platform}
      // A press between two keys leaves the focus where it is, too.
      onMouseDown={(event) => event.preventDefault()}
    >
      <RegisteredRoot key={keyboard.tag} name="CustomKeyboard" properties={keyboard} />
    </div>
  );
};
