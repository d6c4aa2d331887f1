import { useState } from 'react';
import type { HostPage } from '../host/createHost';
import { phone } from '../host/phone';
import './hostForm.css';

const LENGTH = 6;

/** The host's page for the payment password, which is told once and kept nowhere. */
export const PasswordPage = (_page: { page: HostPage }) => {
  const [password, setPassword] = useState('');
  const confirm = () => {
    phone.modules.ECAction?.pop(1, true);
    phone.emit('onPasswordInput', { password });
  };
  return (
    <div className="host-form">
      <header>
        <div>
          <b>请输入支付密码</b>
          <span>预览里的密码是 123456</span>
        </div>
      </header>
      <ul className="quotes">
        <li>
          <input
            type="password"
            inputMode="numeric"
            aria-label="支付密码"
            maxLength={LENGTH}
            value={password}
            onChange={({ target }) => setPassword(target.value.replace(/\D/g, ''))}
          />
        </li>
      </ul>
      <footer>
        <button type="button" disabled={password.length < LENGTH} onClick={confirm}>
          确定
        </button>
      </footer>
    </div>
  );
};
