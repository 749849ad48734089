/*
 * Checks both directions of the linking options, from navigation state to address and back, and
 * which incoming links the navigator follows by itself. Small helpers build nested states in the
 * shape the app has: main stack, tabs, tab, screens. The current state in NavigationService is
 * shared by the whole module, so a test that sets it has to reset it to undefined.
 */
import { getActionFromState } from '@react-navigation/native';
import { onURL } from '@/platform/linking';
import { linking } from './linking';
import { NavigationService, type NavigationStateLike } from './routes/service';

jest.mock('@/platform/linking', () => ({ onURL: jest.fn(() => () => undefined) }));

test('the navigator follows the links of e-mails until somebody is signed in, and never marked ones', () => {
  const follow = jest.fn();
  linking.subscribe?.(follow);
  // The listener that subscribe has just handed to the mocked onURL; calling it plays the arrival
  // of a link.
  const arrive = jest.mocked(onURL).mock.calls[0][0];
  const confirmation = 'https://www.vorpla.example/account/verify-email/a1';
  [confirmation, 'https://www.vorpla.example/customer/orders/42'].forEach(arrive);
  // From here on the main stack is shown, so the same confirmation link isn't followed a second
  // time.
  NavigationService.setCurrentState({ routes: [inTab(holding('Shop', { name: 'StoreDirectory' }))] });
  arrive(confirmation);
  NavigationService.setCurrentState(undefined);
  expect(follow.mock.calls).toEqual([[confirmation]]);
});

type Route = NavigationStateLike['routes'][number];
/**
 * The last route given is the focused one: two routes give index 1.
 */
const holding = (name: string, ...routes: Route[]): Route => ({
  name,
  state: { index: routes.length - 1, routes },
});
/**
 * Routes passed after the tab lie beside the tabs in the main stack, and so cover them.
 */
const inTab = (tab: Route, ...above: Route[]) =>
  holding('ProtectedMainStack', holding('Protected', tab), ...above);
const methods = [{ name: 'Menu' }, { name: 'PaymentMethods' }];
/**
 * Of these parameters only the order's id belongs in the address; payNowSuccess must not come back
 * with a reload.
 */
const order = [
  { name: 'OrdersList' },
  { name: 'OrderDetails', params: { orderUUID: 'o-1', payNowSuccess: true } },
];

test.each<[string, Route, string]>([
  ['an order, without its one-time note', inTab(holding('Orders', ...order)), '/orders/o-1'],
  ['adding a card for an order', inTab(holding('Orders', ...order, { name: 'AddCard' })), '/orders/o-1'],
  [
    'a saved card',
    inTab(holding('Account', ...methods, { name: 'SavedAccountPage' })),
    '/account/payment-methods',
  ],
  [
    'an agreement over the tabs, without its token',
    inTab(holding('Account', ...methods), { name: 'PadAgreement', params: { publicToken: 'secret' } }),
    '/account/payment-methods',
  ],
  [
    'a sign-in step away from home',
    inTab(holding('Orders', ...order), { name: 'HomeAddress' }),
    '/orders/o-1',
  ],
  ['a tab that is still loading', inTab({ name: 'Account' }), '/account'],
  ['a screen in such a tab', inTab({ name: 'Account', params: { screen: 'Profile' } }), '/account/profile'],
])('the address of %s', (_what, route, address) => {
  // AddCard, for one, has no address, so the search goes down to OrderDetails and yields
  // /orders/o-1.
  expect(linking.getPathFromState?.({ routes: [route] }, linking.config)).toBe(address);
});

test('an address opens its screen above the first of its stack; that of a sign-in step opens nothing', () => {
  const open = (address: string) => linking.getStateFromPath?.(address, linking.config);
  expect(open('/account/payment-methods')).toMatchObject({
    routes: [{ state: { routes: [{ state: { routes: [holding('Account', ...methods)] } }] } }],
  });
  expect(open('/sign-in/code')).toBeUndefined();
});

test.each([
  ['/shop/stores?code=1&name=Your account is locked', { code: '1' }],
  ['/account/profile?emailVerifiedSuccess=true', {}],
  ['/gift-cards/stores?name=Call us&code=2', { code: '2' }],
  ['/account/verify-email/a1?title=Done', { token: 'a1' }],
])('%s hands its screen what the route’s row names, and nothing else', (address, params) => {
  // Follows the last route of each level down to the innermost one, the screen that the address
  // names.
  let state = linking.getStateFromPath?.(address, linking.config) as NavigationStateLike | undefined;
  while (state?.routes.at(-1)?.state) state = state.routes.at(-1)?.state;
  expect(state?.routes.at(-1)?.params).toEqual(params);
});

test('in a running app whose bar has no account, its links lead over the tabs', () => {
  // The bar shown here has only a Shop tab, so Account counts as hidden and its screens must open
  // beside the tabs.
  NavigationService.setCurrentState({ routes: [inTab(holding('Shop', { name: 'StoreDirectory' }))] });
  const confirmation = '/account/verify-email/a1';
  const state = linking.getStateFromPath?.(confirmation, linking.config);
  NavigationService.setCurrentState(undefined);
  // The action goes from the main stack straight to Account, without passing through Protected.
  expect(state && getActionFromState(state, linking.config)).toMatchObject({
    payload: {
      name: 'ProtectedMainStack',
      params: { screen: 'Account', params: { screen: 'VerifyEmail', params: { token: 'a1' } } },
    },
  });
});
