/*
 * Drives the browser screen with the web view mocked away: the tests read the props that the
 * screen hands to the web view and call its callbacks as a phone would. Each test gets a fresh
 * test store with a signed-in shopper and one shop in state, and most go through open, which draws
 * the screen and waits for its page. The last group puts a fake handle in the page's ref and fakes
 * the timers, to see which commands a failed load leads to.
 */
import type { ReactElement, RefObject } from 'react';
import { RefreshControl } from 'react-native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/webView';
import { ConfigMap } from '@/core/config/configMap';
import * as stages from '@/core/config/stage';
import * as flags from '@/core/flags/featureFlags';
import * as outside from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { fetchStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import {
  getRemoteConfigSuccess,
  getStoresSuccess,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import type { WebBrowserParams } from '../routes';
import { getSavedTabs } from '../tabs/savedTabs';
import { WebBrowserView } from './WebBrowserView';

// The mock draws nothing and gives no handle, so props are all there is to look at.
jest.mock('@/platform/webView', () => ({ WebView: jest.fn(() => null) }));

let app: TestStore;
let store: Store;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ben);
  [store] = await fetchStores('Juniper', 0, 1, 1, false);
  app.store.dispatch(getStoresSuccess([store]));
});
afterEach(() => app.stop());

/**
 * Reads the tree anew at each call. Callbacks kept from an earlier call belong to an earlier
 * render, so the tests mostly ask again before each step.
 */
const pages = () => screen.UNSAFE_queryAllByType(WebView).map(({ props }) => props as Required<WebViewProps>);
const navigation = { canGoForward: false, navigationType: 'click' };

/**
 * Given params win over the defaults, an explicit undefined included: storeId: undefined takes the
 * id away.
 */
async function open(params: Partial<WebBrowserParams> = {}) {
  const given = { website: store.website, storeId: store.id, displayCardButton: true, ...params };
  const drawn = renderWithWrappers(<WebBrowserView />, app, { params: given, routes: ['Protected'] });
  await waitFor(() => expect(pages()).toHaveLength(1));
  return drawn;
}

test('a page that moves on is not told to load again, and is there at the next visit', async () => {
  await open();
  const { source, onNavigationStateChange } = pages()[0];
  const url = `${store.website}/cart`;
  await act(async () => onNavigationStateChange({ ...navigation, url, title: 'Cart', canGoBack: true }));
  expect(pages()[0].source).toEqual(source);
  expect(screen.getByLabelText('Previous page')).toBeEnabled();
  // Saving goes on after the render, so the test polls for it; leaving before that would let the
  // next visit find nothing.
  await waitFor(async () => expect(await getSavedTabs()).toContain(url));

  screen.unmount();
  await open();
  // The saved Cart page and the one just opened make two.
  fireEvent.press(await screen.findByLabelText('Open pages: 2'));
  fireEvent.press(screen.getByLabelText('Show Cart'));
  // Both pages stay drawn. The saved one now starts from the address it had moved on to.
  expect(pages().map((page) => page.source)).toEqual([{ uri: url }, source]);
});

test('a store’s plain address is opened by HTTPS, as phones want it', async () => {
  const stage = jest.spyOn(stages, 'isCurrentStage').mockReturnValue(false);
  await open({ website: 'http://juniper.example/shop?from=http://ad.example', storeId: undefined });
  // The scheme at the front changes, while the http inside the query stays.
  expect(pages()[0].source).toEqual({ uri: 'https://juniper.example/shop?from=http://ad.example' });
  stage.mockRestore();
});

test('an address that signs the shopper in is kept nowhere', async () => {
  const secret = `${app.server.url}/v4/users/client-token?authorization_code=abc&code_verifier=def`;
  await open({ website: secret });
  // Without this wait there might be nothing saved yet to look through.
  await waitFor(async () => expect(await getSavedTabs()).not.toBeNull());
  expect(await getSavedTabs()).not.toMatch(/abc|def/);
  expect(screen.queryByText(/abc|def/)).toBeNull();
});

test('events name a store’s page without what its address holds of the shopper', async () => {
  const opened = jest.spyOn(GAEventCatalog.StoreDirectory, 'WebPageOpened');
  await open();
  const url = `${store.website}/reset?email=ben@example.com&token=SECRET#now`;
  await act(async () =>
    pages()[0].onNavigationStateChange({ ...navigation, url, title: '', canGoBack: true }),
  );
  // Opening the store may send an event as well, so the last call is the one looked at. The query
  // and the fragment are both cut off.
  expect(opened.mock.lastCall?.[1]).toBe(`${store.website}/reset`);
});

test('a partner’s store opens once, by the session’s link', async () => {
  const [partner] = await fetchStores('Tinker Town', 0, 1, 1, false);
  const { name, website, merchant_uuid } = partner;
  const affiliate = { legal_name: name, doing_business_as: name, website, affiliate_uuid: merchant_uuid };
  await open({ website, storeId: undefined, affiliate });
  const link = app.store.getState().storeDirectory.affiliateSession?.affiliate_link;
  // Were the link undefined, the comparison below could pass with an undefined address.
  expect(link).toBeTruthy();
  expect(pages()[0].source).toEqual({ uri: link });
});

