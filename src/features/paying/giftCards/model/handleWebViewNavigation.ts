import { ConfigMap } from '@/core/config/configMap';
import { opensLinksOutside } from '@/core/flags/questions';
import { isUnder } from '@/core/utils/links';
import { openUrl } from '@/core/utils/openUrl';
import type { RemoteFlags } from '@/core/flags/flagTypes';

/**
 * Whether a checkout's web view itself opens a page. Documents go to the phone, and what the user agreement links to
 * elsewhere goes to the browser tab: the checkout stays where it is.
 */
export function handleWebViewNavigation(
  isDocsDownloadOn: boolean,
  requestedUrl: string,
  currentUrl: string,
  remoteConfig: RemoteFlags | null | undefined,
  setCanGoBack: (canGoBack: boolean) => void,
): boolean {
  const { urls, legalUrls } = ConfigMap.getCurrent();
  if (isDocsDownloadOn && isUnder(requestedUrl, urls.documents)) {
    void openUrl(requestedUrl, true);
    return false;
  }
  if (!isUnder(currentUrl, legalUrls.userAgreementUrl.domain)) return true;
  const isElsewhere =
    requestedUrl.startsWith('https') &&
    !isUnder(requestedUrl, urls.checkout) &&
    !isUnder(requestedUrl, urls.clickTracking);
  if (opensLinksOutside(remoteConfig) && isElsewhere) {
    void openUrl(requestedUrl);
    return false;
  }
  setCanGoBack(true);
  return true;
}
