/**
 * Describes an order and what hangs from it: its payments, their fees and paying accounts,
 * refunds, rescheduling choices and partner loans. Amounts are in cents. An order keeps its own
 * totals and flags beside `payment_details`, and nothing in these types holds the two in step, so
 * code that changes a payment must update the order too. The profile and limit calculations read
 * from both levels.
 */
export interface PaymentFee {
  code: number;
  description: string;
  amount_in_cents: number;
  fee_waive_date?: string;
  created_at: string;
  is_waived_for_shopper_tier?: boolean;
  waive_for_shopper_tier_name?: string;
}

export interface PayingAccount {
  account_short_id: string;
  account_type_code: number;
  account_type_name: string;
  institution: string;
  token: string;
}

/**
 * Carries its order's uuid and merchant name, so a payment can still be traced when those of
 * several orders are put into one list, as `profileOf` does.
 */
export interface PaymentDetail {
  payment_uuid: string;
  order_uuid: string;
  merchant_name: string;
  installment_number: number;
  due_date: string;
  original_due_date: string;
  previous_due_date: string;
  paid_date: string;
  payment_status_code: number;
  payment_status: string;
  payment_amount_in_cents: number;
  fee_amount_in_cents: number;
  total_fee_amount_in_cents: number;
  waivable_fee_amount_in_cents: number;
  currency_code: string;
  fees: PaymentFee[];
  fee_rebate?: { amount_in_cents: number; description: string; created_at: string }[];
  vorpla_spends?: {
    amount_in_cents: number;
    is_refunded: boolean;
    is_promotion: boolean;
    date_created: string;
  }[];
  vorpla_balance?: { amount_in_cents: number; date_created: string }[];
  account: PayingAccount;
  payment_method_token: string;
  payment_method_type_code: number;
  retailer_name?: string;
  can_be_paid_off_early: boolean;
  can_be_rescheduled: boolean;
  requires_attention: boolean;
  /**
   * One such payment on any order marks the whole profile as delinquent and as having a failed
   * payment.
   */
  is_delinquent: boolean;
  /**
   * The profile reads this flag without asking whether the payment has been paid since.
   */
  is_late: boolean;
  is_overdue: boolean;
  is_paid_late: boolean;
  /**
   * May stay true after payment, because the profile checks separately that the payment is still
   * unpaid.
   */
  is_rescheduled: boolean;
}

export interface RescheduleStatus {
  can_be_rescheduled: boolean;
  possible_reschedule_dates: string[];
  can_be_rescheduled_past_due_date_for_free: boolean;
  available_post_due_date_reschedules_for_payment: number;
  reschedule_fee_in_cents: number;
}

export interface Order {
  id: number;
  order_uuid: string;
  external_order_number: string;
  merchant_name: string;
  description: string;
  status: string;
  current_order_status_code: number;
  date_created: string;
  currency_code: string;
  lender: string;
  total_amount_in_cents: number;
  paid_amount_in_cents: number;
  /**
   * Reduces the shopper's free limit, unless the order has `long_term_lending_details`.
   */
  unpaid_amount_in_cents: number;
  total_refund_in_cents: number;
  total_refund_issued_to_user_in_cents: number;
  potential_late_fee_cost_in_cents: number;
  /**
   * A single order with this set is enough for `has_completed_order` in the credit-building
   * status.
   */
  is_paid: boolean;
  is_auth_only: boolean;
  is_delinquent: boolean;
  is_rescheduled: boolean;
  is_affiliate_program_purchase: boolean;
  is_gift_card_order: boolean;
  is_on_demand_order: boolean;
  requires_attention: boolean;
  has_late_unpaid_payment: boolean;
  has_delinquent_unpaid_payment: boolean;
  should_display_pay_early: boolean;
  dispute_status_code: number;
  dispute_type_name: string;
  dispute_request_id: number;
  dispute_request_status: string;
  installment_plan_id: number;
  truth_in_lending: string;
  truth_in_lending_agreement_url?: string;
  purchase_request_html?: string;
  purchase_request_url?: string;
  /**
   * Can be null as well as an empty list, so check it before looping.
   */
  one_time_virtual_card_tokens: string[] | null;
  post_due_date_reschedules: number;
  /**
   * Each entry names its payment, so match on `payment_uuid` and not on the position in the list.
   */
  rescheduling_status: (RescheduleStatus & { payment_uuid: string })[];
  refund_details: {
    date_created: string;
    refund_amount_in_cents: number;
    refund_amount_issued_to_user_in_cents: number;
    refund_reason: string;
  }[];
  payment_details: PaymentDetail[];
  /**
   * Its mere presence marks a partner's loan. An order with 30000 unpaid and this object set takes
   * nothing from the limit; without it, the same order takes all 30000.
   */
  long_term_lending_details?: {
    lender_id: 'ally' | 'bread' | 'oportun';
    account_open_date?: string;
    current_balance_in_cents: number;
    paid_amount_in_cents: number;
    total_amount_in_cents: number;
    payment_amount_in_checkout: number;
    monthly_payment_in_cents: number;
    payment_due_date: string;
    truth_in_lending_link: string;
  };
  vorpla_back_award?: { amount_awarded_in_cents: number; processed_at: string };
  late_saver_fee?: { front_end_description: string; amount_in_cents: number };
  addons?: { provider: string; amount_in_cents: number; total_refunded_in_cents: number }[];
  refinance_eligibility?: { is_eligible: boolean };
}
