/*
 * Checks the way of a card into the phone's wallet with a real store, a mocked wallet and hooks
 * rendered without a screen. Two tests drive `usePushToWallet` from the button press to the
 * handover of the pass, playing the wallet's and the back end's part by hand. The other two need
 * no hook: one sends actions straight to the store, and one calls the address helper. The wallet
 * tests take the iOS path, so they need `PlatformIsIOS` to be true.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import * as wallet from '@/platform/wallet';
import { createStore } from '@/core/store/store';
import { receiveProfile } from '@/features/shopper/profile/model/profileActions';
import { getOnDemandProvisionCardRequest, getOnDemandProvisionCardSuccess } from './inStoreSlice';
import type { AndroidProvisioningData } from './types';
import { usePushToWallet, walletAddressOf } from './usePushToWallet';

// The real `useFocusEffect` needs a navigator around it, which these hooks don't have. A plain
// effect runs on mount instead.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/platform/wallet');

test('an iPhone gets the card, its number and its data once', async () => {
  jest.mocked(wallet.isWalletAvailable).mockResolvedValue(false);
  // The hook's cleanup calls `remove` on what `addListener` returns, so the mock has to return
  // such an object.
  jest.mocked(wallet.pushToWalletEmitter.addListener).mockReturnValue({ remove: () => {} });
  const store = createStore();
  // Without a profile `addToApplePay` stops right after `onLeave`.
  store.dispatch(receiveProfile({ first_name: 'Ava', last_name: 'Reyes' }));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const onLeave = jest.fn();
  const { result } = renderHook(
    () => usePushToWallet({ token: 'card-1', pan: '4000001234565523', onLeave }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.cardState).toBe('addToWallet'));

  // `onLeave` is called at once, but the wallet opens 500 ms later by a timer, hence the `waitFor`
  // below. Comparing the whole call list also proves that there was just one call. The second
  // argument is the end of the number: '4000001234565523' gives '5523'.
  act(() => result.current.addToApplePay());
  expect(onLeave).toHaveBeenCalledTimes(1);
  await waitFor(() =>
    expect(jest.mocked(wallet.initiateProvisioning).mock.calls).toEqual([
      ['Ava Reyes', '5523', 'Vorpla Visa', '4000001234565523', 'visa'],
    ]),
  );

  const data = { encrypted_pass_data: 'pass', activation_data: 'activation', ephemeral_public_key: 'key' };
  // Stands in for the back end's answer. The hook's effect passes it on and then clears it from
  // the store.
  act(() => void store.dispatch(getOnDemandProvisionCardSuccess(data)));
  expect(jest.mocked(wallet.makePaymentPassRequest).mock.calls).toEqual([['pass', 'activation', 'key']]);
  expect(store.getState().inStoreSlice.provisionData).toBeUndefined();
});

test('of two cards on screen, only the one whose button was pressed goes to the wallet', async () => {
  // The calls of `addListener` are read further down, so listeners registered by the test before
  // must not be among them.
  jest.clearAllMocks();
  const { addListener } = jest.mocked(wallet.pushToWalletEmitter);
  addListener.mockReturnValue({ remove: () => {} });
  const store = createStore();
  store.dispatch(receiveProfile({ first_name: 'Ava', last_name: 'Reyes' }));
  const dispatch = jest.spyOn(store, 'dispatch');
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(
    () => [
      usePushToWallet({ token: 'card-1', pan: '4000001234565523', onLeave: () => {} }),
      usePushToWallet({ token: 'card-2', pan: '4000001234562048', onLeave: () => {} }),
    ],
    { wrapper },
  );
  await act(async () => result.current[0].addToApplePay());
  act(() => {
    // Reaches the listeners of both cards, as the real event would, because it doesn't say which
    // card it is for.
    for (const [event, listener] of addListener.mock.calls)
      if (event === 'certificateReceived') listener({ certificates: [], nonce: 'n', nonceSignature: 's' });
  });
  const asked = dispatch.mock.calls.map(([action]) => action).filter(getOnDemandProvisionCardRequest.match);
  // One card may be asked for more than once, so the set compares which cards were asked for and
  // not how often.
  expect([...new Set(asked.map(({ payload }) => payload.vcToken))]).toEqual(['card-1']);

  const data = { encrypted_pass_data: 'pass', activation_data: 'activation', ephemeral_public_key: 'key' };
  act(() => void store.dispatch(getOnDemandProvisionCardSuccess(data)));
  // Both hooks see the same data in the store, yet only the view that was pressed may hand it
  // over.
  expect(wallet.makePaymentPassRequest).toHaveBeenCalledTimes(1);
});

test('what was prepared for one card is gone when another one is prepared', () => {
  const store = createStore();
  const data = { encrypted_pass_data: 'of card 1', activation_data: '', ephemeral_public_key: '' };
  // Must come first: with nothing stored, the final check would pass even if the request cleared
  // nothing.
  store.dispatch(getOnDemandProvisionCardSuccess(data));
  store.dispatch(
    getOnDemandProvisionCardRequest({
      vcToken: 'card-2',
      provision: { provision_type: 'apple_pay', virtual_card_token: 'card-2' },
    }),
  );
  expect(store.getState().inStoreSlice.provisionData).toBeUndefined();
});

test('the default billing address is told to the wallet, with what it lacks filled in', () => {
  const data = {
    user_address_name: 'Ava Reyes',
    user_address_1: '1 Home St',
    user_city: 'Columbus',
    user_state: 'OH',
    user_country: 'US',
    user_postal_code: '43004',
    user_phone: '+16145550101',
  } as AndroidProvisioningData;
  // Lacks a state and a postal code, so 'OH' and '43004' are expected from the back end's data.
  const billing = { is_default: true, street: '9 Bill Rd', city: 'Dayton', country_code: 'US' } as never;
  const other = { is_default: false, street: '5 Other Ln' } as never;
  const known = { name: 'Ava Reyes', countryCode: 'US', phoneNumber: '+16145550101' };
  // The default address is put second, which shows that the flag decides and not the order.
  expect(walletAddressOf(data, [other, billing])).toEqual({
    ...known,
    address1: '9 Bill Rd',
    locality: 'Dayton',
    administrativeArea: 'OH',
    postalCode: '43004',
  });
  // With no default address, the other one isn't used as a substitute; the back end's address is.
  expect(walletAddressOf(data, [other])).toMatchObject({ address1: '1 Home St', locality: 'Columbus' });
});
