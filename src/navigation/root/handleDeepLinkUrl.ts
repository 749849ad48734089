import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { canOpenURL, openURL } from '@/platform/linking';
import { BRAZE_RATE_DEEP_LINK, isESPLink } from '@/analytics/attribution';
import { navigateToRating } from '@/features/menu/rating';
import { setDeepLinkLaunchedApp } from '@/features/splash/splashSlice';
import { setDeepLinkUrl } from '../deepLinks/deepLinkSlice';
import { isAlwaysKept } from '../deepLinks/deepLinkURL';
import { canDeepLink, canHandleUniversalLink } from '../deepLinks/linkRules';
import { linking } from '../linking';

type Circumstances = {
  dispatch: Dispatch;
  /** The address behind a link of the e-mail service, which arrives here a second time when it is resolved. */
  resolvedFromWebLink: boolean;
  isLoggedIn: boolean;
};

/** Decides about every link that opens the app: drop it, show it outside, or keep it for the screen that serves it. */
export function handleDeepLinkUrl(
  url: string,
  { dispatch, resolvedFromWebLink, isLoggedIn }: Circumstances,
): void {
  if (!resolvedFromWebLink && isESPLink(url)) return;

  const isForeign = resolvedFromWebLink && url.startsWith('https://') && !canHandleUniversalLink(url);
  if (isForeign && !canDeepLink(url, linking)) {
    canOpenURL(url)
      .then((can) => (can ? openURL(url) : undefined))
      .catch(captureException);
    return;
  }
  if (url === BRAZE_RATE_DEEP_LINK) {
    navigateToRating();
    return;
  }
  dispatch(setDeepLinkLaunchedApp(url));
  if (isAlwaysKept(url) || !isLoggedIn) dispatch(setDeepLinkUrl(url));
}
