/*
 * Draws the text fields of a card and writes each keystroke, already formatted, into the shared
 * entry. The number typed so far decides the card type, which in turn sets the logo, the length of
 * the code and when the number counts as complete. Errors from the form come before the milder
 * hints worked out here. The fields are chained by index, so that focus can move from one to the
 * next.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { TextInput } from '@/components/inputs/TextInput';
import { CardNetworkLogo } from '@/components/logos/CardNetworkLogo';
import { Spacing } from '@/components/styles/spacing';
import { formatExpiry, hasPassed } from './cardExpiryHelpers';
import { formatCardNumber, isValidLuhn, recogniseCard } from './cardNumber';
import type { CardEntry } from './useCardEntry';
import { useFieldChain } from './useFieldChain';

type Props = {
  entry: CardEntry;
  isPrepaid?: boolean;
  /** Of a saved card only the last digits are known, and they stay. */
  isEditing?: boolean;
};

const EXPIRY_LENGTH = 5;
const LONGEST_CODE = 4;

/** Name, number, date and code of a card. What is surely wrong is said as soon as a field is complete. */
export function CardFields({ entry, isPrepaid = false, isEditing = false }: Props) {
  const { form, values, isBusy } = entry;
  const { errors, change, check } = form;
  // A prepaid card has no name field, so its number, expiry and code are 0, 1 and 2 in a chain of
  // three. For other cards the name is 0 and the rest move up to 1, 2 and 3 in a chain of four.
  const firstField = isPrepaid ? 0 : 1;
  const { linkOf, focus } = useFieldChain(firstField + 3);
  // When editing, pan holds only the last digits, which could pass for the start of some other
  // network's number. With no type there is no logo, no hint about the number, and a code of up to
  // four digits is accepted.
  const cardType = isEditing ? undefined : recogniseCard(values.pan);
  const codeLength = cardType?.codeLength ?? LONGEST_CODE;
  // Separators are stripped before counting. The check digit is looked at only once the length
  // fits the type, so a half-typed number gets no hint.
  const isWhole = !!cardType?.lengths.includes(values.pan.replace(/\D/g, '').length);
  // No reason to refuse the card: the back end knows better.
  const isDoubtful = isWhole && !isValidLuhn(values.pan);

  const typeExpiry = (text: string) => {
    const expiry = formatExpiry(text);
    change({ expiry });
    // The new text is passed to check because values still holds the text from before this
    // keystroke. Focus moves on only when a valid date grows from fewer than five characters to
    // five, so correcting a digit in a full date leaves the cursor where it is.
    if (expiry.length === EXPIRY_LENGTH && check('expiry', expiry) && values.expiry.length < EXPIRY_LENGTH) {
      // The date must have arrived before its field is left, and checked.
      setTimeout(() => focus(firstField + 2), 0);
    }
  };

  // The dots before a saved card's digits are for display only; values.pan keeps the digits
  // without them.
  return (
    <View style={styles.column}>
      {isPrepaid ? null : (
        <TextInput
          {...linkOf(0)}
          label={i18n.t('nameOnCard')}
          value={values.name_on_card}
          errorMessage={errors.name_on_card}
          onChangeText={(name_on_card) => change({ name_on_card })}
          editable={!isBusy}
          autoComplete="cc-name"
          autoCapitalize="words"
          testID="nameOnCard"
        />
      )}
      <TextInput
        {...linkOf(firstField)}
        label={i18n.t('cardNumber')}
        value={isEditing ? `•••• ${values.pan}` : values.pan}
        errorMessage={errors.pan ?? (isDoubtful ? i18n.t('cardForm.checkNumber') : undefined)}
        onChangeText={(text) => change({ pan: formatCardNumber(text) })}
        disabled={isEditing}
        editable={!isBusy}
        keyboardType="number-pad"
        autoComplete="cc-number"
        textContentType="creditCardNumber"
        right={
          cardType ? (
            <View style={styles.network}>
              <CardNetworkLogo brand={cardType.network} />
            </View>
          ) : null
        }
        testID="cardNumber"
      />
      <View style={styles.row}>
        <TextInput
          {...linkOf(firstField + 1)}
          label={i18n.t('expiry')}
          placeholder={i18n.t('cardForm.expiryFormat')}
          value={values.expiry}
          errorMessage={
            errors.expiry ?? (hasPassed(values.expiry) ? i18n.t('cardForm.checkExpiry') : undefined)
          }
          onChangeText={typeExpiry}
          onBlur={() => check('expiry')}
          editable={!isBusy}
          keyboardType="number-pad"
          autoComplete="cc-exp"
          textContentType="creditCardExpiration"
          containerStyle={styles.half}
          testID="expiry"
        />
        <TextInput
          {...linkOf(firstField + 2)}
          label={i18n.t('cardCVC')}
          value={values.cvc}
          errorMessage={errors.cvc}
          onChangeText={(text) => change({ cvc: text.replace(/\D/g, '').slice(0, codeLength) })}
          onBlur={() => check('cvc')}
          editable={!isBusy}
          keyboardType="number-pad"
          autoComplete="cc-csc"
          textContentType="creditCardSecurityCode"
          containerStyle={styles.half}
          testID="cvc"
        />
      </View>
    </View>
  );
}

/**
 * Expiry and code share a line only while it has room for two widths of 150 and the gap. Otherwise
 * the row wraps and flex stretches each over its own line.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.EIGTH + Spacing.FOUR },
  // Below each other where their labels would be cut off.
  half: { flex: 1, minWidth: 150 },
  network: { marginRight: Spacing.SIXTEEN },
});
