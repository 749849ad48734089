/*
 * Reads cookie consent and the city found by IP address out of the store, through a narrow local
 * view of the two slices involved.
 */
import type { RootState } from '@/core/store/rootReducer';

export type CookieConsent = { all?: boolean };
export type ConsentRequestStatus = 'initial' | 'fetching' | 'success' | 'error';

type ConsentState = {
  menu: { cookieConsentRequestStatus?: ConsentRequestStatus; cookieConsent?: CookieConsent | null };
  profileManagementSlice: { ipDetails?: { city?: string | null } | null };
};

/**
 * The double cast switches type checking off: renaming one of these fields in its slice won't fail
 * here at compile time.
 */
const read = (state: RootState) => state as unknown as ConsentState;

export const selectCookieConsentStatus = (state: RootState) => read(state).menu.cookieConsentRequestStatus;
export const selectHasConsentedToAll = (state: RootState) => !!read(state).menu.cookieConsent?.all;
export const selectIpCity = (state: RootState) => read(state).profileManagementSlice.ipDetails?.city;
