/*
 * Checks the card arithmetic at its edges.
 */
import { cardAtTop, cardsWithin, startsOf } from './cardLayout';

/**
 * The three cards begin at 0, 100 and 300.
 */
const starts = startsOf([100, 200, 50]);

// A card that begins exactly at the scrolled offset doesn't count yet.
test('the card at the top is the first one until the next has reached the edge, and so on to the last', () => {
  expect([0, 1, 100, 101, 300, 301].map((scrolled) => cardAtTop(starts, scrolled))).toEqual([0, 0, 0, 1, 1, 2]);
});

test('as many cards are drawn at first as the window shows', () => {
  expect([50, 100, 101, 9999].map((height) => cardsWithin(starts, height))).toEqual([1, 1, 2, 3]);
  expect(cardsWithin([], 800)).toBe(1);
});
