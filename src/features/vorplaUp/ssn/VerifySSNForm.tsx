/*
 * Lays out the name, birth date and number fields of the identity form. The component keeps no
 * state: values and errors come from `form`, and typing, leaving a field and submitting go back to
 * it.
 */
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import type { Form } from '@/components/hooks/useForm';
import { TextInput } from '@/components/inputs/TextInput';
import { PINTextInput } from '@/features/login/components/pin/PINTextInput';
import type { SsnValues } from './ssnHelpers';

export function VerifySSNForm({ form }: { form: Form<SsnValues> }) {
  // Ties a field's value, error, test ID and handlers to one key, so they can't drift apart.
  const field = (name: keyof SsnValues, label: string) => ({
    label,
    accessibilityLabel: label,
    testID: name,
    value: form.values[name],
    errorMessage: form.errors[name],
    // Passes on the changed key alone: typing in `dob` calls `change({ dob: text })`.
    onChangeText: (text: string) => form.change({ [name]: text }),
    onBlur: () => form.check(name),
    autoCorrect: false,
  });
  // No mask and no cut: either would move the caret or drop digits where the shopper can't see it.
  const secret = { maxLength: undefined, textContentType: 'none', autoComplete: 'off' } as const;
  // Props written after a spread win over it, so `secret` and the autofill hints must stay behind
  // `field(...)`.
  return (
    <View>
      <TextInput {...field('first_name', i18n.t('firstNameInputText'))} autoComplete="given-name" />
      <TextInput {...field('last_name', i18n.t('lastNameInputText'))} autoComplete="family-name" />
      <TextInput {...field('dob', i18n.t('signupViewAuthV5.dob'))} maskType="datetime" inputMode="numeric" />
      <PINTextInput {...field('ssn', i18n.t('signupViewAuthV5.ssn'))} {...secret} />
      <PINTextInput
        {...field('confirm_ssn', i18n.t('verifySSN.confirm'))}
        {...secret}
        onSubmitEditing={() => form.submit()}
      />
    </View>
  );
}
