/*
 * Checks what a press on a placement's card opens and logs, how a card turns into a deal, and when
 * newer cards are requested. Each test gets its own store. The helper show puts one card into it
 * and renders PlacementCards, so a press runs through the real components and navigation hook.
 * Outside calls are replaced by spies, and the refresh test controls both the clock and the app's
 * state changes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as engagement from '@/platform/engagement';
import * as urls from '@/core/utils/openUrl';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { shopTopics } from '../../../../server/data/admin/shop';
import { loadInitialDataRequestSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  adminDashRemoteConfigSuccess,
  setContentCards,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import * as sites from '@/navigation/routes/openSite';
import { useRefreshOnFocusAndForeground } from './model/contentCardHooks';
import { PlacementCards } from './PlacementCards';

/**
 * Holds the app-state listeners so that a test can call them. Jest moves jest.mock above the
 * imports and accepts outer variables in its factory if their names start with "mock".
 */
const mockListeners = new Set<(state: string) => void>();
jest.mock('@/platform/app', () => ({
  ...jest.requireActual('@/platform/app'),
  onAppStateChange: (listener: (state: string) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(async () => {
  // Puts back the real functions, including Date.now, before the store is stopped.
  jest.restoreAllMocks();
  await app.stop();
});

function show(card: Partial<engagement.ContentCardInput>) {
  // The location comes first so that a test's extras can add to it or replace it. In the dispatch
  // below, the merged extras come after the card and win over its own.
  const extras = { location: 'shop_medium_top', ...card.extras };
  app.store.dispatch(
    setContentCards([{ id: '7', title: 'Sale', ...card, extras } as engagement.ContentCardInput]),
  );
  renderWithWrappers(<PlacementCards placement="shop_medium_top" pressedFrom="top" />, app);
}

// The last column names the one way that should open, and undefined means none. The same http
// address opens as a site inside the app but not outside it.
test.each([
  ['vrpl://customer/premium', true, 'link'],
  ['http://store.example', true, 'site'],
  ['https://store.example', false, 'outside'],
  ['http://store.example', false, undefined],
  ['javascript:alert(1)', true, undefined],
  ['', true, undefined],
])('a press on a card for "%s" (in the app: %s) is logged and opens: %s', (url, openURLInWebView, way) => {
  const site = jest.spyOn(sites, 'openSite').mockReturnValue();
  const outside = jest.spyOn(urls, 'openUrl').mockResolvedValue();
  const clicked = jest.spyOn(engagement, 'logContentCardClicked');
  show({ url, openURLInWebView });
  fireEvent.press(screen.getByRole('button', { name: 'Sale' }));

  // A link is recognised by the address in the store, the other ways by their spies. An empty url
  // must not count as a link merely because the stored one is empty too.
  const taken = {
    link: app.store.getState().deepLinkSlice.deepLinkUrl === url && url !== '',
    site: site.mock.calls.length > 0,
    outside: outside.mock.calls.length > 0,
  };
  // Compares the whole list of ways taken, so a press that opened two of them would fail.
  expect(Object.entries(taken).flatMap(([name, isTaken]) => (isTaken ? name : []))).toEqual(way ? [way] : []);
  expect(clicked).toHaveBeenCalledWith('7');
});

test('a card that names a deal shows that deal, and leads to it without being logged', () => {
  const clicked = jest.spyOn(engagement, 'logContentCardClicked');
  // Without this configuration the card would be drawn as a standard one.
  app.store.dispatch(
    adminDashRemoteConfigSuccess({ dailyDealsContentCard: shopTopics.dailyDealsContentCard }),
  );
  show({ extras: { dailyDealsContentCard: 'gear', dailyDealsContentCardVariant: 'en' } });
  fireEvent.press(screen.getByText('Up to 40% off workout gear'));
  expect(app.store.getState().deepLinkSlice.deepLinkUrl).toBe(
    shopTopics.dailyDealsContentCard.gear.en.cta_link,
  );
  expect(clicked).not.toHaveBeenCalled();
});

test('newer cards are asked for after the first load, and then at most every five minutes', () => {
  const refresh = jest.spyOn(engagement, 'requestContentCardsRefresh').mockReturnValue();
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  // Sets the clock, reports the app as active and returns the number of requests so far, not just
  // those of this call.
  const comeBackAt = (time: number) => {
    now.mockReturnValue(time);
    act(() => mockListeners.forEach((listener) => listener('active')));
    return refresh.mock.calls.length;
  };
  function Host() {
    useRefreshOnFocusAndForeground();
    return null;
  }
  renderWithWrappers(<Host />, app);
  // Coming back before the first load must not ask for cards.
  expect(comeBackAt(1_000_000)).toBe(0);
  act(() => void app.store.dispatch(loadInitialDataRequestSuccess()));
  // The load itself makes the first request, at 1,000,000. Coming back 299,999 ms later adds none,
  // so the count is still 1; at exactly 300,000 ms it rises to 2.
  expect([comeBackAt(1_299_999), comeBackAt(1_300_000)]).toEqual([1, 2]);
});
