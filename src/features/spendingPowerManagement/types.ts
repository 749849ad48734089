import type { VorplaUpStatus } from '@/features/vorplaUp/types';

/** What the shopper can spend in all. */
export type CreditLimit = NonNullable<VorplaUpStatus['credit_limit']>;

/** What the shopper can spend at one store. */
export type MerchantSpendingPower = {
  merchant_spending_power: number;
  /** 0 or less: nothing is left. */
  available_merchant_spending_power: number;
  /** Empty unless the shopper is declined here. A missing one counts as declined. */
  decline_code?: string;
};

/** What the limit could become. */
export type CounterOffer = {
  increased_spending_power_in_cents: number;
  current_spending_power_in_cents: number;
  payment_plans: { payment_amount_in_cents: number }[];
};
