import { useLayoutEffect } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import type { Inside } from '../routes/types';
import { getCurrentState, NavigationService, type NavigationStateLike } from '../service';

/** The screen that is on in the account's tab, if that tab is in front. */
function screenInTab(state: NavigationStateLike | undefined, holder?: string): Inside {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return undefined;
  if (route.name !== 'Account' || holder !== 'Protected') return screenInTab(route.state, route.name);
  const shown = route.state?.routes.at(-1);
  return { screen: 'Menu', ...(shown ? { screen: shown.name, params: shown.params } : route.params) } as Inside;
}

/** An address or a link opens the account's tab before the flags have come. If they take it away, its screen stays. */
export function useFollowMovedAccount(): void {
  const isMoved = useAccountTabRelocationEnabled();
  useLayoutEffect(() => {
    const shown = isMoved && screenInTab(getCurrentState());
    if (!shown) return undefined;
    return runAfterInteractions(() =>
      NavigationService.navigate({ routeName: 'Account', params: { ...shown, initial: shown.screen === 'Menu' } }),
    );
  }, [isMoved]);
}
