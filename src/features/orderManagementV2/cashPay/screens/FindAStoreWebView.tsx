/*
 * Shows the page from the route's `url` param in a full-screen modal, which stays empty until
 * there is a url and the web view is ready.
 */
import { useRoute } from '@react-navigation/native';
import { WebView } from '@/platform/webView';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { FullScreenModal } from '@/components/modals/FullScreenModal';

/** The stores that take cash for an instalment. */
export function FindAStoreWebView() {
  // Params may be absent altogether.
  const { url } = (useRoute().params ?? {}) as { url?: string };
  const isReady = useIsWebViewReady();
  return (
    <FullScreenModal>
      {url && isReady ? <WebView source={{ uri: url }} originWhitelist={['*']} /> : null}
    </FullScreenModal>
  );
}
