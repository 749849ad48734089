/*
 * Connects the sign-up form to the store. It works out which fields this shopper must fill in,
 * validates them, sends the request, and passes everything to SignupView to draw. Answers come
 * back through the store: a failure is shown on the form, and known details of the shopper are
 * filled into it.
 */
import { useEffect, useEffectEvent } from 'react';

import { useForm } from '@/components/hooks/useForm';
import { ConfigMap } from '@/core/config/configMap';
import { CountryCode } from '@/core/config/countryCode';
import { selectAsksForSsnAtSignup } from '@/core/flags/questions';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearSignupError,
  clearUserPrefill,
  signupRequest,
} from '@/features/shopper/auth/model/steps/signupSlice';
import { GOTO } from '@/features/shopper/auth/model/steps';
import type { UserPrefill } from '@/features/shopper/auth/model/types';
import { stringToCountry } from '@/features/shopper/auth/model/countryHelpers';
import {
  selectSignupPrefill,
  selectSignupRequest,
  selectStepToGoTo,
} from '@/features/shopper/auth/model/steps/stepSelectors';

import {
  emptySignup,
  hiddenFields,
  type SignupNeeds,
  toSignupRequest,
  validateSignup,
} from '../model/signupHelpers';
import { SignupView } from './SignupView';
import { useStep } from '../common/useStep';
import { showFailure } from '../stepMessagesHelpers';

type SignupPageProps = { isInBottomSheet?: boolean; dobFieldEditable?: boolean };

/**
 * The sheet asks for an address and for no email, number or province. On the page, a Canadian
 * shopper gets email and province, and an American one gets email, plus the number if both the
 * flag and the configuration toggle are on.
 */
function useNeeds(isInBottomSheet: boolean, country: CountryCode): SignupNeeds {
  const step = useAppSelector(selectStepToGoTo);
  const isSsnOn = useAppSelector(selectAsksForSsnAtSignup);
  const isPage = !isInBottomSheet;
  return {
    address: isInBottomSheet,
    email: isPage,
    isEmailOptional: step === GOTO.WEB_SIMPLE_SIGNUP_FORM,
    ssn: isPage && isSsnOn && ConfigMap.getCurrent().toggles.ssnForAuthV5 && country === CountryCode.US,
    province: isPage && country === CountryCode.CA,
  };
}

/** A new shopper's name, date of birth and the like. */
export function SignupPage({ isInBottomSheet = false, dobFieldEditable = false }: SignupPageProps) {
  const dispatch = useAppDispatch();
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const needs = useNeeds(isInBottomSheet, country);

  const form = useForm({
    // In the sheet, the paragraph above the button says that sending the form accepts the terms.
    initialValues: { ...emptySignup(country), tos: isInBottomSheet },
    validate: (values) => validateSignup(values, needs),
    onSubmit: (values) => {
      // Asked at the moment of sending, since a second tap can come before the next render has
      // disabled anything.
      if (isBusy()) return;
      dispatch(clearSignupError());
      dispatch(signupRequest(toSignupRequest(values, needs)));
      // The values stay in the form; the effect below skips an empty prefill.
      dispatch(clearUserPrefill());
    },
  });
  // The form and this step refer to each other, but only inside callbacks, which run after both
  // exist.
  const { isSubmitting, isBusy } = useStep({
    select: selectSignupRequest,
    clear: clearSignupError,
    onFailure: (failure) => showFailure(failure, form, hiddenFields(needs)),
  });

  const prefill = useAppSelector(selectSignupPrefill);
  // Reads the latest values without making them a dependency of the effect; otherwise each
  // keystroke would bring the prefill back over what was typed. Consents and other fields are
  // kept, while a detail left out of the prefill becomes empty.
  const fillIn = useEffectEvent(({ first_name = '', last_name = '', dob = '', email = '' }: UserPrefill) =>
    form.reset({ ...form.values, first_name, last_name, dob, email }),
  );
  useEffect(() => {
    if (prefill) fillIn(prefill);
  }, [prefill]);

  // The notice about a double account is about the person who was typed here.
  useEffect(
    () => () => {
      dispatch(clearSignupError());
    },
    [dispatch],
  );

  return <SignupView {...{ isInBottomSheet, form, needs, dobFieldEditable, isSubmitting }} />;
}
