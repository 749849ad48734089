import { useEffect } from 'react';
import { useShowThanks } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectHomeAddress, selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { offerThanks } from '@/features/paying/checkout/model/offerThanks';
import { getThanksPartnerID } from '@/features/paying/checkout/model/thanksViews';
import { selectMayShareData } from '@/features/shopper/profile/model/menuSelectors';
import {
  selectAdminDashRemoteConfig,
  selectAdminDashStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { selectLinkToFollow } from '../routes/deepLinkSlice';
import { carries } from '../routes/deepLinkURL';
import { followAlone } from './followAlone';

/** A thank-you gift of a partner, for shoppers who haven't opted out of sharing their data. */
export function useHandleThanksDeepLink(): void {
  const dispatch = useAppDispatch();
  const isOn = useShowThanks();
  const link = useAppSelector(selectLinkToFollow);
  const profile = useAppSelector(selectProfile);
  const homeAddress = useAppSelector(selectHomeAddress);
  const partnerIDs = useAppSelector((state) =>
    selectAdminDashStatus(state) === 'done' ? selectAdminDashRemoteConfig(state).thanksPartnerIDs : undefined,
  );
  const maySee = useAppSelector(selectMayShareData);

  useEffect(() => {
    if (!link || !carries(link, 'thanks') || !isOn || !partnerIDs || !profile || !maySee) return;
    followAlone(dispatch, async () => {
      const asked = new URL(link).searchParams.get('partner_id');
      await offerThanks(getThanksPartnerID(asked, Object.values(partnerIDs)), profile, homeAddress);
    });
  }, [dispatch, homeAddress, isOn, link, maySee, partnerIDs, profile]);
}
