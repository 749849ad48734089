import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { canOpenURL, openURL } from '@/platform/linking';
import { BRAZE_RATE_DEEP_LINK, isESPLink } from '@/analytics/attribution';
import { navigateToRating } from '@/features/shopper/support/model/rating';
import { setDeepLinkLaunchedApp } from '@/features/shopper/splash/model/splashSlice';
import { setDeepLinkUrl } from '../routes/deepLinkSlice';
import { isAlwaysKept } from '../routes/deepLinkURL';
import { canDeepLink, canHandleUniversalLink } from '../routes/linkRules';
import { dispatchFromOutside } from '../dispatchFromOutside';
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
  const isKept = isAlwaysKept(url) || canDeepLink(url, linking);
  if (isKept || !isLoggedIn || resolvedFromWebLink) dispatchFromOutside(dispatch, setDeepLinkUrl(url));
}
