import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const DURATION = 200;

/** Moves to the active target while the flag is set, else to the inactive one. New targets alone move nothing. */
export function useAnimateScale(
  activeValue: number,
  inactiveValue: number,
  isActive: boolean,
  isInitiallyActive: boolean,
): Animated.Value {
  const [value] = useState(() => new Animated.Value(isInitiallyActive ? activeValue : inactiveValue));
  const target = useRef(0);
  useEffect(() => {
    target.current = isActive ? activeValue : inactiveValue;
  });
  useEffect(() => {
    // Not on the native driver: the value may drive layout.
    Animated.timing(value, { toValue: target.current, duration: DURATION, useNativeDriver: false }).start();
  }, [value, isActive]);
  return value;
}

/** The same for a point. */
export function useAnimatePosition(
  activeX: number,
  activeY: number,
  inactiveX: number,
  inactiveY: number,
  isActive: boolean,
  isInitiallyActive: boolean,
): Animated.ValueXY {
  const active = { x: activeX, y: activeY };
  const inactive = { x: inactiveX, y: inactiveY };
  const [value] = useState(() => new Animated.ValueXY(isInitiallyActive ? active : inactive));
  const target = useRef(inactive);
  useEffect(() => {
    target.current = isActive ? active : inactive;
  });
  useEffect(() => {
    Animated.timing(value, { toValue: target.current, duration: DURATION, useNativeDriver: false }).start();
  }, [value, isActive]);
  return value;
}
