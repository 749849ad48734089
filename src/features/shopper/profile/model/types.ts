export type ProfileFee = { amount_in_cents: number; front_end_description: string };

/** The signed-in shopper. Any field may be missing: a missing mark is off. */
export type ShopperProfile = Partial<{
  id: string;
  email: string;
  email_verified: boolean;
  first_name: string;
  last_name: string;
  /** "MM/DD/YYYY". */
  dob: string;
  phone: string;
  country_code: string;
  /** The language saved for the shopper. */
  locale: string;
  is_eligible_for_es_locale: boolean;
  /** The card programme. */
  program_token: string;
  credit_limit: { available_credit_limit_in_cents?: number };
  has_residency_address: boolean;
  has_collections: boolean;
  has_failed_payment: boolean;
  /** A payment is overdue or failed. */
  is_delinquent: boolean;
  has_active_rescheduled_payments: boolean;
  has_active_late_payments: boolean;
  /** Marked as fraud or block-listed: the shop leaves out what such shoppers can't use. */
  is_bof: boolean;
  ssn_collection_status: string;
  late_saver_fee: ProfileFee;
  preference_fee: ProfileFee;
}>;
