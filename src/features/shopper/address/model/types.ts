import type { AddressEventContext } from '@/analytics/catalogue/families/addresses';

/** A postal address as every feature sends and receives it. */
export type AddressRecord = {
  /** Empty for an address that isn't saved yet. */
  uuid: string;
  id?: string;
  street: string;
  street2: string;
  number: string;
  city: string;
  /** A code of regions.ts where the country has one. */
  state: string;
  postal_code: string;
  country_code: string;
  /** The default billing address; there is one at most. */
  is_default: boolean;
  /** The whole address on one line. */
  formatted_address: string;
  is_verified?: boolean;
  isHomeAddress?: boolean;
  /** What `is_default` was when the form was opened. */
  is_default_initial?: boolean;
};

export type AddressSuggestion = { PlaceID: string; Description: string };

export type PlaceDetails = Pick<
  AddressRecord,
  'street' | 'street2' | 'city' | 'state' | 'postal_code' | 'country_code' | 'formatted_address'
> & { lat?: number; lng?: number };

export type AddressAnalyticsContext = AddressEventContext;

/** A choice that the address search hands to a form. */
export type AddressDropdownEntry = { key: string; value: string };
