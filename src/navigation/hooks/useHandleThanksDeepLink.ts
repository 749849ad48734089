import { useEffect } from 'react';
import { openThanksWidget } from '@/platform/postPurchaseOffers';
import { useShowThanks } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { setThanksShownAt, shouldShowThanks } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectHomeAddress, selectProfile } from '@/features/menu/profile/profileSelectors';
import { getThanksPartnerID } from '@/features/purchaseRequestCheckout/thanksViews';
import { carries } from '../deepLinks/deepLinkURL';
import { followAlone } from './followAlone';

/** A thank-you gift of a partner, for shoppers who haven't opted out of sharing their data. */
export function useHandleThanksDeepLink(): void {
  const dispatch = useAppDispatch();
  const isOn = useShowThanks();
  const link = useAppSelector((state) => state.deepLinkSlice.deepLinkUrl);
  const profile = useAppSelector(selectProfile);
  const homeAddress = useAppSelector(selectHomeAddress);
  const partnerIDs = useAppSelector((state) =>
    state.storeDirectorySlice.adminDashRemoteConfigLoading === 'done'
      ? state.storeDirectorySlice.adminDashRemoteConfig.thanksPartnerIDs
      : undefined,
  );
  const maySee = useAppSelector(
    ({ menu }) => menu.isFetchingConsentData === 'done' && menu.isConsented === false,
  );

  useEffect(() => {
    if (!link || !carries(link, 'thanks') || !isOn || !partnerIDs || !profile || !maySee) return;
    followAlone(dispatch, async () => {
      if (!(await shouldShowThanks())) return;
      const asked = new URL(link).searchParams.get('partner_id');
      const partnerId = getThanksPartnerID(asked, Object.values(partnerIDs));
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
    });
  }, [dispatch, homeAddress, isOn, link, maySee, partnerIDs, profile]);
}
