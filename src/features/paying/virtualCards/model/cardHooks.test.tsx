/*
 * Tests three hooks of the card: loading its details, asking the wallet about it and passing on
 * the wallet's certificates. A small fake emitter lets a test play the wallet by calling `report`,
 * and `withStore` records actions without carrying them out. The tests thus check which actions
 * are sent and in what order, not what they lead to.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import * as wallet from '@/platform/wallet';
import { createStore } from '@/core/store/store';
import { clearCardDetails, getCardDetailsRequest, getOnDemandProvisionCardRequest } from './inStoreSlice';
import { useFetchCardDetails } from './useFetchCardDetails';
import { useFetchCardProvisioning } from './useFetchCardProvisioning';
import { useWalletCardState } from './useWalletCardState';

// Without a navigator there is no focus, so mounting stands in for gaining it and unmounting for
// losing it. The real modules are fetched inside the factory because Jest moves this call above
// the imports.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/platform/wallet');

type Emitter = typeof wallet.pushToWalletEmitter;
/**
 * Listeners by event name, shared by the tests of this file. A hook's subscription leaves the list
 * through its `remove`.
 */
const callbacks: Record<string, ((payload: unknown) => void)[]> = {};
const events = {
  addListener: (event: string, callback: (payload: unknown) => void) => {
    (callbacks[event] ??= []).push(callback);
    return { remove: () => callbacks[event].splice(callbacks[event].indexOf(callback), 1) };
  },
} as unknown as Emitter;
/**
 * Throws if nobody has ever listened to the event, so a hook that fails to subscribe fails its
 * test. `act` lets React finish the updates that follow.
 */
const report = (event: string, payload?: unknown) =>
  act(() => callbacks[event].forEach((callback) => callback(payload)));

/**
 * The mocked dispatch only returns the action, so neither reducers nor side effects run and the
 * state stays as it was created.
 */
function withStore() {
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation((action) => action);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return { dispatch, wrapper };
}

test('a card is forgotten before the next one loads, and when the view goes', () => {
  const { dispatch, wrapper } = withStore();
  const card = (issuer_token: string) => ({ purchase_request: { issuer_token } }) as never;
  const { rerender, unmount } = renderHook(
    ({ token }: { token: string }) => useFetchCardDetails(card(token)),
    {
      wrapper,
      initialProps: { token: 'a' },
    },
  );
  // React runs the cleanup for 'a' before the effect for 'b', which is why the clearing comes
  // first in the expected list.
  rerender({ token: 'b' });
  unmount();
  // Each dispatch has one argument, so `flat` gives the plain list of actions in order.
  expect(dispatch.mock.calls.flat()).toEqual([
    getCardDetailsRequest('a'),
    clearCardDetails('a'),
    getCardDetailsRequest('b'),
    clearCardDetails('b'),
  ]);
});

test('the wallet is asked again once the card was added', async () => {
  jest.mocked(wallet.isWalletAvailable).mockResolvedValue(true);
  // The first answer allows adding the card, the second no longer does. The state can change only
  // if the hook really asks twice.
  jest.mocked(wallet.canAddPaymentPass).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const card = { virtual_card: { card_last_four: '2048', card_holder_data: { pan: '40002048' } } } as never;
  const { result } = renderHook(() => useWalletCardState({ card, pushToWalletEmitter: events }));
  // Before the wallet has answered, the hook must not offer anything.
  expect(result.current).toBe('hidden');
  await waitFor(() => expect(result.current).toBe('addToWallet'), { timeout: 2000 });
  // Plays the wallet's event for an added card, which must trigger the second question.
  report('passCreated');
  await waitFor(() => expect(result.current).toBe('inWallet'), { timeout: 2000 });
  // The wallet is asked by the last four digits, not by the full number.
  expect(wallet.canAddPaymentPass).toHaveBeenLastCalledWith('2048');
});

// The certificates arrive while the token is still empty. They must be kept, not dropped or sent
// without a card, and go out when the token comes.
test('certificates of the wallet wait for the card that they are for', () => {
  const { dispatch, wrapper } = withStore();
  const { rerender } = renderHook(
    ({ vcToken }: { vcToken: string }) =>
      useFetchCardProvisioning({ pushToWalletEmitter: events, vcToken, isBeingAdded: () => true }),
    { wrapper, initialProps: { vcToken: '' } },
  );
  // The event writes `nonceSignature`, the request below `nonce_signature`, so the test covers the
  // renaming too.
  report('certificateReceived', { certificates: ['c'], nonce: 'n', nonceSignature: 's' });
  expect(dispatch).not.toHaveBeenCalled();
  // No second event is reported: the new token alone has to send what was kept.
  rerender({ vcToken: 'card' });
  expect(dispatch).toHaveBeenCalledWith(
    getOnDemandProvisionCardRequest({
      vcToken: 'card',
      provision: {
        provision_type: 'apple_pay',
        virtual_card_token: 'card',
        apple_pay_params: { certificates: ['c'], nonce: 'n', nonce_signature: 's' },
      },
    }),
  );
});
