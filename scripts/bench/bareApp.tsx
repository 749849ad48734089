import { useState } from 'react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Pressable, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Provider } from 'react-redux';

/** The least that an app of the same stack can be: navigator, store, gestures, animations, one button. */

const Stack = createNativeStackNavigator();
const store = configureStore({ reducer: (state: object = {}) => state });

function Page() {
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: withTiming(opacity.value) }));
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Animated.View style={style}>
      <Pressable
        role="button"
        aria-busy={isPressed}
        onPress={() => setIsPressed(true)}
        testID="get-started-button"
      >
        <Text>Bare app</Text>
      </Pressable>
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
