/*
 * Feeds headerMove one scroll step a row: the direction so far, the last offset, the new offset
 * and the move expected.
 */
import { headerMove } from './useHeaderOnScroll';

test.each([
  ['down the page', 'up', 0, 40, 'hide'],
  ['further down', 'down', 40, 90, null],
  ['up again', 'down', 90, 60, 'show'],
  ['further up', 'up', 60, 20, null],
  ['an unsteady finger', 'up', 60, 68, null],
  ['the last few points to the top', 'down', 8, 0, 'show'],
  ['past the top edge', 'up', -60, -20, null],
] as const)('%s', (_, direction, last, y, move) => {
  expect(headerMove({ last, direction }, y)).toBe(move);
});
