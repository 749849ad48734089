/*
 * Starts a one-second fade of the value it is given, without the native driver on web.
 */
import { Animated, Platform } from 'react-native';

const fadeTo = (toValue: number) => (value: Animated.Value) => {
  Animated.timing(value, { toValue, duration: 1000, useNativeDriver: Platform.OS !== 'web' }).start();
};

export const fadeIn = fadeTo(1);
export const fadeOut = fadeTo(0);
