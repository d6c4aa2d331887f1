import { useEffect, useRef, useState } from 'react';
import { Timer } from '#/core/async/Timer';

/** How long the keyboard takes to come up. */
const KEYBOARD_RISES = 300;

/** Whether the bar with "确定" shows, and whether it stands above the VIN keyboard. */
export const useConfirmBar = () => {
  const [isShown, setShown] = useState(false);
  const [isRaised, setRaised] = useState(false);
  const rising = useRef<ReturnType<typeof Timer.setTimeout>>(undefined);
  useEffect(() => () => Timer.clearTimeout(rising.current), []);

  return {
    isShown,
    isRaised,
    show: () => setShown(true),
    hide: () => setShown(false),
    raise: () => {
      Timer.clearTimeout(rising.current);
      rising.current = Timer.setTimeout(() => {
        setShown(true);
        setRaised(true);
      }, KEYBOARD_RISES);
    },
    lower: (staysShown: boolean) => {
      Timer.clearTimeout(rising.current);
      setRaised(false);
      setShown(staysShown);
    },
  };
};
