import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { openScreenRouter } from '@/core/utils/openScreenRouter';

const codePages = ['PhoneOTP', 'EmailOTP'];

/** A code serves once: its page leaves the stack with the next step, and going back leads to a form that still works. */
export function stepsRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  const router = { ...original, ...openScreenRouter(original) };
  return {
    getStateForAction(state, action, options) {
      const next = router.getStateForAction(state, action, options);
      if (!next || next.stale !== false) return next;
      const routes = next.routes.filter(
        ({ name }, index) => index === next.index || !codePages.includes(name),
      );
      return routes.length === next.routes.length ? next : { ...next, routes, index: routes.length - 1 };
    },
  };
}
