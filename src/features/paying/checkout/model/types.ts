import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';

export type Disclosure = {
  id?: string;
  disclosure_type: string;
  /** The last event that was recorded. */
  disclosure_status?: string;
  accept_on_complete: boolean;
};
export type DisclosureEvent = 'shown' | 'accepted';

export type Addon = { provider: string; amount_in_cents: number };
export type AcceptedAddon = Addon & { selected: true };

/** Empty where none is chosen. */
export type CheckoutAccounts = {
  paying_account_uuid: string;
  down_payment_account_uuid: string;
  scheduled_payment_account_uuid: string;
};

/** A checkout as the back end keeps it. Amounts are whole cents. */
export type CheckoutObject = CheckoutAccounts & {
  uuid: string;
  checkout_url: string;
  /** The kind of purchase. */
  namespace: string;
  classification?: { requires_ob?: boolean };
  merchant_id: number;
  /** Empty where the amount is for any store. */
  merchant_name: string;
  total_user_currency_amount_in_cents: number;
  express_shipping_pricing?: { price_in_cents: number };
  express_tax_pricing?: { total_price_in_cents: number };
  disclosures: Disclosure[];
  available_add_ons: Addon[];
  available_vorpla_balance_in_cents?: number;
  potential_promo_available?: boolean;
  expires_at?: string;
  /** What finalizing answered, once the order is placed. */
  completion?: FinalizeAnswer;
};

/** Why a checkout, or one of its products, was turned down. */
export type Decline = {
  type: 'unprocessable' | 'lender' | 'product';
  reason: string;
  product_code?: string;
  lender?: string;
};
type DeclineMetadata = { subscriptionType?: string };

export type ServiceFee = { FeeAmountInCents: number; IsFeeWaived: boolean };

export type Installment = { amount_in_cents: number; original_amount_in_cents?: number; due_date: string };

/** An offer: one way to pay this checkout. */
export type LoanTerm = {
  uuid: string;
  code: string;
  external_id?: string;
  underwriting_institution: string;
  /** The first payment was raised, to stay within the spending power. */
  is_adjusted_offer?: boolean;
  metadata?: {
    service_fee?: ServiceFee;
    /** Thousandths of a per cent: 2000 is 2 %. */
    vorpla_back_percentage?: number;
  };
  plan: {
    installment_plan: { number_of_installments: number; original_amount_in_cents: number; apr?: number };
    /** The first is paid today. */
    installments: Installment[];
  };
};

export type LoanTermsMetadata = {
  declines: Decline[];
  decline_reason_metadata?: DeclineMetadata;
  selected_loan_term?: LoanTerm;
  credit_limit?: { available_credit_limit_in_cents: number };
  offer_selection_preference?: string;
};

export type LoanTermsAnswer = {
  available_installment_plans: LoanTerm[];
  next_steps: string[];
  underwriting_response_metadata?: LoanTermsMetadata;
};

export type FinalizeAnswer = { single_use_card_token?: string; gift_card_uuid?: string };

export type LoanDocuments = Partial<Record<string, { url?: string }>>;

/** A credit that can lower this checkout. */
export type CheckoutSpend = {
  token: string;
  currency_code: string;
  remaining_amount_in_cents: number;
  original_amount_in_cents: number;
  authorized_amount_in_cents: number;
  settled_amount_in_cents: number;
  is_discount: boolean;
  auto_apply?: boolean;
  is_merchant_locked: boolean;
  linked_merchants?: { merchant_name: string }[];
  /** It comes with joining a plan. */
  require_user_opt_in?: boolean;
  deleted: boolean;
  /** A discount has none. */
  expires_at: string;
  logo_link?: string;
  is_promotion: boolean;
  promo_code?: string;
  promotion_uuid?: string;
  /** The part of the purchase that it covers. */
  applied_amount?: number;
};

export type PromoAnswer = { promo_code?: string; applied_spends: CheckoutSpend[] };

export type CheckoutPromo = {
  uuid: string;
  redeemed_on_current_checkout: boolean;
  currency_code: string;
  spend_award_cents: number;
  discount_percentage: number;
  require_user_opt_in: boolean;
};

export type CheckoutPaymentMethod = PaymentMethodAccount & {
  is_primary?: boolean;
  is_unavailable_for_checkout?: boolean;
  unavailable_for_checkout_reason_code?: string;
  availability_exceptions?: { type: string; exception: string; available: boolean }[];
  fields?: { descriptor: string; value: unknown }[];
};

/** The plan that is offered with the order: a product's first price, with its first promotion. */
export type UpsellProduct = {
  Name: string;
  PlanID: string;
  ProductID: string;
  Frequency: string;
  /** Of a renewal. */
  Amount: number;
  AmountDue?: number;
  /** What joining costs today. */
  SubscriptionAmount: number;
  Currency: string;
  RenewalDate: string;
  Features: string[];
  PromotionName: string;
  PromotionType: string;
  IsDiscountOffer: boolean;
  IsTrialOffer: boolean;
  AutoEnableUpsell: boolean;
};

/** A code, or the body of a refusal. Never the error itself, which holds tokens. */
export type CheckoutError = string | Record<string, unknown>;

/** What the fraud services know of the phone. */
export type DeviceData = {
  blackbox: string;
  accertifyBlackbox: string;
  scriptRetryTimes: string;
  deviceTransactionID: string;
};
