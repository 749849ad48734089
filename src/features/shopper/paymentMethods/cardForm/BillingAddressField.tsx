/*
 * Lets the shopper choose the billing address of the card from the entry's addresses, with the
 * current one put first. Without any address the form's error takes the place of the list. The
 * button for adding one appears only when the caller passes a handler, and is disabled while the
 * entry is busy.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { FormStatus } from '@/components/messages/FormStatus';
import type { CardEntry } from './useCardEntry';
import { describeAddress } from './useBillingAddresses';

type Props = { entry: CardEntry; onAddAddressPress?: () => void };

/** Where the card's statements go. */
export function BillingAddressField({ entry, onAddAddressPress }: Props) {
  const { address } = entry.values;
  // One that was just added may not be among the loaded ones yet.
  const known = entry.addresses.filter(({ uuid }) => uuid !== address?.uuid);
  // The chosen address comes from the entry, not from the loaded list, and appears exactly once.
  // With A and B loaded and B chosen, the choices are B, A; with a new C chosen, they are C, A, B.
  const choices = address ? [address, ...known] : known;

  return (
    <View style={styles.column}>
      {choices.length ? (
        <ChoiceField
          label={i18n.t('cardForm.billingAddress')}
          choices={choices.map((one) => ({ value: one.uuid, label: describeAddress(one) }))}
          value={address?.uuid ?? ''}
          onChoose={(chosen) => {
            // The field reports only a uuid, while the entry wants the whole record, so it is
            // looked up again.
            const found = choices.find(({ uuid }) => uuid === chosen);
            if (found) entry.chooseAddress(found);
          }}
          testID="billingAddress"
        />
      ) : (
        <FormStatus text={entry.form.errors.address ?? ''} />
      )}
      {onAddAddressPress ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          title={i18n.t(choices.length ? 'cardForm.addAddress' : 'cardForm.addFirstAddress')}
          leftIcon="add"
          disabled={entry.isBusy}
          onPress={onAddAddressPress}
          containerStyle={styles.button}
          testID="addAddress"
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH, marginTop: Spacing.FOUR },
  button: { alignSelf: 'stretch' },
});
