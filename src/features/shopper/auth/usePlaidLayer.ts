/*
 * Asks the bank-link partner to identify the shopper by phone number during sign-up, and passes
 * the outcome to the back end. A token from the store prepares the layer. Once the phone number is
 * there too and the step's turn has come, the number is submitted under a time limit. The
 * partner's events then open the layer or give up on it. Success, exit, refusal and timeout each
 * end in signUpProviderUserRequest, and finishedToken keeps a token that was given up on from
 * being tried again.
 */
import { useEffect, useRef, useState } from 'react';
import { createLayer, onLinkEvent, openLayer, submitLayer } from '@/platform/bankLink';
import { usePlaidLayerFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import {
  plaidLayerSubmitted,
  triggerPlaidLayer,
} from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import { selectIsBankPartnerAwaited } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { linkTokenRequest } from './model/steps/linkTokenSlice';
import { signUpProviderUserRequest, type ProviderSignupRequest } from './model/steps/signupSlice';
import { GOTO } from './model/steps';

const LONGEST_WAIT_MS = 6000;

/**
 * Sign-up can let the bank-link partner tell who the shopper is, if it knows the phone number. Whatever it answers, or
 * if it doesn't, the back end is told and names the next step.
 */
export function usePlaidLayer(): void {
  const dispatch = useAppDispatch();
  const isOn = usePlaidLayerFeature();
  const token = useAppSelector((state) => state.verifyPinSlice.plaidLinkToken);
  const phone = useAppSelector((state) => state.verifyPhoneSlice.phoneNumber);
  const isItsTurn = useAppSelector((state) => state.authNavSlice.goto === GOTO.LAYER);
  const shouldTrigger = useAppSelector(selectIsBankPartnerAwaited);
  const [finishedToken, setFinishedToken] = useState<string | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Compares tokens instead of keeping a flag, so a new token starts out unfinished: after giving
  // up on "a", the arrival of "b" makes this false again.
  const isFinished = !!token && finishedToken === token;
  const isDue = isOn && !!token && !!phone && isItsTurn && !isFinished;

  // The phone form offers this road only with a token at hand.
  const isTokenDue = useAppSelector((state) => isOn && state.linkTokenSlice.getLinkTokenStatus === 'initial');
  useEffect(() => {
    if (isTokenDue) dispatch(linkTokenRequest());
  }, [dispatch, isTokenDue]);

  useEffect(() => {
    if (token) createLayer({ token });
  }, [token]);

  // After a restart the step is still due, but nobody is left to ask the partner about.
  const lacksPhone = isItsTurn && !phone;
  useEffect(() => {
    if (lacksPhone) dispatch(signUpProviderUserRequest({ public_token: '', reason: 'layer_not_available' }));
  }, [dispatch, lacksPhone]);

  useEffect(() => {
    if (!isDue || !phone) return undefined;
    dispatch(plaidLayerSubmitted(true));
    // The timer starts before the phone number is submitted, so it also covers a partner that
    // never sends an event.
    timer.current = setTimeout(() => {
      dispatch(plaidLayerSubmitted(false));
      dispatch(triggerPlaidLayer(false));
      dispatch(signUpProviderUserRequest({ public_token: '', reason: 'timeout' }));
      // Makes isDue false, so the phone isn't submitted again, and lets the listener below drop
      // late events for this token.
      setFinishedToken(token);
    }, LONGEST_WAIT_MS);
    submitLayer(phone);
    return () => clearTimeout(timer.current);
  }, [dispatch, isDue, phone, token]);

  useEffect(() => {
    const giveUp = (reason: NonNullable<ProviderSignupRequest['reason']>) => {
      dispatch(signUpProviderUserRequest({ public_token: '', reason }));
      setFinishedToken(token);
      GAEventCatalog.Auth.SignupWithPlaid(reason);
    };
    return onLinkEvent((eventName, { linkSessionId }) => {
      // Runs before the check below, so even an ignored event ends the submitted state.
      dispatch(plaidLayerSubmitted(false));
      if (!isOn || !eventName || isFinished || !shouldTrigger) return;
      if (eventName === 'LAYER_READY') {
        // The limit covers the wait for an answer, not the shopper's time in the layer. If it kept
        // running, it would report a timeout while the layer was open.
        clearTimeout(timer.current);
        GAEventCatalog.Auth.SignupWithPlaid('open');
        openLayer({
          onSuccess: ({ publicToken, metadata }) => {
            dispatch(signUpProviderUserRequest({ public_token: publicToken, accounts: metadata.accounts }));
            GAEventCatalog.Auth.SignupWithPlaid('success');
          },
          onExit: () => giveUp('exit'),
        });
      } else if (eventName === 'LAYER_NOT_AVAILABLE') {
        clearTimeout(timer.current);
        giveUp('layer_not_available');
      } else {
        GAEventCatalog.Auth.PlaidLayerEmitter(eventName, linkSessionId);
      }
    });
  }, [dispatch, isFinished, isOn, shouldTrigger, token]);
}
