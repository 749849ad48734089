/** A fee in the words of the back end. */
export interface PreferenceFee {
  amount_in_cents: number;
  front_end_description: string;
}

/** A saved card or bank account. Of its number there are the last digits only. */
export interface PaymentMethodAccount {
  /** What methods are compared by: two of them may end in the same digits. */
  token: string;
  account_short_id: string;
  account_type: { code: number; name: string };
  display_name: string;
  card_name: string;
  institution_name: string;
  issuer_name: string;
  bank_logo_url?: string;
  card_logo_url?: string;
  /** 1 to 12, as a number or as its digits. */
  expiration_month: number | string;
  expiration_year: number | string;
  is_card_prepaid: boolean;
  microdeposit_state?: number;
  status: string;
  created_at: string;
  /** What it costs to pay instalments with this card. */
  preference_fee?: PreferenceFee;
}

/** What a default pays: the first instalment of an order, or the later ones. */
export type DefaultKind = 'first' | 'scheduled';

export interface PaymentMethodsResponse {
  cards: PaymentMethodAccount[];
  bank_accounts: PaymentMethodAccount[];
  prepaid_cards: PaymentMethodAccount[];
  /** Pays the later instalments. */
  default_payment_method?: PaymentMethodAccount;
  /** Pays the first instalment of a purchase. */
  default_down_payment_method?: PaymentMethodAccount;
  available_accounts_for_down_payment: PaymentMethodAccount[];
  available_accounts_for_scheduled_payment: PaymentMethodAccount[];
  can_remove_saved_payment_methods: boolean;
  can_remove_last_payment_method: boolean;
  has_outstanding_payments: boolean;
  has_disabled_accounts: boolean;
}

export interface CardPaymentMethodRequest {
  /** Digits only. */
  pan: string;
  month: string;
  year: string;
  cvc: string;
  /** The saved card whose expiry is renewed. */
  account_token?: string;
  name_on_card: string;
  account_creation_token_uuid: string;
  address_id: string;
  address_street: string;
  address_street2?: string;
  address_city: string;
  postal_code: string;
  address_state: string;
  address_country: string;
}

export interface CardPaymentMethodResponse {
  account_token: string;
  is_prepaid_card: boolean;
  card_scheme: string;
  short_id: string;
}

export interface CardProviderData {
  card_scheme?: string;
  card_type?: string;
  issuer_name?: string;
}

/** What the back end wants to know about a bank account that is typed in. */
export interface ManualAccountAdditionForm {
  fields: { description: string; descriptor: string; value?: string }[];
  account_types: { code: number; name?: string }[];
  currencies: string[];
  country_code?: string;
  /** The shopper has to accept the debit agreement first. */
  require_pad?: boolean;
}

export interface BankItemRequest {
  uuid: string;
  /** The public token of the finished bank link. */
  token: string;
  provider: 1;
  account_ids: string[];
  /** The debit agreement was accepted, and goes out with the new account. */
  requirePad: boolean;
}

export interface NewBankAccount {
  token: string;
  account_short_id: string;
  account_type_name: string;
  institution_name?: string;
}

/** `token` opens the bank link. */
export interface BankProviderConfig {
  token?: string;
}

export interface Microdeposit {
  deposit_1: number;
  deposit_2: number;
}

export interface PayNowIntent {
  uuid: string;
  summary: {
    amount_in_cents: number;
    fee_amount_in_cents: number;
    preference_fee_amount_in_cents: number;
  };
  fees: { name: string; amount_in_cents: number }[];
  preference_fee_enabled: boolean;
  /** "vorpla_balance" among them: the stored balance may pay. */
  available_payment_methods: string[];
}

/** What each method pays: the card or bank account first, then the stored balance. */
export interface PayNowAmountData {
  payment_methods: { payment_method_token: string; amount_in_cents: number }[];
}

export interface StoredBalanceTransaction {
  post_date: string;
  destination: string;
  source: string;
  status_description: 'pending' | 'settled';
  /** Negative for what was spent. */
  display_amount_in_cents: number;
  order_uuid?: string;
  logos?: {
    circular_logo_webp_url?: string;
    circular_logo_url?: string;
    logo_webp_url?: string;
    logo_url?: string;
  };
}

export interface VorplaBalanceAccount {
  token: string;
  available_balance_in_cents: number;
}

/** The same with one page of its movements, the newest first. */
export interface VorplaBalanceMovements extends VorplaBalanceAccount {
  updates: StoredBalanceTransaction[];
}

export interface VorplaBalanceConfiguration {
  default_payment_method?: { token: string };
  min_load_in_cents?: number;
  max_load_in_cents?: number;
  accepted_account_type_codes?: number[];
}

export interface VorplaBalanceLoadIntent {
  uuid: string;
  amount_in_cents: number;
  fee_amount_in_cents: number;
}

export interface VorplaBalanceLoad {
  balance_load_intent_uuid: string;
  payment_method_token: string;
  fee_amount_in_cents: number;
}

export interface MethodFiCard {
  accountID: string;
  accountCreationToken: string;
  source: string;
}
