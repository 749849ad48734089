/*
 * Checks the hooks that decide whether spending power and payment streaks are shown, against a
 * whole Redux state instead of mocked selectors. `ask` lays partial changes over the root
 * reducer's first state, renders one hook and returns its answer. The tables for spending power
 * and standing start from `answered`, where nothing is outstanding, so a row holds just what tips
 * the decision.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { rootReducer } from '@/core/store/rootReducer';
import { useShowPaymentStreaksBanner } from './useShowPaymentStreaksBanner';
import { useShowSpendingPowerBanner } from './useShowSpendingPowerBanner';
import { type Standing, useStanding } from './useStanding';

type Pieces = { [key: string]: object };

/** The state at the start, with some fields of some of its keys changed. */
function ask<T>(useHook: () => T, ...changes: Pieces[]): T {
  // An undefined state makes the root reducer return its initial one. The spread copies the top
  // level, so the assignments below don't reach the reducer's own objects.
  const state = { ...(rootReducer(undefined, { type: 'start' }) as unknown as Pieces) };
  // Later changes win, but fields are replaced whole and not merged any deeper. So `{ vorplaUp: {
  // vorplaUp: null } }` over `answered` drops the record and keeps `fetchingStatus` at 'done',
  // which makes the standing 'failed' and not 'loading'.
  for (const pieces of changes)
    for (const [key, fields] of Object.entries(pieces)) state[key] = { ...state[key], ...fields };
  // This reducer ignores actions, so the state stays as it was built.
  const store = configureStore({ reducer: () => state });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return renderHook(useHook, { wrapper }).result.current;
}

const limit = (total: number) => ({
  vorplaUp: { vorplaUp: { credit_limit: { total_credit_limit_in_cents: total } } },
});
/** All that decides has been answered, and is in order. */
const answered = {
  profileManagement: { profile: {} },
  vorplaUp: { vorplaUp: {}, fetchingStatus: 'done' },
  orderManagement: { missedPaymentsStatus: 'done' },
  paymentMethodManagement: { paymentMethodsStatus: 'done' },
};
const flow = { storeDirectorySlice: { remoteConfigsV2: { prodmarket_644_p_to_sp: true } } };
/**
 * The list is empty and the count is 1: the count is enough to put the shopper on hold.
 */
const failed = { orderManagement: { missedPayments: { payment_details: [], total_record: 1 } } };
const card = { paymentMethodManagement: { cards: [{}] } };

// In the cohort row the limit is 0 cents, yet the record exists, and that is all the cohort needs
// to be shown spending power.
test.each<[string, Pieces, boolean, boolean]>([
  ['no flag and no limit', {}, false, false],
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
  expect(ask(useShowSpendingPowerBanner, answered, pieces)).toEqual({
    showSpendingPower,
    showSpendingPowerGetStarted,
  });
});

test.each<[string, Pieces, Standing]>([
  ['everything answered', {}, 'good'],
  ['no profile yet', { profileManagement: { profile: null, isFetchingProfile: true } }, 'loading'],
  [
    'no profile to be had',
    { profileManagement: { profile: null }, storeDirectory: { initialDataStatus: 'done' } },
    'failed',
  ],
  ['no limit yet', { vorplaUp: { vorplaUp: null, fetchingStatus: 'inProgress' } }, 'loading'],
  ['no limit to be had', { vorplaUp: { vorplaUp: null } }, 'failed'],
  ['missed payments not counted yet', { orderManagement: { missedPaymentsStatus: 'inProgress' } }, 'loading'],
  ['missed payments that can’t be counted', { orderManagement: { missedPaymentsStatus: 'error' } }, 'failed'],
  ['a missed payment', failed, 'onHold'],
  ['no payment methods yet', { paymentMethodManagement: { paymentMethodsStatus: 'initial' } }, 'loading'],
  ['no payment methods to be had', { paymentMethodManagement: { paymentMethodsStatus: 'error' } }, 'failed'],
])('with %s, an amount is shown only in good standing', (_, pieces, standing) => {
  expect(ask(useStanding, answered, pieces)).toBe(standing);
  // `flow` and a limit of 5000 would show the amount, so the standing alone can hide it. `pieces`
  // comes last to let a row take the limit away again.
  const shown = ask(useShowSpendingPowerBanner, answered, flow, limit(5000), pieces);
  expect(shown.showSpendingPower).toBe(standing === 'good');
});

test('a guest, of whom nothing is known, is shown how to begin', () => {
  const guest = { splashSlice: { isGuestUser: true } };
  // `answered` is left out: a shopper with an account would still be 'loading' here, whereas a
  // guest has no answers to wait for.
  expect(ask(useShowSpendingPowerBanner, flow, guest).showSpendingPowerGetStarted).toBe(true);
});

const streaks = {
  storeDirectory: { remoteConfig: { mobile_2255_pmt_stk: true } },
  storeDirectorySlice: { userCohorts: ['payment_streak_visible'] },
};
const identity = (...statuses: string[]) => ({
  plaidIdentitySlice: { plaidIdentityStatus: statuses.map((status) => ({ status })) },
});

// A passed check at the head of the list is enough even with 'required' after it. A pending one at
// the head hides the banner although 'verified' follows.
test.each<[string, Pieces, boolean]>([
  ['nothing to verify', identity(), true],
  ['a check that is due', identity('pending', 'verified'), false],
  ['a check that was passed first', identity('verified', 'required'), true],
])('payment streaks with %s', (_, pieces, isShown) => {
  expect(ask(useShowPaymentStreaksBanner, { ...streaks, ...pieces })).toBe(isShown);
});
