/**
 * Shapes for a shopper's virtual cards, approved purchases and payment type preferences. The
 * underwriting answer looks for the `multi_use` card and reports its token.
 */
export interface VirtualCard {
  issued_at: string;
  card_type: 'multi_use' | 'single_use';
  vorpla_virtual_card_token: string;
  issuer_card_token: string;
  shopper_uuid: string;
  card_last_four: string;
  state: 'ACTIVE' | 'SUSPENDED' | 'TERMINATED';
  state_reason: string;
  terminated_at?: string;
  suspended_at?: string;
  /**
   * Optional, so code that shows the number or expiry must cope with a card that comes without
   * them.
   */
  card_holder_data?: {
    pan: string;
    expiration_date: string;
    cvv: string;
    first_name: string;
    last_name: string;
  };
  issuer_details: { issuing_bank: string };
  display_usage_type: 'in_store' | 'online' | 'any';
  can_provision: boolean;
}

export interface PurchaseRequest {
  uuid: string;
  current_status_type: string;
  lender: string;
  is_on_demand: boolean;
  issuer_token: string;
  currency_code: string;
  original_amount_in_cents: number;
  /**
   * `availableLimit` subtracts this from the shopper's limit, so it has to shrink as the approval
   * is used or withdrawn.
   */
  available_amount_in_cents: number;
  total_utilized_amount_in_cents: number;
  number_of_payments: 4 | 5;
  expires_at: string;
  merchant_association?: { display_merchant_uuid: string };
}

export interface CardPreference {
  priority: number;
  product_type: 'vorpla-payinfour' | 'vorpla-payinfull';
}
