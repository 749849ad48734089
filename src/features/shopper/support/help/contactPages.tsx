/*
 * Shows two of the service's web pages inside the app, with addresses read from the current config
 * on each render.
 */
import { WebView } from '@/platform/webView';
import { ConfigMap } from '@/core/config/configMap';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { PageFrame } from '@/components/page/PageFrame';

function ServicePage({ uri }: { uri: string }) {
  // The frame is there at once; the web view joins it when the hook allows.
  return <PageFrame>{useIsWebViewReady() ? <WebView source={{ uri }} /> : null}</PageFrame>;
}

export const ContactUsView = () => <ServicePage uri={ConfigMap.getCurrent().urls.contactUs} />;

export const HelpMessageUsView = () => (
  <ServicePage uri={`${ConfigMap.getCurrent().urls.customerDashboard}/help`} />
);
