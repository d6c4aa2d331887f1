import { useState, useSyncExternalStore } from 'react';
import { Confirm, type ConfirmProps } from './Confirm';

type State = { visible: boolean; onConfirm: () => void };

const createConfirm = (initial: boolean) => {
  const listeners = new Set<() => void>();
  const change = (changed: Partial<State>) => {
    state = { ...state, ...changed };
    for (const listener of listeners) listener();
  };
  const hide = () => change({ visible: false });
  /** An action given here stays for later openings. It closes the dialog itself, with `hide`. */
  const show = ({ onConfirm }: { onConfirm?: () => void } = {}) =>
    change({ visible: true, ...(onConfirm && { onConfirm }) });
  let state: State = { visible: initial, onConfirm: hide };

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  // Not written inside the component: the compiler would move it out of this function, away from `state`.
  const read = () => state;
  // biome-ignore lint/correctness/noComponentHookFactories: made once for the component that calls the hook
  const ConfirmDialog = (props: Partial<ConfirmProps>) => {
    const shown = useSyncExternalStore(subscribe, read);
    return <Confirm onRequestClose={hide} {...shown} {...props} />;
  };
  return [ConfirmDialog, { show, hide }] as const;
};

/** A confirm dialog to place in the tree, and what opens and closes it: opening it redraws nothing else. */
export const useConfirm = (initial = false) => {
  const [confirm] = useState(() => createConfirm(initial));
  return confirm;
};
