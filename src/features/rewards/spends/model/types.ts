export type SpendMerchant = { uuid: string; name: string; logo?: string };

/** Where a spend came from. */
export type SpendSource = {
  created_at: string;
  source_type_id: number | string;
  source_display_string: string;
  metadata_info?: {
    preferred_display_string?: string;
    preferred_card_display_string?: string;
    spend_metadata?: { logo_url?: string };
    game?: string;
    app?: string;
    referrer?: string;
    referee?: string;
    /** Cents. */
    order_total?: number;
    spend_back_rate_string?: string;
    earned_at?: string;
    transferrable_to_balance?: boolean;
  };
};

/** A credit that can still be spent. */
export type Spend = SpendSource & {
  token: string;
  remaining_amount_in_cents: number;
  expires_at: string;
  /** Null: anywhere. A list: there. It counts for neither where that is empty or missing. */
  merchants?: SpendMerchant[] | null;
};

/** An entry of the list of spends. Only an entry of a single spend tells its source. */
export type SpendGroup = Partial<SpendSource> & {
  type: 'spendAnywhere' | 'merchantSpecific';
  remaining_amount_in_cents: number;
  merchants: SpendMerchant[];
  /** That of its first spend. */
  expires_at: string;
  associatedSpends: Spend[];
};

export enum SpendDescription {
  Created = 'Created',
  Purchase = 'Purchase',
  Refund = 'Refund',
}

/** A line of the history. What its amount does to the credit follows from `description`. */
export type SpendTransaction = {
  created_at: string;
  description: SpendDescription | `${SpendDescription}`;
  amount_in_cents: number;
  currency_code: string;
  merchant_name?: string;
  /** Of a purchase that isn't completed yet. */
  is_pending_for_purchase_request?: boolean;
};

/** Cashback that is still on its way, or was refused. */
export type RewardEarning = {
  date: string;
  commission_amount_in_cents: number;
  /** The order's total. */
  sale_amount_in_cents: number;
  source: string;
  spend_back_rate?: string;
  percentage?: string | number;
  merchant_name: string;
  merchant_logo?: string;
  source_type_id?: number | string;
};

export type RewardEarningsPage = { rows: RewardEarning[]; page?: number; total_pages?: number };

export type PendingTotal = { total_pending_in_cents?: number };

export type AppliedPromoCode = {
  vorpla_spend_amount?: number;
  /** "MM/DD/YY". */
  vorpla_spend_expiry_date?: string;
  frontend_messaging?: string;
};

export type RecentAction = { spend_amount?: number; message?: string };

/** The fields of a deal beside those of its store. */
export type SpendDeal = {
  id: number;
  merchantUUID: string;
  merchantName: string;
  logoUrl?: string;
  title?: string;
  content?: string;
};

/** A line of the details box. The one with the key "status" is a chip. */
export type SpendDetailRow = { label: string; value: string; key: string };

export type SpendMerchantNameAndLogo = { name: string; logo?: string };
