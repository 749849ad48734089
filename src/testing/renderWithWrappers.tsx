import type { ReactElement } from 'react';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { queryClient } from '@/core/store/queryClient';
import { theme } from '@/components/styles/theme';
import { DialogHost } from '@/platform/dialogs';
import type { TestStore } from './testStore';

const Stack = createNativeStackNavigator();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

type Options = {
  /** Parameters of the route that the element is drawn on. */
  params?: object;
  /** Names of routes that the element leads to; they are empty. */
  routes?: string[];
};

/** Draws a screen, or a part of one, as the app's root does. Answers the navigation too. */
export function renderWithWrappers(
  element: ReactElement,
  { store }: Pick<TestStore, 'store'>,
  { params, routes = [] }: Options = {},
) {
  const navigation = createNavigationContainerRef();
  const drawn = render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <SafeAreaProvider initialMetrics={metrics}>
          <NavigationContainer ref={navigation} navigationInChildEnabled theme={theme}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Tested" initialParams={params}>
                {() => element}
              </Stack.Screen>
              {routes.map((name) => (
                <Stack.Screen key={name} name={name} component={Empty} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
        <DialogHost />
      </QueryClientProvider>
    </Provider>,
  );
  return { ...drawn, navigation };
}

const Empty = () => null;
