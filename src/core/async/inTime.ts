import { Timer } from './Timer';

/** Fails, as `failure` says, when something takes longer than that. */
export const inTime = <Value>(
  waited: Promise<Value>,
  milliseconds: number,
  failure: unknown = new Error('It takes too long'),
) => {
  let timer: ReturnType<typeof Timer.setTimeout>;
  const late = new Promise<never>((_resolve, reject) => {
    timer = Timer.setTimeout(() => reject(failure), milliseconds);
  });
  return Promise.race([waited, late]).finally(() => Timer.clearTimeout(timer));
};
