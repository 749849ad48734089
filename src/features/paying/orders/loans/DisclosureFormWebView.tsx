import { useNavigation } from '@react-navigation/native';
import { WebView } from '@/platform/webView';
import { PageFrame } from '@/components/page/PageFrame';
import { useRouteParams } from '@/navigation/routes/hooks';

/** The disclosure that came with an order: a page of the service, or its text. */
export function DisclosureFormWebView() {
  const { goBack } = useNavigation();
  const { html, url } = useRouteParams<'DisclosureFormWebView'>();
  const source = url ? { uri: url } : html ? { html } : undefined;
  return (
    <PageFrame header={{ actionLeft: { type: 'icon', icon: 'arrow-back', iconSize: 26, onPress: goBack } }}>
      {source ? <WebView source={source} originWhitelist={['*']} /> : null}
    </PageFrame>
  );
}
