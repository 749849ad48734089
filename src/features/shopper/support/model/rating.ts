/*
 * Asks for a rating and remembers how it went. The stored choice is read first, and "stop" or
 * "rated" ends the matter; otherwise the system's sheet is tried, then the store page.
 */
import { captureException } from '@/platform/crashReporting';
import { isReviewAvailable, openStoreRating, requestReview } from '@/platform/review';
import { appIds } from '@/core/config/appIds';
import { getUserSelectedRateApp, setUserSelectedRateApp } from '@/core/storage/appStorage';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

/** Asks for a review, whatever was answered before. */
export async function navigateToRating(): Promise<void> {
  GAEventCatalog.AppRating.RateNowSelected();
  // The store page opens only if the sheet answered false. If both do, nothing is stored and the
  // shopper may be asked another time.
  const hasRated = (await rateInApp()) || (await openStoreRating(appIds));
  if (hasRated) await ratedSuccessfully();
}

async function rateInApp(): Promise<boolean> {
  try {
    if (!(await isReviewAvailable())) return false;
    await requestReview();
    return true;
  } catch (error) {
    // A sheet that fails is reported but counts as a plain false, so the store still gets its
    // turn.
    captureException(error);
    return false;
  }
}

async function ratedSuccessfully(): Promise<void> {
  GAEventCatalog.AppRating.SuccessfullyRated();
  // The rating has already succeeded here, so a choice that can't be saved is reported and doesn't
  // fail the caller.
  await setUserSelectedRateApp('rated').catch(captureException);
}

export async function neverShow(): Promise<void> {
  GAEventCatalog.AppRating.NeverRateSelected();
  await setUserSelectedRateApp('stop');
}

export async function tryAgainLater(): Promise<void> {
  GAEventCatalog.AppRating.LaterRateSelected();
  await setUserSelectedRateApp('later');
}

/** After something went well for the shopper. */
export const rate = () => checkAndRate(() => GAEventCatalog.AppRating.DialogShown());

/** Asks unless the shopper has rated the app, or never wants to be asked. */
export async function checkAndRate(beforeAsking?: () => void): Promise<void> {
  try {
    const choice = await getUserSelectedRateApp();
    if (choice === 'stop' || choice === 'rated') return;
    beforeAsking?.();
    await navigateToRating();
  } catch (error) {
    captureException(`Could not send user to rate the app: ${error}`);
  }
}
