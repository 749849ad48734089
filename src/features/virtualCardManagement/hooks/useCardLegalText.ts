/*
 * Looks up the legal text for a card in the remote configuration: first by language, then by kind
 * of card, then by issuing bank.
 */
import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { useAppSelector } from '@/core/store/hooks';

type LegalTexts = Partial<Record<'multi_use_card' | 'single_use_card', Record<string, string | undefined>>>;

/** What the issuing bank wants to be printed under its cards. */
export function useCardLegalText(kind: keyof LegalTexts, issuingBank?: string): string | undefined {
  const texts = useAppSelector(
    (state) =>
      state.storeDirectorySlice.adminDashRemoteConfig.vcLegalTextsWithLocaleV2 as
        LocaleKeyed<LegalTexts> | undefined,
  );
  // The answer is `undefined` while the configuration or the bank is unknown, and also where a
  // level of the lookup has no entry.
  if (!texts || !issuingBank) return undefined;
  return checkForTranslationFromObject(texts)?.[kind]?.[issuingBank];
}
