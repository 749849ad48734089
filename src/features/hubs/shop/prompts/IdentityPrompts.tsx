/*
 * Shows the two ways to prove one's identity, by bank sign-in or by ID and camera, and deals with
 * the outcome. Both prompts close themselves first and then pass the result to `useVerdict`, which
 * fetches the profile again and opens the result screen. They differ in what they tell: the bank
 * prompt reports success and failure alike, the ID prompt opens a screen for failure only.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { useIsAGuestUser, usePlaidIdentityFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { PlaidInterstitialBottomSheet } from '@/features/shopper/paymentMethods/bankLink/PlaidInterstitialBottomSheet';
import { PlaidIdentityVerificationBottomSheet } from '@/features/shopper/creditBuilding/identityCheck/PlaidIdentityVerificationBottomSheet';
import { getPlaidIdentityBankProviderRequest } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { selectIdentityBankLink } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';

/** What follows either way of showing who one is. */
function useVerdict() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isGuest = useIsAGuestUser();
  return {
    reload(isVerified: boolean) {
      // A guest's profile isn't fetched again, even after a success.
      if (isVerified && !isGuest) dispatch(getProfile());
    },
    tell(isVerified: boolean) {
      const screen = isVerified ? 'IdentityVerificationSuccess' : 'IdentityVerificationFailure';
      // The callers have just called `onClose`, so the result screen is handed to
      // `runAfterInteractions` instead of being opened in the same step.
      runAfterInteractions(() => navigation.navigate('PlaidIdentityStack', { screen }));
    },
  };
}

/** By signing in to their bank. */
export function IdentityByBankPrompt({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const verdict = useVerdict();
  const isLogged = usePlaidIdentityFeature();
  const bankProviderConfig = useAppSelector(selectIdentityBankLink);
  useEffect(() => {
    dispatch(getPlaidIdentityBankProviderRequest({ providerID: '1' }));
  }, [dispatch]);

  // A result that carries no `verified` counts as a failure, because of the default.
  const onPlaidVerified = ({ verified = false }) => {
    onClose();
    verdict.reload(verified);
    if (verified) dispatch(getVorplaUpStatusRequest());
    verdict.tell(verified);
    // The feature flag decides only whether the outcome is logged. Closing, reloading and the
    // result screen go the same way without it.
    if (isLogged) GAEventCatalog.PlaidIdentityV2[verified ? 'Success' : 'Failure']();
  };
  return (
    <PlaidInterstitialBottomSheet
      modalVersion="v2"
      title={i18n.t('storeDirectory.identity.title')}
      primaryButtonTitle={i18n.t('continue')}
      bankProviderConfig={bankProviderConfig}
      onClose={onClose}
      onPlaidSuccess={onClose}
      onPlaidVerified={onPlaidVerified}
    />
  );
}

/** By an ID and the camera. Who is sent here was stopped while paying: the banner says why. */
export function IdentityByIdPrompt({ onClose }: { onClose: () => void }) {
  const verdict = useVerdict();
  const finish = (isVerified: boolean) => {
    onClose();
    // Here the reload is put off too, unlike in the bank prompt, where it is called at once.
    runAfterInteractions(() => verdict.reload(isVerified));
    // After a success no screen follows: the sheet closes and the shopper is back at the shop.
    if (!isVerified) verdict.tell(false);
    GAEventCatalog.PlaidIdentityVerification[isVerified ? 'Success' : 'Failure']();
  };
  return (
    <PlaidIdentityVerificationBottomSheet
      showBanner
      onClose={onClose}
      onSuccess={() => finish(true)}
      onFailure={() => finish(false)}
    />
  );
}
