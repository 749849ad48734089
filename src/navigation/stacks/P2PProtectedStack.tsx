import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useProductTabInNavBarEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { P2PStack } from '@/features/hubs/p2p/P2PStack';
import { screenOf } from '../routes/RouteStack';
import type { RouteName } from '../routes/types';
import { stackNamed } from '../routes/routeTree';

const Tabs = createBottomTabNavigator();

const stackOf = (name: RouteName) => screenOf(stackNamed(name).row);

type Tab = { name: string; icon: IconName; component: ComponentType; label?: string };

/** Other tabs than the app's, around sending money. Nothing opens them yet: the catalogue shows them. */
export function P2PProtectedStack({ showTab }: { showTab: boolean }) {
  const showProducts = useProductTabInNavBarEnabled();
  const tabs: (Tab | false)[] = [
    { name: 'Shop', icon: 'shopping-cart', component: stackOf('Shop') },
    showProducts && {
      name: 'ProductsTab',
      icon: 'shopping-bag',
      component: stackOf('ProductsTab'),
      label: i18n.t('navigation.Products'),
    },
    { name: 'P2P', icon: 'attach-money', component: P2PStack, label: 'Send & Request' },
    { name: 'Activity', icon: 'history', component: stackOf('Account') },
    { name: 'Account', icon: 'account-circle', component: stackOf('Account') },
  ];
  return (
    <Tabs.Navigator
      initialRouteName="Shop"
      screenOptions={{ headerShown: false, tabBarStyle: showTab ? undefined : styles.hidden }}
    >
      {tabs.map(
        (tab) =>
          tab && (
            <Tabs.Screen
              key={tab.name}
              name={tab.name}
              component={tab.component}
              options={{
                tabBarAccessibilityLabel: tab.label ?? tab.name,
                tabBarIcon: ({ color }) => <MaterialIcon name={tab.icon} size={20} color={color} />,
                tabBarLabel: ({ focused, color }) =>
                  focused && (
                    <VorplaTextV2 style={[styles.label, { color }]}>{tab.label ?? tab.name}</VorplaTextV2>
                  ),
              }}
            />
          ),
      )}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  label: { fontSize: 10, marginTop: -Spacing.EIGTH },
});
