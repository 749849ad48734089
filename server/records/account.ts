export type Locale = 'en-US' | 'es-US' | 'en-CA' | 'fr-CA';
export type ShopperCountry = 'US' | 'CA';

export interface AddressRecord {
  uuid: string;
  id: string;
  street: string;
  street2: string;
  number: string;
  city: string;
  state: string;
  postal_code: string;
  country_code: string;
  is_default: boolean;
  formatted_address: string;
  is_verified: boolean;
}

export interface ProfileFee {
  amount_in_cents: number;
  front_end_description: string;
}

export interface CommunityProfile {
  username: string;
  display_name: string;
  avatar_url: string;
}

export interface Underwriting {
  decisioning_status: {
    is_eligible: boolean;
    can_provision: boolean;
    user_limit: { user_limit_in_cents: number; user_usable_limit_in_cents: number };
    disqualified_reasons: {
      is_denied: boolean;
      need_funding_payment_method: boolean;
      decline_reason_code: string;
    };
  };
  program_statuses: { program_token: string; virtual_card_token: string }[];
}
