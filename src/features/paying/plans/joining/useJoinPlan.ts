/*
 * Gathers the state and actions of a join screen into one object: the plans on offer, the payment
 * method, the sign-in sheet and the ways out. A join starts in `join`, which guards and logs the
 * press, and then goes to `send` or to the sheet for adding a card. The outcome comes back through
 * the store as `joinStatus` and `joinError`, and `sent` ties it to this screen. Nothing here
 * leaves after a success: the caller gets `joined` and `leave` for that.
 */
import { useEffect, useState } from 'react';
import { trackConversion } from '@/platform/experiments';
import { useIsStandardUser, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import {
  getJoinLumivoV2ModalFunnel,
  getJoinPremiumAndLumivoV2ModalFunnel,
  getJoinPremiumV2ModalFunnel,
} from '@/analytics/funnels/funnels';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectIsProfileMissing } from '@/features/shopper/profile/model/profileSelectors';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { dueToday, trialOf } from '../model/planHelpers';
import { selectPlanState } from '../model/planSelectors';
import type { PlanKey, SubscriptionPlan } from '../model/types';
import { createSubscriptionCheckoutRequest, resetJoinState } from '../model/vorplaPremiumSlice';
import { BottomSheetComponent } from './payment/sheetConstants';
import { usePlanPaymentMethod } from './payment/usePlanPaymentMethod';
import { type JoinScreen, useLeaveJoin } from './useLeaveJoin';
import { usePlansOnOffer } from './usePlansOnOffer';

/**
 * Keyed by `JoinScreen`, so a new kind of screen needs an entry here.
 */
const funnels = {
  lumivo: getJoinLumivoV2ModalFunnel,
  premium: getJoinPremiumV2ModalFunnel,
  either: getJoinPremiumAndLumivoV2ModalFunnel,
};

