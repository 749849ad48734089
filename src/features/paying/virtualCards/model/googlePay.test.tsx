/*
 * Checks that two wallet buttons on screen together each hand over their own card. It loads a
 * lasting and a single-use card into a test store, mounts the hook once for each, and presses the
 * buttons in turn. The store holds prepared data for one card at a time, which is why the two
 * hooks can get in each other's way.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import * as wallet from '@/platform/wallet';
import { phones, startTestStore, waitForState } from '@/testing/testStore';
import { vorplaCardDetailsRequest } from './inStoreActions';
import { selectCards, selectSingleUseCards } from './inStoreSelectors';
import { getOnDemandPurchaseRequestsRequest } from './inStoreSlice';
import type { CardEntry } from './types';
import { usePushToWallet } from './usePushToWallet';

// The real `useFocusEffect` needs a navigator around it; `useEffect` runs the same callback on
// mount without one.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
// Only the platform flag is replaced, which puts the hook on its Google path.
jest.mock('@/core/utils/general', () => ({
  ...jest.requireActual('@/core/utils/general'),
  PlatformIsIOS: false,
}));
jest.mock('@/platform/wallet');

test('Google’s wallet gets the card whose button was pressed, whichever was prepared last', async () => {
  jest.mocked(wallet.isWalletAvailable).mockResolvedValue(false);
  jest.mocked(wallet.getActiveWalletId).mockResolvedValue('wallet');
  jest.mocked(wallet.getDeviceId).mockResolvedValue('phone');
  const app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(vorplaCardDetailsRequest());
  app.store.dispatch(getOnDemandPurchaseRequestsRequest());
  await waitForState(app, (state) => !!selectCards(state).length && !!selectSingleUseCards(state).length);
  const [lasting] = selectCards(app.store.getState());
  const [single] = selectSingleUseCards(app.store.getState());

  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  // Token and number both come from the entry, so each hook works with a card of its own.
  const inputFor = ({ virtual_card: card }: CardEntry) => ({
    token: card.vorpla_virtual_card_token,
    pan: `400000123456${card.card_last_four}`,
    onLeave: () => {},
  });
  const { result } = renderHook(
    () => [usePushToWallet(inputFor(lasting)), usePushToWallet(inputFor(single))],
    { wrapper },
  );
  await act(() => waitForState(app, (state) => !!state.inStoreSlice.androidProvisionData));

  // The fifth argument of each recorded call tells which card was handed over, in the order of the
  // calls.
  const added = () => jest.mocked(wallet.addToGooglePay).mock.calls.map((call) => call[4]);
  act(() => result.current[0].addToGooglePay());
  await waitFor(() => expect(added()).toEqual(['2048']));
  act(() => result.current[1].addToGooglePay());
  // The list keeps growing, so this also proves that the first card wasn't added a second time.
  await waitFor(() => expect(added()).toEqual(['2048', '7316']));
  await app.stop();
});
