/*
 * Keeps the flags of start-up and sign-in, with the actions that change them and the selectors
 * that read them. An action sets one or two fields, and the rest of the state is carried over. The
 * last selectors join this part with the biometrics and the guest flag to decide whether the
 * shopper may be served. While the app initializes, being signed in is not enough: the state of
 * the lock must be known and must not guard the session. A guest is not guarded, even with
 * biometrics enabled.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { defineAction } from '@/core/utils/defineAction';
import type { LOGOUT_REASON } from '@/core/store/logoutReason';

/** Start-up and sign-in flags. The session's watchers answer some of these actions too. */
export const AUTH_AND_NAVIGATE = 'SPLASH/AUTH_AND_NAVIGATE';
export const LOGGED_IN = 'SPLASH/LOGGED_IN';
export const LOGGED_OUT = 'SPLASH/LOGGED_OUT';
export const SET_GO_TO_OTP_AFTER_SPLASH = 'SPLASH/SET_GO_TO_OTP_AFTER_SPLASH';
export const SET_GO_TO_BILLING_AFTER_SPLASH = 'SPLASH/SET_GO_TO_BILLING_AFTER_SPLASH';
export const APP_INITIALIZED = 'SPLASH/APP_INITIALIZED';
export const FIRST_CONTENT_PAINTED = 'SPLASH/FIRST_CONTENT_PAINTED';
export const LAST_DATE_WHEN_LOGOUT_EVENT_SENT = 'SPLASH/LAST_DATE_WHEN_LOGOUT_EVENT_SENT';

/**
 * In milliseconds, as it is subtracted from `Date.now()` below.
 */
export const TIME_BETWEEN_LOGOUT_EVENT = 30000;

export const authAndNavigate = defineAction(
  AUTH_AND_NAVIGATE,
  (payload: { checkAuthLevel?: boolean } = {}) => ({ payload }),
);
export const setLoggedIn = defineAction(LOGGED_IN);
/**
 * The reason travels as `source`, not as `payload`, and the reducer below doesn't store it.
 */
export const setLoggedOut = defineAction(LOGGED_OUT, (source: LOGOUT_REASON) => ({ source }));
export const setGoToOTPAfterSplash = defineAction(SET_GO_TO_OTP_AFTER_SPLASH, (payload: boolean) => ({
  payload,
}));
export const setGoToBillingAfterSplash = defineAction(SET_GO_TO_BILLING_AFTER_SPLASH, (payload: boolean) => ({
  payload,
}));
export const appInitialized = defineAction(APP_INITIALIZED);
export const firstContentPainted = () => ({ type: FIRST_CONTENT_PAINTED }) as const;
export const setLastDateWhenLogoutRequestWasSent = defineAction(
  LAST_DATE_WHEN_LOGOUT_EVENT_SENT,
  (date: number) => ({ date }),
);

/**
 * The `type` of each member tells the switch which fields an action has: `date` can be read only
 * in the case of LAST_DATE_WHEN_LOGOUT_EVENT_SENT. An action that gets a case below has to be
 * listed here as well.
 */
type SplashAction = ReturnType<
  | typeof authAndNavigate
  | typeof setLoggedIn
  | typeof setLoggedOut
  | typeof setGoToOTPAfterSplash
  | typeof setGoToBillingAfterSplash
  | typeof appInitialized
  | typeof firstContentPainted
  | typeof setLastDateWhenLogoutRequestWasSent
>;

type SplashState = {
  isInitializingApp: boolean;
  /** The screen that the app opened on shows its content. What that screen can do without waits for this. */
  isFirstContentPainted: boolean;
  /** Signed in in any way: full, simple or as a guest. */
  isLoggedIn: boolean;
  goToOTPAfterSplash: boolean;
  goToBillingAfterSplash: boolean;
  lastDateWhenLogoutEventSent: number;
  /**
   * Turns to 'done' with the first sign-in or sign-out and stays so: no case sets it back, and
   * `splash` survives `shopperLeft`.
   */
  authStatusCallState: 'initial' | 'done';
};

/**
 * The last sign-out event is dated one full interval before this module loads. Loaded at
 * 1,000,000, it holds 970,000, so the 30,000 ms have already passed when the first event is due.
 */
const initialState: SplashState = {
  isInitializingApp: true,
  isFirstContentPainted: false,
  isLoggedIn: false,
  goToOTPAfterSplash: false,
  goToBillingAfterSplash: false,
  lastDateWhenLogoutEventSent: Date.now() - TIME_BETWEEN_LOGOUT_EVENT,
  authStatusCallState: 'initial',
};

export function splashPageReducer(state: SplashState = initialState, action: { type: string }): SplashState {
  // Every action of the app arrives here, not just those of the union. The cast serves the types
  // alone, and foreign actions end in the default case.
  const known = action as SplashAction;
  switch (known.type) {
    case LOGGED_IN:
      return { ...state, isLoggedIn: true, authStatusCallState: 'done' };
    case LOGGED_OUT:
      return { ...state, isLoggedIn: false, authStatusCallState: 'done' };
    case SET_GO_TO_OTP_AFTER_SPLASH:
      return { ...state, goToOTPAfterSplash: known.payload };
    case SET_GO_TO_BILLING_AFTER_SPLASH:
      return { ...state, goToBillingAfterSplash: known.payload };
    case APP_INITIALIZED:
      // No case sets this to true again, so after start-up `selectIsAdmitted` depends on
      // `isLoggedIn` alone.
      return { ...state, isInitializingApp: false };
    case FIRST_CONTENT_PAINTED:
      return { ...state, isFirstContentPainted: true };
    case LAST_DATE_WHEN_LOGOUT_EVENT_SENT:
      return { ...state, lastDateWhenLogoutEventSent: known.date };
    default:
      // The same object goes back, so an action that isn't meant for this part counts as no
      // change.
      return state;
  }
}

const selectSplash = (state: RootState) => state.splash;
export const selectIsLoggedIn = createSelector(selectSplash, (splash) => splash.isLoggedIn);
export const selectIsInitializingApp = createSelector(selectSplash, (splash) => splash.isInitializingApp);
export const selectIsFirstContentPainted = (state: RootState) => state.splash.isFirstContentPainted;
export const selectIsStatusAnswered = (state: RootState) => state.splash.authStatusCallState === 'done';
export const selectIsCodeDueAfterSplash = (state: RootState) => state.splash.goToOTPAfterSplash;
export const selectIsBillingDueAfterSplash = (state: RootState) => state.splash.goToBillingAfterSplash;
export const selectLastSignOutEvent = (state: RootState) => state.splash.lastDateWhenLogoutEventSent;

/** Whether the phone's owner guards the app is read from the phone. */
export const selectIsLockKnown = (state: RootState) =>
  state.biometrics.biometricsEnabledPropertyStatus === 'done';

/** A stored session opens only for the owner's finger or face. */
export const selectIsGuarded = ({ biometrics, splashSlice }: RootState) =>
  biometrics.biometricsEnabled && !splashSlice.isGuestUser;

/** Signed in, and past the lock or known to have none. Before this, nothing of the shopper may be asked for. */
export const selectIsAdmitted = (state: RootState) =>
  state.splash.isLoggedIn &&
  (!state.splash.isInitializingApp || (selectIsLockKnown(state) && !selectIsGuarded(state)));
