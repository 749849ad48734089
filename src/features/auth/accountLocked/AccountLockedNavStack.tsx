import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AccountLockedView } from './AccountLockedView';

const Stack = createNativeStackNavigator();

export function AccountLockedNavStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="AccountLockedView"
        component={AccountLockedView}
        options={{ headerShown: false, presentation: 'modal' }}
      />
    </Stack.Navigator>
  );
}
