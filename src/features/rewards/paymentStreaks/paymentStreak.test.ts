/*
 * Checks the streak rules twice over: first as plain functions fed with small hand-made summaries,
 * then through the store against a test back end. The first part covers progress, news, deadlines,
 * captions and the sections of the comparison. The second dispatches slice requests, waits for the
 * state to settle and reads what is held. Each test there gets its own signed-in store, so nothing
 * carries over from one to the next.
 */
import { getStoredPaymentStreaksSummary } from '@/core/storage/appStorage';
import { answerWith } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { captionOf, getTierPointsText } from './activity/activityHelpers';
import { tierSectionsOf } from './compare/tierSections';
import * as slice from './model/paymentStreakSlice';
import { nextStepsOf, reminderOf } from './tier/tierProgress';
import { tierIdOf } from './model/tierConstants';
import { paymentStreaksCircularProgressbarValue, paymentStreaksCountString } from './tierFunctions';
import { deadlineOf, decreaseNews, resetNews } from './tierModals/tierNews';
import type { PaymentStreakActivity, PaymentStreakTier, TierName } from './model/types';

/**
 * Holds just the points and, if given, the tier, so that a row can leave out a field and show what
 * the functions do without it.
 */
const summaryOf = (current_points: number, current_tier?: PaymentStreakTier) => ({
  user_details: { current_points },
  current_tier,
});
/**
 * With 54 points the shopper is 4 past min_points, and with the 4 of maintain_points the text is 4
 * / 8. With 60 points the 10 past the minimum exceed the 6 of maintain_points_setting, and the
 * text stops at 6 / 6.
 */
const onyx = { min_points: 50, maintain_points: 4, maintain_points_setting: 6 };

// The last two numbers are the percentage without and with three pending payments. Silver with 8
// points is 3 into a span of 5, so 60; three more would make 6 of 5, which is capped at 100.
// Bronze goes from 1 of 5 to 4 of 5, so from 20 to 80.
test.each<[string, TierName, number, PaymentStreakTier | undefined, string, number, number]>([
  ['on the way up', 'silver', 8, { min_points: 5, next_tier_points: 10 }, '3 / 5', 60, 100],
  ['a minimum of 0', 'bronze', 1, { min_points: 0, next_tier_points: 5 }, '1 / 5', 20, 80],
  ['a tier without a span', 'gold', 5, { min_points: 5, next_tier_points: 5 }, '0 / 0', 0, 0],
  ['no next tier below the top', 'gold', 8, { min_points: 5 }, '0 / 20', 0, 0],
  ['no tier', 'gold', 8, undefined, '0 / 20', 0, 0],
  ['the top, half kept', 'onyx', 54, onyx, '4 / 8', 50, 100],
  ['the top, more than kept', 'onyx', 60, { ...onyx, next_tier_points: 0 }, '6 / 6', 100, 100],
])('progress with %s', (_, name, points, tier, text, percent, withThreePending) => {
  const summary = summaryOf(points, tier);
  // The pending count stays 3 in both calls; only the flag decides whether it is added.
  const progress = (withPending: boolean) =>
    paymentStreaksCircularProgressbarValue(summary, tierIdOf(name), 3, withPending);
  expect([paymentStreaksCountString(summary, tierIdOf(name)), progress(false), progress(true)]).toEqual([
    text,
    percent,
    withThreePending,
  ]);
});

// Both rows use the same summary, so the different reason comes from the tier the shopper landed
// in.
test.each<[TierName, string]>([
  ['gold', 'Time ran out to keep Platinum, so you’ve moved to Gold.'],
  ['silver', 'Your streak was broken, so you’ve moved from Gold to Silver.'],
])('a time-out down to %s', (name, reason) => {
  // 20 points for the next tier less the 12 held gives the 8 payments named in the second line.
  const summary = summaryOf(12, { next_tier_points: 20, tier_change_type: 'timeout' });
  expect(decreaseNews(tierIdOf(name), summary).lines).toEqual([
    reason,
    expect.stringMatching(/^Make 8 on-time payments to get back/),
  ]);
});

