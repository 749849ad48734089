/*
 * The vocabulary of the profile slice: action types, their creators and the union that a reducer
 * can switch on. Loading the profile, verifying the e-mail, fetching the home address and closing
 * the account each follow the same path, from a request to a success or a failure. Nothing is
 * fetched here; the creators only build plain objects.
 */
import type { AddressRecord } from '../address/types';
import type { ShopperProfile } from './types';

/**
 * These strings are what reducers and listeners match on, so each has to stay unique across the
 * whole store.
 */
export const GET_PROFILE_REQUEST = 'PROFILE_MANAGEMENT/GET_PROFILE_REQUEST';
export const GET_PROFILE_SUCCESS = 'PROFILE_MANAGEMENT/GET_PROFILE_SUCCESS';
export const GET_PROFILE_FAILURE = 'PROFILE_MANAGEMENT/GET_PROFILE_FAILURE';
export const VERIFY_EMAIL_REQUEST = 'PROFILE_MANAGEMENT/VERIFY_EMAIL_REQUEST';
export const VERIFY_EMAIL_SUCCESS = 'PROFILE_MANAGEMENT/VERIFY_EMAIL_SUCCESS';
export const VERIFY_EMAIL_FAILURE = 'PROFILE_MANAGEMENT/VERIFY_EMAIL_FAILURE';
export const RESET_HOME_ADDRESS = 'PROFILE_MANAGEMENT/RESET_HOME_ADDRESS';
export const GET_HOME_ADDRESS_REQUEST = 'PROFILE_MANAGEMENT/GET_HOME_ADDRESS_REQUEST';
export const REFRESH_HOME_ADDRESS_REQUEST = 'PROFILE_MANAGEMENT/REFRESH_HOME_ADDRESS_REQUEST';
export const GET_HOME_ADDRESS_SUCCESS = 'PROFILE_MANAGEMENT/GET_HOME_ADDRESS_SUCCESS';
export const GET_HOME_ADDRESS_FAILURE = 'PROFILE_MANAGEMENT/GET_HOME_ADDRESS_FAILURE';
export const CLOSE_ACCOUNT_REQUEST = 'PROFILE_MANAGEMENT/CLOSE_ACCOUNT_REQUEST';
export const CLOSE_ACCOUNT_SUCCESS = 'PROFILE_MANAGEMENT/CLOSE_ACCOUNT_SUCCESS';
export const CLOSE_ACCOUNT_FAILURE = 'PROFILE_MANAGEMENT/CLOSE_ACCOUNT_FAILURE';
export const CLEAR_PROFILE_DATA = 'PROFILE_MANAGEMENT/CLEAR_PROFILE_DATA';

/**
 * `as const` keeps `type` as its literal. Without it the field would widen to `string`, and a
 * switch over `ProfileAction` could no longer tell which other fields are there.
 */
export const getProfile = () => ({ type: GET_PROFILE_REQUEST }) as const;
/**
 * Null is accepted too, so whoever handles a success can't count on a profile being in it.
 */
export const receiveProfile = (profile: ShopperProfile | null) =>
  ({ type: GET_PROFILE_SUCCESS, profile }) as const;
/**
 * The default steps in for a missing argument only: `receiveProfileFailure()` carries `{}`, but an
 * explicit null is passed on as null.
 */
export const receiveProfileFailure = (errors: unknown = {}) =>
  ({ type: GET_PROFILE_FAILURE, errors }) as const;

/** `token` comes out of the link in the e-mail. */
export const verifyEmail = (token: string) => ({ type: VERIFY_EMAIL_REQUEST, token }) as const;
export const verifyEmailSuccess = () => ({ type: VERIFY_EMAIL_SUCCESS }) as const;
export const verifyEmailFailure = (errors: unknown = {}) => ({ type: VERIFY_EMAIL_FAILURE, errors }) as const;

export const resetHomeAddress = () => ({ type: RESET_HOME_ADDRESS }) as const;
/** Empties the held address until the answer is there; `refreshHomeAddressRequest` leaves it on screen. */
export const getHomeAddress = () => ({ type: GET_HOME_ADDRESS_REQUEST }) as const;
/**
 * Has a type of its own, rather than a flag on `getHomeAddress`, so that a reducer can tell the
 * two apart by `type` alone.
 */
export const refreshHomeAddressRequest = () => ({ type: REFRESH_HOME_ADDRESS_REQUEST }) as const;
export const receiveHomeAddress = (homeAddress: AddressRecord) =>
  ({ type: GET_HOME_ADDRESS_SUCCESS, homeAddress }) as const;
export const receiveHomeAddressFailure = (errors: unknown = {}) =>
  ({ type: GET_HOME_ADDRESS_FAILURE, errors }) as const;

/**
 * Open to further fields, whose values are `unknown` and so need a check before use; only `pin`
 * has a known type.
 */
export type CloseAccountData = { pin?: string } & Record<string, unknown>;

/** `onErrorCallback` is called once, whatever the outcome. */
export const closeAccount = (data: CloseAccountData, onErrorCallback?: () => void) =>
  ({ type: CLOSE_ACCOUNT_REQUEST, data, onErrorCallback }) as const;
export const closeAccountSuccess = () => ({ type: CLOSE_ACCOUNT_SUCCESS }) as const;
/**
 * Carries no error, unlike the other failures here, so a reducer learns only that closing didn't
 * work.
 */
export const closeAccountFailure = () => ({ type: CLOSE_ACCOUNT_FAILURE }) as const;
export const clearProfileDataOnLogout = () => ({ type: CLEAR_PROFILE_DATA }) as const;

/**
 * Derived from the creators, so a changed payload shows up here by itself. A new creator has to be
 * added by hand, or its action stays unknown to code typed with this union.
 */
export type ProfileAction = ReturnType<
  | typeof getProfile
  | typeof receiveProfile
  | typeof receiveProfileFailure
  | typeof verifyEmail
  | typeof verifyEmailSuccess
  | typeof verifyEmailFailure
  | typeof resetHomeAddress
  | typeof getHomeAddress
  | typeof refreshHomeAddressRequest
  | typeof receiveHomeAddress
  | typeof receiveHomeAddressFailure
  | typeof closeAccount
  | typeof closeAccountSuccess
  | typeof closeAccountFailure
  | typeof clearProfileDataOnLogout
>;
