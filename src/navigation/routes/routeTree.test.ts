import { routeTable } from './routeTable';
import { routeNodes } from './routeTree';
import type { RouteRow } from './types';

const ways = routeNodes.map(({ way }) => way.join(' > '));

test.each([
  'ProtectedMainStack > Protected > Shop > StoreDirectory',
  'ProtectedMainStack > Protected > Orders > ProductsSearch',
  'ProtectedMainStack > Protected > VorplaCard > TabStack > VirtualCard > CardRoot',
  'ProtectedMainStack > Protected > EarnTab > VorplaSpend > OrderDetails',
  'ProtectedMainStack > PaymentStreakStack > OrderDetailsStack > OrderDetails',
  'ProtectedMainStack > CheckoutGiftCardStack > AddCard',
])('a stack lends its screens, and whole stacks: %s', (way) => {
  expect(ways).toContain(way);
});

test('rows are held by stacks only, and no stack holds a name twice', () => {
  const table: RouteRow[] = routeTable;
  const screens = table.filter((row) => !row.stack).map(({ name }): string => name);
  expect(table.flatMap((row) => row.in).filter((holder) => screens.includes(holder))).toEqual([]);
  expect(ways.filter((place, index) => ways.indexOf(place) !== index)).toEqual([]);
});

test('the shop’s first screen has one place, so that every way back ends in its tab', () => {
  expect(ways.filter((way) => way.endsWith('> StoreDirectory'))).toHaveLength(1);
});
