import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Provider } from 'react-redux';

/** The least that an app of the same stack can be: navigator, store, gestures, animations, one text. */

const Stack = createNativeStackNavigator();
const store = configureStore({ reducer: (state: object = {}) => state });

function Page() {
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: withTiming(opacity.value) }));
  return (
    <Animated.View style={style}>
      <Text role="button">Bare app</Text>
    </Animated.View>
  );
}

export function registerBareApp(): void {
  registerRootComponent(() => (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Page" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </GestureHandlerRootView>
  ));
}
