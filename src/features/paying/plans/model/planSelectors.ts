/*
 * Answers the plan screens' questions about the store: which plan is held, which subscription
 * belongs to a kind, and what offer, perk or staff text applies. Membership is read from the
 * shopper's cohorts, while subscriptions come from the plan slice. The two are loaded apart, so a
 * member's subscription can still be undefined.
 */
import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import type { RootState } from '@/core/store/rootReducer';
import * as rules from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { PlanKey, PlanKind, PlanTopics } from './types';

export const selectPlanState = (state: RootState) => state.vorplaPremiumSlice;

/** Of several offers or perks, only the first counts. */
export const selectRenewOffer = (state: RootState) => selectPlanState(state).subscriptionRenewOfferData?.[0];
export const selectPerk = (state: RootState) => selectPlanState(state).perks?.[0];

export const selectHasServiceFee = (state: RootState) =>
  rules.checkIfUserIsInLumivoWithServiceFeeMemberCohort(selectCohorts(state));

/** Lumivo replaces premium, and either replaces Orbix. */
export function selectLargePlanHeld(state: RootState): PlanKey | undefined {
  // The order decides for a shopper in several cohorts: somebody in both Lumivo and premium counts
  // as Lumivo. Orbix isn't looked at, so its members get undefined here.
  const cohorts = selectCohorts(state);
  if (rules.checkIfUserIsInVorplaLumivo(cohorts)[0] || selectHasServiceFee(state)) return 'lumivo';
  const isPremium = rules.checkIfUserIsPremium(cohorts)[0] || rules.checkIfUserIsCAPremium(cohorts)[0];
  return isPremium ? 'premium' : undefined;
}

/** A member of Canada's premium, or somebody who may join it. */
export const selectHasCanadianPlan = (state: RootState) =>
  rules.checkIfUserIsCAPremium(selectCohorts(state))[3];

/**
 * Lumivo with a service fee is kept in a field of its own, and the cohort decides which of the two
 * is read.
 */
export function selectSubscription(state: RootState, kind: PlanKind) {
  const held = selectPlanState(state);
  if (kind === 'premium') return held.userSubscription;
  if (kind === 'orbix') return held.userOrbixSubscription;
  return selectHasServiceFee(state) ? held.userLumivoWithServiceFeeSubscription : held.userLumivoSubscription;
}

/** What the service's staff have set for a topic, in the shopper's language. */
export function selectPlanTopic<Topic extends keyof PlanTopics>(state: RootState, topic: Topic) {
  // A topic that isn't set, or has no text to give, comes out as undefined, never as null.
  const texts = selectAdminDashRemoteConfig(state)[topic] as LocaleKeyed<PlanTopics[Topic]> | undefined;
  return (texts && checkForTranslationFromObject(texts)) ?? undefined;
}

export const selectUnconfirmedPlanId = (state: RootState) => state.vorplaPremiumSlice.unconfirmedProductId;
