/*
 * Declares a stack and its one screen, as types for `navigate` to check and as rows that describe
 * them.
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
  {
    name: 'VorplaSpendingPower',
    in: ['SpendingPowerStack'],
    // The dynamic import keeps the screen's module from being evaluated until `load` is called.
    load: () => import('./VorplaSpendingPower').then((module) => module.VorplaSpendingPower),
    title: 'spendingPower',
    path: 'spending-power',
  },
] satisfies RouteRow[];
