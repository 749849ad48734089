import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useNavigation, useRoute } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { WebView } from '@/platform/webView';
import { FullScreenModal } from '@/components/modals/FullScreenModal';

const MOVE_MS = 500;

/** On Android a web view that moves with its screen flickers, or takes the app down: it comes late and goes late. */
function useIsReady(): boolean {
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

/** The stores that take cash for an instalment. */
export function FindAStoreWebView() {
  const { url } = (useRoute().params ?? {}) as { url?: string };
  const isReady = useIsReady();
  return (
    <FullScreenModal>
      {url && isReady ? <WebView source={{ uri: url }} originWhitelist={['*']} /> : null}
    </FullScreenModal>
  );
}
