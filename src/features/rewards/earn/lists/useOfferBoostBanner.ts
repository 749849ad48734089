import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { describeBoost, type BonusCallout, type Boosted } from './boostHelpers';

/** The texts of the callout for the first of these offers that pays more than usual. */
export function useOfferBoostBanner<Offer extends Boosted>(offers: Offer[]) {
  const callout = useAppSelector((state) => selectAdminDashRemoteConfig(state).earnTabBonusCallout) as
    Record<string, BonusCallout | undefined> | undefined;
  return describeBoost(offers, callout);
}
