import { routeTable } from './routeTable';
import { hasRoute, routeNodes } from './routeTree';
import { flatten, growTree } from './treeHelpers';
import type { RouteRow } from './types';

const load = 'withStack';
const ways = (table: RouteRow[]) => flatten(growTree(table)).map(({ way }) => way.join(' > '));

test('a stack isn’t there before its first screen is, whatever else it holds', () => {
  const table: RouteRow[] = [
    { name: 'Orders', in: ['Root'], stack: { first: 'OrdersList', borrows: ['AddCard'] } },
    { name: 'OrderDetails', in: ['Orders'], load },
    { name: 'AddCard', in: ['AddCardStack'], load },
  ];
  expect(ways(table)).toEqual([]);
  expect(ways([...table, { name: 'OrdersList', in: ['Orders'], load }])).toEqual([
    'Orders',
    'Orders > OrderDetails',
    'Orders > OrdersList',
    'Orders > AddCard',
  ]);
});

test('the check sees into every stack, but not into one that the root lacks', () => {
  expect(hasRoute('ResetPIN')).toBe(true);
  expect(hasRoute('Orders', 'AddCard')).toBe(true);
  expect(hasRoute('Orders', 'Profile')).toBe(false);
  expect(hasRoute('OTP')).toBe(false);
});

test('rows are held by stacks only, and no stack holds a name twice', () => {
  const table: RouteRow[] = routeTable;
  const screens = table.filter((row) => !row.stack).map(({ name }): string => name);
  expect(table.flatMap((row) => row.in).filter((holder) => screens.includes(holder))).toEqual([]);
  const places = routeNodes.map(({ way }) => way.join(' > '));
  expect(places.filter((place, index) => places.indexOf(place) !== index)).toEqual([]);
});
