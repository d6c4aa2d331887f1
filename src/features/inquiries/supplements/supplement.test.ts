import { type SupplementPageInfo, supplementPageInfo } from '#/features/inquiries/supplementRecords';
import {
  addPictures,
  type Change,
  changeDemandName,
  changeNeed,
  finishUpload,
  nameOf,
  picturesIn,
  removePicture,
  describe as say,
  searchSupplementListResource,
} from './entries';
import { getImageTipText } from './getImageTipText';
import { changedResources, checkResourcePass, isUploading } from './submission';

const record = (more = {}) => ({
  noteType: 'supplement',
  describe: '左侧',
  oldPictureUrls: ['old.jpg'],
  partNumPictureUrls: [],
  ...more,
});
const pageOf = (...records: object[]) =>
  supplementPageInfo({
    inquiryId: 'X',
    needSupplementList: [{ id: 'asked', demandName: '大灯', requireType: 'ALL' }],
    otherSupplementList: [
      { id: 'other', demandName: '水箱', supplementResourceList: records },
      { id: 'added', isSupplierAdd: true },
    ],
  }) as SupplementPageInfo;

const enter = (sent: SupplementPageInfo, changes: [string, Change][]) =>
  changes.reduce((page, [id, change]) => changeNeed(page, id, change), searchSupplementListResource(sent));
const sentOf = (page: ReturnType<typeof enter>) =>
  changedResources(page).map(({ sourceId, resourceName, resourceValue, needName }) =>
    [sourceId, resourceName.split('_')[0], resourceValue ?? needName].join(' '),
  );

test.each<[string, [string, Change][], string[]]>([
  ['nothing', [], []],
  ['a description as it was', [['other', say('左侧')]], []],
  [
    'another description, with the pictures of its part',
    [['other', say('右侧')]],
    ['other OLD old.jpg', 'other PART 右侧'],
  ],
  ['blanks', [['asked', say('  ')]], []],
  ['a name', [['asked', changeDemandName('氙气大灯')]], ['asked DEFINITE 氙气大灯']],
  [
    'a name that was taken back, by the old one and by none',
    [
      ['asked', changeDemandName('氙气大灯')],
      ['asked', changeDemandName(' ')],
      ['other', changeDemandName('水箱')],
    ],
    [],
  ],
])('of what a user enters, %s is sent', (_name, changes, sent) => {
  expect(sentOf(enter(pageOf(record()), changes))).toEqual(sent);
});

const first = pageOf(record({ noteType: 'inquiry', attachedPictureUrls: ['first.jpg'], oldPictureUrls: [] }));

test.each<[string, [string, Change][], string[]]>([
  ['nothing', [], []],
  [
    'what was there before',
    [
      ['other', say('右侧')],
      ['other', say('左侧')],
    ],
    [],
  ],
  ['something else', [['other', say('右侧')]], ['other OLD first.jpg', 'other PART 右侧']],
])('of a part that nobody asked about, with pictures of the inquiry, %s is sent', (_name, changes, sent) => {
  expect(sentOf(enter(first, changes))).toEqual(sent);
});

test('a part never has more than nine pictures', () => {
  const uris = Array.from({ length: 7 }, (_, index) => `${index}`);
  const page = enter(first, [
    ['other', addPictures('OLD_PART_PICTURE', uris)],
    ['other', addPictures('PART_NUM_PICTURE', uris)],
  ]);
  expect(page.otherSupplementList.map((need) => picturesIn(need).length)).toEqual([9]);
});

test('a refresh keeps what the user has touched, and takes the rest as it is now', () => {
  const page = enter(pageOf(record()), [
    ['asked', addPictures('OLD_PART_PICTURE', ['phone.jpg'])],
    ['asked', changeDemandName('氙气大灯')],
  ]);
  const refreshed = searchSupplementListResource(pageOf(record({ describe: '同事改过' }), record()), page);
  const [asked] = refreshed.needSupplementList;
  const [other] = refreshed.otherSupplementList;
  expect(asked && [nameOf(asked), picturesIn(asked)]).toMatchObject(['氙气大灯', [{ status: 'uploading' }]]);
  expect(other?.resourceList.at(-1)).toMatchObject({ resourceValue: '同事改过' });
});

test.each([
  ['ordered', { resolveResult: { hasOrder: true } }, ['asked DEFINITE 氙气大灯']],
  ['being decoded', { hasReceice: true }, []],
])('a part that is %s by the next refresh keeps its new name and holds nothing back', (_name, state, named) => {
  const sent = pageOf(record());
  const page = enter(sent, [
    ['asked', addPictures('OLD_PART_PICTURE', ['phone.jpg'])],
    ['asked', changeDemandName('氙气大灯')],
    ['other', say('右侧')],
  ]);
  const needSupplementList = sent.needSupplementList.map((need) => ({ ...need, ...state }));
  const refreshed = searchSupplementListResource({ ...sent, needSupplementList }, page);
  expect(isUploading(page)).toBe(true);
  expect(isUploading(refreshed)).toBe(false);
  expect(refreshed.needSupplementList.map(nameOf)).toEqual(['氙气大灯']);
  expect(sentOf(refreshed)).toEqual([...named, 'other OLD old.jpg', 'other PART 右侧']);
});

test.each([
  ['OLD_PART_PICTURE', [], '请补充旧件图'],
  ['OLD_PART_PICTURE', ['OLD_PART_PICTURE'], ''],
  ['PART_NUM_PICTURE', ['OLD_PART_PICTURE'], '请补充零件号图'],
  ['ALL', [], '请补充旧件图、零件号图'],
  ['ALL', ['PART_NUM_PICTURE'], '请补充旧件图'],
  ['ALL', ['PART_NUM_PICTURE', 'OLD_PART_PICTURE'], ''],
] as const)('of a part that needs %s and has %j: %s', (requireType, kinds, tip) => {
  const sent = pageOf();
  const page = enter(
    { ...sent, needSupplementList: sent.needSupplementList.map((need) => ({ ...need, requireType })) },
    [...kinds.map((kind): [string, Change] => ['asked', addPictures(kind, [kind])])],
  );
  const [need] = page.needSupplementList;
  if (!need) throw new Error();
  // A picture that is still on its way fulfils nothing.
  if (kinds.length > 0) expect(getImageTipText(need)).not.toBe('');
  const arrived = picturesIn(need).reduce(
    (current, { key }) => changeNeed(current, 'asked', finishUpload(key, key)),
    page,
  );
  expect(arrived.needSupplementList.map(getImageTipText)).toEqual([tip]);
  expect(checkResourcePass(arrived)).toBe(tip === '');

  const deleted = picturesIn(need).reduce(
    (current, { key }) => changeNeed(current, 'asked', removePicture(key)),
    arrived,
  );
  expect(sentOf(deleted)).toEqual([]);
});
