import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { HighlightText } from './HighlightText';
import { partText } from './partText';
import { Text } from './Text';
import { ZuPrice } from './ZuPrice';
import { ZuTextNest } from './ZuTextNest';

test.each([
  ['1234.5', {}, '¥1,234.50'],
  ['1,234,567', {}, '¥1,234,567.00'],
  [-12.5, {}, '-¥12.50'],
  [-0.001, {}, '¥0.00'],
  [null, {}, '¥0.00'],
  ['soon', {}, '¥0.00'],
  [12345.67, { showRmb: false }, '¥??,???.67'],
  [-3, { showSymbol: false }, '-3.00'],
])('the price %j with %j reads %s', (price, props, text) => {
  render(<ZuPrice price={price} {...props} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  ['左前门', undefined, ['左', '前']],
  ['上下上下', undefined, ['上', '下']],
  ['上上', undefined, ['上', '上']],
  ['左前门', [], []],
  [null, undefined, []],
  [2024, ['20'], ['20']],
])('in %j the words of %j stand out', (content, keywords, words) => {
  render(<HighlightText content={content} keywords={keywords} highlightColor="red" />);
  const runs = screen.queryAllByText(/./).filter(({ props }) => StyleSheet.flatten(props.style)?.color === 'red');
  expect(runs.map(({ props }) => props.children)).toEqual(words);
});

test.each([
  ['room beside the only line', ['one'], 60, 2, ['', 'one']],
  ['no room beside the last line', ['one', 'two'], 90, 3, ['onetwo', '']],
  ['as many lines as allowed', ['one', 'two'], 90, 2, ['one', 'two']],
  ['too many lines', ['one\n', 'two\n', 'three'], 20, 2, ['one', 'two three']],
  ['one line allowed', ['one', 'two'], 90, 1, ['', 'onetwo']],
])('a text is parted for the view behind it: %s', (_name, texts, lastWidth, numberOfLines, [head, tail]) => {
  const lines = texts.map((text, place) => ({ text, width: place === texts.length - 1 ? lastWidth : 100 }));
  expect(partText(lines, numberOfLines, 70)).toEqual({ head, tail });
});

test('a view that belongs to cut texts shows when the text has been measured and is too long', () => {
  render(
    <ZuTextNest textContent="onetwo" numberOfLines={1} isFlexNest>
      <Text>more</Text>
    </ZuTextNest>,
  );
  fireEvent(screen.getByText('onetwo'), 'layout', { nativeEvent: { layout: { width: 100 } } });
  const lines = ['one', 'two'].map((text) => ({ text, width: 90 }));
  expect(screen.queryByText('more')).toBeNull();
  fireEvent(screen.UNSAFE_getByProps({ 'aria-hidden': true }), 'textLayout', { nativeEvent: { lines } });
  expect(screen.getByText('more')).toBeOnTheScreen();
});
