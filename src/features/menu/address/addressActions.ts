/**
 * Names and builds the delete request that `addressSagas` listens for.
 */
export const DELETE_ADDRESS_REQUEST = 'ADDRESS_MANAGEMENT/DELETE_ADDRESS_REQUEST';

/** Removes a billing address. */
export const deleteAddress = (addressUUID: string) =>
  ({ type: DELETE_ADDRESS_REQUEST, addressUUID }) as const;
