import type { VorplaUpStatus } from '@/features/shopper/creditBuilding/model/types';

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

/** An example of an order above the spending power, made up for by a larger first payment. */
export type CounterOffer = {
  /** By how much it may be above. */
  increased_spending_power_in_cents: number;
  current_spending_power_in_cents: number;
  payment_plans: { payment_amount_in_cents?: number }[];
};
