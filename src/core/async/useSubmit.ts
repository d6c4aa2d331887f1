import { useEffect, useRef, useState } from 'react';
import { Loading } from '#/core/host/Loading';
import { handleHttpError } from '#/core/http/handleHttpError';

type Options = {
  /** Shows the host's overlay while it runs; on by default. */
  overlay?: boolean;
  /** Whether the user goes on using this page after a success, as after saving a setting. */
  staysOpen?: boolean;
  /** Says what went wrong; by default what every failed request says. */
  onFailure?: (failure: unknown) => void;
};

/** How long a page that is being left after a success still refuses a second press. */
const LEAVING = 1500;

const hideOnce = (showsOverlay: { current: boolean }) => {
  if (showsOverlay.current) Loading.hide();
  showsOverlay.current = false;
};

/**
 * Guards a submit, a payment or a save: one at a time, from the press until it has failed or the page is left.
 * Neither the overlay nor a button's repeat guard can do that.
 */
export const useSubmit = <Arguments extends unknown[]>(
  action: (...args: Arguments) => Promise<unknown>,
  { overlay = true, staysOpen = false, onFailure = handleHttpError }: Options = {},
) => {
  const isLocked = useRef(false);
  const showsOverlay = useRef(false);
  const [isSubmitting, setSubmitting] = useState(false);

  // The overlay is the host's and would outlive the page.
  useEffect(() => () => hideOnce(showsOverlay), []);

  const submit = async (...args: Arguments) => {
    if (isLocked.current) return;
    const unlock = () => {
      isLocked.current = false;
    };
    isLocked.current = true;
    setSubmitting(true);
    if (overlay) {
      showsOverlay.current = true;
      Loading.show();
    }
    await action(...args).then(
      () => (staysOpen ? unlock() : setTimeout(unlock, LEAVING)),
      (failure) => {
        unlock();
        onFailure(failure);
      },
    );
    hideOnce(showsOverlay);
    setSubmitting(false);
  };
  return { submit, isSubmitting };
};
