/*
 * Checks which ways through the stacks appear once a screen's row joins the route table. A tree is
 * grown from a cut-down table and flattened, and its ways are compared as text.
 */
import { routeTable } from './routeTable';
import { flatten, growTree } from './treeHelpers';
import type { RouteName, RouteRow } from './types';

const screen = (name: RouteName, home: RouteName): RouteRow => ({ name, in: [home], load: 'withStack' });

/** The app's stacks with only the given screens, those for adding a card and the orders. */
function waysWith(...screens: RouteRow[]): string[] {
  const table: RouteRow[] = routeTable;
  const kept = table.filter(
    ({ name, stack }) => stack || ['AddCard', 'OrdersList', 'OrderDetails'].includes(name),
  );
  // The first name of a way is cut off, so what is left starts at, say, `Protected`: 'Protected >
  // Shop > StoreDirectory'.
  return flatten(growTree([...kept, ...screens])).map(({ way }) => way.slice(1).join(' > '));
}

it.each<[RouteName, RouteName, string]>([
  ['StoreDirectory', 'Shop', 'Protected > Shop > StoreDirectory'],
  ['ProductsSearch', 'Shop', 'Protected > ProductsTab > ProductsSearch'],
  ['ProductsSearch', 'Shop', 'Protected > Orders > ProductsSearch'],
  ['CardRoot', 'VirtualCard', 'Protected > VorplaCard > TabStack > VirtualCard > CardRoot'],
  ['EarnPage', 'EarnTab', 'Protected > EarnTab > EarnPage'],
  ['VorplaLumivoAccountPage', 'VorplaPremium', 'VorplaPremium > VorplaLumivoAccountPage'],
  ['PaymentStreakView', 'PaymentStreakStack', 'PaymentStreakStack > OrderDetailsStack > OrderDetails'],
  ['SendNewGiftCard', 'CheckoutGiftCardStack', 'CheckoutGiftCardStack > AddCard'],
])('a row for %s in %s opens the way %s', (name, home, way) => {
  // Without the row the way must be missing, or finding it below would prove nothing. The way may
  // end in another screen: the row for `PaymentStreakView` also brings the one to `OrderDetails`.
  expect(waysWith()).not.toContain(way);
  expect(waysWith(screen(name, home))).toContain(way);
});

it('lends a whole stack with its screens', () => {
  const ways = waysWith(screen('EarnPage', 'EarnTab'), screen('VorplaSpendHistory', 'VorplaSpend'));
  expect(ways).toContain('Protected > EarnTab > VorplaSpend > OrderDetails');
});
