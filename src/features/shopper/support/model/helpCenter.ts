/*
 * Opens the phone's help centre as a whole, at some groups or at one article. The exported
 * functions differ only in the call they supply; a shared helper prepares the request and falls
 * back to the help pages on the web.
 */
import { captureException } from '@/platform/crashReporting';
import { helpCenter } from '@/platform/support';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { openUrl } from '@/core/utils/openUrl';
import type { ShopperProfile } from '@/features/shopper/profile/model/types';

/** Help is there also for whom the profile couldn't be loaded. */
type Reader = Partial<Pick<ShopperProfile, 'first_name' | 'last_name' | 'email'>> | null | undefined;
/**
 * The call has to report through onDone whether help was shown, as false is what opens the web
 * pages.
 */
type Show = (
  request: { name: string; email: string; locale: string },
  onDone: (isShown: boolean) => void,
) => void;

/** Where the phone's help centre doesn't open, the help pages do. */
function showOrOpenPages(reader: Reader, show: Show): void {
  // Without a profile the defaults step in, so help can still be asked for.
  const { first_name = '', last_name = '', email = '' } = reader ?? {};
  const openPages = () => void openUrl(addLocaleToUrl(ConfigMap.getCurrent().urls.shopperHelp));
  // The locale comes from the same helper that completes the address of the web pages.
  const request = {
    name: `${first_name} ${last_name}`,
    email,
    locale: addLocaleToUrl('{locale}'),
  };
  try {
    show(request, (isShown) => {
      if (!isShown) openPages();
    });
  } catch (error) {
    // An exception is reported, while a plain false isn't; both end at the web pages.
    captureException(error);
    openPages();
  }
}

export function showGroupsInHelpCenterZendesk(profile: Reader, groupIds: number[]): void {
  showOrOpenPages(profile, (request, onDone) =>
    helpCenter.showGroupsInHelpCenter({ ...request, groupIds }, onDone),
  );
}

export function showHelpCenterZenDesk(profile: Reader): void {
  showOrOpenPages(profile, (request, onDone) => helpCenter.showHelpCenter(request, onDone));
}

export function showArticleInHelpCenterZendesk(profile: Reader, articleID: string): void {
  showOrOpenPages(profile, (request, onDone) =>
    helpCenter.showArticleInHelpCenter({ ...request, articleID }, onDone),
  );
}
