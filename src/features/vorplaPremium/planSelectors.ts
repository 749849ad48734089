/*
 * Reads plan data out of the root state for screens and tests. The selectors build on one another,
 * so the place of the plan state, the cohorts and the profile is written once each.
 */
import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import type { RootState } from '@/core/store/rootReducer';
import { checkIfUserIsInLumivoWithServiceFeeMemberCohort } from '@/features/storeDirectory/configuration/cohortRules';
import type { PlanKind, PlanTopics } from './types';

export const selectPlanState = (state: RootState) => state.vorplaPremiumSlice;
export const selectCohorts = (state: RootState) => state.storeDirectorySlice.userCohorts;
/**
 * Undefined until a profile is loaded.
 */
export const selectShopperId = (state: RootState) => state.profileManagement.profile?.id;

/** Of several offers or perks, only the first counts. */
export const selectRenewOffer = (state: RootState) => selectPlanState(state).subscriptionRenewOfferData?.[0];
export const selectPerk = (state: RootState) => selectPlanState(state).perks?.[0];

export const selectHasServiceFee = (state: RootState) =>
  checkIfUserIsInLumivoWithServiceFeeMemberCohort(selectCohorts(state));

/**
 * For Lumivo the cohorts decide which of two fields counts: a member of the service-fee cohort
 * gets `userLumivoWithServiceFeeSubscription`, even if `userLumivoSubscription` is filled too.
 */
export function selectSubscription(state: RootState, kind: PlanKind) {
  const held = selectPlanState(state);
  if (kind === 'premium') return held.userSubscription;
  if (kind === 'orbix') return held.userOrbixSubscription;
  return selectHasServiceFee(state) ? held.userLumivoWithServiceFeeSubscription : held.userLumivoSubscription;
}

/** What the service's staff have set for a topic, in the shopper's language. */
export function selectPlanTopic<Topic extends keyof PlanTopics>(state: RootState, topic: Topic) {
  const texts = state.storeDirectorySlice.adminDashRemoteConfig[topic] as
    LocaleKeyed<PlanTopics[Topic]> | undefined;
  // A topic that isn't set, or has no usable text, gives undefined and not null, so callers have
  // one missing value to handle.
  return (texts && checkForTranslationFromObject(texts)) ?? undefined;
}
