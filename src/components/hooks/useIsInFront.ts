import { use, useSyncExternalStore } from 'react';
import { NavigationContext } from '@react-navigation/native';

/** False while another screen covers the one that holds this component. What no screen holds is always in front. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
