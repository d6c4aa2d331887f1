import { type Dispatch, useEffect, useEffectEvent, useState } from 'react';
import { useVisible } from '#/ui/dialogs/useVisible';
import type { PartRow, RowAction } from './partRows';

/**
 * Sends the rows once the catalogue has been asked about all of them: also about a name that was still being typed, and
 * again where it could not answer. When it still can't, the user is in doubt and decides.
 *
 * Stands after `usePartRows`, whose overlay has to end before that of the sending begins.
 */
export const useSendChecked = (rows: PartRow[], dispatch: Dispatch<RowAction>, submit: (rows: PartRow[]) => void) => {
  const [isWaiting, setWaiting] = useState(false);
  const [isInDoubt, doubt] = useVisible();
  const isAsking = rows.some(({ question }) => question);

  const finish = useEffectEvent(() => {
    setWaiting(false);
    if (rows.some(({ unchecked }) => unchecked)) doubt.show();
    else submit(rows);
  });
  useEffect(() => {
    if (isWaiting && !isAsking) finish();
  }, [isWaiting, isAsking]);

  const send = () => {
    dispatch({ type: 'check' });
    setWaiting(true);
  };
  return { send, isInDoubt, endDoubt: doubt.hide };
};
