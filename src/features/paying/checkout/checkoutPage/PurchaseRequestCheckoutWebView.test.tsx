/*
 * Tests the purchase request checkout from outside: a store on a test backend, a web view that
 * draws nothing, and the messages and events a real page would send, fed straight into its props.
 * `open` brings the screen up, `post` speaks as the page and `pay` makes the purchase on the
 * backend without the screen hearing of it. Keeping those two apart is what lets the tests play a
 * page that lost its answer. The last tests read page messages without any screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { WebView } from '@/platform/webView';
import { ConfigMap } from '@/core/config/configMap';
import { post as send } from '@/core/http/client';
import { afterSending, READING_MS } from '@/core/http/sending';
import { getUrl } from '@/core/utils/links';
import { queryClient } from '@/core/store/queryClient';
import {
  createOnDemandPRCheckoutRequest,
  createPurchaseRequestCheckoutRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import * as virtualCardApi from '@/features/paying/virtualCards/model/virtualCardApi';
import { loseAnswers } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { watchPaymentTime } from '@/testing/silentPage';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { readPageRecord } from './pageRecord';
import { PurchaseRequestCheckoutWebView } from './PurchaseRequestCheckoutWebView';

// Draws nothing, but still records the props it is given, which is how the tests reach its
// handlers.
jest.mock('@/platform/webView', () => ({ WebView: jest.fn(() => null) }));
jest.setTimeout(30_000);

/**
 * The ways in which the screen can report an outcome. They are shared by the tests and cleared in
 * `open`.
 */
const callbacks = {
  onSuccess: jest.fn(),
  onFailure: jest.fn(),
  onSingleUseCardCreated: jest.fn(),
  onJoiningLumivoFromCheckout: jest.fn(),
};
const card = (cardType: string) =>
  JSON.stringify({ event: 'purchase_request_success', cardToken: 't1', cardType });
/**
 * A function, so that the configuration is read when a test asks and not when the module loads.
 */
const address = () => `${ConfigMap.getCurrent().urls.checkout}/purchase-request?checkout=1`;
let app: TestStore;

/**
 * Each step needs the one before: mocks are cleared, a new store is started, the shopper signs in,
 * and a checkout is requested. The screen is drawn once the store has an address for it. The flag
 * picks the kind of purchase, on demand or not, and is passed to the screen as well.
 */
async function open(isOverrideOnDemandV2CheckoutUrl = true) {
  jest.clearAllMocks();
  app = await startTestStore({ isMean: true });
  await app.signIn(phones.ava);
  // 6400 cents are the $64.00 that the notices further down name.
  const amount = { amountInCents: 6400, currencyCode: 'USD' };
  app.store.dispatch(
    isOverrideOnDemandV2CheckoutUrl
      ? createOnDemandPRCheckoutRequest({ ...amount, usage_type: 'any' })
      : createPurchaseRequestCheckoutRequest(amount),
  );
  // The two kinds of request leave their address in different fields, so either will do.
  await waitForState(app, ({ inStoreSlice: { purchaseRequestCheckoutUrl, onDemandV2PRCheckoutUrl } }) =>
    Boolean(purchaseRequestCheckoutUrl ?? onDemandV2PRCheckoutUrl),
  );
  const drawn = renderWithWrappers(<PurchaseRequestCheckoutWebView />, app, {
    params: { ...callbacks, isOverrideOnDemandV2CheckoutUrl },
    routes: ['PurchaseRequestCheckoutFailureView'],
  });
  // Waits until the screen can be left, which shows that it is drawn and no purchase is running.
  await screen.findByLabelText('Close');
  return drawn;
}
/** What the page's button does. */
const pay = (query = '') =>
  act(() =>
    send(`/pages/checkout/${app.store.getState().purchaseRequestCheckout.checkout?.uuid}/pay${query}`),
  );
/**
 * Names the callbacks that were called at least once, so one comparison shows both that the right
 * one ran and that the others didn't.
 */
const calledOf = () =>
  Object.entries(callbacks)
    .filter(([, callback]) => callback.mock.calls.length)
    .map(([name]) => name);
/**
 * Looked up afresh on each use: the handlers belong to a render, and older ones would still see
 * the former address and purchase state.
 */
const page = () => screen.UNSAFE_getByType(WebView).props;
/**
 * Speaks as the checkout's own page unless a test names another sender.
 */
const post = (text: string, url = address()) => act(() => page().onMessage(text, { url }));

