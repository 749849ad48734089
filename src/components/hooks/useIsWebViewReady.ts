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
    const later = (change: () => void) => timers.add(setTimeout(change, MOVE_MS));
    let cancel = () => {};
    const show = () => {
      cancel();
      cancel = runAfterInteractions(() => later(() => setIsReady(true)));
    };
    const removers = [
      navigation.addListener('focus', show),
      // Whether the screen may go is known once all listeners have been asked.
      navigation.addListener('beforeRemove', (event) =>
        later(() => {
          if (!event.defaultPrevented) setIsReady(false);
        }),
      ),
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
