/*
 * Drives the inquiry list as a user would and checks the queries it sends. The helpers type,
 * scroll and open, and `sent` gives each list request as one object. The cases cover when a search
 * is sent, which query a further page uses, how one row is refreshed, and how the list recovers
 * from failures.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { InquiryListQuery } from '#/features/inquiries/inquiryRecords';
import { renderScreen } from '#preview/testing/renderScreen';
import { noNetwork, testHost, testPlatform, toasts, told } from '#preview/testing/seams';
import { pass, playTime, press } from '#preview/testing/user';
import { InquiryListTabScreen } from './InquiryListTabScreen';

playTime();

const open = async () => {
  await renderScreen(InquiryListTabScreen, 'InquiryListTab');
  await pass();
};
/**
 * The page number travels in the address and the rest of the query in the body, so the two are
 * joined here.
 */
const sent = () =>
  testPlatform
    .received('list_new')
    .map(({ url, body }) => ({ page: Number(/page=(\d+)/.exec(url)?.[1]), ...(body as InquiryListQuery) }));
/**
 * The time that passes outlasts the delay between typing and searching.
 */
const type = async (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText(/^请输入VIN码/), text);
  await pass(500);
};
/**
 * The event is fired on a text in a row and climbs to the list, which has the handler.
 */
const scrollToEnd = async () => {
  fireEvent(screen.getByText(/XD3003/), 'endReached');
  await pass();
};

// The first empty search is the opening of the list. "ab" and "奥" are too short, "A-B C D" becomes
// "ABCD", and with a full stop added it is still "ABCD", so it is not sent again. Two Chinese
// characters are enough, and clearing the field searches anew.
test('a search is cleaned, and sent when it is long enough and new', async () => {
  await open();
  for (const text of ['ab', 'A-B C D', 'A-B C D.', '奥', '奥迪', '']) await type(text);
  expect(sent().map(({ searchContext }) => searchContext)).toEqual(['', 'ABCD', '奥迪', '']);
  expect(screen.queryByText('最少4位')).toBeNull();
});

// "ab" is never searched for, so page 2 has to carry the filter and the empty search that page 1
// was loaded with.
test('the next page belongs to the rows on show, whatever is being typed', async () => {
  await open();
  await press('筛选');
  await press('已报价');
  await press('确定');
  expect(sent().at(-1)).toMatchObject({ page: 1, statusIds: ['QUOTE'], startDate: '' });

  await type('ab');
  expect(screen.getByText('最少4位')).toBeTruthy();
  await scrollToEnd();
  expect(sent().at(-1)).toMatchObject({ page: 2, statusIds: ['QUOTE'], searchContext: '' });
});

// The field is cleared before the delay is over, so the waiting search must be dropped.
test('a text that was cleared while it was typed is not searched for', async () => {
  await open();
  fireEvent.changeText(screen.getByPlaceholderText(/^请输入VIN码/), 'LSVAB2183');
  fireEvent.press(screen.getByLabelText('清空'));
  await pass(1000);
  expect(sent().at(-1)).toMatchObject({ searchContext: '' });
});

// One inquiry opens on a page reached by navigation, the other on one that the host opens.
test('an inquiry opens where it can be read, and its row is up to date on the way back', async () => {
  await open();
  await press(/XD3002/);
  expect(told('navigate').at(-1)).toMatchObject({ name: 'ZuInquiryDetail', params: { inquiryId: 'XD3002' } });
  await press(/XD3003/);
  expect(told('open').at(-1)).toMatchObject({
    name: 'inquiry/quotationResult',
    params: { inquiryId: 'XD3003', fromScreen: 'inquiryList', tyreTag: 'N' },
  });

  // The answer holds a single row. It has to replace its own row and leave the others, so XD3004
  // is still looked for at the end.
  const changed = { inquiryId: 'XD3003', createdBy: 'U1003', userNeed: '已变更的配件' };
  testPlatform.intercept(() => ({ status: 200, body: { errorCode: 0, data: { data: [changed], total_page: 1 } } }));
  testHost.emit('navigation_appear', { moduleName: 'InquiryListTab' });
  await pass();
  expect(sent().at(-1)).toMatchObject({ page: 1, createdBys: ['U1003'] });
  expect(screen.getByText('已变更的配件')).toBeTruthy();
  expect(screen.getByText(/XD3004/)).toBeTruthy();
});

// Page 2 is asked for twice, as the first try fails, and page 3 follows only after it has come.
// The refused search leaves the old rows in place.
test('a page that does not come can be asked for again, and a refused search says why', async () => {
  await open();
  testPlatform.intercept(() => noNetwork);
  await scrollToEnd();
  testPlatform.intercept(() => undefined);
  await press('加载失败，点击重试');
  await scrollToEnd();
  expect(sent().map(({ page }) => page)).toEqual([1, 2, 2, 3]);

  testPlatform.intercept(() => ({ status: 200, body: { errorCode: 5, message: '查询过于频繁' } }));
  await type('LSVA');
  expect(toasts()).toEqual(['查询过于频繁']);
  expect(screen.getByText(/XD3003/)).toBeTruthy();
});
