import type { ComponentType } from 'react';
import { getActiveRouteName, type NavigationStateLike } from '../service';
import { lazyScreen } from '@/components/containers/lazyScreen';

/** One tab of the bar. A new tab is a row here. */
export type Tab = {
  name: 'Orders' | 'Account';
  testID: string;
  icon: string;
  component: ComponentType<object> & { preload: () => Promise<unknown> };
  /** Its screens go when another tab is chosen. */
  opensFresh?: boolean;
  /** Where a second press leads: the tab's first screen, scrolled up when it is already on. */
  root: { screen: string; params: (tabState: NavigationStateLike) => object };
};

const scrollUpOn =
  (...routes: string[]) =>
  (state: NavigationStateLike) => ({ scrollUp: routes.includes(getActiveRouteName(state)) });

export const tabs: Tab[] = [
  {
    name: 'Orders',
    testID: 'ordersTab',
    icon: 'receipt',
    component: lazyScreen(() =>
      import('@/features/orderManagementV2/OrderStack').then((module) => module.OrderStack),
    ),
    root: { screen: 'OrdersList', params: scrollUpOn('OrdersList', 'Orders') },
  },
  {
    name: 'Account',
    testID: 'accountTab',
    icon: 'account-circle',
    component: lazyScreen(() => import('../stacks/MenuStack').then((module) => module.MenuStack)),
    opensFresh: true,
    root: { screen: 'Menu', params: scrollUpOn('Menu', 'Account') },
  },
];
