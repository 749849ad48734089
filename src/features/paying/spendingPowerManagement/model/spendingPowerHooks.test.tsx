/*
 * Checks when the spending power and payment streaks banners are shown. Each row names only the
 * pieces of state that matter to it; these are laid over the initial state of the real root
 * reducer, and the hook is rendered once inside a store holding the result.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { rootReducer } from '@/core/store/rootReducer';
import { useShowPaymentStreaksBanner } from './useShowPaymentStreaksBanner';
import { useShowSpendingPowerBanner } from './useShowSpendingPowerBanner';

type Pieces = { [key: string]: object };

/** The state at the start, with some fields of some of its keys changed. */
function ask<T>(useHook: () => T, pieces: Pieces): T {
  // An undefined state makes every reducer return its initial value.
  const start = rootReducer(undefined, { type: 'start' }) as unknown as Pieces;
  // The merge goes one level deep: a named field replaces the whole old value, while its sibling
  // fields keep their initial ones.
  const changed = Object.entries(pieces).map(([key, fields]) => [key, { ...start[key], ...fields }]);
  // The reducer ignores actions, so nothing a hook dispatches can change the answer.
  const store = configureStore({ reducer: () => ({ ...start, ...Object.fromEntries(changed) }) });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return renderHook(useHook, { wrapper }).result.current;
}

const limit = (total: number) => ({
  vorplaUp: { vorplaUp: { credit_limit: { total_credit_limit_in_cents: total } } },
});
const flow = { storeDirectorySlice: { remoteConfigsV2: { prodmarket_644_p_to_sp: true } } };
/**
 * The details are empty on purpose: the count of 1 alone has to hide both banners.
 */
const failed = { orderManagement: { missedPayments: { payment_details: [], total_record: 1 } } };
const card = { paymentMethodManagement: { cards: [{}] } };

// The cohort row has a limit of 0 and still shows the banner, so the tag works without a positive
// limit.
test.each<[string, Pieces, boolean, boolean]>([
  ['nothing known', {}, false, false],
  ['a limit without any flag', limit(5000), false, false],
  ['a limit in the new flow', { ...flow, ...limit(5000) }, true, false],
  ['no limit and no card in the new flow', flow, false, true],
  ['no limit but a card', { ...flow, ...card }, false, false],
  ['a failed payment', { ...flow, ...limit(5000), ...failed }, false, false],
  ['a failed payment and no limit', { ...flow, ...failed }, false, false],
  [
    'the cohort',
    { ...limit(0), storeDirectorySlice: { userCohortTags: ['spending_power_shown'] } },
    true,
    false,
  ],
])('spending power with %s', (_, pieces, showSpendingPower, showSpendingPowerGetStarted) => {
  expect(ask(useShowSpendingPowerBanner, pieces)).toEqual({ showSpendingPower, showSpendingPowerGetStarted });
});

const streaks = {
  storeDirectory: { remoteConfig: { mobile_2255_pmt_stk: true } },
  storeDirectorySlice: { userCohorts: ['payment_streak_visible'] },
};
/**
 * Order matters in these rows: 'verified' followed by 'required' shows the banner, while 'pending'
 * followed by 'verified' hides it.
 */
const identity = (...statuses: string[]) => ({
  plaidIdentitySlice: { plaidIdentityStatus: statuses.map((status) => ({ status })) },
});

test.each<[string, Pieces, boolean]>([
  ['nothing to verify', identity(), true],
  ['a check that is due', identity('pending', 'verified'), false],
  ['a check that was passed first', identity('verified', 'required'), true],
])('payment streaks with %s', (_, pieces, isShown) => {
  expect(ask(useShowPaymentStreaksBanner, { ...streaks, ...pieces })).toBe(isShown);
});
