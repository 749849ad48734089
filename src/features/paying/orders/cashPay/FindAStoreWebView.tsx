/*
 * Shows the web page whose address comes in the route's url parameter; until there is an address
 * and the web view is ready, the page frame stays empty.
 */
import { WebView } from '@/platform/webView';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { PageFrame } from '@/components/page/PageFrame';
import { useRouteParams } from '@/navigation/routes/hooks';

/** The stores that take cash for an instalment. */
export function FindAStoreWebView() {
  const { url } = useRouteParams<'FindAStoreWebView'>();
  const isReady = useIsWebViewReady();
  return (
    <PageFrame>{url && isReady ? <WebView source={{ uri: url }} originWhitelist={['*']} /> : null}</PageFrame>
  );
}
