import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { ProductCode } from '../model/checkoutConstants';
import type { CheckoutPaymentMethod } from '../model/types';

type Product = { code?: string } | undefined;

export const shouldAllowPrepaidCard = (product: Product) => product?.code === ProductCode.VorplaPayInFull;

export const isPending = (account: CheckoutPaymentMethod) => !!account.microdeposit_state;

export const accountAvailableByException = (account: CheckoutPaymentMethod) =>
  !account.is_unavailable_for_checkout ||
  !!account.availability_exceptions?.some(
    ({ type, exception, available }) =>
      type === 'checkout' && exception === ProductCode.VorplaPayInFull && available,
  );

/**
 * `is_unavailable_for_checkout` counts for cards only. A bank account is available unless its micro-deposits
 * are pending.
 */
export function IsAccountAvailableForCheckout(account: CheckoutPaymentMethod, product: Product): boolean {
  if (!isDebitOrCreditCard(account)) return !isPending(account);
  if (shouldAllowPrepaidCard(product)) return accountAvailableByException(account);
  return !account.is_unavailable_for_checkout && !account.is_card_prepaid;
}

/** The account to propose: the wanted one, else the primary one, else any. With it, why those before it were passed over. */
export function getAccount(
  accounts: CheckoutPaymentMethod[],
  wanted: string | undefined,
  product: Product,
): [CheckoutPaymentMethod | null, string[]] {
  const reasons: string[] = [];
  for (const account of [
    ...accounts.filter((one) => one.token === wanted),
    ...accounts.filter((one) => one.is_primary),
    ...accounts,
  ]) {
    if (IsAccountAvailableForCheckout(account, product)) return [account, reasons];
    if (account.unavailable_for_checkout_reason_code)
      reasons.push(account.unavailable_for_checkout_reason_code);
  }
  return [null, reasons];
}

/** A shopper with a late-saver fee avoids it only by paying from a bank account. */
export const getIsNotSelectedVisible = (
  isLateSaverFeeShopper: boolean,
  scheduledAccount?: CheckoutPaymentMethod,
) => isLateSaverFeeShopper && (!scheduledAccount || isDebitOrCreditCard(scheduledAccount));
