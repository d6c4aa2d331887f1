import { useLayoutEffect, useRef, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import { isIOS } from '#/core/device/platform';

type Leave = () => void;

/** Where one window can stand at a time: gives each its start once all earlier ones have left. */
export type Place = (start: (leave: Leave) => void) => Leave;

export const createPlace = (): Place => {
  const queue: (() => void)[] = [];
  return (start) => {
    const turn = () => start(leave);
    const leave = () => {
      const position = queue.indexOf(turn);
      if (position >= 0) queue.splice(position, 1);
      if (position === 0) queue[0]?.();
    };
    queue.push(turn);
    if (queue.length === 1) turn();
    return leave;
  };
};

/** The longest that the system takes to put a window away; it can't tell once the component is gone. */
const PUT_AWAY = 500;

/**
 * When a system window may be up. iOS loses a window that comes while its neighbour is still there, and leaves one
 * standing that goes before the window over it: so each waits for the other. Android needs no such care.
 */
export const useSystemWindow = (isWanted: boolean, place: Place) => {
  const [placeInside] = useState(createPlace);
  const [hasTurn, setTurn] = useState(false);
  const isShown = useRef(false);
  const onDismiss = useRef<Leave>(undefined);

  useLayoutEffect(() => {
    if (!isWanted || !isIOS()) return;
    const leave = place(() => setTurn(true));
    const putAway = () => {
      setTurn(false);
      if (!isShown.current) return leave();
      isShown.current = false;
      onDismiss.current = leave;
      Timer.setTimeout(leave, PUT_AWAY);
    };
    return () => {
      placeInside((leaveInside) => {
        leaveInside();
        putAway();
      });
    };
  }, [isWanted, place, placeInside]);

  return {
    isUp: isIOS() ? hasTurn : isWanted,
    placeInside,
    onShow: () => {
      isShown.current = true;
    },
    onDismiss: () => onDismiss.current?.(),
  };
};
