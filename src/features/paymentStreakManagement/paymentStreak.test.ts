/*
 * Checks the figures and texts shown for a streak tier, then the streak state of a signed-in test
 * store. The first tests call plain functions with a small summary built by `summaryOf`. The tests
 * with the back end dispatch requests and wait for the store to settle before they read it.
 */
import { getStoredPaymentStreaksSummary } from '@/core/storage/appStorage';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import * as slice from './paymentStreakSlice';
import { tierIdOf } from './tierConstants';
import { paymentStreaksCircularProgressbarValue, paymentStreaksCountString } from './tierFunctions';
import { deadlineOf, decreaseNews, resetNews } from './tierModals/tierNews';
import type { PaymentStreakTier, TierName } from './types';

const summaryOf = (current_points: number, current_tier?: PaymentStreakTier) => ({
  user_details: { current_points },
  current_tier,
});
const onyx = { min_points: 50, maintain_points: 4, maintain_points_setting: 6 };

// The last two numbers are the percentage without and with 3 pending points. For silver, 8 points
// from a minimum of 5 towards 10 give 3 / 5 and 60; the 3 pending ones would make 6 of 5, so the
// value stops at 100.
test.each<[string, TierName, number, PaymentStreakTier | undefined, string, number, number]>([
  ['on the way up', 'silver', 8, { min_points: 5, next_tier_points: 10 }, '3 / 5', 60, 100],
  ['a minimum of null', 'bronze', 1, { min_points: null, next_tier_points: 5 }, '1 / 5', 20, 80],
  ['a tier without a span', 'gold', 5, { min_points: 5, next_tier_points: 5 }, '0 / 0', 0, 0],
  ['no next tier below the top', 'gold', 8, { min_points: 5 }, '0 / 20', 0, 0],
  ['no tier', 'gold', 8, undefined, '0 / 20', 0, 0],
  ['the top, half kept', 'onyx', 54, onyx, '4 / 8', 50, 100],
  ['the top, more than kept', 'onyx', 60, { ...onyx, next_tier_points: 0 }, '6 / 6', 100, 100],
])('progress with %s', (_, name, points, tier, text, percent, withThreePending) => {
  const summary = summaryOf(points, tier);
  const progress = (withPending: boolean) =>
    paymentStreaksCircularProgressbarValue(summary, tierIdOf(name), 3, withPending);
  expect([paymentStreaksCountString(summary, tierIdOf(name)), progress(false), progress(true)]).toEqual([
    text,
    percent,
    withThreePending,
  ]);
});

test.each<[TierName, string]>([
  ['gold', 'Time ran out to keep Platinum, so you’ve moved to Gold.'],
  ['silver', 'Your streak was broken, so you’ve moved from Gold to Silver.'],
])('a time-out down to %s', (name, reason) => {
  // With 12 points and the next tier at 20, the second line has to end in the 8 points still
  // needed.
  const summary = summaryOf(12, { next_tier_points: 20, tier_change_type: 'timeout' });
  expect(decreaseNews(tierIdOf(name), summary).lines).toEqual([reason, expect.stringMatching(/: 8\.$/)]);
});

// 23:30 at -08:00 is already March 2 in UTC, so converting the date before formatting it could
// name the wrong day.
test('a deadline keeps its own day, and one that is unknown isn’t named', () => {
  expect(deadlineOf({ tier_expiration: { expiration_date: '2027-03-01T23:30:00-08:00' } })).toBe(
    'March 1, 2027',
  );
  expect(resetNews(tierIdOf('gold'), null).lines).toEqual([]);
});

describe('with the back end', () => {
  let app: TestStore;
  beforeEach(async () => {
    app = await startTestStore();
    await app.signIn(phones.ava);
  });
  afterEach(() => app.stop());
  // Reads the state anew at each call, so a check after a dispatch doesn't see an old snapshot.
  const held = () => app.store.getState().paymentStreakSlice;

  test('the summary is kept for the next start, without the list of tiers', async () => {
    app.store.dispatch(slice.getPaymentStreakSummaryRequest());
    await waitForState(app, () => !!held().paymentStreakSummary);
    // Takes the list out of the comparison, because the stored copy has to equal the rest exactly.
    const { tier_list, ...rest } = held().paymentStreakSummary ?? {};
    expect(tier_list).toHaveLength(6);
    expect(JSON.parse((await getStoredPaymentStreaksSummary()) ?? '')).toEqual(rest);
  });

  test('pages of activity are appended, and a refresh replaces them', async () => {
    async function load(cursor: string) {
      app.store.dispatch(slice.getPaymentStreakCompletedActivityRequest({ limit: 2, cursor }));
      // This relies on the request raising the loading flag during the dispatch; otherwise the
      // wait could end on the old list.
      await waitForState(app, () => !held().completedActivitesLoading);
      return held().completedActivities.map((activity) => activity.payment_id);
    }
    const first = await load('');
    // Two pages of 2 must give 4 different ids, so a repeated or replaced page fails here.
    expect(new Set(await load(held().activitycursor)).size).toBe(4);
    app.store.dispatch(slice.setRefreshing());
    // Appending after the refresh would leave six entries instead of the first two.
    expect(await load('')).toEqual(first);
  });
});
