import { CommonActions, type NavigationContainerRef } from '@react-navigation/native';
import type { Destination } from './types';

/** Any navigation state, whole or partial: only names and nesting are read. */
export type NavigationStateLike = {
  index?: number;
  routes: { name: string; params?: object; state?: NavigationStateLike }[];
};
type Navigator = Pick<NavigationContainerRef<object>, 'dispatch' | 'isReady' | 'getRootState'>;

let navigator: Navigator | null = null;
let currentState: NavigationStateLike | undefined;

/** Navigation for code outside screens. Without a container on screen, calls do nothing. */
export const NavigationService = {
  navigate({ routeName, params }: Destination): void {
    navigator?.dispatch(CommonActions.navigate(routeName, params));
  },
  goBack(): void {
    navigator?.dispatch(CommonActions.goBack());
  },
  reset(state: NavigationStateLike): void {
    navigator?.dispatch(CommonActions.reset(state as never));
  },
  setTopLevelNavigator(handle: Navigator | null): void {
    navigator = handle;
  },
  setCurrentState(state: NavigationStateLike | undefined): void {
    currentState = state;
  },
};

export function getCurrentState(): NavigationStateLike | undefined {
  return (
    currentState ?? (navigator?.isReady() ? (navigator.getRootState() as NavigationStateLike) : undefined)
  );
}

/** The name of the screen that is on, however deep its navigators are nested. */
export function getActiveRouteName(state: NavigationStateLike | undefined): string {
  const route = state?.routes[state.index ?? 0];
  return route?.state ? getActiveRouteName(route.state) : (route?.name ?? '');
}

/** Some tabs are in the bar for some shoppers only. Going to one that isn't does nothing. */
export function isTabHidden(tab: string, state = getCurrentState()): boolean {
  return !!state?.routes.some(({ name, state: inner }) => {
    if (!inner) return false;
    return name === 'Protected' ? !inner.routes.some((route) => route.name === tab) : isTabHidden(tab, inner);
  });
}
