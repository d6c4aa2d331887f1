/*
 * Presses a rendered `ZuButton` under a fake clock, and reads the colours and box style that it
 * hands to `Gradient`. The press tests go through the label, so they run the guard of `Touchable`
 * as well as the button's own delay and disabled rules. The clock stands still unless a test moves
 * it, so two presses in a row fall on the same millisecond.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ButtonColor } from '#/theme/palette';
import { Gradient } from '#/ui/pictures/Gradient';
import { ZuButton } from './ZuButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByText('确定'));
const face = () => screen.UNSAFE_getByType(Gradient);
const gray = ButtonColor.SHADE_GRAY;

test('a press counts once within the guard, and again after it or when the clock was set back', () => {
  const onPress = jest.fn();
  render(<ZuButton onPress={onPress} />);
  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(601);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.setSystemTime(Date.now() - 3_600_000);
  press();
  expect(onPress).toHaveBeenCalledTimes(3);
});

test('a delayed press comes in time, and never once the button is gone', () => {
  const onPress = jest.fn();
  const { unmount } = render(<ZuButton onPress={onPress} delayOnPress={200} />);
  press();
  jest.advanceTimersByTime(199);
  expect(onPress).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onPress).toHaveBeenCalledTimes(1);

  // The tap was at 0 and the clock now stands at 800, past the guard of 600, so the next press
  // counts and starts a new delay that the unmount has to cancel.
  jest.advanceTimersByTime(600);
  press();
  unmount();
  jest.advanceTimersByTime(600);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a disabled button stays silent, or reports at once when it may', () => {
  const onPress = jest.fn();
  render(<ZuButton disabled onPress={onPress} />);
  press();
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(<ZuButton disabled isCanPress delayOnPress={200} onPress={onPress} />);
  // `Touchable` notes the time of a press before the button ignores it, so without this wait the
  // guard would swallow the second press.
  jest.advanceTimersByTime(601);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

// Untouched comes before touched in each row. `lightGray` has no colours for the disabled state
// and so still changes under the finger, while the gray of `primary` stays.
test.each([
  ['at rest', {}, ButtonColor.SHADE, ButtonColor.SHADE_HIGHLIGHT],
  ['disabled', { disabled: true }, gray, gray],
  [
    'disabled, in another look',
    { disabled: true, type: 'lightGray' as const },
    ['#fff', '#fff'],
    ['#ededed', '#ededed'],
  ],
  ['with a flat colour', { disabled: true, style: { backgroundColor: 'tan' } }, ['tan', 'tan'], ['tan', 'tan']],
  [
    'with colours of its own',
    { linearColors: ['red', 'tan'], activeStyle: { backgroundColor: 'blue' } },
    ['red', 'tan'],
    ['blue', 'blue'],
  ],
])('the face %s, untouched and touched', (_name, props, untouched, touched) => {
  render(<ZuButton {...props} />);
  expect(face().props.colors).toEqual(untouched);
  act(() => screen.UNSAFE_getByType(ZuButton).findByProps({ activeOpacity: 1 }).props.onPressIn());
  expect(face().props.colors).toEqual(touched);
});

// `lightGray` is used because its look sets no border width, whereas `primary` sets 0 itself.
test('a border or margin of 0 leaves the built-in one, and unknown entries go', () => {
  render(
    <ZuButton
      type="lightGray"
      style={[
        { borderWidth: 0, width: 100 },
        { padding: 9, marginTop: 5 },
      ]}
    />,
  );
  const box = StyleSheet.flatten(face().props.style);
  expect(box).toMatchObject({ borderWidth: StyleSheet.hairlineWidth, width: 100 });
  expect(box.padding).toBeUndefined();
});
