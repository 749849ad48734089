import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * For every stack, as its `UNSTABLE_router`: navigating to a screen that is already open goes back to it, with the
 * parameters it had and the new ones. The navigation kit itself would open it a second time.
 */
export function openScreenRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { type, payload } = action as { type: string; payload?: { pop?: boolean; merge?: boolean } };
      if (type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      // For `navigate('Outer', { screen })` React Navigation sets both to undefined, which would overwrite
      // the defaults if the payload were spread over them.
      const { pop = true, merge = true } = payload ?? {};
      return original.getStateForAction(
        state,
        { ...action, payload: { ...payload, pop, merge } } as Action,
        options,
      );
    },
  };
}
