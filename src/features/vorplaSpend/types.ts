export type SpendMerchant = { uuid: string; name: string; logo: string };

/** Where a spend came from. */
type SpendSource = {
  created_at: string;
  source_type_id: number | string;
  source_display_string: string;
  metadata_info: {
    preferred_display_string?: string;
    preferred_card_display_string?: string;
    spend_metadata?: {
      logo_url?: string;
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
  } | null;
};

/** A credit that can still be spent. */
export type Spend = SpendSource & {
  token: string;
  remaining_amount_in_cents: number;
  expires_at: string;
  /** Null: anywhere. */
  merchants: SpendMerchant[] | null;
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
