/*
 * Deletes a billing address on request and brings the store in line with the answer. Success and
 * failure actions both carry the address's id, so a listener can tell which deletion ended.
 */
import { call, put } from 'typed-redux-saga';
import { i18n } from '@/core/i18n/i18n';
import { takeChanges } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
import { reportUnexpected } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getbillingAddressesSuccess } from '@/features/paymentMethodManagement/paymentMethodActions';
import {
  DELETE_ADDRESS_FAILURE,
  DELETE_ADDRESS_REQUEST,
  DELETE_ADDRESS_SUCCESS,
  type deleteAddress,
} from './addressActions';
import { deleteBillingAddress } from './addressApi';
import type { AddressRecord } from './types';

function* deleteAddressSaga({ addressUUID }: ReturnType<typeof deleteAddress>) {
  let left: AddressRecord[];
  try {
    // The answer is the list of addresses that remain, so no second fetch is needed. Only this
    // call is inside the `try`: an error in the steps after it isn't reported as a failed
    // deletion.
    left = yield* call(deleteBillingAddress, addressUUID);
  } catch (error) {
    reportUnexpected(error);
    AlertHelper.show('error', i18n.t('error'), i18n.t('errorRemovingAddress'));
    yield* put({ type: DELETE_ADDRESS_FAILURE, addressUUID });
    return;
  }
  // The new list goes in before the success action, so whoever reacts to that finds the address
  // gone.
  yield* put(getbillingAddressesSuccess(left));
  yield* put({ type: DELETE_ADDRESS_SUCCESS, addressUUID });
  GAEventCatalog.AddressManagement.AddressDeleted(addressUUID);
}

export const addressSagas = [
  takeChanges(
    DELETE_ADDRESS_REQUEST,
    ({ addressUUID }: ReturnType<typeof deleteAddress>) => addressUUID,
    deleteAddressSaga,
  ),
];
