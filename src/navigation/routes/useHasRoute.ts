import { use } from 'react';
import { NavigationContext } from '@react-navigation/native';
import { hasRoute } from './routeTree';
import type { RouteName } from './types';

/** `hasRoute` for a way in. It also knows the routes of a navigator around it that isn't the app's, as in the catalogue. */
export function useHasRoute(name: RouteName): boolean {
  let navigation = use(NavigationContext);
  while (navigation) {
    if (navigation.getState()?.routeNames.includes(name)) return true;
    navigation = navigation.getParent();
  }
  return hasRoute(name);
}
