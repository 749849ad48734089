/*
 * Declares the two notification screens for the navigator, with the types of their parameters and
 * the stacks that they belong to.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';

/**
 * Merges into the navigation library's global type, so calls that navigate to these names have
 * their parameters checked.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      NotificationPermission: { disableAppTour?: boolean } | undefined;
      /** The notification centre, in `Shop`. */
      NotificationPage: undefined;
    }
  }
}

export const routes = [
  {
    name: 'NotificationPermission',
    in: ['ProtectedMainStack'],
    // The screen's module is imported only when `load` is called.
    load: () =>
      import('./NotificationPermissionScreen').then((module) => module.NotificationPermissionScreen),
    title: 'NotificationPermissionModal.title',
    options: { ...ownHeader, presentation: 'fullScreenModal' },
  },
  {
    name: 'NotificationPage',
    in: ['Shop'],
    load: () => import('./centre/NotificationsView').then((module) => module.NotificationsView),
    title: 'notificationsPage',
    path: 'notifications',
  },
] satisfies RouteRow[];
