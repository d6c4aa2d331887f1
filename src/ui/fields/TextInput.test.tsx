/*
 * Checks that `endEditing` waits for the field focused at its call, and that a field entered
 * meanwhile is kept for the next call.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { endEditing, TextInput } from './TextInput';

test('a field that is entered while another one is left is waited for the next time', async () => {
  render(
    <>
      <TextInput placeholder="first" />
      <TextInput placeholder="second" />
    </>,
  );
  const [first, second] = ['first', 'second'].map((name) => screen.getByPlaceholderText(name)) as [never, never];
  fireEvent(first, 'focus');
  const ended = endEditing();
  fireEvent(first, 'blur');
  fireEvent(second, 'focus');
  await ended;

  let isLeft = false;
  const left = endEditing().then(() => {
    isLeft = true;
  });
  // Lets pending promise callbacks run first, so a wait that ended too early would show.
  await new Promise(setImmediate);
  expect(isLeft).toBe(false);
  fireEvent(second, 'blur');
  await left;
});
