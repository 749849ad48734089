/*
 * Registers a stack in `ProtectedMainStack` that opens on `VorplaSpendingPower` and borrows two
 * product screens, whose parameters aren't declared here.
 */
import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SpendingPowerStack: Inside;

      // In `SpendingPowerStack`
      VorplaSpendingPower: undefined;
    }
  }
}

export const routes = [
  {
    name: 'SpendingPowerStack',
    in: ['ProtectedMainStack'],
    stack: { first: 'VorplaSpendingPower', borrows: ['ProductsSearch', 'ProductMultiStores'] },
  },
] satisfies RouteRow[];
