import { useEffect, useState } from 'react';
import { Timer } from '#/core/async/Timer';

/**
 * Counts whole seconds down to 0, which stands for a second too. It goes by the clock: who leaves the app to read the
 * message finds the time passed.
 */
export const useCountDown = (seconds: number) => {
  const [startedAt, setStartedAt] = useState<number>();
  const [remaining, setRemaining] = useState(seconds);
  useEffect(() => {
    if (startedAt === undefined) return;
    const timer = Timer.setInterval(() => {
      const left = seconds - Math.round((Date.now() - startedAt) / 1000);
      // More than at the start: the clock was set back.
      if (left < 0 || left > seconds) setStartedAt(undefined);
      else setRemaining(left);
    }, 1000);
    return () => Timer.clearInterval(timer);
  }, [startedAt, seconds]);

  const start = () => {
    setRemaining(seconds);
    setStartedAt(Date.now());
  };
  return { isCountingDown: startedAt !== undefined, remainingSeconds: remaining, start };
};
