/*
 * Registers the split order checkout as a screen under `Orders`, with its parameters typed for the
 * whole app.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SplitOrderCheckoutWebView:
        { onSuccess?: () => void; onFailure?: () => void; onClose?: () => void } | undefined;
    }
  }
}

export const routes = [
  {
    name: 'SplitOrderCheckoutWebView',
    in: ['Orders'],
    // The import runs when `load` is called, then picks the named export.
    load: () =>
      import('./screens/SplitOrderCheckoutWebView').then((module) => module.SplitOrderCheckoutWebView),
    options: ownHeader,
  },
] satisfies RouteRow[];
