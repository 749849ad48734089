/*
 * Fetches the account data that the shop needs after its first request, and keeps the partners
 * informed of who the shopper is. Both parts wait for the first data request to complete. The
 * requests go out for standard users only, while the identity part needs just a profile. It
 * gathers plan, credit building and cohort tags from the store and calls `attachUserToAnalytics`
 * when their content changes.
 */
import { useEffect, useEffectEvent } from 'react';
import { ConfigMap } from '@/core/config/configMap';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import {
  useCheckVorplaUp,
  useCheckVorplaUpEnabled,
} from '@/features/shopper/creditBuilding/model/membershipRules';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { useOnDemandFetchCardData } from '@/features/stores/storeDirectory/model/useOnDemandFetchCardData';
import {
  selectCohortTags,
  selectFirstDataRequestComplete,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import {
  getRecentlyViewedProductsRequest,
  viewNotificationsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { premiumOf } from '../model/usePlanBrands';
import { attachUserToAnalytics } from './attachUserToAnalytics';

/** What the header, the banners and the prompts go by, beyond the home data. */
export function useAccountChecks(): void {
  const dispatch = useAppDispatch();
  // Both hooks must run on each render, so their answers are collected first and combined
  // afterwards.
  const isDue = [useAppSelector(selectFirstDataRequestComplete), useIsStandardUser()].every(Boolean);
  useEffect(() => {
    if (!isDue) return;
    dispatch(getMissedPaymentsRequest(0, 0));
    // The toggle is read when the effect runs and isn't a dependency: a later change of it doesn't
    // send the request.
    if (ConfigMap.getCurrent().toggles.shopProductMarketPlace) dispatch(getRecentlyViewedProductsRequest());
    dispatch(viewNotificationsRequest());
  }, [dispatch, isDue]);
  useOnDemandFetchCardData();
  useAnalyticsIdentity();
}

function useAnalyticsIdentity(): void {
  // Null until the first request is complete, which keeps `attach` from sending a profile too
  // early.
  const profile = useAppSelector((state) =>
    selectFirstDataRequestComplete(state) ? selectProfile(state) : null,
  );
  const status = useAppSelector(selectVorplaUp);
  const tags = useAppSelector(selectCohortTags);
  const [isPremium, isPremiumPreview] = premiumOf(useAppSelector(selectCohorts));
  const isVorplaUp = useCheckVorplaUp(status);
  const isVorplaUpEnabled = useCheckVorplaUpEnabled(status);
  // Joined credit building before it asked for an SSN.
  const isLegacyUser = isVorplaUp && !!status?.verification_status?.need_to_verify;
  const standing = { isVorplaUpEnabled, isVorplaUp, isPremium, isPremiumPreview, isLegacyUser };

  // As an effect event it sees the latest profile, standing and tags without being a dependency of
  // the effect.
  const attach = useEffectEvent(() => profile && attachUserToAnalytics(profile, standing, tags));
  // `standing` is a new object on each render, so comparing it directly would send everything each
  // time. As text it is compared by content: a profile fetched again with the same id, standing
  // and tags gives the same string, and nothing is sent.
  const known = JSON.stringify([profile?.id, standing, tags]);
  useEffect(() => {
    attach();
  }, [known]);
}
