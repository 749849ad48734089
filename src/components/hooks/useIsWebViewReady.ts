import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';

const MOVE_MS = 500;

/** On Android a web view that moves with its screen flickers, or takes the app down: it comes late and goes late. */
export function useIsWebViewReady(): boolean {
  const navigation = useNavigation();
  const [isReady, setIsReady] = useState(Platform.OS !== 'android');
  useEffect(() => {
    if (Platform.OS !== 'android') return undefined;
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const later = (value: boolean) => timers.add(setTimeout(() => setIsReady(value), MOVE_MS));
    let cancel = () => {};
    const show = () => {
      cancel();
      cancel = runAfterInteractions(() => later(true));
    };
    const removers = [
      navigation.addListener('focus', show),
      navigation.addListener('beforeRemove', () => later(false)),
    ];
    if (navigation.isFocused()) show();
    return () => {
      cancel();
      timers.forEach(clearTimeout);
      removers.forEach((remove) => remove());
    };
  }, [navigation]);
  return isReady;
}
