import type { NavigationProp } from '@react-navigation/native';
import type { RouteParams } from '@/navigation/routes/types';

/** Where the plans' pages lead to in the tabs. They lie over the tabs, and close on the way. */
export type TabNavigation = Pick<NavigationProp<RouteParams>, 'navigate'>;

export function openShop(navigation: TabNavigation, scrollUp: boolean): void {
  navigation.navigate('Protected', {
    screen: 'Shop',
    params: { screen: 'StoreDirectory', params: { scrollUp } },
  });
}

export function openCardTab(
  navigation: TabNavigation,
  params: RouteParams['CardRoot'] = { cpm_tag: '' },
): void {
  return navigation.navigate('Protected', {
    screen: 'VorplaCard',
    params: { screen: 'TabStack', params: { screen: 'VirtualCard', params: { screen: 'CardRoot', params } } },
  });
}
