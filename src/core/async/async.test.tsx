/*
 * Checks that the request helpers keep a screen right when requests overlap, fail, answer late or
 * lose their answer. Most tests hold promises open and settle them in a chosen order, since the
 * order is what is being tested. Hooks are driven through act: an awaited act lets the answers and
 * the state that follows from them settle, while a plain one leaves the request pending. What the
 * user would see outside the page, the loading overlay and the toasts, is read from the records in
 * the testing seams.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { nobodyKnows } from '#/core/http/refusals';
import { toasts, told } from '#preview/testing/seams';
import { latestOnly, overtaken } from './latestOnly';
import { lineOfEach } from './lineOfEach';
import { sendOnce } from './sendOnce';
import { useAnswer } from './useAnswer';
import { usePagedList } from './usePagedList';
import { useSubmit } from './useSubmit';

/**
 * A promise that the test settles from outside. The executor runs at once, so resolve and reject
 * already hold the real functions when they are returned; the empty ones before that only satisfy
 * the types.
 */
const deferred = <Value,>() => {
  let resolve: (value: Value) => void = () => undefined;
  let reject: (reason: unknown) => void = () => undefined;
  const promise = new Promise<Value>((yes, no) => {
    resolve = yes;
    reject = no;
  });
  return { promise, resolve, reject };
};

/**
 * The overlay's history in order: [true, false] means shown once and then hidden. The expectations
 * count from an empty record at the start of a test.
 */
const overlays = () => told('loading').map(({ isShown }) => isShown);

describe('latestOnly', () => {
  test('drops the answer and the failure of what a newer request has overtaken', async () => {
    const answers = [deferred<string>(), deferred<string>(), deferred<string>()];
    const search = latestOnly((index: number) => answers[index]?.promise ?? Promise.reject());
    const results = [search(0), search(1), search(2)];
    // The newest answers first, then an older one succeeds and another fails, so both kinds of
    // latecomer are covered.
    answers[2]?.resolve('new');
    answers[0]?.resolve('old');
    answers[1]?.reject('failed');
    // Promise.all would reject if the overtaken failure came through, so this also shows that it
    // has become the marker.
    expect(await Promise.all(results)).toEqual([overtaken, overtaken, 'new']);
  });
});

describe('lineOfEach', () => {
  test('lets a step wait for those of its own subject alone, and go on after a failure', async () => {
    const slow = deferred<string>();
    const enter = lineOfEach<string>();
    const ended: string[] = [];
    // Only a success is written to ended; a failed step passes its rejection on through then,
    // which is awaited further down.
    const steps = (
      [
        ['A', () => slow.promise],
        ['A', async () => 'A2'],
        ['B', async () => 'B1'],
      ] as const
    ).map(([subject, step]) => enter(subject, step).then((result) => ended.push(result)));
    // The first A is still pending here. Were B in the same line, this wait would not end.
    await steps[2];
    expect(ended).toEqual(['B1']);
    slow.reject('failed');
    await expect(steps[0]).rejects.toBe('failed');
    // The second A runs although the one before it was rejected, so a failure doesn't block its
    // subject for good.
    await steps[1];
    expect(ended).toEqual(['B1', 'A2']);
  });
});

