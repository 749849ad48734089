/*
 * Runs the email step: it holds the form's values, checks the address, sends it to the store and
 * puts a refusal back under the email field. The form and the step refer to each other, which
 * works because onSubmit and onFailure are called after the render, when both constants are set.
 */
import { useEffect } from 'react';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { useAppDispatch } from '@/core/store/hooks';
import {
  clearVerifyEmailError,
  verifyEmailRequest,
} from '@/features/shopper/auth/model/steps/verifyEmailSlice';
import { simpleSignupPlace } from '@/features/shopper/auth/model/simpleSignupPlace';
import { selectEmailRequest } from '@/features/shopper/auth/model/steps/stepSelectors';

import { EnterEmailInnerForm, type EmailValues } from './EnterEmailInnerForm';
import { checkEmail } from '../model/emailHelpers';
import { useStep } from '../common/useStep';
import { describeFailure } from '../stepMessagesHelpers';

const empty: EmailValues = { email: '', mkt_sms: false };

/** The short sign-up asks for an email address. */
export function EnterEmailView({ isInBottomSheet = false }: { isInBottomSheet?: boolean }) {
  const dispatch = useAppDispatch();
  useEffect(
    () => GAEventCatalog.SimpleSignup.EnterEmailAddressLanded(...simpleSignupPlace(isInBottomSheet)),
    [isInBottomSheet],
  );
  const form = useForm({
    initialValues: empty,
    validate: ({ email }) => ({ email: checkEmail(email) }),
    onSubmit: ({ email, mkt_sms }) => {
      // The isSubmitting of this render would still be false at a second press in the same moment,
      // so the store is asked.
      if (isBusy()) return;
      dispatch(verifyEmailRequest({ email: email.trim(), mkt_sms, isGuestSignup: isInBottomSheet }));
    },
  });
  const { isSubmitting, isBusy } = useStep({
    select: selectEmailRequest,
    clear: clearVerifyEmailError,
    onFailure: ({ status }) => form.setErrors({ email: describeFailure(status) }),
  });
  return <EnterEmailInnerForm {...{ isInBottomSheet, form, isSubmitting }} />;
}
