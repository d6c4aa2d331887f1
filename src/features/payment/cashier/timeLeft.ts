const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** So little is nothing. */
const OVER = 100;

/** Hours, minutes and seconds, cut off and never rounded up; of a time that is over nothing is left. */
export const timeLeft = (milliseconds: number) => {
  const left = milliseconds > OVER ? milliseconds : 0;
  return [Math.floor(left / HOUR), Math.floor(left / MINUTE) % 60, Math.floor(left / SECOND) % 60] as const;
};
