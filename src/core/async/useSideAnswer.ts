import { useEffect, useEffectEvent, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';

const onlyNewest = <Data>(_known: Data | undefined, data: Data) => data;

/**
 * What is asked beside a page's own answer, and may fail without harm: a label, a hint, an offer. It is asked for each new
 * subject, and what comes for an older one is dropped. Until the newest is answered the last one stands, with its subject.
 */
export const useSideAnswer = <Subject, Data>(
  /** Absent while there is nothing to ask for. */
  subject: Subject | undefined,
  request: (subject: Subject) => Promise<ApiResponse<Data>>,
  /** For answers that say only what is new. */
  addTo: (known: Data | undefined, data: Data) => Data = onlyNewest,
) => {
  const [told, setTold] = useState<{ subject: Subject; data: Data }>();
  const ask = useEffectEvent(request);
  const keep = useEffectEvent((asked: Subject, data: Data) =>
    setTold((known) => ({ subject: asked, data: addTo(known?.data, data) })),
  );
  useEffect(() => {
    if (subject === undefined) return undefined;
    let isNewest = true;
    ask(subject).then(({ errorCode, data }) => {
      if (isNewest && errorCode === ErrorCode.SUCCESS && data != null) keep(subject, data);
    }, reportBug);
    return () => {
      isNewest = false;
    };
  }, [subject]);
  return told;
};
