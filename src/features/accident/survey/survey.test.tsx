import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { followPages } from '#/core/page/openPages';
import { List } from '#/ui/page/List';
import { sampleWorkOrders } from '#preview/platform/accident/surveys';
import { ok, refused } from '#preview/platform/routing';
import { holdBack } from '#preview/testing/holdBack';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, timeOut, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { ReportDetailScreen } from './report/ReportDetailScreen';
import { concatLogContents, garageTags, policiesText } from './report/reportTexts';
import { WorkOrderViewItem } from './WorkOrderViewItem';
import { WorkOrderTabScreen } from './work-orders/WorkOrderTabScreen';

playTime();
followPages();

const heard = listenTo(DeviceEventName.TRANSFER_WORKMATE_SUCCESS);

const here = { latitude: 23.1291, longitude: 113.2644 };
const stand = (...places: unknown[]) => {
  for (const place of places) testHost.answer('ECLocation', 'requestMapLocation', place);
};
const openReport = async (id: string, ...places: unknown[]) => {
  stand(here, ...places);
  await renderScreen(ReportDetailScreen, 'ReportDetail', { id });
  await pass();
};
const openOrders = async (place: unknown) => {
  stand(place);
  await renderScreen(WorkOrderTabScreen, 'WorkOrderTab');
  await pass();
};
const sent = (part: string) => testPlatform.received(`POST /accident/surveyor/${part}`).map(({ body }) => body);

describe('the work orders', () => {
  test('are read again when another page has changed a case', async () => {
    await openOrders(here);
    expect(screen.getByText('推修被拒')).toBeTruthy();
    stand(here);
    await act(async () => emitDeviceEvent(DeviceEventName.SURVEY_FINISH));
    await pass();
    expect(testPlatform.received('surveyor_case_list').map(({ url }) => url)).toEqual(
      Array(2).fill(
        '/accident/surveyor_case_list?pageNum=1&pageSize=20&latitude=23.1291&longitude=113.2644&statusType=UNCOMPLETE',
      ),
    );
  });

  test('that are refused without a reason are shown as missing, and nothing else is said', async () => {
    testPlatform.intercept(() => ({ status: 200, body: refused(500, '') }));
    await openOrders(here);
    expect([toasts(), screen.queryAllByText('点击刷新').length]).toEqual([[], 1]);
  });

  test('that could not be read again stay, and ask for nothing by themselves', async () => {
    await openOrders(here);
    testPlatform.intercept(() => ({ status: 200, body: refused(500, '系统维护中') }));
    stand(here, here);
    await act(async () => emitDeviceEvent(DeviceEventName.SURVEY_FINISH));
    await pass();
    const asked = testPlatform.received('surveyor_case_list').length;
    await act(async () => screen.UNSAFE_getByType(List).props.onEndReached());
    await pass();
    expect([toasts(), testPlatform.received('surveyor_case_list').length]).toEqual([['系统维护中'], asked]);
    expect(screen.getByText('推修被拒')).toBeTruthy();
    await act(async () => emitDeviceEvent(DeviceEventName.SURVEY_FINISH));
    await pass();
    expect(toasts()).toEqual(['系统维护中', '系统维护中']);
    testPlatform.intercept(() => undefined);
    stand(here);
    await press('加载失败，点击重试');
    expect(testPlatform.received('surveyor_case_list')).toHaveLength(asked + 2);
    expect(screen.queryByText('加载失败，点击重试')).toBeNull();
  });

  test.each([
    ['refused', new Error('refused')],
    ['missing', null],
    ['without coordinates', { latitude: 0, longitude: 0 }],
  ])('can be asked for again after a position that was %s', async (_name, place) => {
    await openOrders(place);
    expect(toasts()).toEqual(['定位失败，请稍后重试']);
    expect(testPlatform.received('surveyor_case_list')).toEqual([]);
    stand(here);
    await press('点击刷新');
    expect(screen.getByText('推修被拒')).toBeTruthy();
  });
});

