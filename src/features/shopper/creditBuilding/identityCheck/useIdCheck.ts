/*
 * Runs the identity check behind the sheet. Mounting asks for a consent, which may bring a link
 * token; Continue then creates a session with that token, asks for the camera and opens the
 * session. A finished session is sent to the back end by its id, and the verdict comes back
 * through the store to the caller. Progress of the requests lives in plaidIdentitySlice, while the
 * local flags cover only this visit.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { onAppStateChange } from '@/platform/app';
import { createLink, openLink } from '@/platform/bankLink';
import { captureException } from '@/platform/crashReporting';
import { requestPermission } from '@/platform/permissions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { logLinkEvents } from '@/features/shopper/paymentMethods/model/logLinkEvents';
import {
  getPlaidIdentityStatusRequest,
  getPlaidVerificationConsentRequest,
  plaidIdentityVerificationVerifyRequest,
  resetPlaidIdentityVerificationVerifyData,
} from '../model/plaidIdentitySlice';
import { useIsPlaidFlowRequired } from '../model/plaidIdentityHooks';

const askForConsent = () =>
  getPlaidVerificationConsentRequest({ is_user_consented: false, service: 'plaid-id-verification' });

/**
 * A request that throws is reported and then counts as a refusal, since only 'granted' passes.
 */
const checkCameraPermission = async () =>
  (await requestPermission('camera').catch(captureException)) === 'granted';

/** Consent, the camera, the partner's session, and the back end's verdict on it. */
export function useIdCheck(onVerdict: (isVerified: boolean) => void, onNothingToShow: () => void) {
  const dispatch = useAppDispatch();
  const {
    plaidVerificationData,
    isFetchingPlaidVerificationConsent: consent,
    isFetchingPlaidIdentityVerificationVerify: verifying,
    plaidIdentityVerificationVerifyData: verdict,
    plaidIdentityStatus: status,
  } = useAppSelector((state) => state.plaidIdentitySlice);
  const token = plaidVerificationData?.plaid_link_token;
  const isProofWanted = useIsPlaidFlowRequired();
  const [isCameraDenied, setIsCameraDenied] = useState(false);
  // Keeps a 'failed' that an earlier visit left in the store from showing as an error here.
  const [wasSent, setWasSent] = useState(false);
  const [didNotOpen, setDidNotOpen] = useState(false);
  const { isBusy, run } = useOneAtATime();

  useEffect(() => {
    dispatch(askForConsent());
    GAEventCatalog.PlaidIdentityVerification.BottomSheetViewed();
    return logLinkEvents();
  }, [dispatch]);

  // The caller passes a new function on each render. An effect event sees the latest one without
  // making the effect run again.
  const tellVerdict = useEffectEvent(onVerdict);
  useEffect(() => {
    if (!verdict) return;
    // Told first and then cleared, so that the same verdict isn't told a second time when the
    // sheet is next mounted.
    tellVerdict(verdict.verified === true);
    dispatch(resetPlaidIdentityVerificationVerifyData());
  }, [dispatch, verdict]);

  // A consent without a token: the service knows by now who the shopper is.
  const hasNothingToShow = consent === 'done' && !token && status !== null && !isProofWanted;
  const leave = useEffectEvent(onNothingToShow);
  useEffect(() => {
    if (hasNothingToShow) leave();
  }, [hasNothingToShow]);

  useEffect(() => {
    if (!isCameraDenied) return;
    GAEventCatalog.PlaidIdentityVerification.DeniedCameraPermissionBottomSheetViewed();
    // Listens only while the camera is denied. Back from the settings the permission is checked
    // again, and a grant sets the flag to false, which also ends the listening.
    return onAppStateChange(async (state) => {
      if (state === 'active') setIsCameraDenied(!(await checkCameraPermission()));
    });
  }, [isCameraDenied]);

  async function openSession(linkToken: string) {
    // This has to come before openLink, which is given callbacks but no token.
    createLink({ token: linkToken, noLoadingState: false });
    if (!(await checkCameraPermission())) return setIsCameraDenied(true);
    openLink({
      onSuccess({ metadata }) {
        setWasSent(true);
        dispatch(plaidIdentityVerificationVerifyRequest(metadata.linkSessionId));
      },
      // Leaving the session brings no verdict, so just the status is fetched anew.
      onExit: () => dispatch(getPlaidIdentityStatusRequest()),
    });
    GAEventCatalog.PlaidIdentityVerification.OpenVerification();
  }

  return {
    isCameraDenied,
    isLoading: consent === 'inProgress',
    isBusy: isBusy || verifying === 'inProgress',
    hasFailed: didNotOpen || consent === 'failed' || (wasSent && verifying === 'failed'),
    onContinuePress: () =>
      run(async () => {
        GAEventCatalog.PlaidIdentityVerification.BottomSheetContinuePressed();
        setDidNotOpen(false);
        // No session can be opened without the token that a consent brings.
        if (!token) return void dispatch(askForConsent());
        // openSession is async, so an error thrown by createLink or openLink lands here as well
        // and shows as a failure; the next press clears it.
        await openSession(token).catch((error) => {
          captureException(error);
          setDidNotOpen(true);
        });
      }),
  };
}
