/*
 * Opens web pages in a browser tab inside the app on phones, and in a new tab on the web. The
 * browser package is imported when a function first needs it, so the web path of `openBrowserTab`
 * never loads it.
 */
import { Platform } from 'react-native';
import { captureException } from './crashReporting';
import { openNewTab } from './newTab';

const load = () => import('expo-web-browser');

export async function isBrowserTabAvailable(): Promise<boolean> {
  // Only Android is asked, since there it depends on an installed browser that supports custom
  // tabs.
  if (Platform.OS !== 'android') return true;
  try {
    const { getCustomTabsSupportingBrowsersAsync } = await load();
    return (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
  } catch (error) {
    // A failed query counts as no support, so callers get an answer rather than a rejection.
    captureException(error);
    return false;
  }
}

/** On iOS the promise lasts until the tab is closed. */
export async function openBrowserTab(
  url: string,
  colors: { bar: string; controls: string; secondaryBar: string },
): Promise<void> {
  if (Platform.OS === 'web') {
    openNewTab(url);
    return;
  }
  const { openBrowserAsync, WebBrowserPresentationStyle } = await load();
  await openBrowserAsync(url, {
    toolbarColor: colors.bar,
    controlsColor: colors.controls,
    secondaryToolbarColor: colors.secondaryBar,
    dismissButtonStyle: 'cancel',
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: true,
    showTitle: true,
  });
}

/** Only iOS lets an app close its tab; elsewhere the shopper does. */
export function closeBrowserTab(): void {
  if (Platform.OS !== 'ios') return;
  load()
    .then(({ dismissBrowser }) => dismissBrowser())
    .catch(captureException);
}