describe('the screen', () => {
  afterEach(() => app.stop());

  it.each([
    ['purchase_request_success', 'onSuccess'],
    [card('single-use'), 'onSingleUseCardCreated'],
    [card('multi-use'), 'onJoiningLumivoFromCheckout'],
  ] as const)('hands %s to %s, but only from the checkout’s own pages', async (text, name) => {
    await open();
    // The same text from a foreign address comes first. If it got through, the next line would
    // catch it.
    post(text, 'https://elsewhere.example/');
    expect(callbacks[name]).not.toHaveBeenCalled();
    post(text);
    expect(calledOf()).toEqual([name]);
  });

  it.each([
    ['dies', () => page().onError()],
    ['is ended by the phone', () => page().onEnded()],
    [
      'lands on the failed load',
      () => page().onNavigationStateChange({ url: `${ConfigMap.getCurrent().urls.checkout}/autopay` }),
    ],
  ])('gives the close button back when the page %s while paying', async (_, happen) => {
    await open();
    // Before it pays, such a page may simply open again.
    expect(page().onEnded).toBeUndefined();
    // From here on the page counts as paying, and the close button goes away.
    post('purchase_request_in_progress');
    expect(screen.queryByLabelText('Close')).toBeNull();
    act(happen);
    expect(await screen.findByLabelText('Close')).toBeTruthy();
    // The purchase was never made on the backend, so no outcome may be reported.
    expect(calledOf()).toEqual([]);
  });

  it('offers the way back from a text of ours until the shopper is back, by whichever way', async () => {
    await open();
    const goTo = (url: string) => act(() => page().onNavigationStateChange({ url }));
    goTo(getUrl(ConfigMap.getCurrent().legalUrls.userAgreementUrl));
    expect(screen.getByLabelText('Back')).toBeTruthy();
    goTo(address());
    expect(screen.queryByLabelText('Back')).toBeNull();
  });

  it.each([
    ['', true],
    [', also once the phone has opened it again, without its history', false],
  ])('leads back from a text of ours%s', async (_, canGoBack) => {
    await open();
    const steps: string[] = [];
    // The mocked web view fills in no handle, so the test puts its own there and notes which way
    // back is taken.
    page().ref.current = {
      goBack: () => steps.push('back'),
      injectJavaScript: (script: string) => steps.push(script),
    };
    const text = getUrl(ConfigMap.getCurrent().legalUrls.userAgreementUrl);
    // The checkout has to be visited first: its address is what the way back falls back on.
    act(() => page().onNavigationStateChange({ url: address(), canGoBack: false }));
    act(() => page().onNavigationStateChange({ url: text, canGoBack }));
    fireEvent.press(screen.getByLabelText('Back'));
    // With history there is one plain step back; without it, a script that loads the checkout's
    // address.
    expect(steps).toEqual([canGoBack ? 'back' : `location.replace("${address()}")`]);
  });

  it('gives way to the failure view', async () => {
    const { navigation } = await open();
    // No `pay` here, so the lookup finds nothing and the failure stands. The failure view replaces
    // the checkout, leaving a single route.
    post('purchase_request_in_progress');
    post('checkout_process_failed');
    await waitFor(() =>
      expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
        'PurchaseRequestCheckoutFailureView',
      ]),
    );
    expect(callbacks.onFailure).toHaveBeenCalledTimes(1);
  });

  const says = () => post('checkout_process_failed');
  const dies = () => act(() => page().onError());
  // Each row names what was bought, how the page ends, the kind of checkout, the query for `pay`,
  // the ending itself and the callback expected.
  it.each([
    ['a single-use card', 'calls it a failure', true, '', says, 'onSingleUseCardCreated'],
    ['a single-use card', 'dies', true, '', dies, 'onSingleUseCardCreated'],
    ['a lasting card’s amount', 'calls it a failure', false, '', says, 'onSuccess'],
    ['a plan and its card', 'calls it a failure', true, '?join=true', says, 'onJoiningLumivoFromCheckout'],
  ] as const)('finds %s when its page lost the answer and %s', async (_, __, isSingle, query, end, name) => {
    const { navigation } = await open(isSingle);
    post('purchase_request_in_progress');
    // The backend books the purchase, but no message says so. That is the lost answer.
    await pay(query);
    end();
    // Ending twice must not report the purchase twice, which the count below checks.
    end();
    // While the purchase is being looked up there is still no way to leave.
    expect(screen.queryByLabelText('Close')).toBeNull();
    await waitFor(() => expect(calledOf()).toEqual([name]));
    expect(callbacks[name]).toHaveBeenCalledTimes(1);
    // One route means that the failure view was not opened on top.
    expect(navigation.getRootState()?.routes).toHaveLength(1);
  });

  it('says that it can’t tell while nobody can be asked, and finds the purchase afterwards', async () => {
    await open();
    post('purchase_request_in_progress');
    await pay();
    // Comes after `pay`, so the purchase is booked and it is the looking up that fails.
    const mend = loseAnswers(/GET .*checkout/);
    post('checkout_process_failed');
    const again = await screen.findByText('Check again');
    expect(screen.getByText('We couldn’t confirm your order')).toBeTruthy();
    expect(screen.getByLabelText('Close')).toBeTruthy();
    fireEvent.press(again);
    // Waits for the second check to finish. Without this the next line could pass on the text left
    // from the first one.
    await waitFor(() => expect(queryClient.isMutating()).toBe(0));
    expect(screen.getByText('We couldn’t confirm your order')).toBeTruthy();
    expect(calledOf()).toEqual([]);
    // Answers come through again, so the same button now finds the purchase made before.
    mend();
    fireEvent.press(screen.getByText('Check again'));
    await waitFor(() => expect(calledOf()).toEqual(['onSingleUseCardCreated']));
  });

  it('finds what a page has bought that never answers', async () => {
    await open();
    // Set up before the page starts to pay, so that `passTime` can end the wait afterwards.
    const passTime = watchPaymentTime();
    post('purchase_request_in_progress');
    await pay();
    // The page has sent neither success nor failure; the time running out is what starts the
    // lookup.
    passTime();
    await waitFor(() => expect(calledOf()).toEqual(['onSingleUseCardCreated']));
  });

  it('lets nobody be called away while a page pays; who leaves it undecided is told elsewhere', async () => {
    const { unmount } = await open();
    const followLink = jest.fn();
    const passTime = watchPaymentTime();
    post('purchase_request_in_progress');
    // Work put off until sending is over, such as following a link. It must not run while the page
    // pays.
    afterSending(followLink);
    passTime();
    expect(await screen.findByText('We couldn’t confirm your order')).toBeTruthy();
    expect(screen.getByLabelText('Close')).toBeTruthy();
    // The screen already says that it can't tell, yet the link still waits and no outcome has been
    // reported.
    expect([followLink.mock.calls.length, calledOf()]).toEqual([0, []]);
    await waitFor(() => expect(followLink).toHaveBeenCalledTimes(1), { timeout: 2 * READING_MS });

    // The purchase is booked late and the screen is gone, so the news has to come from a global
    // notice.
    await pay();
    unmount();
    await waitForState(app, ({ snackBarGlobalSlice }) =>
      JSON.stringify(snackBarGlobalSlice).includes('Your earlier request for $64.00 went through'),
    );
  });

  it.each([
    ['a single-use card', true],
    ['a lasting card’s amount', false],
  ])(
    'tells of %s that was booked after its page had given up, and loads its list alone',
    async (_, isSingle) => {
      // The spy still calls the real function. It is set before `open`, which clears its count, so
      // the second case starts from zero as well.
      const loadCards = jest.spyOn(virtualCardApi, 'getPurchaseRequestsOnDemand');
      await open(isSingle);
      // The page fails without having said that it pays and nothing is booked yet, so this is
      // reported as a failure.
      post('checkout_process_failed');
      await waitFor(() => expect(calledOf()).toEqual(['onFailure']));
      // Books the purchase after the failure was reported, which the notice then calls an earlier
      // request.
      await pay();
      await waitForState(app, ({ snackBarGlobalSlice }) =>
        JSON.stringify(snackBarGlobalSlice).includes('Your earlier request for $64.00 went through'),
      );
      await waitForState(app, ({ inStoreSlice }) =>
        inStoreSlice.purchaseRequests.some((amount) => amount.available_amount_in_cents === 6400),
      );
      // Both kinds end up in the same list, but the on-demand request is used for the single-use
      // card alone: once there, and not at all for the other.
      expect(loadCards).toHaveBeenCalledTimes(isSingle ? 1 : 0);
    },
  );
});

// Covers valid JSON that is no object, text that is no JSON, an empty card token and a plan that
// failed. None may throw or yield a card.
it.each([
  'null',
  '7',
  'not json',
  '{"cardToken":"","event":"purchase_request_success"}',
  '{"productName":"x","status":"failed"}',
])('makes nothing of the message %s', (text) =>
  expect(readPageRecord(text)).toEqual({ hasJoinedPlan: false }),
);

it('reads a joined plan and its card from one message', () => {
  // The card's fields and the plan's fields lie side by side in one object, so reading one must
  // not hide the other.
  const both = { ...JSON.parse(card('multi-use')), productName: 'Vorpla Lumivo', status: 'success' };
  expect(readPageRecord(JSON.stringify(both))).toEqual({
    hasJoinedPlan: true,
    card: { token: 't1', isMultiUse: true },
  });
});
