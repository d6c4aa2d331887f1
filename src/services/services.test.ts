/*
 * Checks what several services send to the platform and what they leave in storage, with the host
 * and in navigation. A test calls a service and then reads what the test doubles recorded;
 * `intercept` puts another answer in the platform's place. Several checks take the first recorded
 * request as the one under test, so no other request may go out before it.
 */
import { getLocalAddress } from '#/uncalled/services/deliveryLocation';
import { urlSwitch } from '#/uncalled/services/platformService';
import { noNetwork, testPlatform, testStorage, told } from '#preview/testing/seams';
import { deleteAddressListById } from './addressService';
import { searchCustomerManagersByKeyword } from './companyService';
import { getDefaultAddress, saveLocation } from './deliveryLocation';
import { handleNavigateQualification } from './handleNavigateQualification';
import { getApolloCommonConfig, getPrivacyPolicy } from './publicService';
import { updateCellPhone } from './userService';

/**
 * `&` and `#` would end a query value, `/` would split a path and `+` can be read as a space, so a
 * service that pastes its argument in unescaped fails the comparison.
 */
const awkward = '刹车 & 油/#1+2?';

test.each<[string, () => Promise<unknown>, string]>([
  ['the type of a policy', () => getPrivacyPolicy(awkward), '/public/presale/policy?type='],
  ['a search text', () => searchCustomerManagersByKeyword(awkward), '/users/customer_managers?keyword='],
  ['a parameter of the switch', () => urlSwitch({ url: awkward }), '/public/url_switch?url='],
  ['an id in a path', () => deleteAddressListById(awkward), '/address/'],
])('%s reaches the platform as one value', async (_name, request, path) => {
  await request();
  expect(testPlatform.received()[0]?.url).toBe(path + encodeURIComponent(awkward));
});

test('a configuration is asked for with its key, or as a whole', async () => {
  await getApolloCommonConfig('zizavPointInfo');
  await getApolloCommonConfig();
  expect(testPlatform.received().map(({ url }) => url)).toEqual([
    '/public/app/document_config?key=zizavPointInfo',
    '/public/app/document_config',
  ]);
});

test('a new phone number asks for its encryption', async () => {
  await updateCellPhone('13700137000', '123456');
  // The header's value is written out here instead of imported, so a change of the constant shows
  // up as a failure. `toMatchObject` lets other headers pass.
  expect(testPlatform.received()[0]).toMatchObject({
    headers: { 'local-encrypt': '1' },
    body: { cellphone: '13700137000', verifyCode: '123456' },
  });
});

describe('where goods are delivered', () => {
  test('is kept for the user and told to the host, when it can be read', async () => {
    await saveLocation('{"address":"大源北路"}');
    // This text is not JSON: it is stored as it comes, but no address can be read from it, so the
    // host hears of the first save alone.
    await saveLocation('broken');
    expect(await getLocalAddress()).toBe('broken');
    expect(testStorage.getItem('13800138000_test_QV_CACHE_GOODS_FILTER_ADDRESS')).toBe('broken');
    expect(told('address')).toMatchObject([{ location: { address: '大源北路' } }]);
  });

  test('is the default address, or nowhere', async () => {
    expect(await getDefaultAddress()).toMatchObject({ id: 'A1001' });
    // Without network the answer is an empty record and not a rejection, which callers can read
    // without a catch.
    testPlatform.intercept(() => noNetwork);
    expect(await getDefaultAddress()).toEqual({});
  });
});

// The row without a status stands for an unreachable platform: the qualification page still opens,
// with undefined in place of its parameters.
test.each([
  ['UNAUDITED', ['QualificationDetail']],
  ['UNAPPROVE', ['Qualification', { statusVal: 'UNAPPROVE' }]],
  [undefined, ['Qualification', undefined]],
])('a certification that is %s opens its page', async (certificateStatus, page) => {
  testPlatform.intercept(() =>
    certificateStatus ? { status: 200, body: { errorCode: 0, data: { certificateStatus } } } : noNetwork,
  );
  const navigate = jest.fn();
  await handleNavigateQualification({ navigate });
  expect(navigate).toHaveBeenCalledWith(...page);
});