test('what is no page of the web is never loaded, and leads back', async () => {
  const given = { website: 'javascript:alert(1)', displayCardButton: false, navigateToLastScreen: true };
  // Drawn directly, as open would wait in vain for a page.
  renderWithWrappers(<WebBrowserView />, app, { params: given });
  expect(await screen.findByText('This page didn’t open')).toBeTruthy();
  expect(pages()).toEqual([]);
});

test('a link out of a checkout opens outside, and the checkout stays', async () => {
  const openOutside = jest.spyOn(outside, 'openUrl').mockResolvedValue();
  app.store.dispatch(getRemoteConfigSuccess({ mobile_webview_allow_external_navigation: true }));
  await open();
  const checkout = `${app.server.url}/pages/checkout/purchase`;
  // The rule depends on where the page is, so it has to be at the checkout before the link is
  // pressed.
  await act(async () =>
    pages()[0].onNavigationStateChange({ ...navigation, url: checkout, title: '', canGoBack: true }),
  );
  const link = { url: 'https://news.example.org/', isTopFrame: true };
  // False keeps the web view from following the link, which leaves the checkout in place.
  expect(pages()[0].onShouldStartLoad(link)).toBe(false);
  expect(openOutside).toHaveBeenCalledWith(link.url);
});

test('a result of the web search opens also when it is pressed again', async () => {
  const affiliation = jest.spyOn(flags, 'useWebviewAffiliationEnabled').mockReturnValue(true);
  await open();
  const results = { ...navigation, url: ConfigMap.getCurrent().urls.googleURL, title: '', canGoBack: true };
  // Goes to the search results, presses a link there and answers whether the web view may load it
  // by itself.
  const press = async () => {
    await act(async () => pages()[0].onNavigationStateChange(results));
    let mayLoad!: boolean;
    await act(async () => {
      mayLoad = pages()[0].onShouldStartLoad({ url: 'https://shoes.example/', isTopFrame: true });
    });
    return mayLoad;
  };
  // The first press is refused and the address arrives as a new source. At the second the source
  // already names it and wouldn't change, so the web view has to load it itself.
  expect(await press()).toBe(false);
  expect(pages()[0].source).toMatchObject({ uri: expect.stringContaining('shoes.example') });
  expect(await press()).toBe(true);
  affiliation.mockRestore();
});

describe('a page that doesn’t come on an iPhone', () => {
  // The code is among those TabPage reloads after by itself, so a reload that doesn't come was
  // held back on purpose.
  const FAILURE = { code: -1005, domain: 'NSURLErrorDomain', description: '' };
  const view = { injectJavaScript: jest.fn(), reload: jest.fn(), goBack: jest.fn(), goForward: jest.fn() };
  // A failed load ends too: the error comes first, then the end, which is the order TabPage relies
  // on to tell the two apart.
  const load = (error?: { url: string }) =>
    act(async () => {
      if (error) pages()[0].onError({ ...FAILURE, ...error });
      pages()[0].onLoadEnd();
    });
  // The mock doesn't draw the error, so it is rendered by hand and its button's handler is reached
  // through the wrapping view. That works once no automatic reload is under way, as the loading
  // view shown until then has no children.
  const pressBack = () => {
    const cover = pages()[0].renderError() as ReactElement<{ children: ReactElement<{ onGoBack(): void }> }>;
    cover.props.children.props.onGoBack();
  };

  beforeEach(async () => {
    // The fake handle is shared by the tests, so its calls are emptied while the web view's mock
    // keeps its behaviour.
    jest.clearAllMocks();
    await open();
    (pages()[0].ref as RefObject<WebViewHandle | null>).current = view;
    // Faked after open, which waits for the screen in real time.
    jest.useFakeTimers();
  });
  afterEach(() => jest.useRealTimers());

  // Each row holds a name, a way to press, and the command that the second press should give.
  test.each<[string, () => void, 'goBack' | 'reload']>([
    ['the button below the error', pressBack, 'goBack'],
    ['the header’s arrow', () => fireEvent.press(screen.getByLabelText('Previous page')), 'goBack'],
    ['the header’s refresh', () => fireEvent.press(screen.getByLabelText('Refresh the page')), 'reload'],
    ['a pull', () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh(), 'reload'],
  ])('leaves the one before as it was, and %s gives that back', async (_way, lead, step) => {
    const url = `${store.website}/checkout`;
    await act(async () => {
      pages()[0].onNavigationStateChange({ ...navigation, url, title: '', canGoBack: true });
      // A store's own "not found" is a page, too.
      pages()[0].onHttpError({ statusCode: 404, url });
    });
    // The good load marks the page as shown, and the failed one after it marks it as covered.
    await load();
    await load({ url: `${store.website}/thanks` });
    // Time enough for an automatic reload to show itself; with a page covered, none may come.
    await act(() => jest.advanceTimersByTimeAsync(2000));
    act(lead);
    expect(view.injectJavaScript).toHaveBeenCalledWith(expect.stringContaining('history.replaceState'));
    expect([view.goBack, view.reload].flatMap(({ mock }) => mock.calls)).toEqual([]);

    // The first press has given the page back, so this one acts as on any page and reaches the web
    // view.
    act(lead);
    expect(view[step]).toHaveBeenCalledTimes(1);
  });

  test('gets another try where there was none before', async () => {
    await load();
    await load({ url: '' });
    await act(() => jest.advanceTimersByTimeAsync(2000));
    // With no page kept, the usual reload codes apply, and the failure is answered by one reload
    // within the 2000 ms.
    expect(view.reload).toHaveBeenCalledTimes(1);
  });
});
