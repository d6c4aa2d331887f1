import { useState } from 'react';

/** What a dialog says that opens with a text of its own. The text stays while the dialog closes. */
export const useMessage = () => {
  const [{ visible, content }, setShown] = useState({ visible: false, content: '' });
  const [control] = useState(() => ({
    show: (message: string) => setShown({ visible: true, content: message }),
    hide: () => setShown((current) => ({ ...current, visible: false })),
  }));
  return [{ visible, content, hideModal: control.hide }, control] as const;
};
