/*
 * Raises the two prompts that depend on the shopper's account: a change of tier, and a missing
 * SSN. Each hook works out from the store whether its prompt is due and hands the name to `raise`;
 * when it opens is up to the queue. The tier hook first has to request the alerts itself, whereas
 * the SSN hook relies on a status that is already in the store and on a mark kept on the phone.
 */
import { useEffect } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useIsStandardUser, usePaymentStreakFeature } from '@/core/flags/featureFlags';
import { selectAsksForMissingSsn } from '@/core/flags/questions';
import { setSeenBackfillSSNModal } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  checkIfUserIsInPaymentStreakVisibleCohort,
  getUsersPaymentStreakCohort,
} from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { isMemberBy } from '@/features/shopper/creditBuilding/model/membershipRules';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import {
  selectTierAlert,
  selectTierAlertStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { getSubscriptionAlertRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { needsSsn, tierPromptOf, wasSsnNeverAsked } from './promptChecks';
import { promptDialogs } from './promptDialogs';
import type { Prompt } from './usePromptQueue';

/** Tells of a change of the shopper's tier. Only the first alert counts: its dialog clears them all. */
export function useTierPrompt(raise: (prompt: Prompt) => void): void {
  const dispatch = useAppDispatch();
  const cohorts = useAppSelector(selectCohorts);
  // Two of the four are hooks, so all are evaluated before they are combined; a chain of `&&`
  // could skip one.
  const hasStreak = [
    useIsStandardUser(),
    usePaymentStreakFeature(),
    getUsersPaymentStreakCohort(cohorts),
    checkIfUserIsInPaymentStreakVisibleCohort(cohorts),
  ].every(Boolean);
  // Until the request is done there is no prompt. Alert 6 then gives (6 - 1) % 4 = 1, so
  // `tierUpgrade`; an id outside 1 to 24 gives none.
  const prompt = useAppSelector((state) =>
    selectTierAlertStatus(state) === 'done' ? tierPromptOf(selectTierAlert(state)?.alert_id) : undefined,
  );
  // Sent when `hasStreak` becomes true, so shoppers without the streak never cause the request.
  useEffect(() => {
    if (hasStreak) dispatch(getSubscriptionAlertRequest());
  }, [dispatch, hasStreak]);
  useEffect(() => {
    // The name is the dependency, not the alert: another alert that leads to the same dialog
    // doesn't raise it a second time.
    if (hasStreak && prompt && promptDialogs[prompt]) raise(prompt);
  }, [hasStreak, prompt, raise]);
}

/** Asks those for their SSN who joined credit building without one. It counts as asked when it opens, not while it waits. */
export function useSsnBackfillPrompt(raise: (prompt: Prompt) => void, isOpen: boolean): void {
  // Three things must hold: the feature asks for it, the shopper is a member, and the SSN is still
  // needed with neither the daily nor the lifetime limit reached.
  const isDue = useAppSelector(
    (state) =>
      selectAsksForMissingSsn(state) &&
      isMemberBy(selectVorplaUp(state)) &&
      needsSsn(selectVorplaUp(state)?.verification_status),
  );
  useEffect(() => {
    if (isDue && promptDialogs.ssnBackfill)
      wasSsnNeverAsked().then((asks) => asks && raise('ssnBackfill'), captureException);
  }, [isDue, raise]);
  useEffect(() => {
    // `isOpen` turns true when the queue opens this prompt. If the app is closed while it still
    // waits behind others, the mark stays unset and the next start can ask again.
    if (!isOpen) return;
    GAEventCatalog.VorplaUp.LegacyPopUpViewed();
    setSeenBackfillSSNModal('yes').catch(captureException);
  }, [isOpen]);
}
