/**
 * Shapes for a saved payment account and for one movement of the stored balance. Cards and banks
 * share the account shape, so the card fields must be filled in for a bank too.
 */
export interface PaymentMethodAccount {
  token: string;
  account_short_id: string;
  account_type: { code: number; name: string };
  display_name: string;
  card_name: string;
  institution_name: string;
  issuer_name: string;
  bank_logo_url: string;
  card_logo_url: string;
  expiration_month: number;
  expiration_year: number;
  is_card_prepaid: boolean;
  microdeposit_state?: number;
  status: string;
  created_at: string;
  /**
   * Left out when paying with this account costs nothing extra.
   */
  preference_fee?: { amount_in_cents: number; front_end_description: string };
}

export interface StoredBalanceTransaction {
  post_date: string;
  destination: string;
  source: string;
  status_description: 'pending' | 'settled';
  display_amount_in_cents: number;
  order_uuid?: string;
  logos: { circular_logo_url?: string; logo_url?: string };
}
