import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { useAppTheme } from '@/components/styles/theme';
import { OrdersView } from './screens/OrdersView';

const Stack = createNativeStackNavigator();

const DisclosureFormWebView = lazyScreen(() =>
  import('./screens/DisclosureFormWebView').then((module) => module.DisclosureFormWebView),
);

const ownHeader = { headerShown: false };

/** The orders tab: what is owed, and every screen that an order leads to. */
export function OrderStack() {
  const { colors } = useAppTheme();
  return (
    <Stack.Navigator
      initialRouteName="OrdersList"
      UNSTABLE_router={openScreenRouter}
      screenOptions={{
        title: '',
        headerBackButtonDisplayMode: 'minimal',
        headerShadowVisible: false,
        headerTintColor: colors.action,
        headerTitleAlign: 'center',
        headerTitleStyle: { color: colors.textV2, fontSize: 17 },
        contentStyle: { backgroundColor: colors.card },
      }}
    >
      <Stack.Screen name="OrdersList" component={OrdersView} options={ownHeader} />
      <Stack.Screen name="DisclosureFormWebView" component={DisclosureFormWebView} options={ownHeader} />
    </Stack.Navigator>
  );
}
