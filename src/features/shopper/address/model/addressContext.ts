/*
 * Tells analytics whether an address form adds or edits, whether it is for a home or a billing
 * address, and which route is active, read from the navigation state at each call.
 */
import { ADDRESS_MODAL_ACTION, ADDRESS_TYPE } from '@/analytics/catalogue/families/addresses';
import { getActiveRouteName, getCurrentState } from '@/navigation/routes/service';
import type { AddressAnalyticsContext } from './types';

/** What events about an address form tell of it. */
export function addressContext(isHomeAddress: boolean, isEdit: boolean): AddressAnalyticsContext {
  return {
    action: isEdit ? ADDRESS_MODAL_ACTION.EDIT : ADDRESS_MODAL_ACTION.ADD,
    addressType: isHomeAddress ? ADDRESS_TYPE.HOME_ADDRESS : ADDRESS_TYPE.BILLING_ADDRESS,
    currentPage: getActiveRouteName(getCurrentState()),
  };
}
