/*
 * Opens the partner's thank-you widget when the stored check allows it, then stores the moment of
 * showing for the next check.
 */
import { openThanksWidget } from '@/platform/postPurchaseOffers';
import { i18n } from '@/core/i18n/i18n';
import { setThanksShownAt, shouldShowThanks } from '@/core/storage/appStorage';
import type { RootState } from '@/core/store/rootReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

type Shopper = RootState['profileManagement'];

let isAsking = false;

/** A thank-you gift of a partner, unless there was one today. */
export async function offerThanks(
  partnerId: string,
  profile: NonNullable<Shopper['profile']>,
  homeAddress: Shopper['homeAddress'],
): Promise<void> {
  if (isAsking) return;
  // Set before the first await, so a second call made while storage is still being read returns
  // instead of opening another widget.
  isAsking = true;
  try {
    if (!(await shouldShowThanks())) return;
    openThanksWidget({
      statusText: i18n.t('thankswidget.heading'),
      partnerId,
      email: profile.email ?? '',
      traceId: profile.id ?? '',
      onPersonalInformationRequest: () => ({
        email: profile.email ?? '',
        firstName: profile.first_name ?? '',
      }),
      onDisplay: () => GAEventCatalog.Thanks.ThanksModalShown(partnerId),
      customerLocation: {
        country: 'US',
        postcode: (profile.has_residency_address && homeAddress?.postal_code) || '',
      },
    });
    await setThanksShownAt(String(Date.now()));
  } finally {
    // Runs after a refusal or a throw too: a flag left true would turn down later calls until the
    // app restarts.
    isAsking = false;
  }
}
