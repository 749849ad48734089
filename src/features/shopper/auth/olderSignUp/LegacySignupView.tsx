/*
 * Asks for phone, PIN, personal data and consent in one form and creates the account with them. A
 * press first checks whether the number belongs to another country; only then does the form
 * validate and send. The answer names the next step, which `useNextStep` opens, while a refusal is
 * turned into a text by its status code. The country in the store steers both the check and the
 * request, and may differ from the stored one while the form is in use.
 */
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { CountryCode } from '@/core/config/countryCode';
import { http } from '@/core/http/status';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { i18n } from '@/core/i18n/i18n';
import { getDefaultCountry, setFullUsername, setUsername } from '@/core/storage/appStorage';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isHttpClientError, showRefusal, statusOf } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AUTH_STAGE_METHOD } from '@/analytics/events/constants';
import { PINTextInput } from '@/features/shopper/signIn/pin/PINTextInput';
import { SignupFields } from '@/features/shopper/signIn/signup/SignupFields';
import { StepButton } from '@/features/shopper/signIn/common/StepButton';
import { StepPage } from '@/features/shopper/signIn/common/StepPage';
import { StepStatus } from '@/features/shopper/signIn/common/StepStatus';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { CountryPhoneTextInput } from '../accountLocked/CountryPhoneTextInput';
import { findOtherCountry, stringToCountry } from '../model/countryHelpers';
import { type NewShopper, signup } from '../model/olderSignUpApi';
import { blank, needs, type OlderSignupValues, toNewShopper, validate } from './signupFormHelpers';
import { useNextStep } from './useNextStep';

const { SIGNUP } = AUTH_STAGE_METHOD;

/** One form that asks for everything a new account needs, the PIN included. */
export function LegacySignupView() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const { goTo } = useNextStep();
  const { isBusy, run } = useOneAtATime();
  const form = useForm<OlderSignupValues>({
    initialValues: blank,
    // Reads the country of the current render, so a switch of country changes the phone rule
    // without a new form.
    validate: (values) => validate(values, country),
    onSubmit: (values) => run(() => send(toNewShopper(values, country))),
  });

  const send = async (shopper: NewShopper): Promise<void> => {
    GAEventCatalog.Signup.SignupPressed(SIGNUP);
    try {
      const { status, data } = await signup(shopper);
      // Saved before the next step opens, because the code screen reads the user name from storage
      // when it mounts. A failed write is reported but doesn't hold up the sign-up, as the account
      // request has already been answered.
      await Promise.all([
        setFullUsername(`${shopper.first_name} ${shopper.last_name}`),
        setUsername(shopper.phone_number),
      ]).catch(captureException);
      // Only a 200 leads on; another success status keeps the shopper here with a general message.
      if (status !== http.StatusOK) form.setStatus(i18n.t('unknownErrorOccured'));
      else await goTo(data.go_to, () => GAEventCatalog.Signup.SignupSuccess(SIGNUP));
      // Runs once the next step has been opened, and not after a failure, so a shopper who has to
      // correct the form keeps the country chosen for the number.
      await restoreCountry();
    } catch (error) {
      GAEventCatalog.Signup.SignupFailure(SIGNUP, 'failure');
      fail(error);
    }
  };

  /** The number may have changed the country that the app runs for. */
  const restoreCountry = async (): Promise<void> => {
    // The picker and the check of the number change only the store, so storage still holds the
    // earlier country. Any stored value but US or CA leaves the store as it is.
    const stored = await getDefaultCountry();
    if (stored === CountryCode.US || stored === CountryCode.CA) dispatch(setUserCountry(stored));
  };

  const fail = (error: unknown): void => {
    // Error bodies have no fixed shape, so both fields are optional, and an error that isn't from
    // the HTTP client gives no body at all.
    const body = (isHttpClientError(error) ? error.response?.data : undefined) as
      { is_duplicate_account?: boolean; phone_last_two_digits?: string } | undefined;
    if (statusOf(error) === http.StatusUnauthorized) {
      form.setStatus(i18n.t('invalidPhoneOrPin'));
    } else if (statusOf(error) === http.StatusConflict && body?.is_duplicate_account) {
      // Only a 409 flagged as a duplicate gets here. For an account whose number ends in 32 the
      // text quotes just those two digits.
      form.setStatus(i18n.t('invalidDuplicate', { phone: body.phone_last_two_digits }));
    } else {
      // `validate` returns a key for each of its fields, even where the message is undefined. The
      // keys therefore list all the fields that can show an error, not only those that are wrong
      // now.
      showRefusal(error, form, Object.keys(validate(form.values, country)), i18n.t('unknownErrorOccured'));
    }
  };

  // Stands in front of `form.submit`, since a number from another country would otherwise be
  // checked by the wrong rule and get the wrong dial code.
  const press = () => {
    const otherCountry = findOtherCountry(form.values.phone_number, country);
    if (!otherCountry) {
      form.submit();
      return;
    }
    // Nothing is sent on this press. The store switches to the country that was found, and the
    // next press checks the number against it. The message below still names the old country,
    // because `country` belongs to this render.
    dispatch(setUserCountry(otherCountry));
    form.setStatus(i18n.t('loginView.loginForm.innerForm.incorrectCountry', { country }));
  };

  return (
    <StepPage fsClass="fs-mask">
      <CountryPhoneTextInput
        country={country}
        label={i18n.t('mobilePhoneInputText')}
        value={form.values.phone_number}
        errorMessage={form.errors.phone_number}
        onChangePhoneNumber={(phone_number) => form.change({ phone_number })}
        onChangeCountry={() =>
          navigate('CountryPicker', {
            defaultCountry: country,
            // Changes the store only; `restoreCountry` relies on storage keeping the earlier
            // value.
            onPick: (code) => dispatch(setUserCountry(code)),
          })
        }
        autoComplete="tel"
        testID="phone"
      />
      <PINTextInput
        label={i18n.t('pinInputText')}
        value={form.values.pin}
        errorMessage={form.errors.pin}
        onChangeText={(pin) => form.change({ pin })}
      />
      <SignupFields form={form} needs={needs} dobFieldEditable />
      <StepStatus text={form.status} />
      <StepButton
        title={i18n.t('signupViewAuthV5.submitButton')}
        isLoading={isBusy}
        onPress={press}
        testID="signUp"
      />
    </StepPage>
  );
}
