/*
 * Draws a centred heading and a line of text about changing the payment method, with no state or
 * buttons, so whatever surrounds it has to offer the choice.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export function ChangePaymentMethodContent() {
  return (
    <View style={styles.column}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.title}>
        {i18n.t('changePaymentMethodModal.title')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" style={styles.title}>
        {i18n.t('changePaymentMethodModal.subtitle')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `title` styles the subtitle as well, so a change to it shows in both.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH, paddingHorizontal: Spacing.TWENTYFOUR, paddingBottom: Spacing.EIGTH },
  title: { textAlign: 'center' },
});
