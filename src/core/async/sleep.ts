/*
 * Pauses its caller through a timer whose handle is dropped, so callers can't cancel it.
 */
import { Timer } from './Timer';

export const sleep = (milliseconds = 1500) =>
  new Promise<void>((resolve) => {
    Timer.setTimeout(resolve, milliseconds);
  });
