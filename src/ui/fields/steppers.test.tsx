import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { toasts } from '#preview/testing/seams';
import { ZuCount } from './ZuCount';
import { ZuStepper } from './ZuStepper';

type Reported = [how: string, quantity: unknown];

let reported: Reported[] = [];

beforeEach(() => {
  reported = [];
});

/** A caller that keeps what it is told, but never less than `least`. */
const Stepper = ({ start = 5, min = 1, max = 999, least = 0 }) => {
  const [quantity, setQuantity] = useState(start);
  const by = (how: string) => (next: number) => {
    reported.push([how, next]);
    setQuantity(Math.max(least, next));
  };
  return (
    <ZuStepper
      quantity={quantity}
      minQuantity={min}
      maxQuantity={max}
      addQuantity={by('plus')}
      subtractQuantity={by('minus')}
      onBlurInput={by('blur')}
      didchangeQuantity={by('change')}
      ToastInfo={() => reported.push(['toast', undefined])}
    />
  );
};

type CountProps = { start?: number; min?: number; max?: number; unit?: number; isDisabled?: boolean };

const Count = ({ start = 5, min = 1, max = 999, unit = 1, isDisabled = false }: CountProps) => (
  <ZuCount
    initNum={start}
    minNum={min}
    maxNum={max}
    countUnit={unit}
    isDisabled={isDisabled}
    outInputTextChange={(quantity, how) => reported.push([how, quantity])}
    onDisableHint={(isUpper) => reported.push(['hint', isUpper ? 'upper' : 'lower'])}
  />
);

/** A caller that keeps what it is told. */
const KeptCount = () => {
  const [quantity, setQuantity] = useState(15);
  return (
    <ZuCount
      initNum={quantity}
      outInputTextChange={(next, how) => {
        reported.push([how, next]);
        setQuantity(next);
      }}
    />
  );
};

const field = () => screen.getByLabelText('数量');
const act: Record<string, () => void> = {
  plus: () => fireEvent.press(screen.getByLabelText('增加')),
  minus: () => fireEvent.press(screen.getByLabelText('减少')),
  leave: () => fireEvent(field(), 'blur'),
};
/** Each step is the name of an act, or a text that is typed or pasted. */
const use = (...steps: string[]) => {
  for (const step of steps) (act[step] ?? (() => fireEvent.changeText(field(), step)))();
};

describe.each([
  ['ZuStepper', Stepper],
  ['ZuCount', Count],
])('%s', (_, Tested) => {
  test('reports nothing but numbers within its bounds, whatever is pressed, typed, emptied or pasted', () => {
    render(<Tested min={2} max={40} />);
    const texts = ['5000', '', '0', '1', '-7', '3.5', '99999999999999999999', 'abc', '007'];
    for (const text of texts) {
      for (const next of ['plus', 'minus', 'leave']) use(text, next, 'minus', 'plus', 'leave');
    }
    for (let press = 0; press < 50; press += 1) use('plus');
    for (let press = 0; press < 50; press += 1) use('minus');
    const quantities = reported.filter(([how]) => how !== 'toast' && how !== 'hint').map(([, quantity]) => quantity);
    expect(quantities.length).toBeGreaterThan(100);
    expect(quantities.filter((quantity) => !(Number.isInteger(quantity) && Number(quantity) >= 2))).toEqual([]);
    expect(Math.max(...(quantities as number[]))).toBe(40);
    expect(field().props.value).toBe('2');
  });
});

test.each([
  [
    { min: 0 },
    ['1500', 'leave'],
    [
      ['change', 999],
      ['toast', undefined],
      ['blur', 999],
    ],
    '999',
  ],
  [
    { min: 0 },
    ['', 'leave'],
    [
      ['change', 0],
      ['blur', 0],
    ],
    '0',
  ],
  [
    {},
    ['', 'leave'],
    [
      ['change', 1],
      ['toast', undefined],
      ['blur', 1],
    ],
    '1',
  ],
  [{ start: 999 }, ['plus'], [], '999'],
  [{ start: 1, min: 0 }, ['minus', 'minus'], [['minus', 0]], '0'],
])('ZuStepper %j: %j', (props, steps, expected, shown) => {
  render(<Stepper {...props} />);
  use(...steps);
  expect(reported).toEqual(expected);
  expect(field().props.value).toBe(shown);
});

