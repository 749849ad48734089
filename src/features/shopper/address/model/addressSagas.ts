/*
 * Removes a billing address on request and brings the store in line with the outcome. The saga
 * sends the deletion through `sendOnce`, with a look at the remaining addresses to settle whether
 * it took effect. It then either shows an error and reports failure, or replaces the held
 * addresses, reports success and logs the event.
 */
import { call, put, select } from 'typed-redux-saga';
import { isNotFound, sendOnce } from '@/core/http/sendOnce';
import { takeChanges } from '@/core/store/watchRequest';
import { showError } from '@/core/utils/alertHelper';
import { explainFailure } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getbillingAddressesSuccess } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { selectBillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { getUserBillingAddress } from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import {
  DELETE_ADDRESS_FAILURE,
  DELETE_ADDRESS_REQUEST,
  DELETE_ADDRESS_SUCCESS,
  type deleteAddress,
} from './addressActions';
import { deleteBillingAddress } from './addressApi';
import type { AddressRecord } from './types';

/** The shopper's addresses, if that one isn't among them any more. */
async function findOthersOnly(removed: string): Promise<AddressRecord[] | false> {
  const addresses = await getUserBillingAddress();
  // When the last address was removed, `every` holds for the empty list and the result is `[]`,
  // not `false`.
  return addresses.every(({ uuid }) => uuid !== removed) && addresses;
}

function* deleteAddressSaga({ addressUUID }: ReturnType<typeof deleteAddress>) {
  const sent = yield* call(() =>
    sendOnce({
      send: () => deleteBillingAddress(addressUUID),
      lookUp: () => findOthersOnly(addressUUID),
      mayBeRepeat: isNotFound,
    }),
  );
  if (sent.kind !== 'done') {
    showError(
      explainFailure(sent, { refused: 'errorRemovingAddress', unconfirmed: 'addressRemovalUnconfirmed' }),
    );
    // Also needed after an error, or the uuid would stay in `beingDeleted`.
    yield* put({ type: DELETE_ADDRESS_FAILURE, addressUUID });
    return;
  }
  // Asks for the key, not its value, because a successful answer may say nothing of the addresses.
  const left = 'answer' in sent ? sent.answer : sent.found;
  // Read after the request, so that changes to the list made meanwhile are kept.
  const held = yield* select(selectBillingAddresses);
  // Only a missing list falls back to the held one without this address; an empty list is taken as
  // it is.
  yield* put(getbillingAddressesSuccess(left ?? held.filter(({ uuid }) => uuid !== addressUUID)));
  // Comes after the new list: the other way round, the address would briefly be listed as if
  // nobody were deleting it.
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
