import { act, fireEvent, screen } from '@testing-library/react-native';
import { AddPartsNumScreen } from '#/features/identification/add-part-numbers/AddPartsNumScreen';
import { EpcEntryScreen } from '#/features/identification/vin-lookup/EpcEntryScreen';
import { specialPartNumbers } from '#preview/platform/identification/sampleParts';
import { ok } from '#preview/platform/routing';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, testStorage, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';

playTime();

const handedOver = () => told('navigate').map(({ name, params }) => ({ name, params }));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('零件号'), text);

const openBrand = async (brand: string) => {
  await press('零件号');
  await press(brand);
};

test('part numbers of a brand go on to be confirmed, and are offered again', async () => {
  await renderScreen(EpcEntryScreen, 'InquiryTab');
  await pass();
  await openBrand('丰田');
  type(`04465-02200, ${specialPartNumbers.unknown}`);
  await press('确定');
  const params = {
    isSearchByOeCode: true,
    carBrandId: 'TOYOTA',
    carBrandName: '丰田',
    parts: [
      {
        userNeedName: '0446502200',
        partsName: '前刹车片',
        oeCode: '04465-02200',
        categoryId: 'S04465',
        priceOf4s: 486,
      },
      { userNeedName: specialPartNumbers.unknown },
    ],
  };
  expect(handedOver()).toEqual([{ name: 'ConfirmParts', params }]);

  await pass(1000);
  await act(async () => testHost.emit('navigation_appear', { moduleName: 'InquiryTab' }));
  await pass();
  await press('丰田');
  await press(`0446502200，${specialPartNumbers.unknown}`);
  expect(handedOver()).toEqual([
    { name: 'ConfirmParts', params },
    { name: 'ConfirmParts', params },
  ]);
  expect(testPlatform.received('oe_search')).toHaveLength(1);
});

test('brands that could not be loaded are asked for again where they are needed', async () => {
  testPlatform.intercept(() => noNetwork);
  await renderScreen(EpcEntryScreen, 'InquiryTab');
  await pass();
  await press('零件号');
  testPlatform.intercept(() => undefined);
  await press('点击刷新');
  await press('大众');
  expect(screen.getByText('更换品牌')).toBeTruthy();
});

test('brands are asked for once, and a catalogue without any says so', async () => {
  testPlatform.intercept(({ url }) =>
    url.includes('brand_info') ? { status: 200, body: ok({ brandList: [] }) } : undefined,
  );
  await renderScreen(EpcEntryScreen, 'InquiryTab');
  fireEvent.press(screen.getByText('零件号'));
  await pass(1000);
  expect(screen.getByText('暂无数据')).toBeTruthy();
  expect(testPlatform.received('brand_info')).toHaveLength(1);
});

test('parts for an inquiry carry its id; none, too many or a failed search hand nothing over', async () => {
  const brandInfo = { brandId: 'VW', brandName: '大众', brandLogoUrl: '' };
  await renderScreen(AddPartsNumScreen, 'AddPartNumQuery', { inquiryId: 'XJ1003', brandInfo });
  await press('确定');
  type('1,2,3,4,5,6');
  await pass(1000);
  await press('确定');
  expect(testPlatform.received('oe_search')).toEqual([]);

  type('1,2,3,4,5');
  testPlatform.intercept(() => noNetwork);
  await pass(1000);
  await press('确定');
  expect(toasts()).toEqual(['请输入零件号', '最多支持5个零件号', '网络不可用，请检查网络设置']);
  expect(handedOver()).toEqual([]);

  testPlatform.intercept(() => undefined);
  await pass(1000);
  await press('确定');
  expect(handedOver()).toEqual([
    { name: 'ConfirmParts', params: expect.objectContaining({ inquiryId: 'XJ1003', carBrandId: 'VW' }) },
  ]);
});

test('remembered searches that can’t be read give way to a new one', async () => {
  const key = '13800138000_test_parts_search_record';
  testStorage.setItem(key, '{"broken');
  await renderScreen(AddPartsNumScreen, 'AddPartNumQuery', { inquiryId: 'XJ1003', brandInfo: { brandId: 'TOYOTA' } });
  type('04465-02200');
  await press('确定');
  expect(handedOver()).toHaveLength(1);
  expect(JSON.parse(testStorage.getItem(key) ?? '')).toHaveProperty('TOYOTA');
});
