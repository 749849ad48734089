import { captureException } from '@/platform/crashReporting';
import { openUrl } from '@/core/utils/openUrl';
import type { WebBrowserParams } from '@/features/browser/routes';
import { hasRoute } from '@/navigation/routes/routeTree';
import type { Navigation } from './planGateRules';

/** In the app's own browser; where the app has none, in the platform's browser tab. */
export function openSite(navigation: Pick<Navigation, 'navigate'>, params: WebBrowserParams): void {
  const address = params.productUrl || params.website;
  if (hasRoute('WebBrowser')) navigation.navigate('WebBrowser', params);
  else if (/^https?:\/\//i.test(address)) void openUrl(address);
  else captureException(new Error(`Store ${params.storeId} has no web address`));
}
