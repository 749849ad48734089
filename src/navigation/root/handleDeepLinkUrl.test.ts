/*
 * Runs the handler against a real store, with the platform's linking mocked, and looks at both
 * places where a link can end: the deep-link slice and `openURL`. The first table holds links
 * resolved from an e-mail, the second links that were pressed directly, and the shopper is signed
 * in throughout.
 */
import { waitFor } from '@testing-library/react-native';
import { openURL } from '@/platform/linking';
import { createStore } from '@/core/store/store';
import { selectDeepLink } from '../routes/deepLinkSlice';
import { handleDeepLinkUrl } from './handleDeepLinkUrl';

jest.mock('@/platform/linking', () => ({ canOpenURL: async () => true, openURL: jest.fn(async () => {}) }));

const main = 'https://www.vorpla.example';

test.each([
  [`${main}/customer/orders/o-1`, true],
  [`${main}/account/verify-email/a1`, true],
  [`${main}/blog/learn-to-save`, false],
  ['https://www.partner.example/rewards', false],
  ['https://www.partner.example/orders', false],
])('what stands behind a link of an e-mail is followed here or outside: %s, %s', async (link, isHere) => {
  // The mock is shared by the rows: uncleared, the blog link's call would be counted again in the
  // partner's rows.
  jest.clearAllMocks();
  const store = createStore();
  handleDeepLinkUrl(link, { dispatch: store.dispatch, resolvedFromWebLink: true, isLoggedIn: true });
  expect(selectDeepLink(store.getState())).toBe(isHere ? link : undefined);
  // `openURL` is called only after the promise of `canOpenURL` resolves, hence the wait.
  await waitFor(() => expect(jest.mocked(openURL).mock.calls).toEqual(isHere ? [] : [[link]]));
});

test.each([
  [`${main}/account/verify-email/a1`, true],
  [`${main}/blog/learn-to-save`, false],
])('a pressed link waits for its screen, if it has one: %s, %s', (link, waits) => {
  const store = createStore();
  handleDeepLinkUrl(link, { dispatch: store.dispatch, resolvedFromWebLink: false, isLoggedIn: true });
  expect(selectDeepLink(store.getState())).toBe(waits ? link : undefined);
});
