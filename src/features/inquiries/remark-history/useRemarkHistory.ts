import { useState } from 'react';
import type { SupplementRecord } from '#/features/inquiries/supplementRecords';

const nothing: SupplementRecord[] = [];

/** The history that a page's sheet shows, and the way to open it for a part. */
export const useRemarkHistory = () => {
  const [shown, setShown] = useState({ visible: false, supplementResourceList: nothing, needsName: '' });
  return {
    sheet: { ...shown, onHide: () => setShown((current) => ({ ...current, visible: false })) },
    onShowRemarkRecordModal: (supplementResourceList: SupplementRecord[], needsName: string) =>
      setShown({ visible: true, supplementResourceList, needsName }),
  };
};
