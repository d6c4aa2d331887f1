import { useRef, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { handleHttpError } from '#/core/http/handleHttpError';
import { useOverlay } from '#/core/page/useOverlay';

type Options<Arguments extends unknown[]> = {
  /** Shows the host's overlay while it runs; on by default. */
  overlay?: boolean;
  /** Milliseconds until it shows. */
  overlayDelay?: number;
  /** Whether the user goes on using this page after a success, as after saving a setting. */
  staysOpen?: boolean;
  /** What may be sent side by side, without an overlay: one at a time for each. Otherwise the page sends one thing at a time. */
  subjectOf?: (...args: Arguments) => unknown;
  /** Says what went wrong; by default what every failed request says. */
  onFailure?: (failure: unknown) => void;
};

/** How long a page that is being left after a success still refuses a second press. */
const LEAVING = 1500;

/**
 * Guards a submit, a payment or a save: one at a time, from the press until it has failed or the page is left.
 * Neither the overlay nor a button's repeat guard can do that.
 */
export const useSubmit = <Arguments extends unknown[]>(
  /** Gives false when nothing came of it and the user has been told why. */
  action: (...args: Arguments) => Promise<unknown>,
  {
    overlay: showsOverlay = true,
    overlayDelay,
    staysOpen = false,
    subjectOf,
    onFailure = handleHttpError,
  }: Options<Arguments> = {},
) => {
  const locked = useRef(new Set<unknown>());
  const [running, setRunning] = useState(0);
  const overlay = useOverlay(overlayDelay);

  const submit = async (...args: Arguments) => {
    const subject = subjectOf?.(...args);
    if (locked.current.has(subject)) return;
    const unlock = () => locked.current.delete(subject);
    locked.current.add(subject);
    setRunning((count) => count + 1);
    if (showsOverlay) overlay.show();
    // What throws before there is a promise fails like any other.
    const begun = (async () => action(...args))();
    await begun.then(
      (isDone) => (staysOpen || isDone === false ? unlock() : setTimeout(unlock, LEAVING)),
      (failure) => {
        unlock();
        reportBug(failure);
        onFailure(failure);
      },
    );
    overlay.hide();
    setRunning((count) => count - 1);
  };
  return { submit, isSubmitting: running > 0 };
};
