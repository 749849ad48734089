import { call, put, select } from 'typed-redux-saga';
import { isNotFound, sendOnce } from '@/core/http/sendOnce';
import { i18n } from '@/core/i18n/i18n';
import { takeChanges } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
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
    AlertHelper.show('error', i18n.t('error'), i18n.t('errorRemovingAddress'));
    yield* put({ type: DELETE_ADDRESS_FAILURE, addressUUID });
    return;
  }
  const left = 'answer' in sent ? sent.answer : sent.found;
  const held = yield* select(selectBillingAddresses);
  yield* put(getbillingAddressesSuccess(left ?? held.filter(({ uuid }) => uuid !== addressUUID)));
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
