import { useEffect, useRef } from 'react';
import type { TextInputHandle } from '#/ui/fields/TextInput';

/** Gives a field the focus on the first frame after it was drawn. */
export const useFocusOnShow = () => {
  const input = useRef<TextInputHandle>(null);
  useEffect(() => {
    const frame = requestAnimationFrame(() => input.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, []);
  return (handle: TextInputHandle | null) => {
    input.current = handle;
  };
};
