/**
 * Plain shapes for a shopper's language, country, address, fee and community profile. Both unions
 * are closed, so a new locale or country must be added here first.
 */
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
