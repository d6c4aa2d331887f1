import { debounce } from 'es-toolkit/function/debounce';
import { useEffect, useEffectEvent, useState } from 'react';

const SETTLED = 500;

/**
 * Lets a quick series of calls count as one, its last, once it has settled. `cancel` forgets the call that waits, and
 * so does leaving the page.
 */
export const useSettled = <Arguments extends unknown[]>(act: (...args: Arguments) => void, delay = SETTLED) => {
  const call = useEffectEvent(act);
  const [settled] = useState(() => debounce((...args: Arguments) => call(...args), delay));
  useEffect(() => settled.cancel, [settled]);
  return settled;
};
