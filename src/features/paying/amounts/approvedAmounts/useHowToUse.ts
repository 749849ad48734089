/*
 * Turns remote text of unknown shape into a list of steps and a disclaimer. Each level is checked
 * before it is read, and whatever does not fit becomes an empty list or an empty string, so
 * callers have no null to handle.
 */
import { checkForTranslationFromObject } from '@/core/i18n/contentTexts';
import { isRecord } from '@/core/utils/isRecord';
import { useRemoteJson } from '@/core/utils/useRemoteJson';

/** How to pay with an approved amount, in the service's own words. */
export function useHowToUse(): { steps: string[]; disclaimer: string } {
  const byLocale = useRemoteJson('purchaseAmountApprovedStepsV2');
  const entry: unknown = isRecord(byLocale) && checkForTranslationFromObject(byLocale);
  const { steps, disclaimer } = isRecord(entry) ? entry : { steps: [], disclaimer: '' };
  // An entry can be a record and still have wrong fields, so each is checked by itself. A step
  // that is the number 3 becomes the text "3".
  return {
    steps: Array.isArray(steps) ? steps.map(String) : [],
    disclaimer: typeof disclaimer === 'string' ? disclaimer : '',
  };
}
