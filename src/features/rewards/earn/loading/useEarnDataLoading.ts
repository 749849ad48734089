import { useStore } from 'react-redux';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { useIsAGuestUser, useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { isKnownPosition } from '../model/earnConstants';
import { EarnLoadingOrchestrator } from './EarnLoadingOrchestrator';

/** How far the offers of the earn tab are, and the way to load them anew. */
export function useEarnDataLoading() {
  const store = useStore<RootState>();
  const isStandardUser = useIsStandardUser();
  const isGuest = useIsAGuestUser();
  const {
    isLandingOffersLoading,
    isClaimedOffersLoading,
    isFetchingMapOffers: isMapOffersLoading,
    isOnboarding,
    landingPageError: hasError,
    region,
    runningLoad,
  } = useAppSelector((state) => state.earnSlice);

  // The position is part of the load, though none of the four requests runs yet.
  const isLoading =
    runningLoad > 0 || isLandingOffersLoading || isClaimedOffersLoading || isMapOffersLoading || isOnboarding;

  async function startEarnLoading(): Promise<void> {
    try {
      await new EarnLoadingOrchestrator(store.dispatch, store.getState).loadEarnData({
        isStandardUser,
        isGuest,
        isCanadian: ConfigMap.isUserCA(),
      });
    } catch (error) {
      captureException(error);
    }
  }

  return {
    isLandingOffersLoading,
    isClaimedOffersLoading,
    isMapOffersLoading,
    isOnboarding,
    isLoading,
    hasError,
    isReady: !isLoading && !hasError && isKnownPosition(region),
    startEarnLoading,
  };
}
