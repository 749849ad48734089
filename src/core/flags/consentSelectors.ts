import type { RootState } from '@/core/store/rootReducer';
import type { RemoteFlags } from './flagTypes';

export const selectCookieConsentStatus = (state: RootState) => state.menu.cookieConsentRequestStatus;
export const selectHasConsentedToAll = (state: RootState) => !!state.menu.cookieConsent?.all;
export const selectHasRefusedTracking = (state: RootState) => state.menu.trackingChoice === false;
export const selectIpCity = (state: RootState) => state.profileManagementSlice.ipDetails?.city;

const EVENT_CONSENT_FLAG = 'mobile_3786_di_ev_ca';

/** The newer flags, as far as they are there. */
export type PartialFlagState = {
  remoteConfigsV2?: object | null;
  remoteConfigsV2FetchingStatus?: Record<string, string | undefined> | null;
};

/** Whether events wait for a consent in Canada, and how far that is known. */
export function eventConsentOf(held: PartialFlagState | undefined) {
  const flags = held?.remoteConfigsV2 as RemoteFlags | null | undefined;
  return {
    status: held?.remoteConfigsV2FetchingStatus?.[EVENT_CONSENT_FLAG],
    isNeeded: !!flags?.[EVENT_CONSENT_FLAG],
  };
}
