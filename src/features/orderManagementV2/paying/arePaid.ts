import { getOrderDetails } from '../ordersApi';
import { modifyPayments } from '../paymentMarkHelpers';

/**
 * Asks the back end whether these instalments are paid, or on their way. Nothing when it can't tell: then nobody may act
 * as if they weren't.
 */
export async function arePaid(orderUuid: string, installmentUuids: string[]): Promise<boolean | undefined> {
  try {
    const payments = modifyPayments((await getOrderDetails(orderUuid)).payment_details);
    return installmentUuids.every((uuid) => {
      const payment = payments.find((one) => one.payment_uuid === uuid);
      return Boolean(payment?.is_paid || payment?.is_processing);
    });
  } catch {
    // Usually the connection that has just lost the payment's answer.
    return undefined;
  }
}
