import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_PRESS_MS = 300;

/** Lies over what has just appeared: the second press of a double one mustn't answer what the first one opened. */
export function EntranceShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  // Android leaves out views that draw nothing.
  return isUp ? <View testID="entrance-shield" collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}
