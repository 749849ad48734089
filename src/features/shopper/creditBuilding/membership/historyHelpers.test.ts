/*
 * Checks how `marksOf` spreads the entries of a year over twelve slots.
 */
import { marksOf } from './historyHelpers';

test('each month has the mark of its first entry, and only the two known words make one', () => {
  const entries = [
    [2, 'false'],
    [2, 'true'],
    [3, 'pending'],
    [12, 'true'],
    [0, 'true'],
    [13, 'true'],
  ] as const;
  const months = entries.map(([month, paymentStatus]) => ({ month, paymentStatus }));
  // Month 2 is at index 1 and month 12 at index 11; 0 and 13 fit no slot.
  expect(marksOf({ year: 2025, months })).toEqual([undefined, 'missed', ...Array(9).fill(undefined), 'paid']);
  expect(marksOf({ year: 2025, months: [] })).toEqual(Array(12).fill(undefined));
});
