/*
 * Draws the fields for a gift's recipient, message and send date, and the sender's name where the
 * form has one. It keeps no values itself: each text is tidied, handed to the form's change
 * function, and comes back through its values. The screens that sell a new card and that give away
 * an owned one both use it.
 */
import { View, StyleSheet } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import type { FormErrors } from '@/components/hooks/useForm';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { SendGiftCardValues } from '../model/types';
import { MESSAGE_LIMIT } from './giftFormRules';
import { SendDateField } from './SendDateField';

/**
 * An undefined senderName means a form without a sender, and its field is left out. An empty
 * string still shows the field.
 */
type Values = SendGiftCardValues & { senderName?: string };

type Props = {
  form: {
    values: Values;
    errors: FormErrors<Values>;
    change: (changed: Partial<Values>) => void;
    /**
     * The sender's name isn't among these keys, which is why its field gets no check on blur.
     */
    check: (field: keyof SendGiftCardValues) => unknown;
  };
};

/**
 * From this length the counter takes the error color: 480 characters still show as info, 481 as
 * error, though the form accepts up to 499.
 */
const WARN_FROM = 481;

/** Who gets a present, with which words and when. A new card's form also has its sender. */
export function SendGiftCardForm({ form }: Props) {
  const { values, errors } = form;
  // Text is tidied before it reaches the form, so stored values are already in the form that the
  // rules compare. The date is excluded because SendDateField brings its own props.
  const field = (name: Exclude<keyof Values, 'sendDate'>, tidy: (text: string) => string) => ({
    label: i18n.t(`sharingGC.label.${name}`),
    value: values[name],
    errorMessage: errors[name],
    onChangeText: (text: string) => form.change({ [name]: tidy(text) }),
    onBlur: name === 'senderName' ? undefined : () => form.check(name),
  });
  // Only leading blanks go. Trimming the end as well would swallow the space just typed between
  // two words.
  const words = (text: string) => text.trimStart();
  const address = (name: 'recipientEmail' | 'confirmRecipientEmail') => (
    <TextInput
      {...field(name, (text) => text.toLowerCase())}
      mandatory
      keyboardType="email-address"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
    />
  );
  const { length } = values.message;
  // At 500 characters the field is full and the form's rule fails too, so the error shows while
  // typing and not just after a check. Input that would make the message longer is refused whole,
  // not cut: the old message stays.
  const isFull = length >= MESSAGE_LIMIT;

  return (
    <View style={styles.form}>
      <VorplaTextV2 accessibilityRole="header" dynamicType="Subhead" fontWeight="bold">
        {i18n.t('sharingGC.to')}
      </VorplaTextV2>
      <TextInput {...field('recipientName', words)} mandatory autoCapitalize="words" />
      {address('recipientEmail')}
      {address('confirmRecipientEmail')}
      {values.senderName !== undefined && (
        <TextInput {...field('senderName', words)} mandatory autoCapitalize="words" />
      )}
      <View>
        <TextInput
          {...field('message', (text) => (words(text).length > MESSAGE_LIMIT ? values.message : words(text)))}
          multiline
          minHeight={98}
          errorMessage={isFull ? i18n.t('sharingGC.error.maxCharacters') : undefined}
          helperText={isFull ? undefined : i18n.t('sharingGC.label.optional')}
        />
        <VorplaTextV2
          dynamicType="Caption2"
          color={length >= WARN_FROM ? 'error' : 'info'}
          style={styles.counter}
        >
          {`${length}/${MESSAGE_LIMIT}`}
        </VorplaTextV2>
      </View>
      <SendDateField
        value={values.sendDate}
        errorMessage={errors.sendDate}
        onChange={(sendDate) => form.change({ sendDate })}
      />
      {ConfigMap.isUserCA() && (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('sharingGC.sharingNote')}
        </VorplaTextV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  counter: { position: 'absolute', right: Spacing.FOUR, bottom: 0 },
});
