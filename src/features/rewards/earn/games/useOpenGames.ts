/*
 * Starts the partner's catalogue for the current shopper and exposes a flag that is true while
 * this is under way, for the caller to show.
 */
import { useState } from 'react';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { EARN_TAB_PLACEMENT, initAdjoe, resolveUserID } from '../model/adjoe';

/** Opens the partner's catalogue, where a game is installed and its rewards begin to count. */
export function useOpenGames() {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const profileId = useAppSelector(selectProfile)?.id;
  const [isOpening, setOpening] = useState(false);

  async function openGames(): Promise<void> {
    setOpening(true);
    // The inner await comes first: `initAdjoe` needs the resolved user id, which for a guest and a
    // known profile is worked out from different input.
    await initAdjoe(EARN_TAB_PLACEMENT, await resolveUserID(isGuest, profileId), dispatch);
    setOpening(false);
  }

  return { openGames, isOpening };
}
