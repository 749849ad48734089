/*
 * Checks a mobile number and sends it to start signing in, on the page and in the bottom sheet. A
 * submit passes the form's validation, then the country check, then `send`, which dispatches
 * verifyPhoneRequest. useStep follows that request in the store and hands a failure to `fail`,
 * which chooses between an error at the field and a general status. VerifyPhoneInnerForm draws it
 * all and can send the same values for another country through submitFor.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useForm } from '@/components/hooks/useForm';
import { usePlaidLayerFeature, useSimpleSignupFlowEnabled, useSNA } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearVerifyPhoneError,
  verifyPhoneRequest,
} from '@/features/shopper/auth/model/steps/verifyPhoneSlice';
import { ErrInvalidPhoneVOIP, ErrUserBlocked } from '@/features/shopper/auth/model/stepErrorsConstants';
import type { StepFailure } from '@/features/shopper/auth/model/types';
import { stringToCountry } from '@/features/shopper/auth/model/countryHelpers';
import { getConnection, onConnectionChange } from '@/platform/network';
import {
  selectIsBankPartnerReady,
  selectPhoneRequest,
} from '@/features/shopper/auth/model/steps/stepSelectors';

import { useStep } from '../common/useStep';
import { describeFailure, showFailure } from '../stepMessagesHelpers';
import { checkPhone, describeGenericError, isValidCountry, type PhoneValues } from './phoneHelpers';
import { VerifyPhoneInnerForm } from './VerifyPhoneInnerForm';

type VerifyPhoneFormProps = {
  /** Taken over whenever the number changes. */
  initialValues: PhoneValues;
  isInBottomSheet: boolean;
  /**
   * Not called here; it travels with the request.
   */
  onSuccessWithBiometricLogin?: () => void;
};

/** The way in begins with a mobile number. */
export function VerifyPhoneForm({
  initialValues,
  isInBottomSheet,
  onSuccessWithBiometricLogin,
}: VerifyPhoneFormProps) {
  const dispatch = useAppDispatch();
  const countryCode = stringToCountry(useAppSelector(selectUserCountry));
  const isSimpleSignupFlowEnabled = useSimpleSignupFlowEnabled();
  const usesPlaidLayer = useUsesPlaidLayer();
  const canAskCarrier = useCanAskCarrier();
  const [isFromOtherCountry, setIsFromOtherCountry] = useState(false);
  const [isBlocked, setIsBlocked] = useState(false);

  // Takes the country as an argument because submitFor may name another one than the app's. That
  // path calls this directly, without the form's validation or the country check.
  const send = (values: PhoneValues, country: string) => {
    setIsBlocked(false);
    // Stops a second request while one is running. isBusy comes from the useStep call further
    // down, which works because this body runs only after the render has finished.
    if (isBusy()) return;
    // The plaid key is left out, not set to false, unless the layer is in use and the countries
    // match: with the app in "US" and a send for "CA" it is missing.
    dispatch(
      verifyPhoneRequest({
        values,
        countryCode: country,
        // The bank partner got ready for the country that the app was in.
        ...(usesPlaidLayer && country === countryCode && { enable_plaid_layer_v3: true }),
        enable_sna: canAskCarrier,
        isGuestSignup: isInBottomSheet,
        isSimpleSignupFlowEnabled,
        onSuccessWithBiometricLogin,
      }),
    );
  };
  const form = useForm({
    initialValues,
    validate: ({ phone }) => ({ phone: checkPhone(phone, countryCode) }),
    onSubmit: (values) => {
      // A number can pass checkPhone and still not fit the app's country. It is then not sent; the
      // field gets an error and the inner form gets the flag.
      const fits = isValidCountry(values.phone, countryCode);
      setIsFromOtherCountry(!fits);
      if (fits) send(values, countryCode);
      else form.setErrors({ phone: i18n.t('verifyPhoneView.incorrectCountry', { country: countryCode }) });
    },
  });

  // The order counts. The two known statuses are handled before any field errors. Errors for
  // fields other than the phone have no input here to stand under, so the first of them becomes
  // the general status. What is left goes to showFailure.
  const fail = ({ status, fieldErrors }: StepFailure) => {
    // Set on each failure, so a different one clears an earlier block.
    setIsBlocked(status === ErrUserBlocked);
    if (status === ErrUserBlocked) form.setStatus(i18n.t('verifyPhoneView.errors.blocked'));
    else if (status === ErrInvalidPhoneVOIP) form.setErrors({ phone: describeFailure(status) });
    else if (fieldErrors && !fieldErrors.phone)
      form.setStatus(describeGenericError(Object.values(fieldErrors)[0]));
    else showFailure({ status, fieldErrors }, form);
  };
  const { isSubmitting, isBusy } = useStep({
    select: selectPhoneRequest,
    clear: clearVerifyPhoneError,
    onFailure: fail,
  });

  // Reads the latest form without making it a dependency; otherwise the effect could run again as
  // the form changes and overwrite what is being typed.
  const fillIn = useEffectEvent((phone: string) => form.change({ phone }));
  // Needed because the stored number arrives after the form has mounted with an empty one. An
  // empty phone is skipped, so it never wipes the field.
  useEffect(() => {
    if (initialValues.phone) fillIn(initialValues.phone);
  }, [initialValues.phone]);

  return (
    <VerifyPhoneInnerForm
      form={{
        ...form,
        // Comes after the spread so that it replaces form.change. An edit clears both flags, since
        // they were about the number as it was before.
        change: (changed) => {
          setIsFromOtherCountry(false);
          setIsBlocked(false);
          form.change(changed);
        },
      }}
      countryCode={countryCode}
      isInBottomSheet={isInBottomSheet}
      isSubmitting={isSubmitting}
      isFromOtherCountry={isFromOtherCountry}
      isBlocked={isBlocked}
      submitFor={(country) => send(form.values, country)}
    />
  );
}

/**
 * Both hooks are called first and combined afterwards, so neither is skipped in a render.
 */
function useUsesPlaidLayer(): boolean {
  const isOn = usePlaidLayerFeature();
  const isReady = useAppSelector(selectIsBankPartnerReady);
  return isOn && isReady;
}

/** A carrier can only vouch for a number over its own line. */
function useCanAskCarrier(): boolean {
  const isOn = useSNA();
  // False until the connection is known, so a number sent before that goes without enable_sna.
  const [isCellular, setIsCellular] = useState(false);
  // getConnection gives the state at the start and the listener gives later changes; a failed read
  // counts as not cellular. Wi-Fi gives false, and so does a cellular line that isn't connected.
  // The value returned by onConnectionChange is the effect's cleanup, so it has to stay the return
  // value.
  useEffect(() => {
    const follow = ({ type, isConnected }: { type: string; isConnected: boolean }) =>
      setIsCellular(isConnected && type === 'cellular');
    getConnection().then(follow, () => setIsCellular(false));
    return onConnectionChange(follow);
  }, []);
  return isOn && isCellular;
}
