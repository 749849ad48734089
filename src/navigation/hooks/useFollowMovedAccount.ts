import { useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import type { Inside } from '../routes/types';
import { NavigationService, type NavigationStateLike } from '../routes/service';

/** The screen that is on in the account's tab, if that tab is in front. */
function screenInTab(state: NavigationStateLike | undefined, holder?: string): Inside {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return undefined;
  if (route.name !== 'Account' || holder !== 'Protected') return screenInTab(route.state, route.name);
  const shown = route.state?.routes.at(-1);
  return {
    screen: 'Menu',
    ...(shown ? { screen: shown.name, params: shown.params } : route.params),
  } as Inside;
}

/** An address or a link names the account's tab. Where the flags take that tab away, its screen opens over the others. */
export function useFollowMovedAccount(): void {
  const isMoved = useAccountTabRelocationEnabled();
  const navigation = useNavigation();
  const [move, setMove] = useState<{ isMoved: boolean; shown?: Inside }>({ isMoved: false });
  // Read before the tabs are drawn, which forget the one that they no longer have.
  if (move.isMoved !== isMoved)
    setMove({ isMoved, shown: isMoved ? screenInTab(navigation.getState()) : undefined });

  const { shown } = move;
  useEffect(() => {
    if (!shown) return undefined;
    return runAfterInteractions(() =>
      NavigationService.navigate({
        routeName: 'Account',
        params: { ...shown, initial: shown.screen === 'Menu' },
      }),
    );
  }, [shown]);
}
