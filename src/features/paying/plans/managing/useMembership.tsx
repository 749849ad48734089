/*
 * Gathers what the pages of one plan need: the subscription, flags about it, and the actions on
 * it. The data comes from the store, and the actions dispatch requests whose results come back
 * through the same selectors, so a page redraws without keeping a copy. `planProfiles` supplies
 * what differs between plans. `useStayOffers` takes the result of `useMembership` and loads the
 * offers that it then shows.
 */
import { useState } from 'react';
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { checkIfUserIsOrbix } from '@/core/flags/cohortRules';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { selectCohorts, selectShopperId } from '@/core/store/shopperSelectors';
import { EmptyState } from '@/components/page/EmptyState';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { PlainRouteName } from '@/navigation/routes/types';
import { AlreadyMember } from '../common/AlreadyMember';
import { PlanBadge } from '../common/PlanLogo';
import { accountScreens, openJoinScreen } from '../model/planEntryHelpers';
import { PERK_STATUS, PERK_TYPE, planNames } from '../model/planConstants';
import {
  selectLargePlanHeld,
  selectPerk,
  selectPlanState,
  selectRenewOffer,
  selectSubscription,
} from '../model/planSelectors';
import type { CancelReasonData, PlanKind } from '../model/types';
import * as plans from '../model/vorplaPremiumSlice';
import { planProfiles } from './planProfiles';

