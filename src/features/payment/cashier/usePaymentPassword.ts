import { useEffect, useRef, useState } from 'react';
import { sleep } from '#/core/async/sleep';
import { ZuEventName } from '#/core/events/ZuEventName';
import { text } from '#/core/format/readers';
import { openHostPage } from '#/core/navigation/hostPages';
import { useArrival } from '#/core/page/useArrival';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { useIsOpen } from '#/core/page/useIsOpen';

/** Who is waiting for a password: it is typed for one payment, and cashiers stay open below others. */
let asker: object | undefined;
const forget = (page: object) => {
  if (asker === page) asker = undefined;
};

/** The dialog that leads to the password closes first. */
const CLOSING = 500;

/**
 * Lets the user type the payment password on the host's page. What is typed is handed on once, to the page that asked for
 * it, and kept nowhere.
 */
export const usePaymentPassword = (onPassword: (password: string) => void) => {
  const [self] = useState(() => ({}));
  const opening = useRef<Promise<unknown>>(undefined);
  const arrive = useArrival();
  const isOpen = useIsOpen();

  useDeviceEvent(ZuEventName.ON_PASSWORD_INPUT, async (typed) => {
    const password = text(typed?.password);
    if (asker !== self || !password) return;
    asker = undefined;
    // A fingerprint can be faster than the page, whose opening still counts as part of the press.
    await opening.current;
    await sleep(0);
    onPassword(password);
  });
  useEffect(() => () => forget(self), [self]);

  return {
    /** Ends when the page is open. */
    askForPassword: async () => {
      await sleep(CLOSING);
      if (!isOpen()) return;
      asker = self;
      opening.current = openHostPage('user/inputPaymentPassword', { fromScreen: 'SubmitOrderResult' }, arrive);
      await opening.current;
    },
    /** For who pays in another way than was asked for. */
    forgetPassword: () => forget(self),
  };
};
