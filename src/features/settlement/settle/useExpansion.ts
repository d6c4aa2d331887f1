import { useState } from 'react';
import type { SettleData } from '#/features/order-services/settle/settleView';

/** Which stores show their parts in full. With each new answer all do, or none, as the buyer last wanted it for all. */
export const useExpansion = (answer: SettleData | undefined, stores: { key: string }[]) => {
  const [isAllExpand, setAllExpand] = useState(false);
  const [turned, setTurned] = useState<{ answer?: SettleData | undefined; keys: string[] }>({ keys: [] });
  const all = stores.map(({ key }) => key);
  const ofAll = isAllExpand ? all : [];
  const expanded = turned.answer === answer ? turned.keys : ofAll;

  const turn = (keys: string[], isAll: boolean) => {
    setTurned({ answer, keys });
    setAllExpand(isAll);
  };
  return {
    isAllExpand,
    expanded,
    changeAll: () => turn(isAllExpand ? [] : all, !isAllExpand),
    change: (key: string) => {
      const keys = expanded.includes(key) ? expanded.filter((other) => other !== key) : [...expanded, key];
      turn(keys, keys.length === all.length);
    },
  };
};
