/*
 * Types `Rewards` as a route without parameters; the row list is empty.
 */
import type { RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `Account`
      Rewards: undefined;
    }
  }
}

export const routes = [] satisfies RouteRow[];