test('a deadline keeps its own day, and one that is unknown isn’t named', () => {
  // In UTC this moment is already March 2. The expected text is the day as written in the string,
  // whatever the time zone of the device.
  expect(deadlineOf({ tier_expiration: { expiration_date: '2027-03-01T23:30:00-08:00' } })).toBe(
    'March 1, 2027',
  );
  // Without a summary there is no count and no date to name, so no line is made.
  expect(resetNews(tierIdOf('gold'), null).lines).toEqual([]);
  const deadline = { tier_expiration: { expiration_date: '2027-03-01T12:00:00Z' } };
  const reset = (points: number) =>
    resetNews(tierIdOf('gold'), { ...summaryOf(points, { next_tier_points: 30 }), ...deadline }).lines;
  // The next tier is at 30, so 17 points leave 13 payments, 29 leave 1 in the singular, and 30
  // leave none, which drops the line altogether.
  expect([17, 29, 30].map(reset)).toEqual([
    ['You keep your tier. Make 13 on-time payments by March 1, 2027 to reach Platinum.'],
    ['You keep your tier. Make 1 on-time payment by March 1, 2027 to reach Platinum.'],
    [],
  ]);
});

// Each row has 8 points. With the next tier at 12 that leaves 4 payments; onyx has no next tier,
// so only the line about keeping it remains. Bronze gets no such line although maintain_points is
// 1 there too. The reminder comes at 5 days left, but not at 45 or when the days are unknown.
test.each<[TierName, number | undefined, string[], RegExp | undefined]>([
  ['bronze', 3, ['4 more on-time payments and you’ll reach Silver.'], undefined],
  [
    'gold',
    5,
    ['4 more on-time payments and you’ll reach Platinum.', 'Make 1 by March 1, 2027 to keep Gold.'],
    /^Make 1 on-time payment to keep your tier. Days left: 5\./,
  ],
  [
    'gold',
    45,
    ['4 more on-time payments and you’ll reach Platinum.', 'Make 1 by March 1, 2027 to keep Gold.'],
    undefined,
  ],
  ['onyx', undefined, ['Make 1 by March 1, 2027 to keep Onyx.'], undefined],
])('what comes next in %s with %s days left', (name, days_remaining, steps, reminder) => {
  const summary = {
    user_details: { current_points: 8 },
    current_tier: { next_tier_points: name === 'onyx' ? 0 : 12, maintain_points: 1 },
    tier_expiration: { days_remaining, expiration_date: '2027-03-01T23:30:00-08:00' },
  };
  expect(nextStepsOf(tierIdOf(name), summary)).toEqual(steps);
  // A row without a pattern passes undefined through, so the test then demands that there is no
  // reminder at all.
  expect(reminderOf(tierIdOf(name), summary)).toEqual(reminder && expect.stringMatching(reminder));
});

// The count starts at min_points: 25 is 5 into the span from 20 to 40. Below the minimum it stays
// at 0, as with 12 points.
test.each<[TierName, number, string]>([
  ['gold', 25, '5/20'],
  ['gold', 12, '0/20'],
  ['gold', 40, '20/20'],
  ['onyx', 24, '4/6'],
])('points in %s with %s', (name, points, text) => {
  // All rows share these numbers. Onyx shows 4/6 because its total is maintain_points_setting, not
  // the distance to next_tier_points.
  const tier = {
    cohort_tag: tierIdOf(name),
    min_points: 20,
    next_tier_points: 40,
    maintain_points_setting: 6,
  };
  expect(getTierPointsText(tier, points)).toBe(text);
});

test('the caption of an activity comes by its result, or by result and type', () => {
  // A key is either one value or a result and a type joined by a bar. The late activity finds its
  // text although it also has a type, while points_added alone has no entry and gives undefined.
  const texts = {
    payment_event: { late: 'Late', 'points_added|paid': 'Paid' },
    tier_change: { upgrade: 'Well done' },
  };
  const caption = (activity: Partial<PaymentStreakActivity>) =>
    captionOf(texts, { event_date: '2027-01-01', ...activity });
  expect([
    caption({ result: 'late', type: 'paid' }),
    caption({ result: 'points_added', type: 'paid' }),
    caption({ result: 'points_added' }),
    caption({ type: 'upgrade', tier_change_tier: tierIdOf('gold') }),
  ]).toEqual(['Late', 'Paid', undefined, 'Well done']);
});

