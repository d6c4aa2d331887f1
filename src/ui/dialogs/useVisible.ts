import { useState } from 'react';

/** A shown flag, and what changes it: a record that stays the same for the life of the component. */
export const useVisible = (initial = false) => {
  const [isVisible, setVisible] = useState(initial);
  const [control] = useState(() => ({
    show: () => setVisible(true),
    hide: () => setVisible(false),
    toggle: () => setVisible((current) => !current),
  }));
  return [isVisible, control] as const;
};
