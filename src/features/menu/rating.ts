import { captureException } from '@/platform/crashReporting';
import { isReviewAvailable, openStoreRating, requestReview } from '@/platform/review';
import { appIds } from '@/core/config/appIds';
import { getUserSelectedRateApp, setUserSelectedRateApp } from '@/core/storage/appStorage';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

/** Asks for a review, whatever was answered before. */
export async function navigateToRating(): Promise<void> {
  GAEventCatalog.AppRating.RateNowSelected();
  const hasRated = (await rateInApp()) || (await openStoreRating(appIds));
  if (hasRated) await ratedSuccessfully();
}

async function rateInApp(): Promise<boolean> {
  try {
    if (!(await isReviewAvailable())) return false;
    await requestReview();
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}

async function ratedSuccessfully(): Promise<void> {
  GAEventCatalog.AppRating.SuccessfullyRated();
  await setUserSelectedRateApp('rated').catch(captureException);
}

/** After something went well for the shopper: asks unless they have rated the app, or never want to be asked. */
export async function rate(): Promise<void> {
  try {
    const choice = await getUserSelectedRateApp();
    if (choice === 'stop' || choice === 'rated') return;
    GAEventCatalog.AppRating.DialogShown();
    await navigateToRating();
  } catch (error) {
    captureException(`Could not send user to rate the app: ${error}`);
  }
}
