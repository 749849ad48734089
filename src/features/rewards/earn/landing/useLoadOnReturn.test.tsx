/*
 * Checks when `useLoadOnReturn` repeats a load. `Page` loads once on mount, so each expected count
 * includes that first call. Fake timers move the clock, which decides both how old the load is and
 * whether a claim still runs.
 */
import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import * as network from '@/platform/network';
import { useOnMount } from '@/components/hooks/useOnMount';
import { createStore } from '@/core/store/store';
import { beAway } from '@/testing/absence';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { getClaimedOffersSuccess } from '../model/earnSlice';
import type { EarnOfferMap } from '../model/types';
import { useLoadOnReturn } from './useLoadOnReturn';

jest.mock('@/platform/network');

const load = jest.fn(async () => {});
function Page() {
  const loadOffers = useLoadOnReturn(load);
  useOnMount(() => void loadOffers());
  return null;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * Lets pending promises and short timers finish inside `act`, so that the hook's asynchronous
 * checks are over before the counts are read.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(10));
/**
 * The expiry is counted from the fake clock at the moment of the call, before the shopper goes
 * away.
 */
const claim = (minutes: number) =>
  getClaimedOffersSuccess({
    data: [
      { offer_accepted_expires_at: new Date(Date.now() + minutes * 60_000).toISOString() } as EarnOfferMap,
    ],
  });

// Columns: minutes away, minutes the claim lasts (0 for no claim), connection, expected loads. The
// limit is ten minutes, so 9 gives no second load and 11 does. After 11 minutes a claim of 60 is
// still open and holds the load back, while one of 5 has run out.
test.each([
  ['soon', 9, 0, true, 1],
  ['after long', 11, 0, true, 2],
  ['with a claim that runs', 11, 60, true, 1],
  ['with a claim that has ended', 11, 5, true, 2],
  ['without a line', 11, 0, false, 1],
])('a shopper who is back %s', async (_when, minutes, claimedFor, isConnected, loads) => {
  const store = createStore();
  renderWithWrappers(<Page />, { store });
  await settle();
  if (claimedFor) act(() => void store.dispatch(claim(claimedFor)));
  const type = isConnected ? 'wifi' : 'none';
  jest.spyOn(network, 'getConnection').mockResolvedValue({ type, isConnected });
  await beAway(minutes);
  await settle();
  expect(load).toHaveBeenCalledTimes(loads);
});

test('another tab counts as away, too', async () => {
  const { navigation } = renderWithWrappers(<Page />, { store: createStore() }, { routes: ['Next'] });
  await settle();
  act(() => navigation.dispatch(StackActions.push('Next')));
  await beAway(11);
  await settle();
  // The time has passed with another screen on top, where the hook's focus effect isn't active.
  // The second load comes only once going back focuses the page.
  expect(load).toHaveBeenCalledTimes(1);
  act(() => navigation.goBack());
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
});
