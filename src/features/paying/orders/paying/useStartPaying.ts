/*
 * Returns a handler that requests the fee disclosure for the given instalments and then opens the
 * payment page with the same instalments and account.
 */
import { useNavigation } from '@react-navigation/native';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { CHOOSER_CONTEXT, useFddrHelper } from '@/features/shopper/paymentMethods/model/useFeeDisclosure';
import type { PaymentDetail } from '../model/types';

/** Leads to the page that pays these instalments of one order. */
export function useStartPaying(payments: PaymentDetail[], account?: PaymentMethodAccount) {
  const { navigate } = useNavigation();
  const askForFees = useFddrHelper({
    order_uuid: payments[0]?.order_uuid,
    bundled_installments: payments.map((payment) => payment.payment_uuid),
  });
  // The disclosure request isn't awaited, so the page opens without waiting for its answer.
  return () => {
    askForFees(CHOOSER_CONTEXT, account?.token);
    navigate('OrderPaymentDetails', { payments, account });
  };
}
