/*
 * Runs the PIN step: it works out from the store whether the shopper is creating a PIN or entering
 * one, and sets up the form to match. A valid submit is dispatched as a request, whose progress
 * and failure come back through the step hook. The view gets the form and flags and does the
 * drawing.
 */
import { useForm } from '@/components/hooks/useForm';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearVerifyPinError, verifyPinRequest } from '@/features/shopper/auth/model/steps/verifyPinSlice';
import { FLOW } from '@/features/shopper/auth/model/steps';
import { clearPlaidIdentityStatus } from '@/features/shopper/vorplaUp/model/plaidIdentitySlice';

import {
  dobYear,
  isPinCreated,
  lastFourCharacters,
  type PinValues,
  selectPinCheck,
  validatePin,
} from '../model/pinHelpers';
import { VerifyPinView } from './VerifyPinView';
import { useStep } from '../common/useStep';
import { showFailure } from '../stepMessagesHelpers';

type VerifyPinPageProps = { isInBottomSheet?: boolean; onSuccess?: () => void };

/**
 * Both the starting values and what the form returns to after a failure.
 */
const empty: PinValues = { pin: '', confirmPin: '' };

/** The shopper types their PIN, or chooses one. */
export function VerifyPinPage({ isInBottomSheet = false, onSuccess }: VerifyPinPageProps) {
  const dispatch = useAppDispatch();
  const isSimpleSignupUser = useAppSelector((state) => state.splashSlice.isSimpleSignupUser);
  // The flow in the store wins. Without one, a simple-signup user counts as being in that flow,
  // and anyone else has none.
  const flow =
    useAppSelector((state) => state.authNavSlice.flow) ?? (isSimpleSignupUser ? FLOW.SIMPLE_SIGNUP : null);
  const isConfirmationOn = useAppSelector(
    (state) => !!state.storeDirectorySlice.remoteConfigsV2?.mobile_2273_c_pin,
  );
  const phone = useAppSelector((state) => state.verifyPhoneSlice.phoneNumber);
  const dob = useAppSelector((state) => state.signupSlice.dob);

  const isCreated = isPinCreated(flow, isSimpleSignupUser);
  const isConfirmed = isCreated && isConfirmationOn;
  // Texts handed to validatePin as not allowed in a PIN. Empty ones are dropped, so a missing
  // phone or birth date adds no rule.
  const disallowed = [lastFourCharacters(phone), dobYear(dob)].filter((text) => !!text) as string[];

  const form = useForm({
    initialValues: empty,
    validate: (values) => validatePin(values, { isCreated, isConfirmed, disallowed }),
    onSubmit: ({ pin, confirmPin }) => {
      // A function rather than the isSubmitting value, so it is asked at the moment of the press
      // and a second submit is dropped.
      if (isBusy()) return;
      dispatch(
        verifyPinRequest({
          values: { pin, flow, ...(isConfirmed && { confirmPin }) },
          isGuestSignup: isInBottomSheet,
          onSuccess: () => onSuccess?.(),
          isSimpleSignupUser,
        }),
      );
      // Goes out right after the request, without waiting for its result.
      dispatch(clearPlaidIdentityStatus());
    },
  });
  const { isSubmitting, isBusy } = useStep({
    select: selectPinCheck,
    clear: clearVerifyPinError,
    onFailure: (failure) => {
      // Digits that can't be read can't be mended either: the shopper begins anew.
      form.reset(empty);
      // Has to follow the reset, which could otherwise wipe what this sets on the form.
      showFailure(failure, form);
    },
  });

  return <VerifyPinView {...{ isInBottomSheet, form, isCreated, isConfirmed, isSubmitting }} />;
}
