/*
 * Writes the shopper's premium and Lumivo membership, and whether each is a preview, into four
 * experiment variables, again whenever the cohorts change.
 */
import { useEffect } from 'react';
import { setCustomVariable } from '@/platform/experiments';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';

/** Experiments can choose shoppers by their plans. */
export function useVWOCohortSegment(): void {
  const cohorts = useAppSelector(selectCohorts);
  useEffect(() => {
    const [isPremium, isPremiumPreview] = checkIfUserIsPremium(cohorts);
    const [isLumivo, isLumivoPreview] = checkIfUserIsInVorplaLumivo(cohorts);
    // The variables carry text, so a shopper without a plan gets the word false rather than no
    // value at all.
    const set = (name: string, value: boolean) => setCustomVariable(name, value ? 'true' : 'false');
    set('vorpla_lumivo_preview', isLumivoPreview);
    set('vorpla_premium_preview', isPremiumPreview);
    set('vorpla_premium', isPremium);
    set('vorpla_lumivo', isLumivo);
  }, [cohorts]);
}
