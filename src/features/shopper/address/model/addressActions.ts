/*
 * Names the three stages of a billing address removal; a request ends in success or failure with
 * the same `addressUUID`.
 */
import { defineAction } from '@/core/utils/defineAction';

export const DELETE_ADDRESS_REQUEST = 'ADDRESS_MANAGEMENT/DELETE_ADDRESS_REQUEST';
export const DELETE_ADDRESS_SUCCESS = 'ADDRESS_MANAGEMENT/DELETE_ADDRESS_SUCCESS';
export const DELETE_ADDRESS_FAILURE = 'ADDRESS_MANAGEMENT/DELETE_ADDRESS_FAILURE';

/** Removes a billing address. */
export const deleteAddress = defineAction(DELETE_ADDRESS_REQUEST, (addressUUID: string) => ({ addressUUID }));
