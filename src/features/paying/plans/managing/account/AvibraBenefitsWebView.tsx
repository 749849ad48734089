import { useNavigation } from '@react-navigation/native';
import { WebView } from '@/platform/webView';
import { i18n } from '@/core/i18n/i18n';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { closeAction } from '@/components/modals/headerActions';
import { PageFrame } from '@/components/page/PageFrame';
import { useRouteParams } from '@/navigation/routes/hooks';

/** The page of the insurance partner. */
export function AvibraBenefitsWebView() {
  const navigation = useNavigation();
  const { url } = useRouteParams<'AvibraBenefitsWebView'>();
  const isReady = useIsWebViewReady();
  return (
    <PageFrame
      header={{
        title: i18n.t('memberBenefit.care_benefits.title'),
        actionRight: closeAction(() => navigation.goBack()),
      }}
    >
      {isReady && /^https?:\/\//i.test(url) ? (
        <WebView source={{ uri: url }} originWhitelist={['*']} renderError={() => <NotLoaded />} />
      ) : null}
    </PageFrame>
  );
}
