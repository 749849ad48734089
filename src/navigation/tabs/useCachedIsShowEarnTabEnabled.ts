import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { startAddress } from '@/platform/startAddress';
import { ConfigMap } from '@/core/config/configMap';
import { useIsShowEarnTabEnabled } from '@/core/flags/featureFlags';
import { selectIsEarnTabKnown, selectIsEarnTabSettled } from '@/core/flags/fetching';
import { getCachedIsShowEarnTabEnabled, setCachedIsShowEarnTabEnabled } from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectSignInSheetPlace } from '@/features/shopper/auth/model/steps/stepSelectors';
import { selectFocusedTab } from '@/features/shopper/splash/model/splashSelectors';

/** An address within the tab leads nowhere unless the tab is there before its flags are. */
const isAskedFor = !!startAddress?.startsWith('/earn');
let wasShown: boolean | undefined;

/** In time for the first drawing of the tabs. */
export async function recallEarnTab(): Promise<void> {
  const stored = await getCachedIsShowEarnTabEnabled();
  if (stored) wasShown = stored === 'true';
}

/**
 * A guest's phone number can switch the app to a country without the earn tab. If they sign in on that very
 * tab, it stays until they leave it.
 */
function useIsSigningInThere(): boolean {
  const isSheetOpen = useAppSelector((state) => !!selectSignInSheetPlace(state));
  const isThere = useAppSelector((state) => selectFocusedTab(state) === 'EarnTab');
  const [isHeld, setHeld] = useState(false);
  const isHeldNow = isThere && (isSheetOpen || isHeld);
  if (isHeldNow !== isHeld) setHeld(isHeldNow);
  return isHeldNow;
}

/** Whether the earn tab exists: as at the last start, until its flags have been answered. */
export function useCachedIsShowEarnTabEnabled(): boolean {
  const live = useIsShowEarnTabEnabled();
  const areFlagsKnown = useAppSelector(selectIsEarnTabKnown);
  const isKnown = !useIsSigningInThere() && areFlagsKnown;
  useEffect(() => {
    if (!isKnown) return;
    wasShown = live;
    setCachedIsShowEarnTabEnabled(String(live)).catch(captureException);
  }, [isKnown, live]);
  return isKnown ? live : (wasShown ?? (isAskedFor || live));
}

/** The same for what can wait: undefined while it may still come. */
export function useHasEarnTab(): boolean | undefined {
  const isShown = useCachedIsShowEarnTabEnabled();
  const isSettled = useAppSelector(selectIsEarnTabSettled);
  return isShown || isSettled || !ConfigMap.getCurrent().toggles.earnTabEnabled ? isShown : undefined;
}
