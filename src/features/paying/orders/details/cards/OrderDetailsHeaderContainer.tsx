import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { Order } from '../../model/types';
import { OrderHead } from './OrderHead';
import { OrderPaymentMethodSection } from './OrderPaymentMethodSection';

type OrderDetailsHeaderContainerProps = {
  order: Order;
  isOrderPaid: boolean;
  isOrderPending: boolean;
  isOrderCancelled: boolean;
  isOrderRefunded: boolean;
  showOrderPaymentMethodCard: boolean;
  /** Pays the instalments that are still to come. */
  currentAccount?: PaymentMethodAccount;
  /** Without it the payment method can only be read. */
  handleSelectPaymentMethodModal?: () => void;
  /** Without it there is no link to the rules. */
  toggleRescheduleInformationModal?: () => void;
};

/** The head of an order: the store, how the order stands, and what pays the rest of it. */
export function OrderDetailsHeaderContainer({
  order,
  isOrderPaid,
  isOrderPending,
  isOrderCancelled,
  isOrderRefunded,
  showOrderPaymentMethodCard,
  ...section
}: OrderDetailsHeaderContainerProps) {
  const isBeingPaid = !isOrderPaid && !isOrderPending && !isOrderCancelled && !isOrderRefunded;
  return (
    <View fsClass="fs-unmask">
      <OrderHead order={order} />
      {showOrderPaymentMethodCard && isBeingPaid ? (
        <OrderPaymentMethodSection order={order} {...section} />
      ) : (
        <View style={styles.spacer} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  spacer: { marginBottom: Spacing.SIXTEEN },
});