test('ZuStepper leaves an emptied field empty until it is left, then shows what its caller made of it', () => {
  render(<Stepper start={1} min={0} least={1} />);
  use('');
  expect(field().props.value).toBe('');
  use('leave');
  expect(field().props.value).toBe('1');
});

test.each([
  [{}, ['0', 'leave'], [['blur', 5]], '5'],
  [
    {},
    ['007', 'leave'],
    [
      ['change', 7],
      ['blur', 7],
    ],
    '7',
  ],
  [
    {},
    ['1200', 'leave'],
    [
      ['change', 999],
      ['hint', 'upper'],
      ['blur', 999],
    ],
    '999',
  ],
  [{ start: 1 }, ['minus'], [['hint', 'lower']], '1'],
  [{ start: 999 }, ['plus'], [['hint', 'upper']], '999'],
  [
    { unit: 5 },
    ['12', 'leave'],
    [
      ['change', 12],
      ['blur', 10],
    ],
    '10',
  ],
  [
    { unit: 5 },
    ['7', 'leave'],
    [
      ['change', 7],
      ['blur', 5],
    ],
    '5',
  ],
  [
    { unit: 5 },
    ['3', 'leave'],
    [
      ['change', 3],
      ['hint', 'lower'],
      ['blur', 5],
    ],
    '5',
  ],
  [{ isDisabled: true }, ['plus', 'minus'], [], '5'],
  // From an emptied field on, and from a number that is no whole unit or beyond a bound.
  [
    { start: 1 },
    ['5', '', 'minus'],
    [
      ['change', 5],
      ['minus', 4],
    ],
    '4',
  ],
  [
    {},
    ['1200', 'plus'],
    [
      ['change', 999],
      ['hint', 'upper'],
    ],
    '1200',
  ],
  [
    { unit: 5 },
    ['12', 'plus', '13', 'minus'],
    [
      ['change', 12],
      ['plus', 15],
      ['change', 13],
      ['minus', 10],
    ],
    '10',
  ],
])('ZuCount %j: %j', (props, steps, expected, shown) => {
  render(<Count {...props} />);
  use(...steps);
  expect(reported).toEqual(expected);
  expect(field().props.value).toBe(shown);
});

test('ZuCount steps on from the number that was deleted, not from what its first digit left', () => {
  render(<KeptCount />);
  use('1', '', 'minus', '3', 'plus');
  expect(reported).toEqual([
    ['change', 1],
    ['minus', 14],
    ['change', 3],
    ['plus', 4],
  ]);
});

test('ZuCount goes back to its first number on an unreadable text, whatever was reached since, and says so', () => {
  render(<Count start={3} />);
  use('plus', 'plus', '', 'leave');
  expect(reported.at(-1)).toEqual(['blur', 3]);
  expect(toasts()).toEqual(['您的输入有误，请您重新输入']);
});

test('ZuCount takes over its caller’s number, also one that a dropped stock limit gives back unchanged', () => {
  const { rerender } = render(<Count start={5} />);
  use('plus');
  rerender(<Count start={5} max={5} />);
  expect(field().props.value).toBe('5');
  rerender(<Count start={2} max={5} />);
  expect(field().props.value).toBe('2');
});

test('ZuCount forgets what was being typed when it is disabled', () => {
  const { rerender } = render(<Count />);
  use('9');
  rerender(<Count start={0} max={0} isDisabled />);
  expect(field().props.value).toBe('0');
  rerender(<Count start={2} />);
  expect(field().props.value).toBe('2');
});
