/*
 * Shows the sheet for signing in to a bank and deals with its verdict. Mounting asks for the bank
 * provider's configuration, which reaches the sheet through the store. A verdict closes the prompt
 * first, then reloads what depends on it, and last tells the shopper, on a screen or in a snack
 * bar.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { useIsAGuestUser, usePlaidIdentityFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { getProfile } from '@/features/menu/profile/profileActions';
import { PlaidInterstitialBottomSheet } from '@/features/paymentMethodManagement/bankLink/PlaidInterstitialBottomSheet';
import {
  getPlaidIdentityBankProviderRequest,
  getPlaidIdentityStatusRequest,
} from '@/features/vorplaUp/plaidIdentitySlice';
import { getVorplaUpStatusRequest } from '@/features/vorplaUp/vorplaUpActions';
import { hasRoute } from '@/navigation/routes/routeTree';

/** What follows either way of showing who one is. */
function useVerdict() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isGuest = useIsAGuestUser();
  return {
    reload(isVerified: boolean) {
      // Guests skip the reloads, yet `tell` still shows them the outcome.
      if (isGuest) return;
      dispatch(getPlaidIdentityStatusRequest());
      if (isVerified) dispatch(getProfile());
    },
    tell(isVerified: boolean) {
      const screen = isVerified ? 'IdentityVerificationSuccess' : 'IdentityVerificationFailure';
      const text = i18n.t(isVerified ? 'storeDirectory.identity.verified' : 'storeDirectory.identity.failed');
      // The prompt has just been told to close; waiting for interactions to end keeps the next
      // screen from competing with that.
      runAfterInteractions(() => {
        // The result screens aren't in each route tree. Without the screen, the same verdict is
        // told as text.
        if (hasRoute(screen)) navigation.navigate('PlaidIdentityStack', { screen });
        else dispatch(setGlobalSnackBar({ text }));
      });
    },
  };
}

/** By signing in to their bank. */
export function IdentityByBankPrompt({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const verdict = useVerdict();
  // Decides only whether the analytics event is sent; the verdict is handled either way.
  const isLogged = usePlaidIdentityFeature();
  const bankProviderConfig = useAppSelector((state) => state.plaidIdentitySlice.bankProviderConfig);
  useEffect(() => {
    dispatch(getPlaidIdentityBankProviderRequest({ providerID: '1' }));
  }, [dispatch]);

  // A verdict without `verified` counts as false and takes the failure path: the failure screen or
  // text, and no reload of the profile or the VorplaUp status.
  const onPlaidVerified = ({ verified = false }) => {
    onClose();
    verdict.reload(verified);
    if (verified) dispatch(getVorplaUpStatusRequest());
    verdict.tell(verified);
    if (isLogged) GAEventCatalog.PlaidIdentityV2[verified ? 'Success' : 'Failure']();
  };
  // `onPlaidSuccess` merely closes the prompt. The work that follows a verdict hangs on
  // `onPlaidVerified`.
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
