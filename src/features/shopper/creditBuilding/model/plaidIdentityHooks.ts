import { usePlaidIdentityFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';

/** The shopper still has to show who they are. Only the first entry decides. */
export const useIsPlaidFlowRequired = (): boolean =>
  useAppSelector(({ plaidIdentitySlice }) => {
    const status = plaidIdentitySlice.plaidIdentityStatus?.[0]?.status;
    return status === 'required' || status === 'pending';
  });

/** They can do so in the app. */
export function useIsPlaidVerificationEligible(): boolean {
  const isFeatureOn = usePlaidIdentityFeature();
  return useIsPlaidFlowRequired() && isFeatureOn;
}
