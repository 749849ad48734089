/*
 * Checks that case, separators and added words don't change the network, and that empty, missing
 * or unlisted brands are generic.
 */
import { cardNetwork } from './cardNetwork';

test.each([
  ['visa', 'visa'],
  ['Visa Debit', 'visa'],
  ['MASTER_CARD', 'mastercard'],
  ['MasterCard', 'mastercard'],
  ['American Express', 'amex'],
  ['amex', 'amex'],
  ['Discover', 'discover'],
  ['diners', 'generic'],
  ['', 'generic'],
  [undefined, 'generic'],
])('%j is a card of the network %s', (brand, network) => {
  expect(cardNetwork(brand)).toBe(network);
});
