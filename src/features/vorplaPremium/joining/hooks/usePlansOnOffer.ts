/*
 * Requests the plans and picks at most one of each kind to offer, based on what the shopper's
 * cohorts say is already held. The reducer keeps the fetched lists; the choice is worked out again
 * on each render.
 */
import { useEffect } from 'react';
import { useIsStandardUser, useLumivoWithServiceFeeEnabled } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import * as rules from '@/features/storeDirectory/configuration/cohortRules';
import { trialOf } from '../../planHelpers';
import { selectCohorts, selectPlanState } from '../../planSelectors';
import type { PlanKey, SubscriptionPlan } from '../../types';
import { getPremiumPlansRequest } from '../../vorplaPremiumSlice';

/**
 * A plan with a trial wins whatever its frequency, then a monthly one, then the first. An empty or
 * missing list gives `undefined`.
 */
const premiumToOffer = (plans: SubscriptionPlan[] = []) =>
  plans.find(trialOf) ?? plans.find(({ Frequency }) => Frequency === 'Monthly') ?? plans.at(0);

/** The one price of each plan that the join screens show. Trials and discounts are the shopper's own, so they load anew. */
export function usePlansOnOffer() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(selectPlanState);
  const cohorts = useAppSelector(selectCohorts);
  const isSignedUp = useIsStandardUser();
  // `isSignedUp` isn't read inside; it is a dependency so that a change of it loads the plans
  // again.
  useEffect(() => {
    dispatch(getPremiumPlansRequest());
  }, [dispatch, isSignedUp]);

  const [isFeeMember, isFeePreview] = rules.checkIfUserIsInLumivoWithServiceFee(cohorts);
  const [isLumivo, isLumivoPreview] = rules.checkIfUserIsInVorplaLumivo(cohorts);
  // The hook stands first in the chain so that it runs on every render; behind an `&&` it could be
  // skipped, which React forbids.
  const hasServiceFee = useLumivoWithServiceFeeEnabled() && isFeePreview && !isLumivoPreview;
  const holds = {
    premium: rules.checkIfUserIsPremium(cohorts)[0] || rules.checkIfUserIsCAPremium(cohorts)[0],
    lumivo: isLumivo || isFeeMember,
  };
  const lumivoPlans = hasServiceFee ? state.vorplaLumivoWithServiceFeePlan : state.vorplaLumivoPlan;
  // Holding Lumivo, with or without the fee, removes both offers, while holding Premium still
  // leaves Lumivo on offer.
  const plans: Partial<Record<PlanKey, SubscriptionPlan>> = {
    premium: holds.premium || holds.lumivo ? undefined : premiumToOffer(state.premiumPlan),
    lumivo: holds.lumivo ? undefined : lumivoPlans?.[0],
  };
  return {
    plans,
    heldPlan: (['lumivo', 'premium'] as const).find((plan) => holds[plan]),
    hasServiceFee,
    status: state.plansStatus,
    reload: () => dispatch(getPremiumPlansRequest()),
  };
}
