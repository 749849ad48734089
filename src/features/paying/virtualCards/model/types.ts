/** Records of the shopper's cards, as the back end sends them. Amounts are whole cents. */

export type VirtualCard = {
  issued_at: string;
  /** The shopper's lasting card, or the card of one approved amount. */
  card_type: 'multi_use' | 'single_use';
  vorpla_virtual_card_token: string;
  issuer_card_token: string;
  shopper_uuid: string;
  card_last_four: string;
  /** Any other state than "ACTIVE" is a locked or ended card. */
  state: 'ACTIVE' | 'SUSPENDED' | 'TERMINATED';
  state_reason: string;
  terminated_at?: string;
  suspended_at?: string;
  /** Only there when it was asked for. */
  card_holder_data?: {
    pan: string;
    /** "MMYY". */
    expiration_date: string;
    cvv: string;
    first_name?: string;
    last_name?: string;
  };
  issuer_details?: { issuing_bank?: string };
  display_usage_type: 'in_store' | 'online' | 'any';
  /** May be pushed to the phone's wallet. */
  can_provision: boolean;
};

/** An approved amount, to be spent with a virtual card. */
export type PurchaseRequest = {
  uuid: string;
  current_status_type: string;
  lender: string;
  /** Belongs to a single-use card. */
  is_on_demand: boolean;
  /** Names the amount's card when its details are fetched. */
  issuer_token: string;
  currency_code: string;
  original_amount_in_cents: number;
  available_amount_in_cents: number;
  total_utilized_amount_in_cents: number;
  number_of_payments: number;
  expires_at: string;
  /** The only store that takes the amount; without one every store does. */
  merchant_association?: { display_merchant_uuid: string };
};

export type CardEntry = { virtual_card: VirtualCard; purchase_request?: PurchaseRequest };
export type VirtualCardPurchaseRequest = { virtual_card: VirtualCard; purchase_request: PurchaseRequest };

export type CardPreference = {
  /** 1 is tried first. */
  priority: number;
  product_type: 'vorpla-payinfour' | 'vorpla-payinfull';
};

/** A retailer's card programme that the shopper takes part in. */
export type CpmStoreDetails = { cpm_name: string; cpm_tag: string };

export type StoreLocation = {
  store: string;
  dba: string;
  address: string;
  city: string;
  state: string;
  postal_code: string;
  lat: number;
  lng: number;
  /** In miles, from the searched point. */
  distance: number;
  logo_url?: string;
};

type AndroidPayParams = { device_id: string; wallet_account_id: string };
export type ApplePayParams = { certificates: string[]; nonce: string; nonce_signature: string };

/** What a phone's wallet needs to be told before it gets a card. */
export type Provision = {
  provision_type: 'android_pay' | 'apple_pay';
  virtual_card_token?: string;
  android_pay_params?: AndroidPayParams;
  apple_pay_params?: ApplePayParams;
};

export type AppleProvisioningData = {
  encrypted_pass_data: string;
  activation_data: string;
  ephemeral_public_key: string;
};

export type AndroidProvisioningData = {
  opaque_payment_card: string;
  display_name: string;
  last_digits: string;
  user_address_name: string;
  user_address_1: string;
  user_city: string;
  user_state: string;
  user_country: string;
  user_postal_code: string;
  user_phone: string;
};

export type WalletTokenQuery = {
  program_token: string;
  wallet_type?: 'ANDROID_PAY' | 'APPLE_PAY';
  wallet_account_id?: string;
  device_id?: string;
  nonce?: string;
  nonce_signature?: string;
};

export type FraudReport = {
  program_token: string;
  virtual_card_token: string;
  select_a_problem?: string;
  tell_us_more?: string;
  other_users_access?: boolean;
  written_down_vc_details?: boolean;
  in_store_purchases?: boolean;
};

/** Whether chosen instalments may be paid in cash, and what it costs. */
export type CashPayEligibility = {
  uuid: string;
  amount_in_cents: number;
  fee_amount_in_cents?: number;
  preference_fee_amount_in_cents?: number;
  pos_fee_amount_in_cents?: number;
  charge_at_pos: boolean;
  /** There when the answer is no. */
  cash_pay_request_denial?: unknown;
};

export type PaymentBarcode = { uuid: string; account_number: string };
/** The code is empty while the cashier hasn't taken the money: see `BarocdePaymentStatusCode`. */
export type CashPayConfirmation = { status_code: string };

/** A store's card programme that the shopper has just joined. */
export type ProgramData = {
  cpm_name: string;
  cpm_tag: string;
  welcome: { image: string };
  cpm_steps: { image: string; title: string; subtitle: string }[];
};