describe('useSubmit', () => {
  test('sends once, whatever is pressed, until it has failed', async () => {
    const sent = [deferred<void>(), deferred<void>()];
    let sends = 0;
    // Each call takes the next deferred, so the first request can fail while the second stays
    // open.
    const send = jest.fn(() => sent[sends++]?.promise ?? Promise.resolve());
    const onFailure = jest.fn();
    const { result } = renderHook(() => useSubmit(send, { onFailure }));
    // Both presses use the callback of one render, so the lock has to hold before any new state
    // has been rendered.
    act(() => {
      result.current.submit();
      result.current.submit();
    });
    expect(send).toHaveBeenCalledTimes(1);
    expect(result.current.isSubmitting).toBe(true);
    await act(async () => sent[0]?.reject('refused'));
    expect(onFailure.mock.calls).toEqual([['refused']]);
    expect(overlays()).toEqual([true, false]);
    // The failure has lifted the lock. void keeps act from waiting for this request, which is
    // never settled.
    act(() => void result.current.submit());
    expect(send).toHaveBeenCalledTimes(2);
  });

  test('a press that throws before it has asked anything fails like any other', async () => {
    const onFailure = jest.fn();
    const fault = new Error('no such field');
    // Not an async function: it throws straight away instead of returning a rejected promise, and
    // submit has to turn that into an ordinary failure.
    const throwing = (): Promise<void> => {
      throw fault;
    };
    const { result } = renderHook(() => useSubmit(throwing, { onFailure }));
    // The second press shows that the lock came off after the first throw; neither call of submit
    // may reject, or the loop would stop here.
    for (const _press of [1, 2]) await act(() => result.current.submit());
    expect(onFailure.mock.calls).toEqual([[fault], [fault]]);
    expect(overlays()).toEqual([true, false, true, false]);
  });

  test('stays locked after a success while the page is being left, unless the page stays', async () => {
    // The page that is being left ignores the second press, so one request goes out; the one that
    // stays open sends both.
    for (const [staysOpen, times] of [
      [false, 1],
      [true, 2],
    ] as const) {
      const send = jest.fn(async () => undefined);
      const { result } = renderHook(() => useSubmit(send, { staysOpen }));
      await act(() => result.current.submit());
      await act(() => result.current.submit());
      expect(send).toHaveBeenCalledTimes(times);
    }
  });

  test('keeps the overlay up until the last that needs it has ended', async () => {
    const answers = [deferred<void>(), deferred<void>()];
    // Two hooks stand for two pages that share one overlay.
    const pages = answers.map(({ promise }) => renderHook(() => useSubmit(() => promise, { staysOpen: true })));
    act(() => {
      for (const { result } of pages) result.current.submit();
    });
    await act(async () => answers[0]?.resolve());
    // Both have shown it, and the first to end doesn't hide it because the other is still waiting.
    expect(overlays()).toEqual([true, true]);
    await act(async () => answers[1]?.resolve());
    expect(overlays()).toEqual([true, true, false]);
  });

  test('hides the overlay when its page goes, and leaves alone what the next page shows', async () => {
    const sent = deferred<void>();
    const { result, unmount } = renderHook(() => useSubmit(() => sent.promise));
    act(() => void result.current.submit());
    unmount();
    expect(overlays()).toEqual([true, false]);
    // The answer comes after the page has gone. A second hide at this point could take down an
    // overlay that belongs to the next page.
    await act(async () => sent.resolve());
    expect(overlays()).toEqual([true, false]);
  });
});

