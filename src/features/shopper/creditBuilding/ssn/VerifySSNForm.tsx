/*
 * Lays out the fields of the SSN form and holds no state: values and errors live in the `form`
 * passed in. The number is asked for twice, in masked inputs, and the two are compared by the
 * form's validation.
 */
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import type { Form } from '@/components/hooks/useForm';
import { TextInput } from '@/components/inputs/TextInput';
import { fieldOf, MaskedTextInput } from '../common/formFields';
import type { SsnValues } from './ssnHelpers';

export function VerifySSNForm({ form }: { form: Form<SsnValues> }) {
  // The name is typed by the keys of `SsnValues`, so a misspelt field doesn't compile.
  const field = (name: keyof SsnValues, label: string) => fieldOf(form, name, label);
  // Submitting from the keyboard in the last field calls the same `form.submit` as the page's
  // button, so both ways are validated alike.
  return (
    <View>
      <TextInput {...field('first_name', i18n.t('firstNameInputText'))} autoComplete="given-name" />
      <TextInput {...field('last_name', i18n.t('lastNameInputText'))} autoComplete="family-name" />
      <TextInput
        {...field('dob', i18n.t('signupViewAuthV5.dob'))}
        maskType="datetime"
        inputMode="numeric"
        // Once the field is filled in, nothing else tells the month from the day.
        helperText={i18n.t('signupView.signupForm.innerForm.dateFormat')}
      />
      <MaskedTextInput {...field('ssn', i18n.t('signupViewAuthV5.ssn'))} />
      <MaskedTextInput
        {...field('confirm_ssn', i18n.t('verifySSN.confirm'))}
        onSubmitEditing={() => form.submit()}
      />
    </View>
  );
}
