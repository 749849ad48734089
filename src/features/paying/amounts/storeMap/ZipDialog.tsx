/*
 * Asks for a zip code and passes it on only if it has a valid form. The confirm button and the
 * keyboard's submit key share one handler, while cancel and the backdrop close without searching.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { TextInput } from '@/components/inputs/TextInput';
import { FocusModal } from '@/components/modals/FocusModal';
import { Spacing } from '@/components/styles/spacing';
import { validateZipCode } from './storeMapHelpers';

type Props = { onSearch: (zip: string) => void; onClose: () => void };

export function ZipDialog({ onSearch, onClose }: Props) {
  // Kept as text, since a number would lose the leading zero of a code such as 02134.
  const [zip, setZip] = useState('');
  // Set by the first refused entry and kept until the dialog is unmounted, so the message stays
  // while the shopper corrects the code.
  const [isRefused, setRefused] = useState(false);
  // A refused code leaves the dialog open and starts no search. An accepted one is handed over
  // first, and then the dialog closes without waiting for the result.
  const enter = () => {
    if (!validateZipCode(zip)) return setRefused(true);
    onSearch(zip);
    onClose();
  };
  return (
    <FocusModal
      headerTitle={i18n.t('Enterzipcode')}
      headerSubTitle={i18n.t('EnterzipcodeVorpla')}
      buttonsOrientation="bordered"
      titleSideBySideLeftButton={i18n.t('cancel')}
      onPressSideBySideLeftButton={onClose}
      titleSideBySideRightButton={i18n.t('storeMap.enterZip')}
      onPressSideBySideRightButton={enter}
      sideBySideRightButtonTextProps={{ fontWeight: 'bold' }}
      onBackdropPress={onClose}
      childrenViewContainerStyle={styles.field}
    >
      <TextInput
        label={i18n.t('storeMap.zipCode')}
        value={zip}
        onChangeText={setZip}
        onSubmitEditing={enter}
        keyboardType="numeric"
        autoComplete="postal-code"
        autoFocus
        errorMessage={isRefused ? i18n.t('Pleasezipcode') : undefined}
      />
    </FocusModal>
  );
}

const styles = StyleSheet.create({
  field: { alignItems: 'stretch', marginHorizontal: 0, marginVertical: Spacing.EIGTH },
});
