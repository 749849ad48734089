import type { AddressRecord, PlaceDetails } from './types';

export type AddressManagementParams = { addressUpdatedSuccess?: boolean };

export type AddressFormParams = {
  /** The address to edit. */
  address?: AddressRecord;
  isHomeAddress?: boolean;
  /** Gets the address as it was saved, where the answer holds it. */
  onSuccess?: (saved?: AddressRecord) => void;
};

export type AddressSearchType = 'country' | 'state' | 'street';

export type AddressChoice =
  /** The code of a country or state, or a street as it was typed. */
  | { key: AddressSearchType; value: string }
  /** A whole address that the search found. */
  | { key: 'street'; place: PlaceDetails; description: string; place_id: string };

export type AddressSearchParams = {
  type: AddressSearchType;
  country: string;
  onSelect?: (choice: AddressChoice) => void;
};
