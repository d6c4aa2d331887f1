/*
 * Keeps the typed digits in its own state and hands them to onDone when the button is pressed, so
 * the page showing the form decides what becomes of them.
 */
import { useState } from 'react';
import './hostForm.css';

const LENGTH = 6;

type Props = { title: string; hint: string; button: string; onDone: (password: string) => void };

/** Takes a payment password of six digits. */
export const PasswordForm = ({ title, hint, button, onDone }: Props) => {
  // Holds digits only: typing "12a" stores "12". The button stays disabled until LENGTH digits are
  // there, so onDone never gets a shorter password.
  const [password, setPassword] = useState('');
  return (
    <div className="host-form">
      <header>
        <div>
          <b>{title}</b>
          <span>{hint}</span>
        </div>
      </header>
      <ul>
        {/* Not a password field: the browser would offer to keep it. */}
        <input
          className="secret"
          aria-label="支付密码"
          inputMode="numeric"
          autoComplete="off"
          maxLength={LENGTH}
          value={password}
          onChange={({ target }) => setPassword(target.value.replace(/\D/g, ''))}
        />
      </ul>
      <footer>
        <button type="button" disabled={password.length < LENGTH} onClick={() => onDone(password)}>
          {button}
        </button>
      </footer>
    </div>
  );
};
