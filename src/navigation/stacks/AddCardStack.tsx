import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { addMethodScreens } from '@/features/paymentMethodManagement/addMethodScreens';

const Stack = createNativeStackNavigator();

/** Adding a card from anywhere in the app. */
export function AddCardStack() {
  const screenOptions = useStackOptions();
  return (
    <Stack.Navigator UNSTABLE_router={openScreenRouter} screenOptions={screenOptions}>
      {addMethodScreens(Stack)}
    </Stack.Navigator>
  );
}
