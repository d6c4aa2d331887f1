import { useState } from 'react';

/** The value, or while it `isHeld` what it was before. */
export const useHeld = <Value>(value: Value, isHeld: boolean) => {
  const [last, setLast] = useState(value);
  if (!isHeld && last !== value) setLast(value);
  return isHeld ? last : value;
};
