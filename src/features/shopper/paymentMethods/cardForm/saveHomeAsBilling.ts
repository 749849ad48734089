/*
 * Copies a home address into a new default billing address through the address API, with analytics
 * before and after. Callers can leave it unawaited: a refused or failed request is dealt with here
 * and isn't passed on, and `onSaved` runs only after a success.
 */
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { showError } from '@/core/utils/alertHelper';
import { refusalOf } from '@/core/utils/errors';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { addAddress } from '@/features/shopper/address/model/addressApi';
import type { AddressRecord } from '@/features/shopper/address/model/types';

/** The home that a card was billed to becomes the default billing address. The card is saved whatever comes of it. */
export async function saveHomeAsBilling(home: AddressRecord, onSaved?: () => void): Promise<void> {
  const events = GAEventCatalog.AddressManagement;
  events.AddressSubmitted();
  const { street, city, state, postal_code, country_code, formatted_address } = home;
  const address = { street, city, state, postal_code, country_code, formatted_address };
  try {
    await addAddress({
      ...address,
      uuid: '',
      id: '',
      number: home.number || '',
      street2: '',
      is_default: true,
      is_verified: false,
    });
  } catch (error) {
    // A bad request ends quietly, without a report or an alert; other failures get both.
    if (refusalOf(error).status === http.StatusBadRequest) return;
    captureException(error);
    showError(i18n.t('errorAddress'));
    return;
  }
  // This stands outside the try, so trouble in `onSaved` isn't shown as a failed address.
  tell(() => {
    events.AddressAddedSuccessfully();
    onSaved?.();
  });
}