test.each([
  ['a refusal without a word', refused(700, '')],
  ['a success without data', ok()],
])('%s is no empty list', async (_name, body) => {
  testPlatform.intercept(() => ({ status: 200, body }));
  await openOrders(here);
  expect(screen.getByText('点击刷新')).toBeTruthy();
  // Nor does a missing position make one of it.
  stand(null);
  await press('点击刷新');
  expect(screen.getByText('点击刷新')).toBeTruthy();
});

describe('a report', () => {
  test('takes one check-in, and keeps what it shows', async () => {
    await openReport(sampleWorkOrders.new, here);
    const release = holdBack('surveyor/checkin');
    await press('到达现场');
    for (const name of ['到达现场', '远程处理', '转给同事']) {
      expect(screen.getByRole('button', { name, disabled: true })).toBeTruthy();
      await press(name);
    }
    release();
    await pass();
    expect(sent('checkin')).toEqual([{ id: sampleWorkOrders.new, checkType: 'onsite', ...here }]);
    expect(toasts()).toEqual(['操作成功']);
    expect(screen.getByText('查勘&推修')).toBeTruthy();
  });

  test('that can’t be read again leaves the word to the page above it', async () => {
    await openReport(sampleWorkOrders.new);
    testPlatform.intercept(() => noNetwork);
    for (const moduleName of ['SurveyAndPushRepair', 'ReportDetail']) {
      stand(here);
      await act(async () => testHost.emit('navigation_appear', { moduleName }));
      await act(async () => emitDeviceEvent(DeviceEventName.SURVEY_FINISH));
      await pass();
      expect(toasts()).toEqual(moduleName === 'ReportDetail' ? ['系统异常，请稍后再试'] : []);
    }
  });

  test('is checked into once, though the answer was lost', async () => {
    await openReport(sampleWorkOrders.new, here);
    testPlatform.loseAnswer('checkin');
    await press('到达现场');
    await pass();
    expect([toasts(), sent('checkin').length]).toEqual([['系统异常，请稍后再试'], 1]);
    expect(screen.getByText('查勘&推修')).toBeTruthy();
  });

  describe.each([
    [
      'check-in',
      async () => {
        stand(here);
        await press('到达现场');
      },
      0,
    ],
    [
      'hand-over',
      async () => {
        await press('转给同事');
        await pass(700);
        await press('跟进');
      },
      1,
    ],
  ])('whose %s got no answer', (_name, handle, pages) => {
    const isReading = (url: string) => /case_(detail|list)/.test(url);
    const posts = () => testPlatform.received('POST').length;
    const failed = '系统异常，请稍后再试';

    test.each([
      ['no network', noNetwork],
      ['a time-out', timeOut],
    ])('goes on with the next press after %s, once it can be read that nothing was done', async (_failure, failure) => {
      await openReport(sampleWorkOrders.new);
      testPlatform.intercept(() => failure);
      await handle();
      await pass(700);
      await handle();
      await pass(700);
      expect([toasts(), posts()]).toEqual([[failed, failed], 1]);
      testPlatform.intercept(() => undefined);
      await handle();
      await pass(700);
      expect([toasts().at(-1), posts(), told('pop').length]).toEqual(['操作成功', 2, pages]);
    });

    test('is told as a success by the next press when it was done', async () => {
      await openReport(sampleWorkOrders.new);
      testPlatform.intercept(({ url }) => (isReading(url) ? noNetwork : undefined));
      testPlatform.loseAnswer('POST');
      await handle();
      await pass(700);
      testPlatform.intercept(() => undefined);
      heard.length = 0;
      await handle();
      await pass(700);
      expect([toasts(), posts(), told('pop').length]).toEqual([[failed, '操作成功'], 1, pages]);
      expect(heard).toHaveLength(pages);
    });

    test('is not taken for done by a platform that is down, nor by an ended session', async () => {
      await openReport(sampleWorkOrders.new);
      testPlatform.intercept(() => noNetwork);
      await handle();
      await pass(700);
      for (const [code, message] of [
        [500, '系统维护中'],
        [655, '登录已失效'],
      ] as const) {
        testPlatform.intercept(({ url }) =>
          isReading(url) ? { status: 200, body: refused(code, message) } : undefined,
        );
        await handle();
        await pass(700);
      }
      expect([toasts(), posts(), told('pop').length]).toEqual([[failed, '系统维护中'], 1, 0]);
    });
  });

  test('that can not be read is still the surveyor’s, on whichever page of the work orders it stands', async () => {
    await openReport(sampleWorkOrders.new);
    const handOver = async () => {
      await press('转给同事');
      await pass(700);
      await press('跟进');
      await pass(700);
    };
    testPlatform.intercept(() => timeOut);
    await handOver();
    testPlatform.intercept(({ url }) => {
      if (url.includes('case_detail')) return { status: 200, body: refused(500, '系统维护中') };
      const id = url.includes('pageNum=1&') ? '1' : sampleWorkOrders.new;
      return { status: 200, body: ok({ total: 21, result: [{ id }] }) };
    });
    await handOver();
    expect([toasts().at(-1), told('pop')]).toEqual(['系统维护中', []]);
  });

  test.each([
    ['', undefined],
    [', also when it was the only one', { status: 200, body: ok(null) }],
  ])('that has gone to one colleague says so to whoever presses for another thing%s', async (_when, orders) => {
    await openReport(sampleWorkOrders.new);
    testPlatform.loseAnswer('POST');
    await press('转给同事');
    await pass(700);
    await press('跟进');
    await pass(700);
    testPlatform.intercept(({ url }) => (url.includes('case_list') ? orders : undefined));
    stand(here);
    await press('到达现场');
    await pass(700);
    expect([toasts().at(-1), sent('checkin'), told('pop').length]).toEqual(['工单已转给阿卜杜热合曼·买买提', [], 1]);
  });

  test('is not checked into by who has left while the phone was looking for its position', async () => {
    let locate: (position: unknown) => void = () => undefined;
    stand(
      here,
      new Promise((resolve) => {
        locate = resolve;
      }),
    );
    const page = await renderScreen(ReportDetailScreen, 'ReportDetail', { id: sampleWorkOrders.new });
    await pass();
    await press('到达现场');
    page.unmount();
    locate(here);
    await pass();
    expect([toasts(), sent('checkin')]).toEqual([[], []]);
  });

  test('is not checked into while it is handed over', async () => {
    await openReport(sampleWorkOrders.new);
    const release = holdBack('surveyor/transfer');
    await press('转给同事');
    await pass(700);
    await press('跟进');
    await press('到达现场');
    release();
    await pass();
    expect(sent('checkin')).toEqual([]);
  });

  test('that was left while it was checked into takes nothing more until it shows what came of it', async () => {
    stand(here, here, here);
    const open = async () => {
      const page = await renderScreen(ReportDetailScreen, 'ReportDetail', { id: sampleWorkOrders.new });
      await pass();
      return page;
    };
    const page = await open();
    const release = holdBack('surveyor/checkin');
    await press('到达现场');
    page.unmount();
    await open();
    await press('到达现场');
    expect(screen.getByRole('button', { name: '到达现场', disabled: true })).toBeTruthy();
    release();
    await pass();
    expect(sent('checkin')).toHaveLength(1);
    expect(screen.getByRole('button', { name: '查勘&推修', disabled: false })).toBeTruthy();
  });

  test('is not checked into without a position', async () => {
    await openReport(sampleWorkOrders.new, new Error('refused'));
    await press('到达现场');
    expect([toasts(), sent('checkin')]).toEqual([['定位失败'], []]);
  });

  test('goes to one colleague, once', async () => {
    await openReport(sampleWorkOrders.new);
    const release = holdBack('surveyor/transfer');
    await press('转给同事');
    await pass(700);
    await press('跟进');
    await pass(700);
    await press('转给同事');
    await pass(700);
    expect(screen.queryByText('跟进')).toBeNull();
    release();
    await pass();
    expect(sent('transfer')).toEqual([{ id: sampleWorkOrders.new, userId: 'S3' }]);
    expect([toasts(), heard.length, told('pop').length]).toEqual([['操作成功'], 1, 1]);
  });

  const seenOfColleagues = () =>
    ['跟进', '没有数据', '点击刷新'].filter((text) => screen.queryAllByText(text).length > 0);

  test.each([
    ['are refused', { status: 200, body: refused(500, '') }, ['点击刷新']],
    ['find no network', noNetwork, ['点击刷新']],
    ['are none', { status: 200, body: ok(null) }, ['没有数据']],
  ])('whose colleagues %s says so once that is known', async (_name, answer, seen) => {
    const release = holdBack('transfer/list');
    await openReport(sampleWorkOrders.new, here);
    await press('转给同事');
    await pass(700);
    expect(seenOfColleagues()).toEqual([]);
    release();
    await pass();
    expect(seenOfColleagues()).toEqual(['跟进']);

    screen.unmount();
    testPlatform.intercept(({ url }) => (url.includes('transfer/list') ? answer : undefined));
    await openReport(sampleWorkOrders.new, here);
    await press('转给同事');
    await pass(700);
    expect(seenOfColleagues()).toEqual(seen);
    if (!seen.includes('点击刷新')) return;
    testPlatform.intercept(() => undefined);
    await press('点击刷新');
    await pass(700);
    expect(seenOfColleagues()).toEqual(['跟进']);
  });

  test('that was read again offers to ask for its colleagues, whatever an older list comes to', async () => {
    const answers: ((answer: unknown) => void)[] = [];
    testPlatform.intercept(({ url }) =>
      url.includes('transfer/list') ? new Promise((resolve) => answers.push(resolve as never)) : undefined,
    );
    await openReport(sampleWorkOrders.new, here);
    await act(async () => emitDeviceEvent(DeviceEventName.SURVEY_FINISH));
    await pass();
    await press('转给同事');
    await pass(700);
    for (const answer of answers.reverse()) await act(async () => answer(noNetwork));
    expect(seenOfColleagues()).toEqual(['点击刷新']);
  });

  test('that was refused says why, and shows nothing of another', async () => {
    testPlatform.intercept(() => ({ status: 200, body: refused(500, '工单已转给他人') }));
    await openReport(sampleWorkOrders.new);
    expect(toasts()).toEqual(['工单已转给他人']);
    expect(screen.getByText('点击刷新')).toBeTruthy();
  });
});

