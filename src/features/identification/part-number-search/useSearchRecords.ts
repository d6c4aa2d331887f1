import { useEffect, useState } from 'react';
import { Logger } from '#/core/host/Logger';
import { type PartsSearchRecords, readSearchRecords } from './searchRecords';

/** The remembered searches as last read; what can't be read leaves them as they were. */
export const useSearchRecords = () => {
  const [partsSearchRecords, setRecords] = useState<PartsSearchRecords>({});
  const read = () => readSearchRecords().then(setRecords, (reason) => Logger.warn('读取最近使用记录失败', reason));
  // biome-ignore lint/correctness/useExhaustiveDependencies: read once as the page opens
  useEffect(() => {
    read();
  }, []);
  return { partsSearchRecords, readAgain: read };
};
