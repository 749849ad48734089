/*
 * Heads a payment page with the store of the first payment and the due dates of the payments,
 * centred.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatOrderDate } from '../../details/orderDate';
import type { PaymentDetail } from '../../model/types';

/** What is about to be paid: to which store, and the instalments by their days. */
export function PaymentHeader({ payments }: { payments: PaymentDetail[] }) {
  // The dates keep the order of the list and aren't sorted here: two payments give two short dates
  // with a comma between them.
  const dates = payments.map(({ due_date }) => formatOrderDate(due_date, 'short')).join(', ');
  // One payment has its own wording; any other number, even none, takes the plural.
  const text = payments.length === 1 ? 'orderPaymentDetails.paymentOf' : 'orderPaymentDetails.paymentsOf';
  return (
    <View style={styles.header} testID="payment-header">
      <VorplaTextV2 dynamicType="Title2" fsClass="fs-exclude" style={styles.text}>
        {payments[0]?.merchant_name}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.text}>
        {i18n.t(text, { dates })}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing.FOUR },
  text: { textAlign: 'center' },
});
