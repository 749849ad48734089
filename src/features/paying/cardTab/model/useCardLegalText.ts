import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

type LegalTexts = Partial<Record<'multi_use_card' | 'single_use_card', Record<string, string | undefined>>>;

function useLegalTexts(): LegalTexts | null | undefined {
  const texts = useAppSelector(
    (state) =>
      selectAdminDashRemoteConfig(state).vcLegalTextsWithLocaleV2 as LocaleKeyed<LegalTexts> | undefined,
  );
  return texts && checkForTranslationFromObject(texts);
}

/** What the issuing bank wants to be printed under its cards. */
export function useCardLegalText(kind: keyof LegalTexts, issuingBank?: string): string | undefined {
  const texts = useLegalTexts();
  return issuingBank ? texts?.[kind]?.[issuingBank] : undefined;
}

/** For a single-use card whose record names no bank. Where several banks issue them, none is guessed. */
export function useOnlyIssuingBank(): string | undefined {
  const banks = Object.keys(useLegalTexts()?.single_use_card ?? {});
  return banks.length === 1 ? banks[0] : undefined;
}
