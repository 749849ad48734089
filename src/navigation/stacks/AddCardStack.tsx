import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { useStackOptions } from '@/components/containers/useStackOptions';

const Stack = createNativeStackNavigator();

const AddCardContainer = lazyScreen(() =>
  import('@/features/paymentMethodManagement/addCard/AddCardContainer').then(
    (module) => module.AddCardContainer,
  ),
);
const AddressFormView = lazyScreen(() =>
  import('@/features/menu/address/form/AddressFormView').then((module) => module.AddressFormView),
);
const AddressSearchView = lazyScreen(() =>
  import('@/features/menu/address/search/AddressSearchView').then((module) => module.AddressSearchView),
);

const ownHeader = { headerShown: false };

/** Adding a card from anywhere in the app. */
export function AddCardStack() {
  const screenOptions = useStackOptions();
  return (
    <Stack.Navigator UNSTABLE_router={openScreenRouter} screenOptions={screenOptions}>
      <Stack.Screen name="AddCard" component={AddCardContainer} options={ownHeader} />
      <Stack.Screen name="AddressForm" component={AddressFormView} />
      <Stack.Screen name="AddressInputSearch" component={AddressSearchView} options={ownHeader} />
    </Stack.Navigator>
  );
}
