import type { RootState } from '@/core/store/rootReducer';

export const selectCookieConsentStatus = (state: RootState) => state.menu.cookieConsentRequestStatus;
export const selectHasConsentedToAll = (state: RootState) => !!state.menu.cookieConsent?.all;
export const selectHasRefusedTracking = (state: RootState) => state.menu.trackingChoice === false;
export const selectIpCity = (state: RootState) => state.profileManagementSlice.ipDetails?.city;
