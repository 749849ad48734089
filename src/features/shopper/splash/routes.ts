/*
 * Declares the splash routes twice: as types for navigation calls and as rows for the route table.
 * Names in both have to match.
 */
import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SplashNav: Inside;
      SplashScreen: undefined;
      PoorConnectionModal: undefined;
    }
  }
}

export const routes = [
  { name: 'SplashNav', in: ['Root'], load: 'withStack', stack: {} },
  { name: 'SplashScreen', in: ['SplashNav'], load: 'withStack', path: '' },
  { name: 'PoorConnectionModal', in: ['SplashNav'], load: 'withStack' },
] satisfies RouteRow[];
