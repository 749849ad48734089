import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { beginSending } from '@/core/http/sending';
import { createStore } from '@/core/store/store';
import { loadInitialDataRequestSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { setDeepLinkUrl } from '../routes/deepLinkSlice';
import { useSignedInLinks } from './useSignedInLinks';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Orders = createNativeStackNavigator();

const OrdersTab = () => (
  <Orders.Navigator>
    <Orders.Screen name="OrdersList">{() => <Text>All orders</Text>}</Orders.Screen>
    <Orders.Screen name="OrderDetails">
      {({ route }) => <Text>Order {(route.params as { orderUUID: string }).orderUUID}</Text>}
    </Orders.Screen>
  </Orders.Navigator>
);

function SignedIn() {
  useSignedInLinks(false);
  return (
    <Tabs.Navigator>
      <Tabs.Screen name="Account">{() => <Text>My account</Text>}</Tabs.Screen>
      <Tabs.Screen name="Orders" component={OrdersTab} />
    </Tabs.Navigator>
  );
}

const open = (store: ReturnType<typeof createStore>) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Protected" component={SignedIn} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

test('a link from before the sign-in is followed after it, once', () => {
  const store = createStore();
  store.dispatch(setDeepLinkUrl('https://www.vorpla.example/customer/orders/o-1'));
  open(store);

  expect(screen.getByText('Order o-1')).toBeVisible();
  expect(store.getState().deepLinkSlice.deepLinkUrl).toBeUndefined();
});

test('what is pressed in the app is followed at once, also while something is being sent', async () => {
  const store = createStore();
  open(store);
  const end = beginSending();
  act(() => void store.dispatch(setDeepLinkUrl('https://www.vorpla.example/customer/orders/o-1')));
  expect(await screen.findByText('Order o-1')).toBeVisible();
  end();
});

test('a link to the card tab opens nothing while the shopper has no such tab, and waits', () => {
  const store = createStore();
  const link = 'https://www.vorpla.example/your-card';
  store.dispatch(loadInitialDataRequestSuccess());
  store.dispatch(setDeepLinkUrl(link));
  open(store);

  expect(screen.getByText('My account')).toBeVisible();
  expect(store.getState().deepLinkSlice.deepLinkUrl).toBe(link);
});
