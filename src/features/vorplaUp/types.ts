/** Where the shopper stands in the credit-building programme. Every field may be missing. */
export type VorplaUpStatus = {
  vorpla_up_status?: {
    /** Above 0: a member. */
    level?: number;
    /** The programme is offered to the shopper. */
    available?: boolean;
    has_completed_order?: boolean;
    ach_primary_payment_method?: boolean;
  } | null;
  credit_limit?: {
    available_credit_limit_in_cents?: number;
    total_credit_limit_in_cents?: number;
    total_credit_limit_boost_in_cents?: number;
  } | null;
  verification_status?: {
    need_to_verify?: boolean;
    failed_daily_limit?: boolean;
    failed_life_limit?: boolean;
  };
};
