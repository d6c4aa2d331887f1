import { useEffect, useState } from 'react';
import { Logger } from '#/core/host/Logger';
import { type RecentVinRecord, readRecentVins } from './recentVins';

/** The recent VINs as last read; absent until they have been read once. */
export const useRecentVins = () => {
  const [historyData, setHistoryData] = useState<RecentVinRecord[]>();
  const read = () =>
    readRecentVins().then(setHistoryData, (reason) => {
      Logger.warn('读取最近VIN失败', reason);
      setHistoryData((shown) => shown ?? []);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: read once as the tab opens
  useEffect(() => {
    read();
  }, []);
  return { historyData, readAgain: read };
};
