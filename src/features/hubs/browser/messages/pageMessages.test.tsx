/*
 * Runs the whole browser screen against a test store, with the web view replaced by a mock that
 * records injected scripts and draws nothing. A test plays the page by calling the handlers in
 * `mockView.props`, and reads `mockView.scripts` to see what the app sent back. openCheckout has
 * to come first, since it starts the store, signs in and waits for the card; pressAutofill then
 * plays the shopper. Timers are real, so the pauses must outlast the waits in the app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { WebViewProps } from '@/platform/webView';
import { queryClient } from '@/core/store/queryClient';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  adminDashRemoteConfigRequest,
  getRemoteConfigV2Request,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { NavigationService } from '@/navigation/routes/service';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { WebBrowserView } from '../screen/WebBrowserView';

/**
 * The `mock` prefix matters: Jest lifts `jest.mock` above the imports and lets its factory use
 * outer variables only when they are named so.
 */
const mockView: { props?: WebViewProps; scripts: string[] } = { scripts: [] };

/** A page that does nothing but what a test has it do. */
jest.mock('@/platform/webView', () => {
  // React is required inside because the lifted factory can't count on the file's imports.
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    WebView: function MockWebView(props: WebViewProps) {
      // Replaced at each render, so a test calls the handlers that belong to the latest state, not
      // those of the first page.
      mockView.props = props;
      useImperativeHandle(props.ref, () => ({
        injectJavaScript: (script) => void mockView.scripts.push(script),
        goBack: jest.fn(),
        goForward: jest.fn(),
        reload: jest.fn(),
      }));
      return null;
    },
  };
});

const patiently = { timeout: 15_000 };
const CARD = '4000001234565520';
/**
 * A fill is recognised by the card number in the script. Other injected scripts don't count.
 */
const filled = () => mockView.scripts.filter((script) => script.includes(CARD));
const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

let app: TestStore;

const goTo = (url: string) =>
  act(() => {
    const { onNavigationStateChange, onLoadProgress } = mockView.props!;
    onNavigationStateChange!({
      url,
      title: '',
      canGoBack: false,
      canGoForward: false,
      navigationType: 'other',
    });
    // Progress 1 follows the new address, so the page counts as loaded, not merely as navigated
    // to.
    onLoadProgress!(1);
  });

/** What a page may try. */
const post = (sender: string) =>
  act(() => {
    const texts = [
      '{"shouldAutofillCardDetails":true}',
      '{"inputId":"order-card-number"}',
      'in_amazon_card_detail_iframe',
      '{',
      'null',
      '[]',
      '{"cartValue":{"a":1}}',
      'x'.repeat(3_000_000),
    ];
    // Eight texts twenty times make 160 messages in one go, more than the 100 a second that
    // usePageMessages listens to.
    for (let i = 0; i < 20; i += 1)
      texts.forEach((text) => mockView.props!.onMessage!(text, { url: sender }));
  });

/** Ben is in the checkout of a store whose card form comes up late, and has a single-use card. */
async function openCheckout() {
  app = await startTestStore();
  await app.signIn(phones.ben);
  app.store.dispatch(loadInitialDataRequest());
  app.store.dispatch(adminDashRemoteConfigRequest());
  const copying = 'prodmarket_2221_wv_pr_scrp';
  app.store.dispatch(getRemoteConfigV2Request({ featureFlags: [{ type: 'general', name: copying }] }));
  // All of this has to be there before the screen is drawn. For the flag it is enough that its key
  // has arrived, whatever its value.
  await waitForState(
    app,
    (state) =>
      !!selectProfile(state) &&
      state.storeDirectorySlice.fetchedUserCohortsOnce &&
      !!state.storeDirectorySlice.adminDashRemoteConfig &&
      copying in (state.storeDirectorySlice.remoteConfigsV2 ?? {}) &&
      !!state.storeDirectory.shopStores[4],
  );
  const { website } = app.store.getState().storeDirectory.shopStores[4];
  const drawn = renderWithWrappers(<WebBrowserView />, app, {
    params: { website, storeId: 4, displayCardButton: true },
  });
  NavigationService.setTopLevelNavigator(drawn.navigation);
  await waitFor(() => expect(mockView.props).toBeDefined(), patiently);
  await waitFor(
    () => expect(app.store.getState().inStoreSlice.singleUseCards.length).toBeGreaterThan(0),
    patiently,
  );
  await goTo(`${website}/checkout`);
  return { origin: new URL(website).origin, checkout: `${website}/checkout` };
}

