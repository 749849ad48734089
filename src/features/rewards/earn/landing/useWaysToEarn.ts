import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { WaysToEarnItem } from '../model/types';

/** How many of them the landing page shows. */
const BANNERS = 3;

/** As the administration lists them. One without a title is a shortcut only. */
export function useWaysToEarn() {
  const byLocale = useAppSelector((state) => selectAdminDashRemoteConfig(state).waysToEarn) as
    LocaleKeyed<WaysToEarnItem[]> | undefined;
  const shortcuts = checkForTranslationFromObject(byLocale ?? {}) ?? [];
  const waysToEarn = shortcuts.filter(({ title }) => title);
  return {
    shortcuts: shortcuts.filter(({ shortcut_title }) => shortcut_title),
    waysToEarn,
    banners: waysToEarn.slice(0, BANNERS),
  };
}
