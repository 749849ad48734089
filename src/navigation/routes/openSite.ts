import type { WebBrowserParams } from '@/features/hubs/browser/routes';
import type { Navigation } from '@/features/paying/storePress/model/planGateRules';

/** Opens a page of the web inside the app. */
export function openSite(navigation: Pick<Navigation, 'navigate'>, params: WebBrowserParams): void {
  navigation.navigate('WebBrowser', params);
}
