import { convenienceFee, isCard } from './data/wallet';
import { notFound } from './http';
import { addFee, FeeCode, isPayable, makeFee, markPaid, refreshOrder, sum } from './orderBook';
import type { Order, PaymentDetail, PaymentFee } from '@/features/paying/orders/model/types';
import type {
  PaymentMethodAccount,
  StoredBalanceTransaction,
} from '@/features/shopper/paymentMethods/model/types';
import { payingAccount } from './data/orders';
import type { Shopper, Wallet } from './state';
import { timeText } from './time';

export const canPay = (account: PaymentMethodAccount) =>
  account.status === 'payable' && account.microdeposit_state === undefined;

/** The two small deposits arrive by themselves after a while. */
export function refreshMicrodeposits(wallet: Wallet) {
  for (const account of wallet.accounts) {
    const deposits = wallet.microdeposits.get(account.token);
    if (account.microdeposit_state === 1 && deposits && deposits.readyAt <= Date.now())
      account.microdeposit_state = 2;
  }
}

export function findAccount(shopper: Shopper, token: string): PaymentMethodAccount {
  const account = shopper.wallet.accounts.find((one) => one.token === token);
  if (!account) throw notFound('payment_method');
  return account;
}

export interface OpenPayment {
  order: Order;
  payment: PaymentDetail;
}

/** The shopper's instalments of these ids; somebody else's count as unknown. */
export function findPayments(shopper: Shopper, uuids: string[]): OpenPayment[] {
  const all = shopper.orders.flatMap((order) => order.payment_details.map((payment) => ({ order, payment })));
  return [...new Set(uuids)].map((uuid) => {
    const found = all.find(({ payment }) => payment.payment_uuid === uuid);
    if (!found) throw notFound('installment');
    return found;
  });
}

export const arePayable = (payments: OpenPayment[]) => payments.every(({ payment }) => isPayable(payment));

/** Dropped for a shopper who pays the instalment before that day, or whose tier is free of it. */
const isWaived = ({ fee_waive_date, is_waived_for_shopper_tier }: PaymentFee) =>
  is_waived_for_shopper_tier || (fee_waive_date && Date.parse(fee_waive_date) > Date.now());

export const owedFees = (payments: OpenPayment[]): PaymentFee[] =>
  payments.flatMap(({ payment }) => payment.fees).filter((fee) => fee.amount_in_cents > 0 && !isWaived(fee));

/** Fees that are still to be paid with the instalments; the convenience fee depends on the method and comes on top. */
export const openFees = (payments: OpenPayment[]) =>
  sum(owedFees(payments).map((fee) => fee.amount_in_cents));

function waiveFees(payment: PaymentDetail) {
  payment.fees = payment.fees.filter((fee) => !isWaived(fee));
  payment.fee_amount_in_cents = sum(payment.fees.map((fee) => fee.amount_in_cents));
  payment.total_fee_amount_in_cents = payment.fee_amount_in_cents;
  payment.waivable_fee_amount_in_cents = 0;
}

export const principal = (payments: OpenPayment[]) =>
  sum(payments.map(({ payment }) => payment.payment_amount_in_cents));

export const preferenceFeeOf = (shopper: Shopper, account: PaymentMethodAccount | null) =>
  account && isCard(account) && shopper.country === 'US' ? convenienceFee.amount_in_cents : 0;

export const balanceMovement = (
  cents: number,
  more: Partial<StoredBalanceTransaction>,
): StoredBalanceTransaction => ({
  post_date: timeText(Date.now()),
  destination: 'Vorpla balance',
  source: 'Vorpla balance',
  status_description: 'settled',
  display_amount_in_cents: cents,
  logos: { circular_logo_url: '/pages/images/vorpla.svg' },
  ...more,
});

export function moveBalance({ wallet }: Shopper, cents: number, more: Partial<StoredBalanceTransaction>) {
  if (more.status_description !== 'pending') wallet.balance.cents += cents;
  wallet.balance.movements.unshift(balanceMovement(cents, more));
}

/** Books instalments as paid, everywhere they show up. */
export function settle(
  payments: OpenPayment[],
  paidWith: { account?: PaymentMethodAccount; preferenceFeeInCents?: number; balanceCents?: number },
) {
  let balanceLeft = paidWith.balanceCents ?? 0;
  payments.forEach(({ payment }, i) => {
    waiveFees(payment);
    // Once booked, amount plus fees is what the card or bank paid. Where the balance paid fees as well, the
    // amount alone is negative.
    const fromBalance = Math.min(balanceLeft, payment.payment_amount_in_cents + payment.fee_amount_in_cents);
    if (i === 0 && paidWith.preferenceFeeInCents)
      addFee(payment, makeFee(FeeCode.preference, paidWith.preferenceFeeInCents));
    if (paidWith.account) {
      payment.account = payingAccount(paidWith.account);
      payment.payment_method_token = paidWith.account.token;
      payment.payment_method_type_code = paidWith.account.account_type.code;
    }
    if (fromBalance > 0) {
      // It may have paid another part when the order was made.
      (payment.vorpla_balance ??= []).push({
        amount_in_cents: fromBalance,
        date_created: timeText(Date.now()),
      });
      payment.payment_amount_in_cents -= fromBalance;
    }
    balanceLeft -= fromBalance;
    markPaid(payment);
  });
  for (const order of new Set(payments.map((one) => one.order))) refreshOrder(order);
}
