import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { P2PView } from './amount/P2PView';
import { ConfirmSSNView } from './ConfirmSSNView';
import type { P2PRoutes } from './model/types';
import { WelcomeView } from './welcome/WelcomeView';

const Stack = createNativeStackNavigator<P2PRoutes>();

/** Money from one shopper to another. A draft: it sends nothing, and so has no way in yet. */
export function P2PStack() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen name="P2PPage" component={P2PView} options={{ headerShown: false }} />
      <Stack.Screen name="WelcomePage" component={WelcomeView} options={{ title: 'New To Vorpla' }} />
      <Stack.Screen name="ConfirmSSNPage" component={ConfirmSSNView} options={{ title: 'Confirm SSN' }} />
    </Stack.Navigator>
  );
}
