import type { CreditLimit, MerchantSpendingPower } from './types';

/** Arithmetic of what is left to spend, in total and at one store. Percentages keep their fraction. */

const limits = ({
  available_credit_limit_in_cents: available = 0,
  total_credit_limit_in_cents: total = 0,
}: CreditLimit) => ({ available, total });

/** No number when there is no limit at all. */
export function caculateAvailableSpendingPowerLimitPercentageByTotal(creditLimit: CreditLimit): number {
  const { available, total } = limits(creditLimit);
  return (available / total) * 100;
}

/** Nothing is spent. */
export function checkMaxSpendingPowerLimitAvailableByTotal(creditLimit: CreditLimit): boolean {
  const { available, total } = limits(creditLimit);
  return available === total;
}

/** Nothing is left. */
export const checkMinSpendingPowerLimitAvailableByTotal = (creditLimit: CreditLimit): boolean =>
  limits(creditLimit).available <= 0;

/** The cents that are left, or 0 when the record makes no sense. */
export function getSpendingAmountFromCreditLimit(creditLimit: CreditLimit | null | undefined): number {
  const { available, total } = limits(creditLimit ?? {});
  return available > 0 && available <= total ? available : 0;
}

/** The same in percent. */
export function getAvailableSpendingPercentageFromCreditLimit(
  creditLimit: CreditLimit | null | undefined,
): number {
  const available = getSpendingAmountFromCreditLimit(creditLimit);
  return available && (available / limits(creditLimit ?? {}).total) * 100;
}

export const caculateSpentSpendingPowerLimitAmountByMerchant = (power: MerchantSpendingPower): number =>
  power.merchant_spending_power - power.available_merchant_spending_power;

export const caculateAvailableSpendingPowerLimitPercentageByMerchant = (
  power: MerchantSpendingPower,
): number => (power.available_merchant_spending_power / power.merchant_spending_power) * 100;

export const checkMaxSpendingPowerLimitAvailableByMerchant = (power: MerchantSpendingPower): boolean =>
  power.available_merchant_spending_power === power.merchant_spending_power;

export const checkMinSpendingPowerLimitAvailableByMerchant = (power: MerchantSpendingPower): boolean =>
  power.available_merchant_spending_power <= 0;
