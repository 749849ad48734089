/*
 * Requests the premium plans and reduces what the store holds to at most one plan per key. Plans
 * that aren't on sale drop out first, then those that the held plan rules out. Nothing is kept
 * locally: the choice is made anew on each render, so it follows the store, and `reload` repeats
 * the request.
 */
import { useEffect } from 'react';
import { useIsStandardUser, useLumivoWithServiceFeeEnabled } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import * as rules from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { trialOf } from '../model/planHelpers';
import { selectLargePlanHeld, selectPlanState } from '../model/planSelectors';
import type { PlanKey, SubscriptionPlan } from '../model/types';
import { getPremiumPlansRequest } from '../model/vorplaPremiumSlice';

/**
 * A trial wins over a monthly plan, and the first plan is the last resort. A yearly and a monthly
 * plan without a trial give the monthly one; an empty list gives undefined.
 */
const premiumToOffer = (plans: SubscriptionPlan[]) =>
  plans.find(trialOf) ?? plans.find(({ Frequency }) => Frequency === 'Monthly') ?? plans.at(0);

/** The one price of each plan that the join screens show. Trials and discounts are the shopper's own, so they load anew. */
export function usePlansOnOffer() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(selectPlanState);
  const cohorts = useAppSelector(selectCohorts);
  const isSignedUp = useIsStandardUser();
  useEffect(() => {
    // `isSignedUp` isn't read here. It is a dependency so that a change of it sends the request
    // again.
    dispatch(getPremiumPlansRequest());
  }, [dispatch, isSignedUp]);

  const heldPlan = useAppSelector(selectLargePlanHeld);
  const [, isFeePreview] = rules.checkIfUserIsInLumivoWithServiceFee(cohorts);
  const [, isLumivoPreview] = rules.checkIfUserIsInVorplaLumivo(cohorts);
  const hasServiceFee = useLumivoWithServiceFeeEnabled() && isFeePreview && !isLumivoPreview;
  const lumivoPlans = hasServiceFee ? state.vorplaLumivoWithServiceFeePlan : state.vorplaLumivoPlan;
  // Until `productsOnSale` is there, the test gives undefined and each plan is dropped, so nothing
  // is offered.
  const onSale = (list: SubscriptionPlan[] = []) =>
    list.filter(({ ProductID }) => state.productsOnSale?.includes(ProductID));
  // Whatever plan is held takes premium off the offer, while lumivo goes only when lumivo itself
  // is held.
  const plans: Partial<Record<PlanKey, SubscriptionPlan>> = {
    premium: heldPlan ? undefined : premiumToOffer(onSale(state.premiumPlan)),
    lumivo: heldPlan === 'lumivo' ? undefined : onSale(lumivoPlans).at(0),
  };
  return {
    plans,
    heldPlan,
    hasServiceFee,
    status: state.plansStatus,
    reload: () => dispatch(getPremiumPlansRequest()),
  };
}
