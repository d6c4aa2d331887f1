import { useEffect, useState } from 'react';
import { Logger } from '#/core/host/Logger';
import { reportBug } from '#/core/host/reportBug';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { useIsOpen } from '#/core/page/useIsOpen';
import { useOverlay } from '#/core/page/useOverlay';
import { latestOnly, overtaken } from './latestOnly';

type Options<Data, Shown> = {
  /** Shows the host's overlay while it loads, for a page that has no spinner of its own. */
  overlay?: boolean;
  /** What the page makes of an answer and of what it had on show, such as a choice; by default the data alone. */
  toShown?: (data: Data, current?: Shown) => Shown;
  /** Speaks for an answer that says no; by default its message does, or the page itself while it has nothing to show. */
  onRefusal?: (answer: ApiResponse) => void;
  /** Speaks for a request that failed; by default only the page does, by `isError`. */
  onFailure?: (failure: unknown) => void;
};

const asIs = <Data, Shown>(data: Data) => data as unknown as Shown;

/**
 * What a page loads as it opens, and again with `load`. The newest request counts; until it is answered, and when it
 * is refused or fails, what is on show stays. Nothing is said to a user who has left the page.
 */
export const useAnswer = <Data, Shown = Data>(
  /** Told what is on show, for a page that asks for what the last answer named. */
  request: (current?: Shown) => Promise<ApiResponse<Data>>,
  { overlay: showsOverlay = false, toShown = asIs, onRefusal, onFailure }: Options<Data, Shown> = {},
) => {
  const [shown, setShown] = useState<Shown>();
  const [activity, setActivity] = useState<'loading' | 'idle' | 'refused' | 'failed'>('loading');
  const [ask] = useState(() => latestOnly((by: typeof request, current?: Shown) => by(current)));
  const isOpen = useIsOpen();
  const overlay = useOverlay();

  const receive = (answer: ApiResponse<Data>) => {
    const { errorCode, data } = answer;
    // An empty list, false and 0 are answers; only nothing at all is none.
    if (errorCode === ErrorCode.SUCCESS && data != null) {
      setShown((current) => toShown(data, current));
      setActivity('idle');
      return true;
    }
    setActivity('refused');
    if (!isOpen()) return false;
    if (onRefusal) onRefusal(answer);
    else if (answer.message || shown !== undefined) handleHttpErrorV2(answer);
    return false;
  };

  /** Gives whether its answer is on show. */
  const load = async () => {
    setActivity('loading');
    if (showsOverlay) overlay.show();
    let isNew = false;
    try {
      const answer = await ask(request, shown);
      if (answer === overtaken) return false;
      isNew = receive(answer);
    } catch (failure) {
      Logger.warn('加载失败', failure);
      reportBug(failure);
      setActivity('failed');
      if (isOpen()) onFailure?.(failure);
    }
    overlay.hide();
    return isNew;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the page opens
  useEffect(() => {
    load();
  }, []);

  return {
    /** Absent until the first answer: with it a page tells its first load from a later one. */
    shown,
    activity,
    isLoading: activity === 'loading',
    isError: activity === 'refused' || activity === 'failed',
    load,
    change: (by: (current: Shown) => Shown) => setShown((current) => current && by(current)),
  };
};
