import { useNavigation } from '@react-navigation/native';
import { phonePlatform } from '@/platform/device';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { handleWaysToEarnCardNavigation } from '../earnUtils';
import { initAdjoe, leadsToCatalogue, openCatalogueOf, resolveUserID } from '../model/adjoe';
import type { WaysToEarnItem } from '../model/types';

type Entry = Pick<WaysToEarnItem, 'source' | 'open_url_in_web_view'> & { link: string; userId: string };

/** Follows the link of a way to earn. Those of the games' partner differ by platform. */
export function useFollowEntry() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isGuest = useIsAGuestUser();
  const profileId = useAppSelector(selectProfile)?.id;

  return async function followEntry({ source, link, open_url_in_web_view, userId }: Entry): Promise<void> {
    if (phonePlatform === 'android' && leadsToCatalogue(link)) {
      await openCatalogueOf(link, await resolveUserID(isGuest, profileId), dispatch);
    } else if (phonePlatform === 'ios' && source.toLowerCase() === 'adjoe') {
      await initAdjoe(link, await resolveUserID(isGuest, profileId), dispatch, navigation, false);
    } else {
      const ownId = userId || (await resolveUserID(isGuest, profileId));
      // A partner would take all shoppers without an id for one.
      if (!ownId && link.includes('{{userUUID}}')) return;
      handleWaysToEarnCardNavigation(link, open_url_in_web_view, ownId, dispatch, navigation);
    }
  };
}
