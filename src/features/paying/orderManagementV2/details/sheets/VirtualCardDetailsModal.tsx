/*
 * Shows the number, security code and expiry of a card in a sheet and lets the shopper copy the
 * number. The three values come in as plain strings and pass through `Field`, which gives them one
 * look and one recording class. The number is grouped for reading only, and the copy button works
 * from the ungrouped prop. Colours come from fixed constants instead of the theme hook, so text
 * and background stay matched in a dark theme.
 */
import { StyleSheet, View } from 'react-native';
import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { showToast } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Divider } from '@/components/modals/Divider';
import { ModalHost } from '@/components/modals/ModalHost';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatCardNumber } from '@/features/paying/inStore/model/virtualCardHelpers';

type VirtualCardDetailsModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Unformatted, because `copy` puts it on the clipboard as it is.
   */
  cardNumber: string;
  securityCode: string;
  validThru: string;
};

/**
 * Only the value carries `fs-exclude`, not the label. Any further card detail should go through
 * here too, so that it gets the class as well.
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

/** What the shopper types where the card is asked for. Black on white, whatever the theme. */
export function VirtualCardDetailsModal({
  isVisible,
  onClose,
  cardNumber,
  securityCode,
  validThru,
}: VirtualCardDetailsModalProps) {
  // The toast waits for the clipboard write to succeed. When the write fails, the error is
  // reported and the shopper sees no "copied" message.
  const copy = () => {
    setString(cardNumber)
      .then(() => showToast(i18n.t('copied')))
      .catch(captureException);
  };
  return (
    <ModalHost isVisible={isVisible} onClose={onClose} animationOutTiming={300}>
      <View style={styles.sheet}>
        <View style={styles.handle} />
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
          {i18n.t('virtualCardDetailsModalTitle')}
        </VorplaTextV2>
        <View style={styles.box}>
          <Field label={i18n.t('virtualCardNumber')} value={formatCardNumber(cardNumber)} />
          <Divider style={styles.rule} color={ColorsV2.lightGray100} />
          <View style={styles.row}>
            <Field label={i18n.t('securityCode')} value={securityCode} />
            <Divider orientation="vertical" style={styles.verticalRule} color={ColorsV2.lightGray100} />
            <Field label={i18n.t('validThru')} value={validThru} />
          </View>
        </View>
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('copyCardNumberVC')}
          onPress={copy}
        />
      </View>
    </ModalHost>
  );
}

/**
 * The box has a fixed height: the lower row takes its 55, and `flex: 1` gives the number field
 * what is left. Inside the row the same `flex: 1` splits the width evenly between code and expiry.
 * `verticalRule` repeats the height of `row`, so the two change together.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: 291,
    padding: Spacing.SIXTEEN,
    paddingTop: Spacing.EIGTH,
    gap: Spacing.EIGTH + Spacing.FOUR,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: ColorsV2.white100,
  },
  handle: {
    alignSelf: 'center',
    width: 51,
    height: 5,
    borderRadius: 3,
    backgroundColor: ColorsV2.lightGray100,
  },
  title: { textAlign: 'center', color: ColorsV2.black100 },
  box: { height: 111, borderWidth: 1, borderRadius: 5, borderColor: ColorsV2.lightGray100 },
  field: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacing.EIGTH + Spacing.FOUR },
  label: { color: ColorsV2.darkGray },
  value: { color: ColorsV2.black100 },
  rule: { marginVertical: 0 },
  row: { flexDirection: 'row', height: 55 },
  verticalRule: { height: 55 },
});
