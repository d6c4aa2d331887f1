import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { PlateKeyboardView } from '#/ui/keyboards/plate-input/PlateKeyboardView';
import { renderScreen } from '#preview/testing/renderScreen';
import { told } from '#preview/testing/seams';
import { PlateInputScreen } from './PlateInputScreen';

const ignore = () => undefined;
const keyboard = <PlateKeyboardView onKeyPress={ignore} onDelete={ignore} />;
const input = () => screen.getByLabelText('车牌号');
const cells = () => screen.getAllByLabelText(/^车牌第/);
const shown = () =>
  cells()
    .map(({ props }) => props.accessibilityLabel.split(' ')[1] || ' ')
    .join('')
    .trimEnd();
const tap = (place: number) => fireEvent.press(screen.getByLabelText(new RegExp(`^车牌第${place}位`)));

/** Types as the host does: a key goes to the end of the input's text, "<" takes one character away. */
const type = (keys: string) => {
  for (const key of keys) {
    const { value } = input().props;
    fireEvent.changeText(input(), key === '<' ? value.slice(0, -1) : value + key);
  }
};

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['', 1, '京A12345', '京A12345'],
  ['', 1, '京AD123456', '京AD12346'],
  ['京A12345', 2, 'B', '京B12345'],
  ['京A12345', 2, 'BC', '京BC2345'],
  ['京A12345', 3, '<', '京A 2345'],
  // The cell behind the last character is empty: the first deletion only goes back to that character.
  ['', 1, '京A1<', '京A1'],
  ['', 1, '京A1<<', '京A'],
  ['', 1, '京<<', ''],
])('the plate %j, typed into from cell %i with %j, becomes %j', async (plateNumber, place, keys, result) => {
  await renderScreen(PlateInputScreen, 'PlateInput', { plateNumber });
  tap(place);
  type(keys);
  expect(shown()).toBe(result);
});

test('keys that a busy phone hands over at once each find their cell', async () => {
  await renderScreen(PlateInputScreen, 'PlateInput', { plateNumber: '京A12345' });
  tap(2);
  act(() => {
    for (const text of ['京A12345B', '京A12345BC', '京A12345B', '京A12345BD']) fireEvent.changeText(input(), text);
  });
  expect(shown()).toBe('京BD 345');
});

test('a complete plate goes to the host’s page, and back goes the user', async () => {
  await renderScreen(PlateInputScreen, 'PlateInput');
  act(() => jest.advanceTimersByTime(700));
  type('京A12345');
  fireEvent.press(screen.getByText('确定'));
  expect(told('event')).toMatchObject([{ name: 'PLATE_INPUT_COMPLETE', payload: { carNoText: '京A12345' } }]);
  expect(told('pop')).toHaveLength(1);
});

test.each(['京A1234', '京A 2345', ' A123456'])('%j is no plate', async (plateNumber) => {
  await renderScreen(PlateInputScreen, 'PlateInput', { plateNumber });
  fireEvent.press(screen.getByText('确定'));
  expect(told('toast')).toMatchObject([{ text: '请输入至少7位车牌号' }]);
  expect([...told('event'), ...told('pop')]).toEqual([]);
});

test('the keyboard shows the keys that the selected cell needs, also when it comes later', async () => {
  await renderScreen(PlateInputScreen, 'PlateInput', { plateNumber: '京A12345' });
  tap(5);
  const first = render(keyboard);
  expect(first.getByText('Q')).toBeTruthy();
  // At a new showing the next keyboard may come before the last one is gone.
  const second = render(keyboard);
  first.unmount();
  act(() => emitDeviceEvent('PLATE_KEYBOARD_CHANGE_TYPE', 'province'));
  expect(second.getByText('京')).toBeTruthy();
});
