import type { Form } from '@/components/hooks/useForm';
import { PINTextInput, type PINTextInputProps } from '@/features/shopper/signIn/pin/PINTextInput';

/** What ties a text field to its value in a form. */
export const fieldOf = <Name extends string>(
  form: Form<Record<Name, string>>,
  name: Name,
  label: string,
) => ({
  label,
  accessibilityLabel: label,
  testID: name,
  value: form.values[name],
  errorMessage: form.errors[name],
  onChangeText: (text: string) => form.change({ [name]: text } as Record<Name, string>),
  onBlur: () => form.check(name),
  autoCorrect: false,
});

/**
 * A concealed SSN. The field holds the digits themselves and the system draws the bullets, so any edit lands where it
 * was made. No pattern and no cut: either would move the caret or drop digits where the shopper can't see it.
 */
export function MaskedTextInput(props: PINTextInputProps) {
  return <PINTextInput {...props} maxLength={undefined} textContentType="none" autoComplete="off" />;
}
