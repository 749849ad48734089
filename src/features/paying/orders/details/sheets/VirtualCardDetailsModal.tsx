/*
 * Shows a card's number, security code and validity in a bordered box inside a sheet, with a
 * button in the sheet's foot that copies the number. The values come in as props and nothing is
 * kept in state, so whoever renders the sheet owns both the card's data and whether it is visible.
 */
import { StyleSheet, View } from 'react-native';
import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { showToast } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { Divider } from '@/components/modals/Divider';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatCardNumber } from '@/features/paying/virtualCards/model/virtualCardHelpers';

type VirtualCardDetailsModalProps = {
  isVisible: boolean;
  onClose: () => void;
  cardNumber: string;
  securityCode: string;
  validThru: string;
};

/**
 * The value carries the fs-exclude class and the label doesn't. The card's number and its security
 * code both pass through here, so the class has to stay on whatever element draws the value.
 */
function Field({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.field}>
      <VorplaTextV2 dynamicType="Caption1" style={styles.label}>
        {label}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" style={styles.value} fsClass="fs-exclude">
        {value}
      </VorplaTextV2>
    </View>
  );
}

/** What the shopper types where the card is asked for. */
export function VirtualCardDetailsModal({
  isVisible,
  onClose,
  cardNumber,
  securityCode,
  validThru,
}: VirtualCardDetailsModalProps) {
  // Copies the number as it came in, not the grouped form that formatCardNumber makes for reading.
  // The toast waits for the clipboard to answer; when the copy fails, the error is reported and
  // the shopper sees no toast.
  const copy = () => {
    setString(cardNumber)
      .then(() => showToast(i18n.t('copied')))
      .catch(captureException);
  };
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('virtualCardDetailsModalTitle')}
      onClose={onClose}
      foot={<PageButton title={i18n.t('copyCardNumberVC')} onPress={copy} />}
    >
      <View style={styles.box}>
        <Field label={i18n.t('virtualCardNumber')} value={formatCardNumber(cardNumber)} />
        <Divider style={styles.rule} color={ColorsV2.lightGray100} />
        <View style={styles.row}>
          <Field label={i18n.t('securityCode')} value={securityCode} />
          <Divider orientation="vertical" style={styles.verticalRule} color={ColorsV2.lightGray100} />
          <Field label={i18n.t('validThru')} value={validThru} />
        </View>
      </View>
    </Sheet>
  );
}

/**
 * The heights depend on each other: of the box's 111, the border takes 1 at the top and 1 at the
 * bottom, which leaves 109. The lower row has 55 of it, and the number above gets the rest through
 * its flex. Change one and the others must follow.
 */
const styles = StyleSheet.create({
  box: { height: 111, borderWidth: 1, borderRadius: 5, borderColor: ColorsV2.lightGray100 },
  field: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacing.EIGTH + Spacing.FOUR },
  label: { color: ColorsV2.darkGray },
  value: { color: ColorsV2.black100 },
  rule: { marginVertical: 0 },
  row: { flexDirection: 'row', height: 55 },
  verticalRule: { height: 55 },
});
