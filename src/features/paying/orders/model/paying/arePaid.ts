import { getOrderDetails } from '../ordersApi';
import { modifyPayments } from '../paymentMarkHelpers';

/** Asks the back end whether all these instalments are paid, or on their way. */
export async function arePaid(orderUuid: string, installmentUuids: string[]): Promise<boolean> {
  const payments = modifyPayments((await getOrderDetails(orderUuid)).payment_details);
  return installmentUuids.every((uuid) => {
    const payment = payments.find((one) => one.payment_uuid === uuid);
    return Boolean(payment?.is_paid || payment?.is_processing);
  });
}
