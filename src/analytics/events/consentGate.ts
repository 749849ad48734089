import { eventConsentOf, type PartialFlagState } from '@/core/flags/consentSelectors';
import type { RootState } from '@/core/store/rootReducer';
import { isQuebecCity } from '@/core/utils/quebec';

/** What the gate reads of the app's state. All of it may still be on its way. */
export interface ConsentState {
  appState?: { didSetUserCountryOnce?: boolean; userCountry?: string | null };
  storeDirectorySlice?: PartialFlagState;
  menu?: Partial<Pick<RootState['menu'], 'cookieConsentRequestStatus' | 'cookieConsent' | 'trackingChoice'>>;
  profileManagementSlice?: Partial<Pick<RootState['profileManagementSlice'], 'ipDetails'>>;
  splashSlice?: { isGuestUser?: boolean };
}

let store: { getState(): ConsentState } | undefined;

export function injectStoreToAnalytics(stateStore: { getState(): ConsentState }) {
  store = stateStore;
}

export const isGuestShopper = (): boolean => !!store?.getState().splashSlice?.isGuestUser;

/**
 * Whether events must be kept from the analytics partner now. Canadian shoppers have to agree first, and
 * until we know who is asked nobody's events go out. The service's own events aren't concerned.
 */
export function shouldDisableEventsForCA(): boolean {
  const state = store?.getState();
  if (!state?.appState?.didSetUserCountryOnce) return true;

  const { status: flagStatus, isNeeded } = eventConsentOf(state.storeDirectorySlice);
  if (!flagStatus || flagStatus === 'initial' || flagStatus === 'inProgress') return true;

  if (state.appState.userCountry !== 'CA') return false;
  if (flagStatus === 'error') return true;

  const consentStatus = state.menu?.cookieConsentRequestStatus;
  if (consentStatus === 'initial' || consentStatus === 'fetching') return true;
  if (state.menu?.trackingChoice === false) return true;
  if (consentStatus === 'error' && !state.menu?.cookieConsent) {
    return isQuebecCity(state.profileManagementSlice?.ipDetails?.city);
  }

  return flagStatus === 'done' && isNeeded && !state.menu?.cookieConsent?.all;
}
