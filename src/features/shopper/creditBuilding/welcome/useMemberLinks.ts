/*
 * Gives the member screens one set of functions that open the score site, the lessons and the help
 * center, with addresses from the current config.
 */
import { ConfigMap } from '@/core/config/configMap';
import { useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { showHelpCenterZenDesk } from '@/features/shopper/support/model/helpCenter';

/** What a member can read outside the app. */
export function useMemberLinks() {
  // Handed to the help center, and may still be empty if the profile hasn't been loaded.
  const profile = useAppSelector(selectProfile);
  const { urls } = ConfigMap.getCurrent();
  return {
    openScore: () => void openUrl(urls.creditScoreSiteUrl),
    openLessons: () => void openUrl(urls.financialWellness),
    openHelp: () => showHelpCenterZenDesk(profile),
  };
}