describe('usePagedList', () => {
  type Row = { id: string };
  // hasMore is true throughout, so no call of loadMore is turned down because the list has ended.
  const pageOf = (...ids: string[]) => ({ rows: ids.map((id) => ({ id })), hasMore: true });

  test('the next page repeats the query on show, and rows that moved are shown once', async () => {
    // b is on both pages, as happens when rows shift between two requests; keyOf is what lets the
    // list recognise it.
    const load = jest.fn(async (_query: string, page: number) => (page === 1 ? pageOf('a', 'b') : pageOf('b', 'c')));
    const { result } = renderHook(() => usePagedList<Row, string>({ load, keyOf: ({ id }) => id }));
    await act(() => result.current.search('刹车'));
    await act(() => result.current.loadMore());
    expect(load.mock.calls).toEqual([
      ['刹车', 1],
      ['刹车', 2],
    ]);
    expect(result.current.rows?.map(({ id }) => id)).toEqual(['a', 'b', 'c']);
  });

  test('a slow answer for an earlier query never replaces a newer one, and a failure keeps the rows', async () => {
    const slow = deferred<{ rows: Row[]; hasMore: boolean }>();
    const load = async (query: string) => {
      if (query === 'broken') throw new Error();
      return query === 'slow' ? slow.promise : pageOf(query);
    };
    const { result } = renderHook(() => usePagedList<Row, string>({ load, keyOf: ({ id }) => id }));
    // void leaves the slow search pending while the next one overtakes it.
    act(() => void result.current.search('slow'));
    await act(() => result.current.search('new'));
    await act(async () => slow.resolve(pageOf('old')));
    expect(result.current.rows).toEqual([{ id: 'new' }]);
    // The failed search sets activity but doesn't empty the list, so the rows of the query before
    // it stay on show.
    await act(() => result.current.search('broken'));
    expect(result.current).toMatchObject({ activity: 'failed', rows: [{ id: 'new' }] });
  });

  test('the next page is asked for once, and leaves a row that was changed meanwhile as it is', async () => {
    const next = deferred<{ rows: Row[]; hasMore: boolean }>();
    const load = jest.fn(async (_query: string, page: number) => (page === 1 ? pageOf('a') : next.promise));
    const { result } = renderHook(() => usePagedList<Row, string>({ load, keyOf: ({ id }) => id }));
    await act(() => result.current.search('刹车'));
    // Two calls before a new render must share one request: with the search that makes the 2 calls
    // of load expected below.
    act(() => {
      result.current.loadMore();
      result.current.loadMore();
    });
    // The rows change while page 2 is on its way. Its answer has to be added to the rows as they
    // are when it arrives, not to those there when it was asked for; otherwise a would come back.
    act(() => result.current.changeRows(() => [{ id: 'changed' }]));
    await act(async () => next.resolve(pageOf('b')));
    expect(load).toHaveBeenCalledTimes(2);
    expect(result.current.rows).toEqual([{ id: 'changed' }, { id: 'b' }]);
  });

  test.each([
    ['while the list is loaded anew', ['search', 'loadMore']],
    ['before it', ['loadMore', 'search']],
  ] as const)('who reaches the end %s gets the next page too', async (_name, order) => {
    const again = deferred<{ rows: Row[]; hasMore: boolean }>();
    const load = jest.fn(async (_query: string, page: number) => pageOf(`${page}`));
    const { result } = renderHook(() => usePagedList<Row, string>({ load, keyOf: ({ id }) => id }));
    await act(() => result.current.search('刹车'));
    // From here on page 1 stays open until the test resolves it, while other pages answer at once.
    // Page 2 can therefore be asked for on either side of the reload.
    load.mockImplementation((_query, page) => (page === 1 ? again.promise : Promise.resolve(pageOf(`${page}`))));
    act(() => {
      // Both steps are called with the query so that one line serves either order; elsewhere
      // loadMore is called without it.
      for (const step of order) result.current[step]('刹车');
    });
    await act(async () => again.resolve(pageOf('1')));
    // Whichever came first, the reload neither loses page 2 nor puts it ahead of page 1.
    expect(result.current.rows).toEqual([{ id: '1' }, { id: '2' }]);
  });

  test('more rows of the former list don’t make up for a search that failed', async () => {
    const load = jest.fn(async (query: string, page: number) => pageOf(`${query} ${page}`));
    const { result } = renderHook(() => usePagedList<Row, string>({ load, keyOf: ({ id }) => id }));
    await act(() => result.current.search('all'));
    // Rejects the next call alone, which is the search for new. The loadMore after it still
    // belongs to all, whose rows are on show, and brings all 2.
    load.mockRejectedValueOnce(new Error());
    await act(() => result.current.search('new'));
    await act(() => result.current.loadMore());
    expect(result.current).toMatchObject({ rows: [{ id: 'all 1' }, { id: 'all 2' }], activity: 'failed' });
    // Retry repeats the search that failed, not the page that was loaded since, so the list
    // becomes that of new.
    await act(async () => result.current.retry?.());
    expect(result.current.rows).toEqual([{ id: 'new 1' }]);
  });
});

describe('useAnswer', () => {
  test('shows the newest answer, keeps it when a later one says no, and says why', async () => {
    const answers = [deferred<ApiResponse<number>>(), deferred<ApiResponse<number>>()];
    const seen: unknown[] = [];
    const { result } = renderHook(() =>
      useAnswer((current?: number) => {
        seen.push(current);
        // The call is recorded first, so the index is that of this very call: 0 for the load on
        // mount, 1 and 2 for the later ones. The third finds no deferred and is refused with a
        // message.
        return answers[seen.length - 1]?.promise ?? Promise.resolve({ errorCode: 1, message: '已删除' });
      }),
    );
    act(() => void result.current.load());
    await act(async () => answers[0]?.resolve({ errorCode: 0, data: 5 }));
    // The answer 5 belongs to the load on mount, which the second has overtaken, so nothing is
    // shown yet.
    expect(result.current).toMatchObject({ shown: undefined, isLoading: true });
    await act(async () => answers[1]?.resolve({ errorCode: 0, data: 0 }));
    // An answer of 0 counts as one, although it is falsy.
    expect(result.current).toMatchObject({ shown: 0, isLoading: false, isError: false });
    await act(() => result.current.load());
    expect(result.current).toMatchObject({ shown: 0, isError: true });
    // The third load was handed the 0 on show, and its refusal became a toast while that 0 stayed.
    expect([seen, toasts()]).toEqual([[undefined, undefined, 0], ['已删除']]);
  });

  test('says that nothing came only where the page goes on showing what it had', async () => {
    const answers: ApiResponse<number>[] = [{ errorCode: 1 }, { errorCode: 0, data: 5 }, { errorCode: 1 }];
    const { result } = renderHook(() => useAnswer(async () => answers.shift() ?? { errorCode: 0 }));
    // An empty act gives the request made on mount time to settle.
    await act(async () => undefined);
    expect([result.current.isError, toasts()]).toEqual([true, []]);
    await act(() => result.current.load());
    await act(() => result.current.load());
    // This refusal has no message, so a general text is used. The first one raised no toast, as
    // there was nothing on show and isError alone tells the page.
    expect([result.current.shown, toasts()]).toEqual([5, ['请求失败']]);
  });
});

