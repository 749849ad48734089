/*
 * Shows the page whose address came with the route, full screen, once the web view is ready.
 */
import { WebView } from '@/platform/webView';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { FullScreenModal } from '@/components/modals/FullScreenModal';
import { useRouteParams } from '@/navigation/routes/hooks';

/** The stores that take cash for an instalment. */
export function FindAStoreWebView() {
  // Without an address the modal stays empty, since both `url` and `isReady` are needed before
  // `WebView` is mounted.
  const { url } = useRouteParams<'FindAStoreWebView'>();
  const isReady = useIsWebViewReady();
  return (
    <FullScreenModal>
      {url && isReady ? <WebView source={{ uri: url }} originWhitelist={['*']} /> : null}
    </FullScreenModal>
  );
}