test('the time that a case has waited runs on without drawing its card again', async () => {
  let drawings = 0;
  const item = {
    accidentCase: { createdDate: Date.now() - 3_600_000 },
    get caseId() {
      drawings += 1;
      return 'R1';
    },
  };
  render(<WorkOrderViewItem item={item} hideWaitTime={false} isDetail={false} />);
  expect(screen.getByText('01:00:00')).toBeTruthy();
  const drawn = drawings;
  await pass(5000);
  expect(screen.getByText('01:00:05')).toBeTruthy();
  expect(drawings).toBe(drawn);
});

test('the tags of a garage stand in their order, whatever order they came in', () => {
  const labels = [
    { labelType: 'EXTERNAL_GARAGE' },
    { labelType: 'GARAGE_RECOMMEND_TYPE', labelValue: 'OTHER' },
    { labelType: 'IS_FIRST_RECOMMEND', labelValue: '0' },
    { labelType: 'GARAGE_LEVEL', labelValue: 'A' },
  ];
  expect(garageTags(labels).map(({ text }) => text)).toEqual(['A级', '指定', '外修']);
});

test('lists of a report say "--" for what is missing', () => {
  const policies = [{ insuranceNumber: ' P1 ' }, {}, { insuranceNumber: 'P2', insuranceName: '商业险' }];
  expect([policiesText(policies), policiesText([{}])]).toEqual(['P1()\nP2(商业险)', '--']);
  expect(concatLogContents([{ createdDate: 0 }, {}])).toBe('【1970-01-01 08:00:00】由【--】转入\n【】由【--】转入');
});
