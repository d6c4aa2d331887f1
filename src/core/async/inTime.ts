import { Timer } from './Timer';

/** Fails when something takes longer than that. */
export const inTime = <Value>(waited: Promise<Value>, milliseconds: number) => {
  let timer: ReturnType<typeof Timer.setTimeout>;
  const late = new Promise<never>((_resolve, reject) => {
    timer = Timer.setTimeout(() => reject(new Error('It takes too long')), milliseconds);
  });
  return Promise.race([waited, late]).finally(() => Timer.clearTimeout(timer));
};
