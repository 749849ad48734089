import { AppLogger } from '@/core/utils/appLogger';
import { partsOfPayment } from '../details/scheduleAmounts';
import { calculateFeeRebateFromOrder } from '../model/feeHelpers';
import type { LongTermLendingDetails, Order, PaymentDetail } from '../model/types';
import { totalWithFees } from './orderAmounts';

const PARTNER_LOAN_PLAN = 11;

/** The terms of the loan when a partner holds it. */
export const partnerLoanOf = (order: Order): LongTermLendingDetails | undefined =>
  order.installment_plan_id === PARTNER_LOAN_PLAN ? order.long_term_lending_details : undefined;

/** The shopper's own money, from the stored balance too. Credit is no part of it, nor of the total. */
const costOf = (payment: PaymentDetail) =>
  payment.payment_amount_in_cents + payment.fee_amount_in_cents + partsOfPayment(payment).balance;

const sumOf = (order: Order, isCounted: (payment: PaymentDetail) => boolean) =>
  order.payment_details.filter(isCounted).reduce((sum, payment) => sum + costOf(payment), 0);

function orNothing(name: string, order: Order, compute: () => number): number {
  try {
    return compute();
  } catch {
    AppLogger({
      message: `Exception thrown while computing order ${name} amount for order linked to single use VC ${order.order_uuid}`,
      filePath: 'src/features/orderManagementV2/components/virtualCardOrder/index',
    });
    return 0;
  }
}

/** What an order that a one-time card paid comes to, in cents. */
export function virtualCardAmounts(order: Order): { total: number; paid: number; unpaid: number } {
  const loan = partnerLoanOf(order);
  if (loan) {
    const { account_open_date: isOpen, total_amount_in_cents: total } = loan;
    return {
      total,
      paid: isOpen ? loan.paid_amount_in_cents || 0 : 0,
      // A balance of 0 is a loan that has been repaid.
      unpaid: (isOpen ? loan.current_balance_in_cents : undefined) ?? loan.payment_amount_in_checkout,
    };
  }
  return {
    total: orNothing('total', order, () => totalWithFees(order) - calculateFeeRebateFromOrder(order)),
    paid: orNothing('paid', order, () => sumOf(order, (payment) => payment.is_paid === true)),
    unpaid: orNothing('unpaid', order, () => sumOf(order, (payment) => payment.is_paid === false)),
  };
}
