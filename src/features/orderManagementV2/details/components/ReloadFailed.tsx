/*
 * Warns, above or below an order that is still on show, that loading it anew failed, and offers
 * another try through the caller's `onRetry`. OrderNotShown is the counterpart for when there is
 * no order to show.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';

/** The order is shown as it was known before. */
export function ReloadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <Alert color="warning" title={i18n.t('orderDetails.reloadFailed')} containerStyle={styles.alert}>
      <BaseButton type="text" text={i18n.t('tryAgain')} onPress={onRetry} style={styles.button} />
    </Alert>
  );
}

const styles = StyleSheet.create({
  alert: { marginHorizontal: Spacing.SIXTEEN + Spacing.FOUR, marginBottom: Spacing.SIXTEEN },
  button: { alignSelf: 'center' },
});
