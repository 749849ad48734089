/*
 * Checks display and validation together, by feeding keystrokes through pressKey as the keypad
 * would.
 */
import { amountError, amountToCurrency, type KeyValue, pressKey } from './amountHelpers';

const typed = (text: string) =>
  [...text].reduce<string[]>(
    (keys, key) => pressKey(keys, key === '.' ? 'period' : key === '<' ? 'back' : (key as KeyValue)),
    [],
  );

// In '5.2.34' the second point is dropped, and so is the 4, as two decimals are already there:
// $5.23.
test.each([
  ['', '', 'p2pView.enterAnAmount'],
  ['.', '$0.00', 'p2pView.notAValidNumber'],
  ['007', '$7', undefined],
  ['2500', '$2500', undefined],
  ['5.', '$5.00', undefined],
  ['5.2.34', '$5.23', undefined],
  ['5.23<<<', '$5', undefined],
  ['10000.00', '$10000.00', undefined],
  ['10000.01', '$10000.01', 'p2pView.enterLessThan'],
])('the keys %s', (keys, shown, error) => {
  expect([amountToCurrency(typed(keys)), amountError(typed(keys))]).toEqual([shown, error]);
});
