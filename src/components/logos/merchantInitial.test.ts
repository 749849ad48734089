/*
 * Checks which opening words are passed over: "dr. green" gives G, but "Mr.Fix" has no space after
 * its dot and keeps M.
 */
import { merchantInitial } from './merchantInitial';

test.each([
  ['The Corner Shop', 'C'],
  ['An Oak Table', 'O'],
  ['Anvil Works', 'A'],
  ['dr. green', 'G'],
  ['Mr.Fix', 'M'],
  ['The The', 'T'],
  ['my shop', 'S'],
  ['Dr Green', 'D'],
  ['🧸 Toys', '🧸'],
  ['', ''],
])('%j is shown as %j', (storeName, letter) => {
  expect(merchantInitial(storeName)).toBe(letter);
});
