/*
 * Tests the plan slice through its store alone: actions are dispatched and the state is watched
 * until the work behind them settles. Most cases break the line on purpose, since what matters is
 * that a payment isn't sent twice and that a lost answer isn't taken for a failure or a success.
 * Losing a request means that it fails, while losing an answer means that the back end did act.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { AlertHelper } from '@/core/utils/alertHelper';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import * as plans from './vorplaPremiumSlice';

let app: TestStore;
const state = () => app.store.getState().vorplaPremiumSlice;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

// In the first row only the answer to the join is lost, so the subscription can be looked up at
// once. The second pattern also matches the list of subscriptions, so the lookup fails too: the
// first round ends in an error, and the next one finds the plan without sending a new join.
test.each([
  ['is looked up, and the shopper is a member at once', /^POST .*\/subscription$/, ['done']],
  [
    'that can’t be looked up yet is before anything is sent again',
    /\/subscriptions?(\?|$)/,
    ['error', 'done'],
  ],
])('two presses send one join, whose lost answer %s', async (_what, lost, outcomes) => {
  await app.signIn(phones.ava);
  app.store.dispatch(plans.getPremiumPlansRequest());
  await waitForState(app, () => state().plansStatus === 'done');
  const { ID: planId, ProductID: productId } = state().premiumPlan![0];
  // Counts the joins that leave the app. The list has a plural address, so looking up a plan
  // doesn't add to the count.
  let joins = 0;
  const id = httpClient.interceptors.request.use((config) => {
    if (config.url?.endsWith('/subscription')) joins += 1;
    return config;
  });
  const mend = loseAnswers(lost);
  const join = plans.createSubscriptionCheckoutRequest({ userId: 'me', planId, productId });
  for (const outcome of outcomes) {
    app.store.dispatch(join);
    // The second press comes while the first join is in progress and has to be ignored.
    app.store.dispatch(join);
    await waitForState(app, () => state().joinStatus !== 'inProgress');
    expect(state().joinStatus).toBe(outcome);
    mend();
  }
  httpClient.interceptors.request.eject(id);
  expect(joins).toBe(1);
  // Membership lives in the cohorts, so they have to be loaded again after the join.
  await waitForState(app, (root) => root.storeDirectorySlice.userCohorts.includes('vorpla_premium_member'));
});

test.each([
  ['started', undefined, ['success', 'Your plan has started']],
  ['been refused', 402, ['error', 'Your payment didn’t go through']],
])('who has left the page hears that the plan has %s', async (_what, failure, said) => {
  await app.signIn(phones.ava);
  app.store.dispatch(plans.getPremiumPlansRequest());
  await waitForState(app, () => state().plansStatus === 'done');
  const { ID: planId, ProductID: productId } = state().premiumPlan![0];
  const show = jest.spyOn(AlertHelper, 'show');
  const mend = failure ? loseRequests(/^POST .*\/subscription$/, failure) : undefined;
  const join = plans.createSubscriptionCheckoutRequest({ userId: 'me', planId, productId });
  app.store.dispatch(join);
  // Leaving the page resets the join while its request is still under way. The outcome then has no
  // page to appear on and must come as an alert.
  app.store.dispatch(plans.resetJoinState());
  await waitFor(() => expect(show.mock.calls.map(([kind, title]) => [kind, title])).toEqual([said]));
  mend?.();
  show.mockRestore();
});

test('a failed reactivation frees its button; a cancellation counts once it has arrived, also when the reload fails', async () => {
  await app.signIn(phones.ben);
  app.store.dispatch(plans.getUserSubscriptionsRequest());
  await waitForState(app, () => !!state().userSubscription);
  const subscriptionId = state().userSubscription!.ID;
  // Waits for the reload of the subscriptions as well as for the request, because the new status
  // arrives with the reload.
  const reactivate = async () => {
    app.store.dispatch(plans.reactivatePlanRequest({ userId: 'me', subscriptionId }));
    await waitForState(
      app,
      () => !state().fetchingReactivateSubscription && state().subscriptionsStatus !== 'inProgress',
    );
  };
  let mend = loseRequests(/^PATCH /);
  await reactivate();
  mend();
  expect(state().reactivationIsSuccessful).toBe(false);
  await reactivate();
  expect(state().userSubscription?.Status).toBe('active');

  // Mends the line after each attempt, so the caller has to break it again before the next one.
  const cancel = async () => {
    app.store.dispatch(plans.cancelSubscriptionRequest({ planId: subscriptionId, userID: 'me' }));
    await waitForState(app, () => !state().cancelSubscriptionRequesting);
    mend();
  };
  mend = loseRequests(/^DELETE /);
  await cancel();
  expect(state().subscriptionCancellationSuccessful).toBe(false);
  // Now the cancellation gets through and only the reload after it fails. The store must still
  // show the plan as cancelled, without the back end's list to say so.
  mend = loseRequests(/^GET .*\/subscriptions\?/);
  await cancel();
  expect(state()).toMatchObject({
    subscriptionCancellationSuccessful: true,
    userSubscription: { Status: 'active-cancelled' },
  });
});

test('a plan that was reactivated without an answer says so once the back end can be asked', async () => {
  await app.signIn(phones.ben);
  app.store.dispatch(plans.getUserSubscriptionsRequest());
  await waitForState(app, () => !!state().userSubscription);
  const { ID: subscriptionId, Status } = state().userSubscription!;
  expect(Status).toBe('active-cancelled');
  // Covers the reactivation as well as the list, so the back end has reactivated the plan but the
  // app can't find that out yet.
  const mend = loseAnswers(/\/subscriptions?(\/|\?|$)/);
  app.store.dispatch(plans.reactivatePlanRequest({ userId: 'me', subscriptionId }));
  await waitForState(app, () => !state().fetchingReactivateSubscription);
  expect(state().userSubscription?.Status).toBe('active-cancelled');
  mend();
  // No action is dispatched after the repair: the slice has to keep asking by itself until it
  // learns the new status.
  await waitForState(app, () => state().userSubscription?.Status === 'active');
});

test.each([
  ['has left its page hears', false, 'Your plan is canceled. You won’t be charged again.'],
  ['reads it on its page isn’t told again', true, ''],
])('who ends a plan and %s', async (_what, isThere, said) => {
  await app.signIn(phones.ben);
  app.store.dispatch(plans.getUserSubscriptionsRequest());
  await waitForState(app, () => !!state().userSubscription);
  const planId = state().userSubscription!.ID;
  app.store.dispatch(plans.cancelSubscriptionRequest({ planId, userID: 'me' }));
  await waitForState(app, () => state().subscriptionCancellationSuccessful);
  // The reset is what a page does when it shows the result itself. Without it, the slice takes it
  // that nobody is there to read it.
  if (isThere) app.store.dispatch(plans.cancelSubscriptionResetState());
  // That no message comes can't be waited for as an event, so real time has to pass, longer than
  // the slice holds its message back.
  await new Promise((resolve) => setTimeout(resolve, 700));
  expect(app.store.getState().snackBarGlobalSlice.props.text).toBe(said);
  expect(state().subscriptionCancellationSuccessful).toBe(false);
});

const userId = 'me';
const choice = { planId: 'plan', productId: 'product' };

// The loading checks are functions because the table is built before any store exists; they read
// the state of the test that runs them.
test.each<[string, UnknownAction, () => boolean]>([
  [
    'join',
    plans.createSubscriptionCheckoutRequest({ userId, ...choice }),
    () => state().joinStatus === 'inProgress',
  ],
  ['web checkout', plans.createPremiumCheckoutRequest(choice), () => state().fetchingCheckoutUrl],
  [
    'cancellation',
    plans.cancelSubscriptionRequest({ planId: 'held', userID: userId }),
    () => state().cancelSubscriptionRequesting,
  ],
  [
    'claim',
    plans.claimSubscriptionRenewOfferRequest({ userId, offerCohort: 'offer' }),
    () => state().subscriptionOfferRenewClaimStatus === 'inProgress',
  ],
  [
    'perk',
    plans.updatePerkRequest({ userId, cohort: 'perk', status: 'accepted', type: 'retention' }),
    () => state().updatingPerk,
  ],
  [
    'place on the waitlist',
    plans.joinSubscriptionWaitlistRequest({ userId, cohort: 'list' }),
    () => state().waitlistStatus === 'inProgress',
  ],
])('a refused %s that was asked for twice frees its button', async (_name, request, isLoading) => {
  await app.signIn(phones.ben);
  app.store.dispatch(request);
  app.store.dispatch(request);
  // The flag is up as soon as the dispatch returns, before any answer, so a second press already
  // finds the button busy.
  expect(isLoading()).toBe(true);
  await waitForState(app, () => !isLoading());
});

test('a plan that the back end no longer lists has ended', async () => {
  await app.signIn(phones.ben);
  app.store.dispatch(plans.getUserSubscriptionsRequest());
  await waitForState(app, () => !!state().userSubscription);
  // An empty list is an answer, not a failed load, so it clears the plan that was held.
  app.store.dispatch(plans.getUserSubscriptionSuccess([]));
  expect(state().userSubscription).toBeUndefined();
});
