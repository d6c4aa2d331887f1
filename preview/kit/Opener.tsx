import type { ReactNode } from 'react';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useVisible } from '#/ui/dialogs/useVisible';
import { Padded } from './Padded';

type Props = { children: (isOpen: boolean, close: () => void) => ReactNode };

/** A dialog lies over the whole catalogue: each state opens by a button of its own. */
export const Opener = ({ children }: Props) => {
  const [isOpen, { show, hide }] = useVisible();
  return (
    <Padded>
      <ZuButton type="lightGray" text="打开" onPress={show} />
      {children(isOpen, hide)}
    </Padded>
  );
};
