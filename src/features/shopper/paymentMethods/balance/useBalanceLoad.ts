/*
 * Takes an amount in cents through choosing a payment method and, where it is due, the SSN check,
 * up to the confirmation sheet. Pressing continue confirms at once if a usable method is picked
 * and no check is due; otherwise it opens the sheet of methods, and goOn takes over when that
 * sheet has gone. The chosen token and the flags for the input and the confirmation are kept in
 * the store, while the steps of this one visit are local state.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { dismissKeyboard } from '@/platform/keyboard';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import {
  selectBalanceSourceToken,
  selectIsBalanceEntryReady,
} from '@/features/shopper/profile/model/menuSelectors';
import {
  setSbConfirmationBottomSheetVisible,
  setSbInputReady,
  setSbPaymentMethodToken,
} from '@/features/shopper/profile/model/menuSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isBankAccount } from '../model/accountTypeHelpers';
import { createVorplaBalanceLoadIntentRequest } from '../model/paymentMethodActions';
import { selectAvailableSchedPaymentMethods } from '../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../model/types';
import { canLoadBalance, checkLoadAmount } from '../model/balanceHelpers';

/** From an amount to its confirmation: by way of a method and the check of the SSN, where they are missing. */
export function useBalanceLoad(cents: number) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isGuest = useIsAGuestUser();
  const config = useAppSelector((state) => state.paymentMethodManagement.vorplaBalanceConfiguration);
  const payable = useAppSelector(selectAvailableSchedPaymentMethods);
  // The stored token may belong to a method that can't load a balance. The lookup below then finds
  // nothing, and the shopper is asked to choose again.
  const token = useAppSelector(selectBalanceSourceToken);
  const isReady = useAppSelector(selectIsBalanceEntryReady);
  const profile = useAppSelector(selectProfile);
  const [isChoosing, setIsChoosing] = useState(false);
  /** The profile learns of it a moment later. */
  const [isVerifiedHere, setIsVerifiedHere] = useState(false);
  const [wasTried, setWasTried] = useState(false);

  const methods = payable.filter((one) => canLoadBalance(one, config ?? {}));
  const method = methods.find((one) => one.token === token);
  const amountFault = checkLoadAmount(cents, config ?? {});
  // Without a profile this is false, so the check is asked for only once a loaded profile shows
  // that it is due.
  const needsSsn = !!profile && profile.ssn_collection_status !== 'collected_and_verified' && !isVerifiedHere;
  const events = GAEventCatalog.AddVorplaBalance;

  // Cleans up on unmount: these flags live in the store and would otherwise outlast the hook.
  useEffect(
    () => () => {
      dispatch(setSbInputReady(false));
      dispatch(setSbConfirmationBottomSheetVisible(false));
    },
    [dispatch],
  );

  const confirm = () => {
    dispatch(createVorplaBalanceLoadIntentRequest(cents));
    dispatch(setSbConfirmationBottomSheetVisible(true));
  };
  /** The sheet of methods has gone, with a choice or without. */
  const goOn = (chosen?: PaymentMethodAccount) => {
    if (chosen) dispatch(setSbPaymentMethodToken(chosen.token));
    // Uses the flag as it was at this render, so setting it to false below doesn't change the
    // outcome.
    const isComplete = !!chosen && isReady && !amountFault;
    if (isComplete) (isBankAccount(chosen) ? events.BankAccountSelected : events.CardSelected)();
    dispatch(setSbInputReady(false));
    if (!needsSsn) {
      if (isComplete) confirm();
      return;
    }
    navigation.navigate('VerifySSN', {
      isRequired: true,
      onSuccess: () => {
        dispatch(getProfile());
        setIsVerifiedHere(true);
        // Here `method` dates from before the choice was dispatched, so `chosen` goes first; an
        // earlier method counts only if the sheet was closed without a choice.
        if ((chosen ?? method) && !amountFault) confirm();
      },
    });
  };

  return {
    methods,
    method,
    needsSsn,
    /** Too little is only a fault once the shopper has finished typing. */
    amountFault: amountFault === 'tooHigh' || wasTried ? amountFault : undefined,
    isChoosing,
    setIsChoosing,
    goOn,
    chooseMethod() {
      events.PaymentMethodButtonPressed();
      setIsChoosing(true);
    },
    handleContinue() {
      // Set before the early return, so that an amount that is too low now shows its fault.
      setWasTried(true);
      if (amountFault || isGuest) return;
      dismissKeyboard();
      dispatch(getProfile());
      if (method && !needsSsn) return confirm();
      dispatch(setSbInputReady(true));
      setIsChoosing(true);
    },
  };
}
