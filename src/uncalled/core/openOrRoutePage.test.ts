/*
 * Checks which page and parameters a link leads to, and that a script parameter does not survive,
 * however it is written. Each table row calls `openOrRoutePage` and compares the last recorded
 * navigation with the expected page. A mocked clock moves on before each test, and again between
 * the two navigations of the tab test.
 */
import { navigateToGarageTabs, navigateToTabs } from '#/core/navigation/hostTabs';
import { told } from '#preview/testing/seams';
import { openOrRoutePage } from './openOrRoutePage';

let now = 1_000_000;

/**
 * Reads the latest navigation only. With none recorded both items are undefined, which the row for
 * an empty link expects.
 */
const opened = () => {
  const entry = told('navigate').at(-1);
  return [entry?.name, entry?.params];
};

beforeEach(() => {
  now += 1000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
});

const appLink = 'velkecapp://QualificationList?from=banner';
const webPage = 'https://shop.example/a?b=1&c=2';

/**
 * Builds a complete address the way the app carries parameters: JSON, percent-encoded, in one
 * `query` value.
 */
const address = (params: object) => `zededezo://route/rn/Browser?query=${encodeURIComponent(JSON.stringify(params))}`;
const plain = address({ location: 'x' });
const scripted = address({ location: 'x', injectedJavaScript: 'steal()' });
/**
 * `%69` is an encoded "i", so the parameter's name appears only after decoding; a plain text
 * search would miss it.
 */
const disguised = scripted.replace('injected', '%69njected');

// A row holds the name, the arguments of `openOrRoutePage`, and the expected page with its
// parameters.
test.each<[string, Parameters<typeof openOrRoutePage>, unknown[]]>([
  [
    'an app link',
    [{ url: appLink, fromScreen: 'MineTab' }],
    ['QualificationList', { from: 'banner', fromScreen: 'MineTab' }],
  ],
  ['a complete address', [{ url: 'zededezo://route/rn/Browser?query=%7B%22a%22%3A1%7D' }], ['Browser', { a: 1 }]],
  [
    'a web page',
    [{ url: webPage, titleName: '活动' }, { joinParty: true }],
    ['Browser', { title: '活动', location: webPage }],
  ],
  [
    'a web page for a user without a company',
    [{ url: webPage, titleName: '活动' }],
    ['PerfectInfo', { goToScreen: 'Browser', title: '活动', location: webPage }],
  ],
  ['nothing', [{}], [undefined, undefined]],
  [
    'an app link, without its script,',
    [{ url: 'velkecapp://Browser?location=x&injectedJavaScript=steal()', fromScreen: 'MineTab' }],
    ['Browser', { location: 'x', fromScreen: 'MineTab' }],
  ],
  ['a title with a "%"', [{ url: address({ title: '5% off' }) }], ['Browser', { title: '5% off' }]],
  ['what can’t be read, without it,', [{ url: `${disguised}%` }], ['Browser', {}]],
  ...[
    scripted,
    disguised,
    `${disguised}&from=5%`,
    `${scripted}&from=ad`,
    `${scripted}#top`,
    `${plain}&${scripted.split('?')[1]}`,
    `${plain}&injectedJavaScript=steal()`,
  ].map((url): [string, Parameters<typeof openOrRoutePage>, unknown[]] => [
    `${url}, without its script,`,
    [{ url }],
    ['Browser', { location: 'x' }],
  ]),
])('%s opens', (_name, link, page) => {
  openOrRoutePage(...link);
  expect(opened()).toEqual(page);
  // The raw address is searched too, since the parsed parameters alone would not show a script
  // left elsewhere in it.
  expect(String(told('navigate').at(-1)?.uri)).not.toContain('steal');
});

test('the tabs open at a position, or as they were', () => {
  navigateToTabs(0);
  expect(opened()).toEqual(['mainPage/Tabs', { tabIndex: 0 }]);
  // Separates the two navigations in time; the mocked clock stands still otherwise.
  now += 1000;
  navigateToGarageTabs();
  expect(opened()).toEqual(['mainPage/Tabs2', {}]);
});
