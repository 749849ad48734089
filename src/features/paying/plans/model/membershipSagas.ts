/*
 * Runs the changes to a plan that is already held: ending it, reactivating it, taking the renew
 * offer and updating a perk. The first three go through `sendOnce` with a `lookUp` that reads from
 * the back end whether the change has taken hold. Anything but `done` counts as a failure, and an
 * unconfirmed change to the subscription is reported by an action of its own. The results land in
 * the store, where `useMembership` reads them.
 */
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { sendOnce } from '@/core/http/sendOnce';
import { i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { inBackground } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { explainFailure } from '@/core/utils/failureAdvice';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import * as api from './subscriptionApi';
import type { UserSubscription } from './types';
import * as plans from './vorplaPremiumSlice';

const SAID_WITHIN_MS = 500;

/**
 * Both the id and the status must match, so another plan of the shopper's with that status doesn't
 * count as proof.
 */
const hasStatus = (id: string, status: UserSubscription['Status']) => async () =>
  (await api.getUserSubscriptions('me')).some((held) => held.ID === id && held.Status === status);

export function* cancelSubscriptionSaga({ payload }: ReturnType<typeof plans.cancelSubscriptionRequest>) {
  const sent = yield* call(() =>
    sendOnce({
      send: () => api.cancelSubscription(payload),
      lookUp: hasStatus(payload.planId, 'active-cancelled'),
    }),
  );
  if (sent.kind !== 'done') {
    // The failure is put first, and the snack bar then says whether the request was refused or is
    // still unconfirmed.
    yield* put(plans.cancelSubscriptionFailure());
    const text = explainFailure(sent, {
      refused: 'managePlan.cancelFailed',
      unconfirmed: 'managePlan.cancelUnconfirmed',
    });
    yield* put(setGlobalSnackBar({ text }));
    if (sent.kind === 'unconfirmed') yield* put(plans.subscriptionChangeUnconfirmed());
    return;
  }
  try {
    // The new list goes in before the success, because `wasCancelled` needs both the flag and the
    // status `active-cancelled`. If this load fails the cancellation still counts, as it has
    // already gone through.
    yield* put(plans.getUserSubscriptionSuccess(yield* call(api.getUserSubscriptions, 'me')));
  } catch (error) {
    reportUnexpected(error);
  }
  yield* put(plans.cancelSubscriptionSuccess());
  yield* inBackground(tellWhoLeft);
}

/** The page on which the plan was ended says so at once. Where none does, the shopper has left it. */
function* tellWhoLeft() {
  // The loser of the race is dropped. `delay` gives true, so `isLeft` is true after 500 ms, and
  // undefined if a page has reset the state before that.
  const { isLeft } = yield* race({
    isSaid: take(plans.cancelSubscriptionResetState.type),
    isLeft: delay(SAID_WITHIN_MS),
  });
  if (!isLeft) return;
  // Nobody else has cleared the success, so it is cleared here, or a page opened later would find
  // it still set.
  yield* put(plans.cancelSubscriptionResetState());
  yield* put(setGlobalSnackBar({ text: i18n.t('managePlan.cancelled') }));
}

export function* reactivatePlanSaga({
  payload: { subscriptionId },
}: ReturnType<typeof plans.reactivatePlanRequest>) {
  const sent = yield* call(() =>
    sendOnce({
      send: () => api.reactivateSubscriptionPlan({ userId: 'me', subscriptionId }),
      lookUp: hasStatus(subscriptionId, 'active'),
    }),
  );
  if (sent.kind !== 'done') {
    yield* put(plans.createPremiumCheckoutFailure());
    const text = explainFailure(sent, {
      refused: 'managePlan.reactivateFailed',
      unconfirmed: 'managePlan.reactivateUnconfirmed',
    });
    yield* put(setGlobalSnackBar({ text }));
    // A refusal may mean that the plan has ended, or runs again already.
    yield* put(
      sent.kind === 'unconfirmed'
        ? plans.subscriptionChangeUnconfirmed()
        : plans.getUserSubscriptionsRequest(),
    );
    return;
  }
  // This only starts the reload. The success may arrive before the new list, which is why
  // `wasReactivated` checks the status as well.
  yield* put(plans.getUserSubscriptionsRequest());
  yield* put(plans.reactivatePlanSuccess());
}

export function* claimRenewOfferSaga({
  payload,
}: ReturnType<typeof plans.claimSubscriptionRenewOfferRequest>) {
  const sent = yield* call(() =>
    sendOnce({
      send: () => api.claimSubscriptionRenewOffer(payload.userId, payload.offerCohort),
      // Looks at the first offer only. With an empty list this gives undefined, which doesn't
      // confirm the claim.
      lookUp: async () => (await api.getSubscriptionRenewOffer(payload.userId))[0]?.Accepted,
    }),
  );
  yield* put(
    sent.kind === 'done'
      ? plans.claimSubscriptionRenewOfferSuccess()
      : plans.claimSubscriptionRenewOfferFailure(),
  );
}

export function* updatePerkSaga({ payload }: ReturnType<typeof plans.updatePerkRequest>) {
  const { userId, cohort, status, type } = payload;
  try {
    // Only a failure of this call fails the update. Trouble with reading the perks afterwards
    // doesn't.
    yield* call(api.updatePerk, userId, cohort, status);
  } catch (error) {
    reportUnexpected(error);
    yield* put(plans.updatePerkFailure());
    return;
  }
  try {
    yield* put(plans.getPerksSuccess(yield* call(api.getPerks, userId, type)));
  } catch (error) {
    reportUnexpected(error);
    // The update was accepted but the list couldn't be read, so the held list is patched: the perk
    // with this `cohort` gets the new status and the rest stay as they are. With no list held, the
    // result is an empty one.
    const held = yield* select((state: RootState) => state.vorplaPremiumSlice.perks);
    yield* put(
      plans.getPerksSuccess(held?.map((perk) => (perk.cohort === cohort ? { ...perk, status } : perk)) ?? []),
    );
  }
  yield* put(plans.updatePerkSuccess());
}
