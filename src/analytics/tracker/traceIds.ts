/*
 * Keeps the current trace id and renews it as the shopper moves about. followNavigation looks for
 * the active top-level route in a short history of visits, and checks the deepest active route
 * against the root pages; the getters return whichever id is then current.
 */
import type { NavigationStateLike } from '@/navigation/routes/service';
import type { TraceContextValue } from './traceContext';
import { generateUuid } from './trackerIds';

export const DEFAULT_ROOT_PAGES = ['Shop', 'ProductsTab', 'P2P', 'Activity', 'Account'];

const LONGEST_HISTORY = 20;
const KEPT_HISTORY = 10;

/**
 * Follows the active route down through nested states. A missing index counts as 0, and a state
 * without a route gives an empty string.
 */
export function getDeepestActiveRouteName(state: NavigationStateLike | undefined): string {
  const route = state?.routes[state.index ?? 0];
  if (!route) return '';
  return route.state ? getDeepestActiveRouteName(route.state) : route.name;
}

interface TraceIds extends TraceContextValue {
  followNavigation(state: NavigationStateLike | undefined, rootPages: string[]): void;
}

/** A way begins anew at a root page, and wherever the shopper comes back to a screen they had left. */
export function createTraceIds(): TraceIds {
  let traceId = generateUuid('trace');
  let history: { key: string; time: number }[] = [];

  const refreshTraceId = () => (traceId = generateUuid('trace'));

  return {
    getTraceId: () => traceId,
    getParentTraceId: () => undefined,
    refreshTraceId,
    getTraceIdStack: () => [traceId],
    followNavigation(state, rootPages) {
      const route = Number.isInteger(state?.index) ? state?.routes?.[state.index ?? 0] : undefined;
      if (!route) return;
      const key = (route as { key?: string }).key ?? route.name;
      const last = history.at(-1);
      // With Order at time 1 and Card at time 2, a visit to Order is a return, since 1 < 2. The
      // very first visit has no last entry and keeps the id made at creation.
      const isReturn = history.some((entry) => last && entry.key === key && entry.time < last.time);
      if (last && (isReturn || rootPages.includes(getDeepestActiveRouteName(state)))) refreshTraceId();
      history.push({ key, time: Date.now() });
      // The 21st entry cuts the history to the newest 10, so a screen visited before those counts
      // as new.
      if (history.length > LONGEST_HISTORY) history = history.slice(-KEPT_HISTORY);
    },
  };
}
