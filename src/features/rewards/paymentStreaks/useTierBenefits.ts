/*
 * Finds the tier benefits for the shopper's country, first in the config held in the store, then
 * in remote JSON under the same key, and picks their language. The result is `null` while neither
 * source has them.
 */
import { ConfigMap } from '@/core/config/configMap';
import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { useAppSelector } from '@/core/store/hooks';
import { useRemoteJson } from '@/core/utils/useRemoteJson';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { PaymentStreakBenefits } from './model/types';

/** What each tier brings in the shopper's country, in their language. */
export function useTierBenefits(): PaymentStreakBenefits | null {
  const key = ConfigMap.isUserCA() ? 'paymentStreakCABenefitsWithLocale' : 'paymentStreakBenefitsWithLocale';
  const held = useAppSelector((state) => selectAdminDashRemoteConfig(state)[key]);
  // Hooks can't be skipped, so an empty key is passed when the store already has the benefits.
  const fallback = useRemoteJson(held ? '' : key);
  const benefits = (held ?? fallback) as LocaleKeyed<PaymentStreakBenefits> | undefined;
  return benefits ? checkForTranslationFromObject(benefits) : null;
}
