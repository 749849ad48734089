/*
 * Lets the shopper change their e-mail address. The typed text lives in the form; submitting
 * validates it, sends it trimmed and hands the new address to `onChanged` once the back end has
 * accepted it. A failure ends up under the field or in the status text, and the form stays usable
 * for another try.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { isHttpClientError, setFormErrors } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useForm } from '@/components/hooks/useForm';
import { FormStatus } from '../../components/FormStatus';
import { updateEmail } from '../profileApi';

type Props = {
  /** The current one. */
  email: string;
  onChanged: (email: string) => void;
};

export function EmailEditForm({ email, onChanged }: Props) {
  // Guards against a double press. State alone wouldn't do, because a second press can come before
  // the render that shows the button as loading; the ref changes at once.
  const isSending = useRef(false);
  const [isSaving, setIsSaving] = useState(false);

  const form = useForm({
    initialValues: { email },
    // Only emptiness is checked here: "  " trims to "" and gets the error, while a malformed
    // address is left to the back end.
    validate: (values) => ({ email: values.email.trim() ? undefined : i18n.t('errors.emailRequired') }),
    onSubmit: async (values) => {
      if (isSending.current) return;
      isSending.current = true;
      setIsSaving(true);
      const changed = values.email.trim();
      // Both outcomes become a value, so the resets below run either way. Wrapping the error in an
      // object keeps the failure truthy whatever was thrown.
      const failure = await updateEmail({ email: changed }).then(
        () => undefined,
        (error: unknown) => ({ error }),
      );
      isSending.current = false;
      setIsSaving(false);
      if (failure) showFailure(failure.error);
      else {
        GAEventCatalog.ProfileManagement.EmailEditSuccess();
        onChanged(changed);
      }
    },
  });

  // Uses `form`, which is built above with a submit handler that calls this. That works because
  // the handler runs only after the render has finished.
  const showFailure = (error: unknown) => {
    // A 400 is the back end turning the address down, which the shopper can mend. Anything else is
    // reported as a crash and shown as an unknown error.
    const isRefused = isHttpClientError(error) && error.response?.status === http.StatusBadRequest;
    if (!isRefused) {
      captureException(error);
      form.setStatus(i18n.t('unknownErrorOccured'));
      return;
    }
    setFormErrors(error, {
      setStatus: form.setStatus,
      // A list of messages has no field to go to, so it becomes the status, one per line; an
      // object goes to the fields by name.
      setErrors: (errors) =>
        Array.isArray(errors) ? form.setStatus(errors.join('\n')) : form.setErrors(errors),
    });
  };

  return (
    <View fsClass="fs-exclude" style={styles.form}>
      <TextInput
        autoFocus
        label={i18n.t('emailHeaderTitle')}
        value={form.values.email}
        errorMessage={form.errors.email}
        onChangeText={(typed) => form.change({ email: typed })}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
        testID="email"
      />
      <FormStatus text={form.status} />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('done')}
        disabled={form.values.email === email}
        isLoading={isSaving}
        onPress={() => form.submit()}
        containerStyle={styles.button}
        testID="saveEmail"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: Spacing.SIXTEEN, paddingTop: Spacing.EIGTH },
  button: { marginTop: Spacing.SIXTEEN, alignSelf: 'stretch' },
});