/** The shopper's hold on one plan, and what can be done with it. It is loaded if it isn't there. */
export function useMembership(kind: PlanKind) {
  // Hooks run on every call, before anything depends on `kind` or on what is loaded, so their
  // order never changes.
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const state = useAppSelector(selectPlanState);
  const subscription = useAppSelector((root) => selectSubscription(root, kind));
  const profileId = useAppSelector(selectShopperId);
  const offer = useAppSelector(selectRenewOffer);
  const firstPerk = useAppSelector(selectPerk);
  const heldPlan = useAppSelector(selectLargePlanHeld);
  const hasOrbix = useAppSelector((root) => checkIfUserIsOrbix(selectCohorts(root))[0]);
  const isSignedUp = useIsStandardUser();
  const profile = planProfiles[kind];
  const perk = profile.hasPerks ? firstPerk : undefined;
  // The subscription's own shopper id stands in until the profile has one. With neither, `cancel`,
  // `reactivate` and `acceptPerk` do nothing.
  const userId = profileId ?? subscription?.ShopperID;
  const load = () => dispatch(plans.getUserSubscriptionsRequest());
  useWhenTrue(isSignedUp && !subscription, load);

  // Orbix has its own cohort check, as `heldPlan` isn't used to tell whether it is held.
  const phase = phaseOf(state.subscriptionsStatus, subscription);
  // The plan has ended since the cohorts were loaded. By them the join pages would still send the shopper back here.
  const areCohortsOld = phase === 'empty' && (kind === 'orbix' ? hasOrbix : heldPlan === kind);
  // Set while rendering, which React allows as long as a condition stops it; without `!hasEnded`
  // it would render for ever. It is never set back, so it stays true once fresh cohorts have made
  // `areCohortsOld` false.
  const [hasEnded, setHasEnded] = useState(false);
  if (areCohortsOld && !hasEnded) setHasEnded(true);
  useWhenTrue(hasEnded, () => dispatch(getCohortGroupsRequest()));
  const isReactivating = state.fetchingReactivateSubscription;
  // Decides both outcomes below. If Lumivo is cancelled while premium is `active`, the success
  // flag is up for both, but only Lumivo's page gets `wasCancelled`. After a reactivation,
  // `wasReactivated` waits until the reloaded list no longer says `active-cancelled`.
  const isCancelled = subscription?.Status === 'active-cancelled';
  return {
    ...profile,
    kind,
    subscription,
    userId,
    offer,
    perk,
    isCancelled,
    isReactivating,
    isActive: subscription?.Status === 'active',
    isOfferOpen: !!offer && !offer.Accepted,
    isPerkOpen: perk?.status === PERK_STATUS.AVAILABLE,
    isCancelling: state.cancelSubscriptionRequesting,
    // The flags don't say which plan they are about.
    wasCancelled: state.subscriptionCancellationSuccessful && isCancelled,
    wasReactivated: state.reactivationIsSuccessful && !isCancelled,

    /** For a `Page` that can't do without the subscription. */
    pageState: {
      isLoading: isSignedUp && phase === 'loading',
      hasFailed: isSignedUp && phase === 'failed',
      failedText: i18n.t('managePlan.notLoaded'),
      onRetry: load,
      empty:
        !subscription &&
        (heldPlan && heldPlan !== kind ? (
          <AlreadyMember plan={heldPlan} />
        ) : (
          <EmptyState
            picture={<PlanBadge plan={kind} size={88} />}
            title={i18n.t('managePlan.notHeld', { plan: planNames[kind] })}
            action={{
              title: i18n.t('managePlan.seePlans'),
              // Used for Orbix too, since `openJoinScreen` has no join page for it.
              onPress: () => openJoinScreen(navigation, 'either'),
            }}
          />
        )),
    },

    /** `log` runs only if the request goes out. */
    cancel(log?: () => void, cancelReasonData?: CancelReasonData) {
      // A press while a cancellation is running is dropped here, before `log`, so it isn't logged
      // either.
      if (!subscription || !userId || state.cancelSubscriptionRequesting) return;
      log?.();
      dispatch(
        plans.cancelSubscriptionRequest({ planId: subscription.ID, userID: userId, cancelReasonData }),
      );
    },
    reactivate(log?: () => void) {
      if (!subscription || !userId || isReactivating) return;
      log?.();
      dispatch(plans.reactivatePlanRequest({ subscriptionId: subscription.ID, userId }));
    },
    acceptPerk() {
      // `perk` is undefined for a plan whose profile has no perks, so nothing is sent for it.
      if (userId && perk)
        dispatch(
          plans.updatePerkRequest({
            userId,
            cohort: perk.cohort,
            status: PERK_STATUS.ACCEPTED,
            type: perk.type,
          }),
        );
    },
    open(screen: PlainRouteName) {
      navigation.dispatch(CommonActions.navigate(screen));
    },
    /** Back to the plan's own page. The steps that led here are over, and don't stay below it. */
    openAccount() {
      // If the account page is in the stack, the pages above it are popped: Menu, account, manage,
      // cancel becomes Menu, account. If it isn't, the stack is rebuilt: Menu, manage, cancel
      // becomes Menu, account. The rebuilt Menu keeps only its name, so it starts afresh without
      // its old params.
      const name = accountScreens[kind];
      const routes = navigation.getState()?.routes ?? [];
      if (routes.some((route) => route.name === name)) return navigation.dispatch(StackActions.popTo(name));
      const below = routes.filter((route) => route.name === 'Menu').map((route) => ({ name: route.name }));
      return navigation.dispatch(CommonActions.reset({ routes: [...below, { name }] }));
    },
  };
}

/**
 * Follows the hook's return value, so a field removed there shows up as a type error wherever it
 * is used.
 */
export type Membership = ReturnType<typeof useMembership>;

/** Loads what the member is offered for staying. */
export function useStayOffers({ userId, subscription, hasPerks }: Membership): void {
  // Nothing is asked for before both the id and the subscription are there. The renew offer is
  // loaded for any plan, the perks only where `hasPerks` is set.
  const dispatch = useAppDispatch();
  useWhenTrue(!!userId && !!subscription, () => {
    if (!userId) return;
    dispatch(plans.getSubscriptionRenewOfferRequest({ userId }));
    if (hasPerks) dispatch(plans.getPerksRequest({ userId, type: PERK_TYPE.RETENTION }));
  });
}
