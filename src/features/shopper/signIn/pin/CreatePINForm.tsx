/*
 * Lets a shopper who followed a PIN link choose a new PIN and sends it together with the link's
 * token. The last digit and the button both go through the form's validation and then through run,
 * which also supplies the button's loading state. Success updates the biometric state, calls
 * onSuccess and shows an alert; a failure leaves the shopper on the form.
 */
import { StyleSheet, View } from 'react-native';

import { useForm } from '@/components/hooks/useForm';
import { Spacing } from '@/components/styles/spacing';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { AlertHelper } from '@/core/utils/alertHelper';
import { replaceKeptPin } from '@/features/shopper/auth/model/biometrics/biometrics';
import { setBiometricsEnabledSuccess } from '@/features/shopper/auth/model/biometrics/biometricsActions';
import { createPIN } from '@/features/shopper/auth/model/olderSignIn/loginApi';
import { captureException } from '@/platform/crashReporting';

import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { StepButton } from '../common/StepButton';
import { OneTimePassInput } from './OneTimePassInput';
import { PIN_LENGTH } from '../model/pinHelpers';

type CreatePINFormProps = {
  /** Came with the link that lets the shopper choose a new PIN. */
  token: string;
  onSuccess?: () => void;
};

/**
 * Only catches an empty or blank PIN. Its length isn't checked here, so a press on the button with
 * two digits passes this check.
 */
const validate = ({ new_pin }: { new_pin: string }) =>
  new_pin.trim() ? {} : { new_pin: `${i18n.t('createPINText')} ${i18n.t('required')}` };

export function CreatePINForm({ token, onSuccess }: CreatePINFormProps) {
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOneAtATime();

  const create = async (pin: string): Promise<void> => {
    // The token goes both into the body and in as the second argument.
    const { status } = await createPIN({ new_pin: pin, token }, token);
    // Only the Created status counts as success. Any other leads to the error alert, with the
    // token and the digits still in place for another try.
    if (status !== http.StatusCreated) {
      AlertHelper.show('error', i18n.t('error'), i18n.t('createPINError'));
      return;
    }
    // Replaces the PIN kept for biometrics, and the result becomes the enabled state in the store.
    // It is awaited, so this is settled before onSuccess leaves the page.
    dispatch(setBiometricsEnabledSuccess(await replaceKeptPin(pin)));
    onSuccess?.();
    AlertHelper.show('success', i18n.t('success'), i18n.t('createPINSuccess'));
  };

  const form = useForm({
    initialValues: { new_pin: '' },
    validate,
    // The catch sits inside run, so a rejected request ends as a report and an alert, and run gets
    // a promise that resolves.
    onSubmit: ({ new_pin }) =>
      run(() =>
        create(new_pin).catch((error: unknown) => {
          captureException(error);
          AlertHelper.show('error', i18n.t('error'), i18n.t('createPINError'));
        }),
      ),
  });

  return (
    <View>
      <OneTimePassInput
        codeLength={PIN_LENGTH}
        value={form.values.new_pin}
        errorMessage={form.errors.new_pin}
        onChangeText={(new_pin) => form.change({ new_pin })}
        submitForm={(new_pin) => form.submit({ new_pin })}
        testID="newPin"
      />
      <StepButton
        title={i18n.t('continue')}
        isLoading={isBusy}
        onPress={() => form.submit()}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginTop: Spacing.SIXTEEN } });
