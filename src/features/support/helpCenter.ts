/*
 * Opens the support partner's help centre, either at chosen groups or at its start, with the
 * shopper's name and email filled in. Failure can arrive in two ways: the callback answers that
 * nothing was shown, or the call throws. Both lead to the localised help page in the browser, and
 * only a thrown error is also sent to crash reporting.
 */
import { captureException } from '@/platform/crashReporting';
import { helpCenter } from '@/platform/support';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { openUrl } from '@/core/utils/openUrl';
import type { ShopperProfile } from '@/features/menu/profile/types';

/** Where the phone's help centre doesn't open, the help pages do. */
export function showGroupsInHelpCenterZendesk(profile: ShopperProfile, groupIds: number[]): void {
  const openPages = () => void openUrl(addLocaleToUrl(ConfigMap.getCurrent().urls.shopperHelp));
  const name = `${profile.first_name} ${profile.last_name}`;
  const request = { name, email: profile.email ?? '', locale: addLocaleToUrl('{locale}'), groupIds };
  try {
    helpCenter.showGroupsInHelpCenter(request, (isShown) => {
      if (!isShown) openPages();
    });
  } catch (error) {
    captureException(error);
    openPages();
  }
}

/** The partner's help centre, or our help page where that can't be shown. */
export function showHelpCenterZenDesk({
  first_name = '',
  last_name = '',
  email = '',
}: Partial<Record<'first_name' | 'last_name' | 'email', string>>): void {
  // The address is read when the page is opened, so it follows the configuration current at that
  // moment.
  const openPage = () => void openUrl(addLocaleToUrl(ConfigMap.getCurrent().urls.shopperHelp));
  try {
    helpCenter.showHelpCenter(
      { name: `${first_name} ${last_name}`, email, locale: addLocaleToUrl('{locale}') },
      (isShown) => {
        if (!isShown) openPage();
      },
    );
  } catch (error) {
    captureException(error);
    openPage();
  }
}
