/*
 * Pins down how stored values change on their way through the text store, and how keys are made
 * per user.
 */
import { testHost, testStorage } from '#preview/testing/seams';
import { getLocalDataKey, JsonStorage } from './storage';

// Strings are stored bare, so '123' parses as JSON and returns as a number, while 'abc' fails to
// parse and stays text. The falsy 0 is stored as empty text.
test.each([
  [{ a: 1 }, { a: 1 }],
  ['abc', 'abc'],
  ['123', 123],
  [0, ''],
])('what is stored as %j comes back as %j', async (value, expected) => {
  await JsonStorage.setItem('key', value);
  expect(await JsonStorage.getItem('key')).toEqual(expected);
});

test('a storage that fails gives nothing, and its user goes on', async () => {
  jest.spyOn(testStorage, 'getItem').mockImplementationOnce(() => {
    throw new Error('disk');
  });
  expect(await JsonStorage.getItem('key')).toBeUndefined();
});

test('each user has keys of their own, and nobody without a user', async () => {
  expect(await getLocalDataKey('parts_search_record')).toBe('13800138000_test_parts_search_record');
  // An empty answer makes `getECUserInfo` give undefined, and without a user no key is made.
  jest
    .spyOn(testHost.modules.ECUtil as { getUserInfo: unknown }, 'getUserInfo' as never)
    .mockImplementationOnce(((answer: (text: string) => void) => answer('')) as never);
  await expect(getLocalDataKey('x')).rejects.toThrow();
});
