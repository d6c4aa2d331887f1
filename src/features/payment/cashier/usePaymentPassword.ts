import { useEffect, useState } from 'react';
import { useSettled } from '#/core/async/useSettled';
import { ZuEventName } from '#/core/events/ZuEventName';
import { text } from '#/core/format/readers';
import { openHostPage } from '#/core/navigation/hostPages';
import { useArrival } from '#/core/page/useArrival';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';

/** Who is waiting for a password: it is typed for one payment, and cashiers stay open below others. */
let asker: object | undefined;

/**
 * Lets the user type the payment password on the host's page. What is typed is handed on once, to the page that asked for
 * it, and kept nowhere.
 */
export const usePaymentPassword = (onPassword: (password: string) => void) => {
  const [self] = useState(() => ({}));
  const arrive = useArrival();

  useDeviceEvent<{ password?: unknown } | undefined>(ZuEventName.ON_PASSWORD_INPUT, (typed) => {
    const password = text(typed?.password);
    if (asker !== self || !password) return;
    asker = undefined;
    onPassword(password);
  });
  useEffect(
    () => () => {
      if (asker === self) asker = undefined;
    },
    [self],
  );

  /** Opens the page once the dialog that leads there is gone. */
  return useSettled(() => {
    asker = self;
    openHostPage('user/inputPaymentPassword', { fromScreen: 'SubmitOrderResult' }, arrive);
  });
};
