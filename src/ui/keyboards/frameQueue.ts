/**
 * Runs what it is given on the next display frame, in order. A busy phone hands over several taps
 * within one frame, and the last ones just before the keyboard closes: none may be lost.
 */
export const createFrameQueue = () => {
  let waiting: (() => void)[] = [];
  let frame: number | undefined;

  const flush = () => {
    if (frame !== undefined) cancelAnimationFrame(frame);
    frame = undefined;
    const due = waiting;
    waiting = [];
    for (const run of due) run();
  };

  const add = (run: () => void) => {
    waiting.push(run);
    frame ??= requestAnimationFrame(flush);
  };

  return { add, flush };
};
