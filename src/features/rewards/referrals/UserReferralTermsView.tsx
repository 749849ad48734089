/*
 * Shows the referral terms as a web page in the app's page frame, which stays empty until the web
 * view is ready and shows the not-loaded notice if the page fails.
 */
import { WebView } from '@/platform/webView';
import { ConfigMap } from '@/core/config/configMap';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { PageFrame } from '@/components/page/PageFrame';

export function UserReferralTermsView() {
  const uri = ConfigMap.getCurrent().legalUrls.userReferralUrl;
  return (
    <PageFrame>
      {useIsWebViewReady() ? <WebView source={{ uri }} renderError={() => <NotLoaded />} /> : null}
    </PageFrame>
  );
}
