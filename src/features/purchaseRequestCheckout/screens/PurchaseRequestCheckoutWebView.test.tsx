/*
 * Drives the checkout screen through the handlers it gives to a mocked `WebView`, as if the page
 * had posted messages or navigated. Each screen test calls `open` first, then `post` or a handler,
 * and checks the callbacks, the close button or the navigation state. The last tests give message
 * texts straight to `readPageRecord`.
 */
import { act, screen } from '@testing-library/react-native';
import { WebView } from '@/platform/webView';
import { ConfigMap } from '@/core/config/configMap';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { readPageRecord } from '../checkoutPage/pageRecord';
import { PurchaseRequestCheckoutWebView } from './PurchaseRequestCheckoutWebView';

// The mock draws nothing, but its element stays in the tree, where `page` reads its props.
jest.mock('@/platform/webView', () => ({ WebView: jest.fn(() => null) }));

const callbacks = {
  onSuccess: jest.fn(),
  onFailure: jest.fn(),
  onSingleUseCardCreated: jest.fn(),
  onJoiningLumivoFromCheckout: jest.fn(),
};
const card = (cardType: string) =>
  JSON.stringify({ event: 'purchase_request_success', cardToken: 't1', cardType });
const address = () => `${ConfigMap.getCurrent().urls.checkout}/purchase-request?checkout=1`;
let app: TestStore;

/**
 * The callbacks are shared by all tests here, so their calls are cleared before each screen is
 * drawn.
 */
async function open() {
  jest.clearAllMocks();
  app = await startTestStore();
  const real = app.store.getState();
  // Puts the address into a copy of the state. `getState` keeps returning this copy, so later
  // dispatches don't change what the screen reads.
  const state = { ...real, inStoreSlice: { ...real.inStoreSlice, purchaseRequestCheckoutUrl: address() } };
  const drawn = renderWithWrappers(
    <PurchaseRequestCheckoutWebView />,
    { store: { ...app.store, getState: () => state } },
    { params: callbacks, routes: ['PurchaseRequestCheckoutFailureView'] },
  );
  await screen.findByLabelText('Close');
  return drawn;
}
/**
 * Looks the props up at each call, since a render may have replaced the handlers.
 */
const page = () => screen.UNSAFE_getByType(WebView).props;
const post = (text: string, url = address()) => act(() => page().onMessage(text, { url }));

describe('the screen', () => {
  afterEach(() => app.stop());

  it.each([
    ['purchase_request_success', 'onSuccess'],
    [card('single-use'), 'onSingleUseCardCreated'],
    [card('multi-use'), 'onJoiningLumivoFromCheckout'],
  ] as const)('hands %s to %s, but only from the checkout’s own pages', async (text, name) => {
    await open();
    // The same text comes first from another host and must call nothing, which shows that the
    // sender's address decides.
    post(text, 'https://elsewhere.example/');
    expect(callbacks[name]).not.toHaveBeenCalled();
    post(text);
    // Collects every callback that was called, so an extra one fails the test as well as a wrong
    // one.
    const called = Object.entries(callbacks).filter(([, callback]) => callback.mock.calls.length);
    expect(called.map(([key]) => key)).toEqual([name]);
  });

  // Both cases end a payment without a closing message from the page, so the screen itself has to
  // clear its paying state.
  it.each([
    ['dies', () => page().onError()],
    [
      'lands on the failed load',
      () => page().onNavigationStateChange({ url: `${ConfigMap.getCurrent().urls.checkout}/autopay` }),
    ],
  ])('gives the close button back when the page %s while paying', async (_, happen) => {
    await open();
    post('purchase_request_in_progress');
    expect(screen.queryByLabelText('Close')).toBeNull();
    act(happen);
    expect(screen.getByLabelText('Close')).toBeTruthy();
  });

  it('gives way to the failure view', async () => {
    const { navigation } = await open();
    post('purchase_request_in_progress');
    post('checkout_process_failed');
    // The failure view has to be the only route left, which a push on top of the checkout would
    // not give.
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'PurchaseRequestCheckoutFailureView',
    ]);
    expect(callbacks.onFailure).toHaveBeenCalledTimes(1);
  });
});

// `null` and `7` parse as JSON without being objects, so a successful parse alone isn't enough to
// read fields from the result.
it.each([
  'null',
  '7',
  'not json',
  '{"cardToken":"","event":"purchase_request_success"}',
  '{"productName":"x","status":"failed"}',
])('makes nothing of the message %s', (text) =>
  expect(readPageRecord(text)).toEqual({ hasJoinedPlan: false }),
);

// The two findings don't exclude each other: one message has to yield the joined plan and the
// card.
it('reads a joined plan and its card from one message', () => {
  const both = { ...JSON.parse(card('multi-use')), productName: 'Vorpla Lumivo', status: 'success' };
  expect(readPageRecord(JSON.stringify(both))).toEqual({
    hasJoinedPlan: true,
    card: { token: 't1', isMultiUse: true },
  });
});
