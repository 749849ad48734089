/*
 * Closes the adding of an account with an icon, a heading, a note and one button. It keeps no
 * state and sends no request; the parent mounts it after a success, and onDone decides where the
 * shopper goes next.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The account is there, and can pay once its owner is proved. */
export function BankAddedPanel({ onDone }: { onDone: () => void }) {
  // Heading and note are both centred through their own text style, as alignItems on the panel
  // does not align wrapped lines of text.
  return (
    <View style={styles.panel}>
      <VorplaIcon icon="account-balance" iconSize={70} color="secondary" />
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.centred}>
        {i18n.t('AddBankBottomSheetV2.success.heading')}
      </VorplaTextV2>
      <VorplaTextV2 color="info" style={styles.centred}>
        {i18n.t('AddBankBottomSheetV2.success.subHeading')}
      </VorplaTextV2>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('AddBankBottomSheet.successSheet.button')}
        onPress={onDone}
        containerStyle={styles.button}
      />
    </View>
  );
}

/**
 * The panel centres its children at their own width, so the button needs alignSelf to fill the
 * full width.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
