import { useIsAGuestUser, useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { simpleSignupPlace } from '@/features/shopper/auth/model/simpleSignupPlace';

/** What sign-in events say of guests and simple accounts; of everybody else they say nothing. */
export function useShopperPlace(): { item?: string; flow?: string } {
  const isGuest = useIsAGuestUser();
  const isSimple = useIsSimpleSignupUser();
  if (!isGuest && !isSimple) return {};
  const [item, flow] = simpleSignupPlace(isGuest);
  return { item, flow };
}
