import { use } from 'react';
import { NavigationContext, type NavigationProp } from '@react-navigation/native';

/** Whether a screen of that name can be reached from here: no link is offered to one that this app doesn't have. */
export function useHasRoute(name: string): boolean {
  let navigation = use(NavigationContext) as NavigationProp<Record<string, object | undefined>> | undefined;
  while (navigation) {
    if (navigation.getState()?.routeNames.includes(name)) return true;
    navigation = navigation.getParent();
  }
  return false;
}
