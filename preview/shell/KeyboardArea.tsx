import { useSyncExternalStore } from 'react';
import { phone } from '../host/phone';
import { RegisteredRoot } from './RegisteredRoot';
import './keyboard.css';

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
