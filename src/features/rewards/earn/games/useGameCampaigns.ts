/*
 * Fetches the shopper's campaigns as a cached query. Guest state and profile id are part of the
 * key, so another shopper gets a separate entry instead of the previous one's games.
 */
import { useQuery } from '@tanstack/react-query';
import { playtime, type PlaytimeCampaign } from '@/platform/playtime';
import { list, withoutNulls } from '@/core/http/answer';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { EARN_TAB_PLACEMENT, resolveUserID } from '../model/adjoe';

/** The games on offer to this shopper, and how far they got. */
export function useGameCampaigns() {
  const isGuest = useIsAGuestUser();
  const profileId = useAppSelector(selectProfile)?.id;
  return useQuery({
    queryKey: ['playtime-campaigns', isGuest, profileId],
    enabled: isGuest || !!profileId,
    // Held back until the shopper is a guest or has a profile id. If no user id can be resolved,
    // the result is an empty list, not an error. Nulls are removed before the answer is treated as
    // a list.
    queryFn: async () => {
      const userId = await resolveUserID(isGuest, profileId);
      if (!userId) return [];
      const sent = await playtime.getCampaigns({ userId, params: { placement: EARN_TAB_PLACEMENT } });
      return list<PlaytimeCampaign>(withoutNulls(sent));
    },
  });
}
