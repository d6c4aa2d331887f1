import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ZuInputItem, type ZuInputItemProps } from './ZuInputItem';

const field = () => screen.getByPlaceholderText('field');
const shown = () => field().props.value;

const Field = (props: ZuInputItemProps) => {
  const [text, setText] = useState(props.value ?? '');
  return <ZuInputItem placeholder="field" {...props} value={text} onChangeText={setText} />;
};

test.each<[ZuInputItemProps['type'], string, string]>([
  ['number', '12a3', '123'],
  ['phone', '13812345678', '138 1234 5678'],
  ['phone', '+86 138-1234-5678', '138 1234 5678'],
  ['phone', '8613812', '861 3812'],
  ['phone', '138', '138'],
  ['bankCard', '62220000', '6222 0000'],
  ['identityNumber', 'a_b-1', 'a_b1'],
  ['numberAndAlphabet', 'a_b-1', 'ab1'],
  ['noSpaceText', 'a b\tc', 'abc'],
  ['money', '.', '0.'],
  ['money', '05', '0.5'],
  ['money', '007', '0.0'],
  ['money', '12.34', '12.34'],
  ['money', '+12', '12'],
  ['money', 'abc', ''],
  ['text', ' a b ', ' a b '],
])('a %s field makes %j into %j', (type, typed, text) => {
  render(<Field type={type} />);
  fireEvent.changeText(field(), typed);
  expect(shown()).toBe(text);
});

/** As a phone does it, which cuts a text to the field's limit before anybody hears of it. */
const enter = (text: string) => fireEvent.changeText(field(), text.slice(0, field().props.maxLength));

test.each<[ZuInputItemProps['type'], number, string, string, string]>([
  ['number', 11, '', '139-0000-2222', '13900002222'],
  ['number', 11, '', '139000022223', '13900002222'],
  ['number', 11, '13900002222', '139500002222', '13900002222'],
  ['mobile', 11, '', '+86 139-0000-2222', '13900002222'],
  ['mobile', 11, '13900002222', '138-1234-5678 转 12', '13812345678'],
  ['phone', 13, '', '+86 138-1234-5678', '138 1234 5678'],
  ['phone', 13, '138 1234 5678', '138 51234 5678', '138 1234 5678'],
  ['numberAndAlphabet', 4, '', 'a-b-c-d-e', 'abcd'],
  ['money', 5, '12.34', '912.34', '12.34'],
  ['text', 4, '', 'a-b-c', 'a-b-'],
])('the limit of a %s field to %i holds for what is left of a text: %j, %j', (type, maxLength, value, typed, text) => {
  render(<Field type={type} maxLength={maxLength} value={value} />);
  enter(typed);
  expect(shown()).toBe(text);
});

test('an amount refuses a third decimal and a second point', () => {
  const onChangeText = jest.fn();
  render(<ZuInputItem placeholder="field" type="money" value="12.34" onChangeText={onChangeText} />);
  for (const typed of ['12.345', '12.3.', '1.2.']) fireEvent.changeText(field(), typed);
  expect(onChangeText).not.toHaveBeenCalled();
  expect(shown()).toBe('12.34');
});

test('emoji go before the rule of the type', () => {
  render(<Field filterEmoji type="number" />);
  fireEvent.changeText(field(), '1😀2');
  expect(shown()).toBe('12');
});

test('what the field shows: its own text, unless its caller has one or holds it', () => {
  render(<ZuInputItem placeholder="field" defaultValue="own" />);
  fireEvent.changeText(field(), 'typed');
  expect(shown()).toBe('typed');
  screen.rerender(<ZuInputItem placeholder="field" value="outer" />);
  fireEvent.changeText(field(), 'typed');
  expect(shown()).toBe('outer');
  screen.rerender(<ZuInputItem placeholder="field" value="" holdOuterValue />);
  fireEvent.changeText(field(), 'typed');
  expect(shown()).toBe('');
});

test('the focus comes half a second after the field, and goes when the counter rises', () => {
  jest.useFakeTimers();
  const focus = jest.fn();
  const blur = jest.fn();
  const watch: ZuInputItemProps['textInputRef'] = (input) => {
    if (input) Object.assign(input, { focus, blur, isFocused: () => true });
  };
  render(<ZuInputItem autoFocus blurCount={2} textInputRef={watch} />);
  act(() => jest.advanceTimersByTime(499));
  expect(focus).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(focus).toHaveBeenCalledTimes(1);

  screen.rerender(<ZuInputItem autoFocus blurCount={3} textInputRef={watch} />);
  screen.rerender(<ZuInputItem autoFocus blurCount={1} textInputRef={watch} />);
  expect(blur).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
