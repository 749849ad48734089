/*
 * Holds the state of the PIN change form and sends it. Typing updates a value and shows the errors
 * of full fields; submitting calls `changePIN`, then replaces the PIN kept on the phone, sets
 * biometrics to match and calls `onSuccess`. A failed request ends that chain and leaves a message
 * on the form. The request runs inside `useOneAtATime`, which also tells whether it is busy.
 */
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { isHttpClientError, isUnanswered, parseError, showRefusal } from '@/core/utils/errors';
import { lastFourCharacters, PIN_LENGTH } from '@/features/shopper/signIn/model/pinHelpers';
import { type Form, type FormErrors, useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { changePIN } from '@/features/shopper/profile/model/usersApi';
import { replaceKeptPin } from '@/features/shopper/auth/model/biometrics/biometrics';
import { setBiometricsEnabledSuccess } from '@/features/shopper/auth/model/biometrics/biometricsActions';
import { type PinChangeValues, validatePinChange } from './pinChangeHelpers';

/**
 * The fields that take digits. `logout_all_other` is a boolean and is changed through the form
 * directly.
 */
export type PinField = 'current_pin' | 'new_pin' | 'confirm_new_pin';

type Options = { phoneNumber: string; dateOfBirth: string; onSuccess: () => void };

const empty: PinChangeValues = {
  current_pin: '',
  new_pin: '',
  confirm_new_pin: '',
  logout_all_other: true,
};

export function usePinChange({ phoneNumber, dateOfBirth, onSuccess }: Options) {
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOneAtATime();
  // For a phone number that ends in 4821, '4821' is on the list that the new PIN is checked
  // against.
  const known = [phoneNumber, dateOfBirth].map((text) => lastFourCharacters(text) ?? '');
  const validate = (values: PinChangeValues) => validatePinChange(values, known);

  const form = useForm({
    initialValues: empty,
    validate,
    // This runs on submitting, when `form` has long been assigned, so it can use `form` from
    // within the very call that makes it.
    onSubmit: (values) => {
      // An unchanged PIN is turned down here, without a request.
      if (values.current_pin === values.new_pin) {
        form.setStatus(i18n.t('securityView.PINChangeModal.failedChangePin'));
        return;
      }
      run(async () => {
        try {
          await changePIN(values);
        } catch (error) {
          showFailure(error, form);
          return;
        }
        // Comes after the request, since a PIN that was refused must not replace the kept one. The
        // result says whether biometrics are on from now: if the keychain fails it is false, yet
        // the PIN change still counts as done.
        dispatch(setBiometricsEnabledSuccess(await replaceKeptPin(values.new_pin)));
        onSuccess();
      });
    },
  });

  // `isComplete` checks the current values in full, so the button stays disabled for a weak or
  // unmatched PIN even before an error is shown.
  return {
    form,
    isSubmitting: isBusy,
    isComplete: !Object.values(validate(form.values)).some(Boolean),
    /** A field says what is wrong with it as soon as it is full. */
    type(field: PinField, digits: string): void {
      // `form.values` is still that of the last render, so the new digits are put in by hand for
      // the check.
      const values = { ...form.values, [field]: digits };
      form.change({ [field]: digits });
      form.setErrors(errorsOfFullFields(values, validate(values)));
    },
  };
}

/**
 * Holds back errors while a field is being typed. With four-digit PINs, '8642' and then '86' in
 * the confirmation says nothing yet, but '8643' brings up the mismatch. `current_pin` is left out,
 * as its one rule is not to be empty.
 */
function errorsOfFullFields(values: PinChangeValues, errors: FormErrors<PinChangeValues>) {
  const isFull = (field: PinField) => values[field].length === PIN_LENGTH;
  return {
    new_pin: isFull('new_pin') ? errors.new_pin : undefined,
    confirm_new_pin: isFull('new_pin') && isFull('confirm_new_pin') ? errors.confirm_new_pin : undefined,
  };
}

/**
 * Goes from the particular to the general: too many requests, then a message about the PIN, then
 * `showRefusal` for the rest.
 */
function showFailure(error: unknown, form: Form<PinChangeValues>): void {
  const response = isHttpClientError(error) ? error.response : undefined;
  if (response?.status === http.StatusTooManyRequests) {
    form.setStatus(i18n.t('toastTooManyRequestsError'));
    return;
  }
  // The body can be missing or of another shape, so `pin` has to prove a filled array before its
  // first entry is read.
  const { pin } = (response?.data ?? {}) as { pin?: unknown };
  if (response?.status === http.StatusBadRequest && Array.isArray(pin) && pin.length) {
    form.setStatus(parseError(pin[0]));
    return;
  }
  // Without an answer nobody knows whether the PIN was changed, so the text says unconfirmed and
  // not failed.
  showRefusal(
    error,
    form,
    ['current_pin', 'new_pin', 'confirm_new_pin'] satisfies PinField[],
    i18n.t(isUnanswered(error) ? 'securityView.PINChangeModal.unconfirmed' : 'unknownErrorOccured'),
    i18n.t('securityView.PINChangeModal.failedChangePin'),
  );
}
