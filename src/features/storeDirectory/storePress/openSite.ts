import type { WebBrowserParams } from '@/features/browser/routes';
import type { Navigation } from './planGateRules';

/** Opens a page of the web inside the app. */
export function openSite(navigation: Pick<Navigation, 'navigate'>, params: WebBrowserParams): void {
  navigation.navigate('WebBrowser', params);
}