test('tiers above the shopper’s are locked, and the one that was pressed opens once the sheet stands', () => {
  const tier = tierIdOf('gold');
  // Gives the ids of the open sections, so that one comparison shows both which is open and that
  // no other is.
  const open = (shown: Parameters<typeof tierSectionsOf>[0]) =>
    tierSectionsOf(shown).flatMap(({ id, isOpen }) => (isOpen ? [id] : []));
  expect(tierSectionsOf({ tier }).map(({ isLocked }) => isLocked)).toEqual([
    false,
    false,
    false,
    true,
    true,
    true,
  ]);
  // With no known tier everything is locked and nothing opens, rather than the lowest tier being
  // assumed.
  expect(tierSectionsOf({ tier: null }).every(({ isLocked, isOpen }) => isLocked && !isOpen)).toBe(true);
  const tierOverride = tierIdOf('onyx');
  expect(open({ tier })).toEqual([tier]);
  // While the flag is false, not even the shopper's own tier opens; the override waits for the
  // flag to turn true.
  expect(open({ tier, tierOverride, enableCollapsibleAutoOpen: false })).toEqual([]);
  expect(open({ tier, tierOverride, enableCollapsibleAutoOpen: true })).toEqual([tierOverride]);
});

describe('with the back end', () => {
  let app: TestStore;
  beforeEach(async () => {
    app = await startTestStore();
    await app.signIn(phones.ava);
  });
  afterEach(() => app.stop());
  // Reads the state anew at each call. A result kept from before a wait would be the old one.
  const held = () => app.store.getState().paymentStreakSlice;

  test('the summary is kept for the next start, without the list of tiers', async () => {
    app.store.dispatch(slice.getPaymentStreakSummaryRequest());
    await waitForState(app, () => !!held().paymentStreakSummary);
    // The list of tiers is in the state but must be missing from storage, so it is split off
    // before the two are compared.
    const { tier_list, ...rest } = held().paymentStreakSummary ?? {};
    expect(tier_list).toHaveLength(6);
    expect(JSON.parse((await getStoredPaymentStreaksSummary()) ?? '')).toEqual(rest);
  });

  // A null minimum counts from 0, so 1 point shows as 1 / 5. A missing one leaves the span unknown
  // and falls back to 0 / 20.
  test.each([
    ['null, which is 0', { min_points: null, next_tier_points: 5 }, '1 / 5'],
    ['missing', { next_tier_points: 5 }, '0 / 20'],
  ])('a count that is %s', async (_, current_tier, progress) => {
    // The made-up answer stays in place until the summary has arrived; mend is called only after
    // the wait.
    const mend = answerWith(/user.summary/, { user_details: { current_points: 1 }, current_tier });
    app.store.dispatch(slice.getPaymentStreakSummaryRequest());
    await waitForState(app, () => !!held().paymentStreakSummary);
    mend();
    expect(paymentStreaksCountString(held().paymentStreakSummary, tierIdOf('bronze'))).toBe(progress);
  });

  test('nothing answered is no summary, but an activity without entries', async () => {
    // The pattern covers the summary and both lists of activity, so all three requests below get
    // null. For the summary that is an error, for the lists it means no entries and no failure.
    const mend = answerWith(/GET .*paymentstreaks/, null);
    app.store.dispatch(slice.getPaymentStreakSummaryRequest());
    app.store.dispatch(slice.getPaymentStreakPendingActivityRequest());
    app.store.dispatch(slice.getPaymentStreakCompletedActivityRequest({ limit: 2, cursor: '' }));
    await waitForState(app, () => held().summaryStatus === 'error' && held().firstLoadCompleted);
    mend();
    expect(held()).toMatchObject({
      havePendingActivitiesFailed: false,
      haveCompletedActivitiesFailed: false,
      pendingActivities: [],
      completedActivities: [],
      activitycursor: '',
    });
  });

  test('pages of activity are appended, and a refresh replaces them', async () => {
    // Returns the ids of all activities held after the load, not only those of the new page.
    async function load(cursor: string) {
      app.store.dispatch(slice.getPaymentStreakCompletedActivityRequest({ limit: 2, cursor }));
      await waitForState(app, () => !held().completedActivitesLoading);
      return held().completedActivities.map((activity) => activity.payment_id);
    }
    const first = await load('');
    // Two pages of 2 give 4 ids. Going through a Set makes a page that was loaded twice show up as
    // a smaller number.
    expect(new Set(await load(held().activitycursor)).size).toBe(4);
    app.store.dispatch(slice.setRefreshing());
    expect(await load('')).toEqual(first);

    // Left and opened again while a page is on its way.
    app.store.dispatch(slice.getPaymentStreakCompletedActivityRequest({ limit: 2, cursor: '' }));
    // The request above is still under way here. Its answer must not end up beside that of the
    // next load, or the list would differ from the first page.
    app.store.dispatch(slice.clearActivity());
    expect(await load('')).toEqual(first);
  });
});