describe('sendOnce', () => {
  // A time-out without a response: the request may or may not have arrived. The rejections with a
  // status 400 are definite refusals.
  const timeOut = { code: 'ECONNABORTED' };

  test('after a lost answer it looks before it sends, and sends nothing while it can not look', async () => {
    const send = jest.fn().mockRejectedValue(timeOut);
    const findDone = jest
      .fn()
      .mockRejectedValueOnce(timeOut)
      .mockResolvedValueOnce(undefined)
      .mockResolvedValue('done');
    const submit = sendOnce<string[], string>({ send, findDone });
    const tries = [];
    // Each press passes a new array, so requests have to be compared by content, not by identity.
    for (let press = 0; press < 4; press += 1) tries.push(await submit(['A']).catch(() => 'failed'));
    // Press 1 loses its answer. Press 2 can't look and sends nothing. Press 3 finds nothing and
    // sends again, losing that answer as well. Press 4 finds it done. That makes two sends.
    expect(tries).toEqual(['failed', 'failed', 'failed', 'done']);
    expect(send).toHaveBeenCalledTimes(2);
  });

  test('a refused request is sent again, and a changed one learns what came of the last', async () => {
    const send = jest
      .fn()
      .mockRejectedValueOnce({ response: { status: 400 } })
      .mockRejectedValueOnce(timeOut);
    const findDone = jest.fn().mockResolvedValue('first');
    const submit = sendOnce<string, string>({ send, findDone });
    // The first A was plainly refused and is sent again without a look. The second loses its
    // answer, so before B goes out the fate of A is looked up and handed to send.
    for (const request of ['A', 'A', 'B']) await submit(request).catch(() => undefined);
    expect(send.mock.calls).toEqual([
      ['A', undefined],
      ['A', undefined],
      ['B', { request: 'A', answer: 'first' }],
    ]);
  });

  test.each([
    ['fails', () => Promise.reject({ response: { status: 400 } })],
    ['is refused', async () => ({ errorCode: 9 })],
  ])('what has arrived is not forgotten when the next request %s', async (_name, next) => {
    const send = jest
      .fn()
      .mockRejectedValueOnce(timeOut)
      .mockImplementationOnce(next)
      .mockResolvedValue({ errorCode: 0 });
    const submit = sendOnce<string, { errorCode: number }>({ send, findDone: async () => ({ errorCode: 0 }) });
    for (const request of ['A', 'B', 'B', 'B']) await submit(request).catch(() => undefined);
    const earlier = { request: 'A', answer: { errorCode: 0 } };
    // A is found when B is first sent. That B doesn't succeed, so the next try is given the same
    // answer; after a success it is used up and the last B goes without.
    expect(send.mock.calls.map(([, given]) => given)).toEqual([undefined, earlier, earlier, undefined]);
  });

  test('what came of a request can be learnt without sending it, and passes for no other', async () => {
    const send = jest.fn().mockRejectedValueOnce(timeOut).mockResolvedValue('second');
    const submit = sendOnce<string, string>({ send, findDone: async (lost) => `${lost} is there` });
    await submit('A').catch(() => undefined);
    // The entries are awaited from left to right: asking for B gives nothing and leaves A to be
    // learnt, and once A is learnt the doubt is over.
    expect([await submit.learn('B'), await submit.learn('A'), submit.isUnsure()]).toEqual([
      undefined,
      'A is there',
      false,
    ]);
    // What was learnt has settled the first A, so pressing A again is a new request and is sent.
    expect([await submit('A'), send.mock.calls.length]).toEqual(['second', 2]);
  });

  describe('that is told by what was there before', () => {
    const offline = { message: 'NETWORK_UNAVAILABLE' };
    /** The list of the platform, and presses that add to it; what an answer to one of them is lost by stands in `failures`. */
    const play = (failures: unknown[], unseen = 0) => {
      // An older A is there from the start, so finding an A proves nothing unless it is known how
      // many rows there were before.
      const there = ['A'];
      const look = jest.fn(async () => there.length);
      for (let time = 0; time < unseen; time += 1) look.mockRejectedValueOnce({ refusal: '' });
      const submit = sendOnce<string, number, number>({
        lookBefore: look,
        send: async (request) => {
          const failure = failures.shift();
          // Whatever isn't offline has arrived, even if its answer is then lost by the throw
          // below.
          if (failure !== offline) there.push(request);
          if (failure) throw failure;
          return there.length;
        },
        // Searches from the former length on, so older rows don't count, and returns the place
        // from 1. With three A and a length of 2 before, it gives 3; a miss is -1 + 1 = 0 and
        // becomes undefined.
        findDone: async (request, before = 0) => there.indexOf(request, before) + 1 || undefined,
        hasSucceeded: () => true,
      });
      // Failures come back as values, so that one list can hold the outcomes of several presses.
      const press = (request: string) => submit(request).catch((failure) => failure);
      return { there, press, submit, look };
    };

    test('each attempt has a picture of its own, which all of its tries keep', async () => {
      const { there, press, look } = play([undefined, timeOut, offline, offline]);
      // The second one arrives and is found; the third one never leaves the phone, and is not taken for an older one.
      expect([await press('A'), await press('A'), await press('A')]).toEqual([2, timeOut, 3]);
      // All three tries belong to one attempt, so the look is taken once, at 3 rows. With the two
      // attempts above that makes three looks.
      expect([await press('A'), await press('A'), await press('A')]).toEqual([offline, offline, 4]);
      expect([there.length, look.mock.calls.length]).toEqual([4, 3]);
    });

    test('without a picture it is sent, and after a lost answer nobody can know: then the next press sends', async () => {
      const { there, press, submit } = play([timeOut], 1);
      expect([await press('A'), submit.isUnsure()]).toEqual([timeOut, true]);
      // Without a count from before, the older A could pass for the new one, so the press reports
      // that nobody knows and sends nothing. That also ends the doubt.
      expect([await press('A'), submit.isUnsure()]).toEqual([nobodyKnows, false]);
      // The length is read before the press is awaited: 2 rows before it, 3 after.
      expect([there.length, await press('A')]).toEqual([2, 3]);
    });

    test('a picture that could not be taken before the first try is taken before the next', async () => {
      const { there, press } = play([offline, timeOut], 1);
      // The first try never arrives, so a look at 1 row before the second is still a true picture;
      // the third press finds B at place 2 without sending.
      expect([await press('B'), await press('B'), await press('B')]).toEqual([offline, timeOut, 2]);
      expect(there).toEqual(['A', 'B']);
    });

    test('a picture that is slow keeps nobody waiting', async () => {
      const { there, press, look } = play([]);
      look.mockReturnValue(new Promise(() => undefined));
      // Set before the press, so that the wait inside submit runs on fake time. One second of it
      // must be enough for the request to go out although the look never answers.
      jest.useFakeTimers();
      const answer = press('B');
      await jest.advanceTimersByTimeAsync(1000);
      jest.useRealTimers();
      expect([there, await answer]).toEqual([['A', 'B'], 2]);
    });

    test('a request that has changed has a picture of its own', async () => {
      const there = ['B'];
      const count = async (request: string) => there.filter((one) => one === request).length;
      const send = jest.fn().mockRejectedValueOnce(timeOut).mockRejectedValueOnce(timeOut).mockResolvedValue('sent');
      const submit = sendOnce<string, string, number>({
        send,
        lookBefore: count,
        findDone: async (request, before = 0) => ((await count(request)) > before ? 'found' : undefined),
      });
      const answers = [];
      // The look for A counts 0 and the one for B counts 1. Were the 0 kept for B, the B that was
      // already there would be greater than it and pass for the lost request.
      for (const request of ['A', 'B', 'B']) answers.push(await submit(request).catch((failure) => failure));
      // There was a B before, and no other has arrived.
      expect(answers).toEqual([timeOut, timeOut, 'sent']);
    });

    test('what found no network before or after has not been sent', async () => {
      const look = jest.fn().mockRejectedValueOnce(offline).mockResolvedValue(0);
      const send = jest.fn().mockRejectedValueOnce(offline).mockResolvedValue('new');
      const findDone = jest.fn();
      const submit = sendOnce<string, string, number>({ lookBefore: look, send, findDone });
      expect(await submit('A').catch((failure) => failure)).toBe(offline);
      // Nothing is in doubt, so the next press sends at once and findDone is never asked.
      expect([submit.isUnsure(), await submit('A'), findDone.mock.calls]).toEqual([false, 'new', []]);
    });
  });
});
