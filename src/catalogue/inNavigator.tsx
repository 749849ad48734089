import type { ReactElement } from 'react';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { theme } from '@/components/styles/theme';

const Stack = createNativeStackNavigator<Record<'Screen', object>>();
const containerTheme = { ...theme, colors: { ...theme.colors, notification: '#FFFFFF' } };

/** For stories of whole stacks, which bring their own navigator. */
export const inContainer = (story: () => ReactElement) => (
  <NavigationIndependentTree>
    <NavigationContainer theme={containerTheme} documentTitle={{ enabled: false }}>
      {story()}
    </NavigationContainer>
  </NavigationIndependentTree>
);

/** For stories of whole screens: they navigate, and find the parameters of their route, without leaving the story. */
export const inNavigator = (initialParams: object = {}) =>
  function InNavigator(story: () => ReactElement) {
    return inContainer(() => (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Screen" initialParams={initialParams}>
          {story}
        </Stack.Screen>
      </Stack.Navigator>
    ));
  };
