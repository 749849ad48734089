/*
 * Runs the PIN step: it works out from the store whether the shopper enters a PIN or creates one,
 * and hands the form to the view. A valid form is sent as verifyPinRequest, and useStep follows
 * that request's state. On failure the fields are emptied and the message is shown.
 */
import { useForm } from '@/components/hooks/useForm';
import { selectConfirmsNewPin } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsSimpleAccount } from '@/core/store/shopperSelectors';
import { clearVerifyPinError, verifyPinRequest } from '@/features/shopper/auth/model/steps/verifyPinSlice';
import { FLOW } from '@/features/shopper/auth/model/steps';
import {
  selectEnteredBirthDate,
  selectEnteredPhone,
  selectFlow,
  selectPinCheck,
} from '@/features/shopper/auth/model/steps/stepSelectors';
import { clearPlaidIdentityStatus } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';

import { dobYear, isPinCreated, lastFourCharacters, type PinValues, validatePin } from '../model/pinHelpers';
import { VerifyPinView } from './VerifyPinView';
import { useStep } from '../common/useStep';
import { showFailure } from '../stepMessagesHelpers';

type VerifyPinPageProps = { isInBottomSheet?: boolean; onSuccess?: () => void };

const empty: PinValues = { pin: '', confirmPin: '' };

/** The shopper types their PIN, or chooses one. */
export function VerifyPinPage({ isInBottomSheet = false, onSuccess }: VerifyPinPageProps) {
  const dispatch = useAppDispatch();
  const isSimpleSignupUser = useAppSelector(selectIsSimpleAccount);
  // A flow in the store wins. Without one, a simple account counts as simple signup and any other
  // shopper gets null.
  const flow = useAppSelector(selectFlow) ?? (isSimpleSignupUser ? FLOW.SIMPLE_SIGNUP : null);
  const isConfirmationOn = useAppSelector(selectConfirmsNewPin);
  const phone = useAppSelector(selectEnteredPhone);
  const dob = useAppSelector(selectEnteredBirthDate);

  const isCreated = isPinCreated(flow, isSimpleSignupUser);
  // Governs three things that must agree: whether the second field is drawn, whether it is
  // validated and whether confirmPin is sent.
  const isConfirmed = isCreated && isConfirmationOn;
  // Texts that validatePin gets as disallowed. A phone ending in 0123 adds "0123"; an empty part
  // is filtered out, so an unknown birth date adds nothing.
  const disallowed = [lastFourCharacters(phone), dobYear(dob)].filter((text) => !!text) as string[];

  const form = useForm({
    initialValues: empty,
    validate: (values) => validatePin(values, { isCreated, isConfirmed, disallowed }),
    onSubmit: ({ pin, confirmPin }) => {
      // Stops a second request while one is running, for example when the button is pressed just
      // after the last digit has sent the form. isBusy is declared further down, which works
      // because this runs only after the render.
      if (isBusy()) return;
      dispatch(
        verifyPinRequest({
          values: { pin, flow, ...(isConfirmed && { confirmPin }) },
          isGuestSignup: isInBottomSheet,
          onSuccess: () => onSuccess?.(),
          isSimpleSignupUser,
        }),
      );
      dispatch(clearPlaidIdentityStatus());
    },
  });
  // Stands below the form because onFailure needs it. The two refer to each other only inside
  // callbacks.
  const { isSubmitting, isBusy } = useStep({
    select: selectPinCheck,
    clear: clearVerifyPinError,
    onFailure: (failure) => {
      // Digits that can't be read can't be mended either: the shopper begins anew.
      form.reset(empty);
      // Follows the reset, so the message lands on the emptied form. confirmPin is listed just
      // when its field isn't on screen.
      showFailure(failure, form, isConfirmed ? [] : ['confirmPin']);
    },
  });

  return <VerifyPinView {...{ isInBottomSheet, form, isCreated, isConfirmed, isSubmitting }} />;
}
