/*
 * Edits the e-mail address and sends it to the back end. Submitting validates first, then saves
 * the trimmed value through useOneAtATime, whose isBusy drives the button. What follows a
 * successful save is left to onChanged: EmailSheet shows a prompt, EmailEditView leaves the
 * screen.
 */
import { StyleSheet, View } from 'react-native';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { showRefusal } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { FormStatus } from '@/components/messages/FormStatus';
import { updateEmail } from '@/features/shopper/profile/model/profileApi';

type Props = {
  /** The current one. */
  email: string;
  onChanged: (email: string) => void;
};

export function EmailEditForm({ email, onChanged }: Props) {
  const { isBusy, run } = useOneAtATime();
  const form = useForm({
    initialValues: { email },
    // Trimmed before the check, so an entry of nothing but spaces counts as missing.
    validate: (values) => ({ email: values.email.trim() ? undefined : i18n.t('errors.emailRequired') }),
    // save is declared further down, which works because this function is only called on
    // submitting, after the render has set it.
    onSubmit: (values) => run(() => save(values.email.trim())),
  });

  const save = async (changed: string): Promise<void> => {
    try {
      await updateEmail({ email: changed });
    } catch (error) {
      // A refusal ends here: the form stays open with what was typed, and neither the success
      // event nor onChanged follows. The promise still resolves, so callers of save cannot tell
      // failure from success by it.
      showRefusal(error, form, ['email'], `${i18n.t('emailNotChanged')} ${adviceFor(causeOf(error))}`);
      return;
    }
    GAEventCatalog.ProfileManagement.EmailEditSuccess();
    // Passes on the trimmed address that was sent, not the raw input.
    onChanged(changed);
  };

  return (
    <View fsClass="fs-exclude">
      <TextInput
        autoFocus
        label={i18n.t('emailHeaderTitle')}
        value={form.values.email}
        errorMessage={form.errors.email}
        onChangeText={(typed) => form.change({ email: typed })}
        onSubmitEditing={() => form.values.email !== email && form.submit()}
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
        isLoading={isBusy}
        onPress={() => form.submit()}
        containerStyle={styles.button}
        testID="saveEmail"
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { marginTop: Spacing.SIXTEEN, alignSelf: 'stretch' } });