/** All that a join screen does, however it looks. */
export function useJoinPlan(screen: JoinScreen, { asksConsent }: { asksConsent: boolean }) {
  const dispatch = useAppDispatch();
  const offer = usePlansOnOffer();
  const payment = usePlanPaymentMethod();
  const leave = useLeaveJoin(screen);
  const { joinStatus, joinError } = useAppSelector(selectPlanState);
  const userId = useAppSelector(selectShopperId);
  const isSignedUp = useIsStandardUser();
  const isProfileMissing = useAppSelector(selectIsProfileMissing);
  const hasOnDemand = useOnDemandFeature();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.SUBSCRIPTION });
  const [choice, setChoice] = useState<PlanKey>();
  const [hasConsented, setHasConsented] = useState(false);
  const [isConsentMissed, setIsConsentMissed] = useState(false);
  // Joining changes what is on offer, so the screen keeps what it sent.
  const [sent, setSent] = useState<{ key: PlanKey; plan: SubscriptionPlan }>();

  // Lumivo comes first when it is on offer, and also when nothing is. So `selected` has a value
  // even before the offer is there, while `plan` may be undefined.
  const firstChoice = offer.plans.lumivo || !offer.plans.premium ? 'lumivo' : 'premium';
  // A choice counts only while its plan is on offer. If premium was chosen and then goes, the
  // selection falls back to `firstChoice`.
  const chosen = choice && offer.plans[choice] ? choice : firstChoice;
  const selected = screen === 'either' ? chosen : screen;
  const plan = offer.plans[selected];
  const isJoining = joinStatus === 'inProgress';
  // The status is shared through the store, so `done` counts only together with something sent
  // from this screen.
  const joined = joinStatus === 'done' ? sent : undefined;
  const funnel = funnels[screen];
  const events = GAEventCatalog.SubscriptionModalV2Funnel;
  const onDemandFlow = hasOnDemand ? leave.eventFlow : undefined;

  // Resets on the way in and on the way out, so the outcome of one join doesn't show up on the
  // next join screen.
  useEffect(() => {
    dispatch(resetJoinState());
    return () => void dispatch(resetJoinState());
  }, [dispatch]);
  useOnMount(() => events.JoinSubscriptionModalV2Showed(funnel(), selected));
  // `send` needs the shopper's ID, so a signed-up shopper without one gets the profile loaded.
  useWhenTrue(isSignedUp && !userId, () => dispatch(getProfile()));
  // The inner check is for TypeScript, which can't narrow `joined` from the flag passed beside it.
  useWhenTrue(!!joined, () => {
    if (joined)
      events.JoinSubscriptionModalV2Success(
        funnel(),
        joined.key,
        dueToday(joined.plan),
        !!trialOf(joined.plan),
      );
  });

  // Does nothing without a plan or an ID, which `canJoin` tells the screen beforehand. Consent and
  // a join under way are checked earlier, in `join`.
  const send = () => {
    if (!plan || !userId) return;
    setSent({ key: selected, plan });
    dispatch(createSubscriptionCheckoutRequest({ userId, planId: plan.ID, productId: plan.ProductID }));
  };

  const logPress = () => {
    if (!onDemandFlow) return events.JoinSubscriptionModalV2JoinClicked(funnel(), selected);
    const { OnboadingJoinLumivoButtonPressed: lumivo, OnboadingJoinPremiumButtonPressed: premium } =
      GAEventCatalog.OnDemand;
    // With `selected` as `lumivo`, this calls the Lumivo event with `join_lumivo_button`.
    return { lumivo, premium }[selected](currentTab, onDemandFlow, currentPage, `join_${selected}_button`);
  };

  // The guards stand before `logPress`, so a press during a join, or without the consent that is
  // asked for, isn't logged as a join. With no payment method a sheet opens instead of a request,
  // in its free trial form if the plan has a trial.
  const join = () => {
    if (screen === 'either') tell(() => trackConversion('premiumLumivoSubscriberJoin'));
    if (isJoining) return;
    if (asksConsent && !hasConsented) return setIsConsentMissed(true);
    logPress();
    if (payment.method) send();
    else
      payment.show(trialOf(plan) ? BottomSheetComponent.FREE_TRIAL_ADD_CARD : BottomSheetComponent.ADD_CARD);
  };

  // Puts the profile in the same words as the other statuses, so that `loads` can treat them
  // alike.
  const profileStatus = userId ? 'done' : isProfileMissing ? 'error' : 'inProgress';
  // A guest waits for the offer alone, as the other two are loaded for signed-up shoppers. With
  // the offer done and the payment still `inProgress`, a signed-up shopper sees loading; a single
  // `error` ends that and sets `hasFailed`.
  const loads = [offer.status, ...(isSignedUp ? [payment.status, profileStatus] : [])];
  return {
    ...offer,
    selected,
    plan,
    payment,
    leave,
    joined,
    isJoining,
    isSignedUp,
    signIn,
    hasConsented,
    isConsentMissed,
    error: sent && joinError,
    canJoin: !!plan && !!userId,
    hasFailed: loads.includes('error'),
    isLoading: !loads.includes('error') && loads.some((status) => status !== 'done'),
    retry() {
      offer.reload();
      if (isSignedUp) payment.reload();
      if (isProfileMissing) dispatch(getProfile());
    },
    select(key: PlanKey) {
      // The selection is fixed while a join runs, and pressing the selected plan again keeps the
      // consent.
      if (isJoining || key === selected) return;
      setChoice(key);
      // It was given to another price.
      setHasConsented(false);
    },
    onCheckboxClick(isTicked: boolean) {
      const log = isTicked
        ? events.JoinSubscriptionModalV2LegalChecked
        : events.JoinSubscriptionModalV2LegalUnchecked;
      // Compared with the old value before it is replaced, so only a real change is logged.
      if (isTicked !== hasConsented) log(funnel(), selected);
      setHasConsented(isTicked);
      setIsConsentMissed(false);
    },
    join,
    send,
    /** Without a card, adding one leads on to the join: so it begins like one. */
    changeMethod: payment.method ? payment.change : join,
    dismissError: () => dispatch(resetJoinState()),
    // The event needs an on-demand flow, but leaving doesn't. It is logged first, as
    // `leave.continueWithout` closes the screen.
    continueWithout() {
      const { ContinueWithoutLumivoPressed: lumivo, ContinueWithoutPremiumPressed: premium } =
        GAEventCatalog.OnDemand;
      if (onDemandFlow)
        ({ lumivo, premium })[selected](
          currentTab,
          onDemandFlow,
          currentPage,
          `continue_without_${selected}_button`,
        );
      leave.continueWithout();
    },
  };
}

export type Join = ReturnType<typeof useJoinPlan>;
