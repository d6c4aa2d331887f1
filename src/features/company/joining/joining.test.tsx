import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ZuEventName } from '#/core/events/ZuEventName';
import type { NearbyAddress } from '#/services/addressService';
import { newcomer, sampleUser } from '#preview/host/sampleUser';
import { refusingCompany } from '#preview/platform/company/company';
import { ok, refused } from '#preview/platform/routing';
import { holdBack } from '#preview/testing/holdBack';
import { listenTo } from '#preview/testing/listenTo';
import { renderScreen } from '#preview/testing/renderScreen';
import { testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { PerfectInfoCompanyStatusScreen } from './application/PerfectInfoCompanyStatusScreen';
import { PerfectInfoCompanyListScreen } from './garage-search/PerfectInfoCompanyListScreen';
import { shieldName } from './garage-search/shieldName';
import { JoinCompany } from './invitation/JoinCompany';
import { toCompanyInfo } from './new-garage/newGarage';
import { PerfectInfoScreen } from './new-garage/PerfectInfoScreen';

playTime();

const heard = listenTo(DeviceEventName.ENTERJUMPPAGE, DeviceEventName.HOME_REFRESH);

beforeEach(async () => {
  testHost.change({ user: newcomer, pages: [] });
  await testHost.refreshUser();
});
afterAll(() => testHost.change({ user: sampleUser }));

const opened = () => told('navigate').map(({ name, params }) => [name, params]);
const answer = (part: string, body: unknown) =>
  testPlatform.intercept(({ method, url }) => (`${method} ${url}`.includes(part) ? { status: 200, body } : undefined));

/** An application of which no page knows. */
const applyDirectly = (companyId: string) => {
  const body = { companyId, companyName: '诚信' };
  return testPlatform.adapter({ method: 'post', url: '/users/companies/join', data: JSON.stringify(body) } as never);
};

const place = {
  provinceGeoName: '广东省',
  cityGeoName: '东莞市',
  countyGeoName: '',
  avenueGeoName: '虎门镇',
  address: '连升路 12号',
  name: '顺达汽修',
  longitude: 113.67,
  latitude: 22.81,
} as NearbyAddress;

describe('a new garage', () => {
  const describeGarage = async () => {
    await renderScreen(PerfectInfoScreen, 'PerfectInfo');
    act(() => {
      emitDeviceEvent(DeviceEventName.ENTERJUMPPAGE, { title: ' 虎门 顺达 ' });
      emitDeviceEvent(ZuEventName.UPDATE_ADDRESS_DATA, { address: place });
    });
  };
  const found = async () => {
    await press('新维修厂入驻');
    await pass(300);
  };
  const saves = () => testPlatform.received('save_company_info');

  test('is saved without blanks, and its street stands for a county that there is none of', () => {
    const garage = { companyName: ' 虎门 顺达 ', place, houseNumber: '5栋 5号' };
    expect(toCompanyInfo(garage, { provinceGeoId: '44', cityGeoId: '4419' })).toEqual({
      companyName: '虎门顺达',
      address: '虎门镇连升路12号顺达汽修5栋5号',
      customerManager: '',
      customerManagerId: '',
      isCustomerManagerValidated: false,
      provinceId: '44',
      provinceName: '广东省',
      cityId: '4419',
      cityName: '东莞市',
      countyId: '',
      countyName: '虎门镇',
      villageGeoId: '',
      villageGeoName: '',
      longitude: '113.67',
      latitude: '22.81',
      houseNumber: '5栋 5号',
    });
  });

  test('is saved once, however often it is pressed while its place is looked up, and its founder sees its tabs', async () => {
    await describeGarage();
    const release = holdBack('platform_address');
    await found();
    await pass(700);
    await found();
    release();
    await pass(1000);
    expect(saves()).toHaveLength(1);
    expect(opened().at(-1)).toEqual(['mainPage/Tabs2', { tabIndex: 0 }]);
    expect([toasts(), heard.at(-1)?.[0]]).toEqual([['完善信息成功'], 'HOME_REFRESH']);
    expect(testHost.getState().user).toMatchObject({ joinParty: true, companyName: '虎门顺达' });
  });

  test('whose answer was lost is not founded again: the next try finds its founder in it', async () => {
    await describeGarage();
    testPlatform.loseAnswer('save_company_info');
    await found();
    expect(toasts()).toEqual(['完善信息失败，请重试']);
    await pass(1000);
    await found();
    await pass(1000);
    expect(testHost.getState().user).toMatchObject({ joinParty: true, position: 'MANAGER' });
    expect(opened().at(-1)?.[0]).toBe('mainPage/Tabs2');
  });

  test.each([
    ['is refused without a reason', refused(700, ''), ['维修厂入驻失败']],
    ['is refused', refused(700, '位置不在服务区'), ['位置不在服务区']],
    ['brings nothing', ok(), ['维修厂入驻失败']],
    ['finds that the session has ended', refused(655, '请重新登录'), []],
  ])('is not saved when the look-up of its place %s', async (_name, body, said) => {
    await describeGarage();
    answer('platform_address', body);
    await found();
    expect([toasts(), saves()]).toEqual([said, []]);
  });

  test.each([
    ['is refused', refused(700, '名称不合规'), ['完善信息失败，请重试']],
    ['finds that the session has ended', refused(655, '请重新登录'), []],
  ])('can be saved again when that %s', async (_name, body, said) => {
    await describeGarage();
    answer('save_company_info', body);
    await found();
    expect(toasts()).toEqual(said);
    testPlatform.intercept(() => undefined);
    await pass(700);
    await found();
    await pass(1000);
    expect(opened().at(-1)?.[0]).toBe('mainPage/Tabs2');
  });

  test('needs a name: one that is taken back leaves nothing to press', async () => {
    await describeGarage();
    act(() => emitDeviceEvent(DeviceEventName.ENTERJUMPPAGE, {}));
    await found();
    expect(testPlatform.received('platform_address')).toEqual([]);
  });
});

test.each([
  ['何志远', false, '何*远'],
  ['黄伟', false, '黄*'],
  ['欧阳建军', false, '欧阳*军'],
  ['梁', false, '梁*'],
  ['13802012345', true, '138****2345'],
  ['020-86661234', true, '020-86661234'],
])('%s is shown as %s', (name, isPhone, shown) => {
  expect(shieldName(name, isPhone)).toBe(shown);
});

describe('the search for a garage', () => {
  const search = async (name: string) => {
    await renderScreen(PerfectInfoCompanyListScreen, 'PerfectInfoCompanyList');
    await pass(600);
    fireEvent.changeText(screen.getByPlaceholderText('请输入维修厂名称'), name);
    await pass(600);
  };
  const applyTo = async (letter: string) => {
    fireEvent.press(screen.getAllByText('申请加入')[0] as never);
    await pass(700);
    fireEvent.changeText(screen.getByLabelText('缺少的字'), letter);
    await press('确定');
    await pass(1000);
  };
  const applications = () => testPlatform.received('companies/join');

  test('hands the typed name over for a new garage, also when nothing could be found out about it', async () => {
    testPlatform.intercept(({ url }) =>
      url.includes('query_companies') ? { status: 200, body: refused(999, '查询次数过多') } : undefined,
    );
    await search('骏达');
    expect(toasts()).toEqual(['查询次数过多']);
    await press('入驻');
    expect([heard, told('pop').length]).toEqual([[['ENTERJUMPPAGE', { title: '骏达' }]], 1]);
  });

  test('leads to an application for who knows the legal person, once', async () => {
    await search('骏达');
    await applyTo('大');
    expect([toasts(), applications()]).toEqual([['输入姓名不正确，请核对'], []]);
    const release = holdBack('companies/join');
    await applyTo('zhi');
    expect(applications()).toEqual([]);
    fireEvent.changeText(screen.getByLabelText('缺少的字'), '志向');
    await press('确定');
    await pass(700);
    await applyTo('志');
    release();
    await pass(1000);
    expect(applications().map(({ body }) => body)).toEqual([
      {
        isAppUser: true,
        userLoginName: newcomer.userLoginName,
        companyId: '2101',
        companyName: '广州市天河区骏达汽车维修有限公司',
        legalPerson: '何志远',
        displayName: '骏达汽车维修',
      },
    ]);
    expect(opened()).toEqual([['PerfectInfoCompanyStatus', { displayName: '骏达汽车维修' }]]);
  });

  test('finds an application again whose answer was lost', async () => {
    await search('骏达');
    testPlatform.loseAnswer('companies/join');
    await applyTo('志');
    expect(opened()).toEqual([]);
    await applyTo('志');
    expect([applications().length, opened().length]).toEqual([1, 1]);
  });

  test('shows an application that waits already instead of sending another', async () => {
    testHost.modules.ECAsyncStorage?.setItem(`displayName-${newcomer.userLoginId}`, '诚信');
    await applyDirectly('2103');
    await search('骏达');
    await applyTo('志');
    expect([applications().length, opened()]).toEqual([1, [['PerfectInfoCompanyStatus', {}]]]);
  });

  test('sends nothing in nobody’s name', async () => {
    await search('骏达');
    testHost.change({ user: {} });
    await applyTo('志');
    expect([toasts(), applications()]).toEqual([['系统繁忙，请稍后再试'], []]);
  });
});

describe('an application', () => {
  const open = () => renderScreen(PerfectInfoCompanyStatusScreen, 'PerfectInfoCompanyStatus');
  const refresh = async () => {
    await press('刷新');
    await pass(700);
  };

  test('is followed until the garage has agreed', async () => {
    await applyDirectly('2101');
    await open();
    await refresh();
    await refresh();
    expect(opened()).toEqual([]);
    await refresh();
    await pass(2000);
    expect(opened()).toEqual([['mainPage/Tabs2', { tabIndex: 0 }]]);
  });

  test('that was turned down leads back to the form, wherever that is', async () => {
    await applyDirectly(refusingCompany);
    await open();
    for (let count = 0; count < 3; count += 1) await refresh();
    expect(screen.queryByText('操作成功')).toBeNull();
    await press('知道了');
    await pass(1000);
    expect([told('pop'), opened(), heard]).toEqual([[], [['PerfectInfo', {}]], [['ENTERJUMPPAGE', {}]]]);
  });

  test('whose withdrawal was not answered is withdrawn all the same', async () => {
    await applyDirectly('2101');
    await open();
    for (const lost of [true, false]) {
      if (lost) testPlatform.loseAnswer('users/cancel');
      await press('撤销申请');
      await pass(500);
      await press('确定');
      await pass(1000);
    }
    expect(toasts()).toEqual(['撤销申请失败', '撤销申请成功']);
    expect([opened().length, testHost.getState().user.entryApplied]).toEqual([1, false]);
  });

  test('whose withdrawal was refused can still be turned down', async () => {
    await applyDirectly(refusingCompany);
    await open();
    testPlatform.intercept(({ url }) => (url.includes('users/cancel') ? { status: 403, body: {} } : undefined));
    await press('撤销申请');
    await pass(500);
    await press('确定');
    await pass(1000);
    for (let count = 0; count < 3; count += 1) await refresh();
    expect([toasts(), screen.queryAllByText('知道了').length]).toEqual([['撤销申请失败'], 1]);
  });

  test('by code names no garage of an earlier one, and counts once', async () => {
    testHost.modules.ECAsyncStorage?.setItem(`displayName-${newcomer.userLoginId}`, '另一家');
    const page = await renderScreen(JoinCompany, 'JoinCompany');
    fireEvent.changeText(screen.getByLabelText('邀请码'), 'SD8F2K');
    testPlatform.loseAnswer('person/join');
    await press('提交');
    await pass(700);
    expect(toasts()).toEqual(['申请加入公司失败']);
    await press('提交');
    await pass(1000);
    expect([testPlatform.received('person/join').length, opened().at(-1)?.[0]]).toEqual([
      1,
      'PerfectInfoCompanyStatus',
    ]);
    page.unmount();
    await open();
    await pass();
    expect(screen.getByText('您已申请加入公司，')).toBeTruthy();
  });

  test.each([
    [
      'withdrawn',
      'users/cancel',
      async () => {
        await applyDirectly('2101');
        await open();
        await press('撤销申请');
        await pass(500);
        await press('确定');
      },
    ],
    [
      'made by code',
      'person/join',
      async () => {
        await renderScreen(JoinCompany, 'JoinCompany');
        fireEvent.changeText(screen.getByLabelText('邀请码'), 'SD8F2K');
        await press('提交');
      },
    ],
  ])('that can’t be %s after the end of a session leaves the word to the host', async (_name, path, send) => {
    answer(path, refused(655, '请重新登录'));
    await send();
    await pass(1000);
    expect([testPlatform.received(path).length, toasts()]).toEqual([1, []]);
  });
});