async function pressAutofill() {
  fireEvent.press(await screen.findByText('Pay with Vorpla', {}, patiently));
  fireEvent.press(await screen.findByText('Autofill', {}, patiently));
}

// Without the reset, openCheckout would find the props of the test before and not wait for its own
// view.
beforeEach(() => {
  mockView.props = undefined;
  mockView.scripts = [];
});
afterEach(async () => {
  // The query client is shared by the whole module, so answers cached in one test would reach the
  // next.
  queryClient.clear();
  await app.stop();
});

test('no page gets the card by asking for it, and the shopper’s press fills it in', async () => {
  const { origin } = await openCheckout();
  await post('https://evil.example.net');
  await post(origin);
  expect(filled()).toEqual([]);

  // A page that talks too much is heard again after a second.
  await pause(1100);
  await pressAutofill();
  // The form is asked for first; then the store says that it is open, as often as it likes.
  expect(filled()).toEqual([]);
  await post('https://evil.example.net');
  expect(filled()).toEqual([]);
  await post(origin);
  // Twenty reports of an open form lead to one fill.
  expect(filled()).toHaveLength(1);
  await pause(1700);
  // A second fill comes by itself within the pause, and the reports after it add no third.
  expect(filled()).toHaveLength(2);
  await post(origin);
  expect(filled()).toHaveLength(2);
});

test.each([
  ['another store', '/pages/stores/hostile'],
  [
    'a page with the store’s address in its query',
    '/pages/stores/hostile?u=/pages/stores/wren-willow/checkout',
  ],
  ['a host that begins like the store’s', null],
])('a page that leads to %s between the press and the filling gets no card', async (_, path) => {
  const { origin } = await openCheckout();
  await pressAutofill();
  // The first two rows stay on the store's origin and change only what follows it, so comparing
  // origins wouldn't tell them from the store. The null row makes the origin the beginning of a
  // longer host name.
  const url = path ? origin + path : `${origin}.evil.example.net/pages/stores/wren-willow/checkout`;
  await goTo(url);
  await post(url);
  // As long as the pause in which the second fill came above, so a late one would be caught too.
  await pause(1700);
  expect(filled()).toEqual([]);
});

test('a cart is copied once it has been looked at for a while, and only when it was asked for', async () => {
  const logged = jest.spyOn(GAEventCatalog.CartTracking, 'LogCartTrackingEvent');
  const { checkout, origin } = await openCheckout();
  const answer = '{"type":"EXTRACTED_HTML","data":{"items":"<div>Boots</div>","total":null}}';
  // Hides the outer `post`: this one sends a single answer, well below the limit on messages.
  const post = () => act(() => mockView.props!.onMessage!(answer, { url: origin }));
  await goTo(checkout.replace(/checkout$/, 'cart'));
  await post();
  // The same answer that is logged further down counts for nothing while no script has asked for
  // it.
  expect(logged).not.toHaveBeenCalled();
  await pause(3700);
  expect(mockView.scripts.filter((script) => script.includes('EXTRACTED_HTML'))).toHaveLength(1);
  await post();
  await post();
  // Two answers to one question are logged once.
  expect(logged).toHaveBeenCalledTimes(1);
  expect(logged.mock.calls[0][0]).toMatchObject({
    merchantName: 'Wren & Willow',
    event: { name: 'cart', html: { items: '<div>Boots</div>', total: null } },
  });
});
