/*
 * Amounts are whole cents. Times carry their own offset and are read in it. A missing boolean counts as false.
 */

export interface PaymentFee {
  /** See `FeeCodes`. */
  code: number;
  description: string;
  amount_in_cents: number;
  /** Until then the fee can still be waived. */
  fee_waive_date?: string;
  created_at: string;
  is_waived_for_shopper_tier?: boolean;
  waive_for_shopper_tier_name?: string;
}

export interface FeeRebate {
  amount_in_cents: number;
  description: string;
  created_at: string;
}

export interface PayingAccount {
  /** The last digits. */
  account_short_id: string;
  account_type_code: number;
  account_type_name: string;
  institution: string;
  token: string;
}

/** What the app works out for each instalment when it arrives; see `modifyPayments`. */
interface PaymentMarks {
  was_rescheduled: boolean;
  is_paid: boolean;
  is_processing: boolean;
  is_failed: boolean;
  is_sent_to_collections: boolean;
  is_cancelled: boolean;
  is_pending: boolean;
  is_paused: boolean;
  earliest_fee_waive_date: string;
  vorpla_spend_amount_in_cents: number;
  /** The one instalment of the opened order that "pay now" begins with. */
  is_next_for_pay_now: boolean;
}

/** One instalment. */
export interface PaymentDetail extends Partial<PaymentMarks> {
  payment_uuid: string;
  order_uuid: string;
  merchant_name: string;
  /** From 1. */
  installment_number: number;
  due_date: string;
  original_due_date: string;
  previous_due_date?: string;
  paid_date?: string;
  /** See `PaymentStatusTypeCode`. */
  payment_status_code: number;
  payment_status: string;
  payment_amount_in_cents: number;
  fee_amount_in_cents: number;
  /** The fees as the list of upcoming payments reports them. */
  total_fee_amount_in_cents: number;
  waivable_fee_amount_in_cents: number;
  currency_code: string;
  fees: PaymentFee[];
  fee_rebate?: FeeRebate[];
  vorpla_spends?: {
    amount_in_cents: number;
    is_refunded: boolean;
    is_promotion: boolean;
    date_created: string;
  }[];
  vorpla_balance?: { amount_in_cents: number; date_created: string }[];
  account: PayingAccount;
  payment_method_token: string;
  /** An account type, or `PaymentMethodTypeCode.InStore` for cash. */
  payment_method_type_code: number;
  /** Where cash was paid. */
  retailer_name?: string;
  can_be_paid_off_early: boolean;
  can_be_rescheduled: boolean;
  requires_attention: boolean;
  /** It failed. */
  is_delinquent: boolean;
  is_late: boolean;
  is_overdue: boolean;
  is_paid_late: boolean;
  is_rescheduled: boolean;
}

export interface RescheduleStatus {
  can_be_rescheduled: boolean;
  /** Earliest first. */
  possible_reschedule_dates: string[];
  can_be_rescheduled_past_due_date_for_free: boolean;
  available_post_due_date_reschedules_for_payment: number;
  reschedule_fee_in_cents: number;
}

export interface RefundDetail {
  date_created: string;
  refund_amount_in_cents: number;
  refund_amount_issued_to_user_in_cents: number;
  refund_reason: string;
}

/** A loan that a partner holds: its instalments are the lender's business. */
export interface LongTermLendingDetails {
  lender_id: 'ally' | 'bread' | 'oportun';
  /** Missing until the lender has opened the account. */
  account_open_date?: string;
  /** Missing: nobody knows what is paid. */
  current_balance_in_cents?: number;
  paid_amount_in_cents?: number;
  total_amount_in_cents: number;
  payment_amount_in_checkout: number;
  monthly_payment_in_cents?: number;
  payment_due_date?: string;
  truth_in_lending_link?: string;
}

/** One purchase. */
export interface Order {
  id: number;
  order_uuid: string;
  external_order_number: string;
  merchant_name: string;
  description: string;
  status: string;
  /** See `OrderStatusCode`. */
  current_order_status_code: number;
  date_created: string;
  currency_code: string;
  /** "webbank" has rules of its own. */
  lender?: string;
  /** Without fees. */
  total_amount_in_cents: number;
  paid_amount_in_cents: number;
  unpaid_amount_in_cents: number;
  total_refund_in_cents: number;
  total_refund_issued_to_user_in_cents: number;
  potential_late_fee_cost_in_cents: number;
  is_paid?: boolean;
  is_auth_only: boolean;
  is_delinquent: boolean;
  is_rescheduled: boolean;
  is_affiliate_program_purchase: boolean;
  is_gift_card_order: boolean;
  /** Bought with an on-demand virtual card. */
  is_on_demand_order?: boolean;
  requires_attention: boolean;
  /** Worked out by the app when a page of orders arrives. */
  has_waivable_fees?: boolean;
  has_late_unpaid_payment?: boolean;
  has_delinquent_unpaid_payment?: boolean;
  should_display_pay_early: boolean;
  /** 0: no dispute. */
  dispute_status_code: number;
  dispute_type_name: string;
  dispute_request_id: number;
  dispute_request_status: string;
  /** 11 together with `long_term_lending_details`: a loan of a partner. */
  installment_plan_id: number;
  truth_in_lending: string;
  truth_in_lending_agreement_url?: string;
  purchase_request_html?: string;
  purchase_request_url?: string;
  /** The one-time cards that paid the order. */
  one_time_virtual_card_tokens?: string[];
  post_due_date_reschedules: number;
  rescheduling_status: (RescheduleStatus & { payment_uuid: string })[];
  refund_details: RefundDetail[];
  payment_details: PaymentDetail[];
  long_term_lending_details?: LongTermLendingDetails;
  vorpla_back_award?: { amount_awarded_in_cents: number; processed_at: string };
  late_saver_fee?: { front_end_description: string; amount_in_cents: number };
  /** "seel" guarantees the delivery. */
  addons?: { provider: string; amount_in_cents: number; total_refunded_in_cents: number }[];
  refinance_eligibility?: { is_eligible: boolean };
}

export interface GroupedOrders {
  requiresAttention: Order[];
  ok: Order[];
  number_of_orders: number;
}

export interface MissedPayments {
  payment_details: PaymentDetail[];
  /** How many there are on the server. */
  total_record?: number;
}

/** By days from today: 0 to 8, 8 to 15, 15 to 31, and later. */
export interface NextPaymentsByDayRange {
  nextSeven: PaymentDetail[];
  nextFourteen: PaymentDetail[];
  nextThirty: PaymentDetail[];
  futurePayment: PaymentDetail[];
}

export interface OrderTotals {
  total_in_cents: number;
  weeks_0_to_2_in_cents: number;
  weeks_2_to_4_in_cents: number;
  weeks_4_to_6_plus_in_cents: number;
}

/** The one-time card that paid an order. It lives in memory only, and only while its screen is open. */
export interface VirtualCardDetails {
  is_user_blacklisted: boolean;
  pan: string;
  expiration_date: string;
  cvv_number: string;
  firstname: string;
  lastname: string;
  is_alive: boolean;
}

export interface SplitOrderCheckoutResponse {
  checkout_url: string;
  is_eligible: boolean;
  ineligible_reason: string;
}

export interface OrderSummary {
  orders_with_service_fee_count: number;
}

export type OrdersFilter = 'upcoming-payments' | 'active' | 'all';
