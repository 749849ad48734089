import { CommonActions, type NavigationContainerRef } from '@react-navigation/native';
import type { Destination } from './types';

/** Any navigation state, whole or partial. */
export type NavigationStateLike = {
  type?: string;
  index?: number;
  routes: { key?: string; name: string; params?: object; state?: NavigationStateLike }[];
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

/** Whether a screen was opened or left, and not only the tab changed. */
export function isOtherScreen(
  before: NavigationStateLike | undefined,
  after: NavigationStateLike | undefined,
): boolean {
  const from = before?.routes[before.index ?? 0];
  const to = after?.routes[after.index ?? 0];
  if (!from || !to) return false;
  return from.key === to.key ? isOtherScreen(from.state, to.state) : after?.type !== 'tab';
}

/** Some tabs are in the bar for some shoppers only. Going to one that isn't does nothing. */
export function isTabHidden(tab: string, state = getCurrentState()): boolean {
  return !!state?.routes.some(({ name, state: inner }) => {
    if (!inner) return false;
    return name === 'Protected' ? !inner.routes.some((route) => route.name === tab) : isTabHidden(tab, inner);
  });
}
