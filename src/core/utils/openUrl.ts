import { isBrowserTabAvailable, openBrowserTab } from '@/platform/browserTab';
import { captureException } from '@/platform/crashReporting';
import { openURL } from '@/platform/linking';
import { Colors } from '@/components/styles/colors';

/** Many links come with content from elsewhere: those to other apps or to files aren't followed. */
function refuseForeignScheme(url: string): void {
  const [, scheme] = /^\s*([a-z][\w+.-]*):/i.exec(url) ?? [];
  if (scheme && !/^(https?|mailto|tel|sms|vrpl)$/i.test(scheme)) {
    throw new Error(`A link with the scheme ${scheme} isn't opened`);
  }
}

/** Opens a page outside the app: in the in-app browser tab, or with `external` in the system's own browser. */
export async function openUrl(
  url: string,
  external = false,
  reportWith?: Parameters<typeof captureException>[1],
): Promise<void> {
  try {
    refuseForeignScheme(url);
    if (external || !(await isBrowserTabAvailable())) {
      await openURL(url);
    } else {
      await openBrowserTab(url, { bar: Colors.purple, controls: Colors.white, secondaryBar: Colors.black });
    }
  } catch (error) {
    captureException(error, reportWith);
  }
}
