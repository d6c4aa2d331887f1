/*
 * Runs `UploadPartPicComponent` against a simulated network to check when it uploads and what it
 * reports. `testPlatform.intercept` decides the answers: held back, failing, or left to the
 * platform when the handler returns undefined. The list in `Pictures` lets a picture be deleted
 * while its upload is still under way.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { noNetwork, testPlatform } from '#preview/testing/seams';
import { UploadPartPicComponent } from './UploadPartPicComponent';

const reports = jest.fn();

/** Keeps its pictures as a screen does, by a name of their own. */
const Pictures = () => {
  const [names, setNames] = useState(['a', 'b', 'c']);
  return names.map((name, index) => (
    <UploadPartPicComponent
      key={name}
      index={index}
      imageSource={`file:///${name}.jpg`}
      delectImgAccessibilityLabel={`删除${name}`}
      deleteCb={(place) => setNames(names.filter((_, other) => other !== place))}
      uploadCb={(address, place) => reports(/(\w)-\w+\.jpg$/.exec(address)?.[1], names[place])}
    />
  ));
};

// Once a is gone, b and c move from places 1 and 2 to 0 and 1. `reports` gets the letter in the
// address and the name now at the reported place, so a stale index would give a pair that does not
// match.
test('each uploaded picture finds its place after another was deleted; the deleted one is not reported', async () => {
  let release: () => void = () => undefined;
  // Keeps the answers to all three uploads back until `release` is called, so that the deletion
  // falls between request and answer.
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  testPlatform.intercept(({ method }) =>
    method === 'POST' ? held.then(() => ({ status: 200, body: '' })) : undefined,
  );
  render(<Pictures />);
  // Deleting sooner could remove a picture whose upload had not begun.
  await waitFor(() => expect(testPlatform.received('POST')).toHaveLength(3));
  fireEvent.press(screen.getByLabelText('删除a'));
  await act(async () => release());
  await waitFor(() =>
    expect(reports.mock.calls).toEqual([
      ['b', 'b'],
      ['c', 'c'],
    ]),
  );
});

test('a failed upload can be tried again', async () => {
  testPlatform.intercept(() => noNetwork);
  render(<UploadPartPicComponent imageSource="file:///a.jpg" uploadCb={reports} index={3} />);
  await screen.findByText('上传失败');
  testPlatform.intercept(() => undefined);
  fireEvent.press(screen.getByText('点击重试'));
  // The state changes before the upload is awaited, so the cover shows right after the press.
  expect(screen.getByText('上传中')).toBeTruthy();
  await waitFor(() => expect(reports).toHaveBeenCalledWith(expect.stringMatching(/^https:.+a-\w+\.jpg$/), 3));
});

test.each([
  ['uploaded already', { status: 'success' }, 1],
  ['only shown', { readOnly: true }, 0],
])('a picture that is %s is not uploaded', async (_name, properties, deleteMarks) => {
  render(<UploadPartPicComponent imageSource="https://x/a.jpg" type="OLD_PART_PICTURE" {...properties} />);
  expect(screen.getByText('旧件图')).toBeTruthy();
  expect(screen.queryAllByLabelText('删除图片')).toHaveLength(deleteMarks);
  // Gives an upload begun by an effect the time to reach the platform before the check that
  // nothing arrived.
  await act(async () => undefined);
  expect(testPlatform.received()).toEqual([]);
});
