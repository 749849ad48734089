import { isBrowserTabAvailable, openBrowserTab } from '@/platform/browserTab';
import { captureException } from '@/platform/crashReporting';
import { openURL } from '@/platform/linking';
import { Colors } from '@/components/styles/colors';

/** Opens a page outside the app: in the in-app browser tab, or with `external` in the system's own browser. */
export async function openUrl(url: string, external = false): Promise<void> {
  try {
    if (external || !(await isBrowserTabAvailable())) {
      await openURL(url);
    } else {
      await openBrowserTab(url, { bar: Colors.purple, controls: Colors.white, secondaryBar: Colors.black });
    }
  } catch (error) {
    captureException(error);
  }
}
