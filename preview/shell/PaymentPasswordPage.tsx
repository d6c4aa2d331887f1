import { ZuEventName } from '#/core/events/ZuEventName';
import type { HostPages } from '#/core/navigation/hostPages';
import type { HostPage } from '../host/createHost';
import { phone } from '../host/phone';
import { orSay } from './orSay';
import { PasswordForm } from './PasswordForm';

/** Closes this page and those under it, down to the one that is named, or to the tabs. */
const backTo = (name?: string) => {
  const { pages } = phone.getState();
  phone.modules.ECAction?.pop(pages.length - 1 - pages.findLastIndex((page) => page.name === name), true);
};

/** The host's page where a payment password is set. What is typed goes to the platform and nowhere else. */
export const PaymentPasswordPage = ({ page }: { page: HostPage }) => {
  const { intention, fromScreen } = page.params as Partial<HostPages['user/setupPaymentPassword']>;
  const finish = async (password: string) => {
    const body = JSON.stringify({ password });
    if (!(await orSay(fetch('/platform/host/payment_password', { method: 'POST', body })))) return;
    phone.emit(ZuEventName.RESET_VELKPAY_PASSWORD_SUCCESS);
    backTo(fromScreen);
  };
  return (
    <PasswordForm
      title={intention === 'UPDATE' ? '重置支付密码' : '设置支付密码'}
      hint="6位数字"
      button="完成"
      onDone={finish}
    />
  );
};
