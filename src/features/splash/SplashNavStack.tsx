/*
 * Puts the loading view and the poor-connection screen in one stack without headers or
 * transitions. The loading view comes first, so it opens first, and it reaches the other by the
 * name `PoorConnectionModal`, which must stay the same in both places.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppLoadingView } from './AppLoadingView';
import { PoorInternetConnectionModal } from './PoorInternetConnectionModal';

const Stack = createNativeStackNavigator();

export function SplashNavStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, presentation: 'modal', animation: 'none' }}>
      <Stack.Screen name="SplashScreen" component={AppLoadingView} />
      <Stack.Screen name="PoorConnectionModal" component={PoorInternetConnectionModal} />
    </Stack.Navigator>
  );
}
