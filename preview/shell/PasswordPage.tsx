import type { HostPage } from '../host/createHost';
import { phone } from '../host/phone';
import { PasswordForm } from './PasswordForm';

const tell = (password: string) => {
  phone.modules.ECAction?.pop(1, true);
  phone.emit('onPasswordInput', { password });
};

/** The host's page for the payment password, which is told once and kept nowhere. */
export const PasswordPage = (_page: { page: HostPage }) => (
  <PasswordForm title="请输入支付密码" hint="预览里原来的密码是 123456" button="确定" onDone={tell} />
);
