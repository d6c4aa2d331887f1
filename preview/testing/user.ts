import { act, fireEvent, screen } from '@testing-library/react-native';

let now = Date.now();

/** Stops the clock, which only `pass` moves on. Each test begins long after the last one has opened a page. */
export const playTime = () => {
  beforeEach(() => {
    now += 600_000;
    jest.useFakeTimers({ now });
  });
};

export const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Presses the newest text of these words, and lets follow what follows at once. */
export const press = async (text: string | RegExp) => {
  const found = screen.getAllByText(text);
  fireEvent.press(found[found.length - 1] as (typeof found)[number]);
  await pass();
};

/** Presses one after the other, as somebody does who reads what each brings up. */
export const pressInTurn = async (...texts: string[]) => {
  for (const text of texts) {
    await press(text);
    await pass(400);
  }
};

/** Presses beside what lies over the page, once it has been there for a moment. */
export const pressShade = () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  fireEvent.press(screen.getByTestId('shade'));
  clock.mockRestore();
};
