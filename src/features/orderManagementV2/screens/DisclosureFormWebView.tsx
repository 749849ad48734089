import { useNavigation, useRoute } from '@react-navigation/native';
import { WebView } from '@/platform/webView';
import { FullScreenModal } from '@/components/modals/FullScreenModal';

type Params = { html?: string; url?: string };

/** The disclosure that came with an order: a page of the service, or its text. */
export function DisclosureFormWebView() {
  const { goBack } = useNavigation();
  const { html, url } = (useRoute().params ?? {}) as Params;
  const source = url ? { uri: url } : html ? { html } : undefined;
  return (
    <FullScreenModal
      headerBarProps={{ actionLeft: { type: 'icon', icon: 'arrow-back', iconSize: 26, onPress: goBack } }}
    >
      {source ? <WebView source={source} originWhitelist={['*']} /> : null}
    </FullScreenModal>
  );
}
