/*
 * Defines the actions for the profile, e-mail verification, the home address and closing the
 * account. Each type constant has a creator made with `defineAction`, and the function passed
 * along, where there is one, turns the arguments into the fields of the action. A request action
 * starts a saga, which reports back with a success or failure action, while the reducer follows
 * the same types to keep its flags. The union at the end lets that reducer tell the fields apart
 * by type.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { ShopperProfile } from './types';

/**
 * The types are exported next to the creators because the reducer switches on them and some sagas
 * listen for them by type.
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

export const getProfile = defineAction(GET_PROFILE_REQUEST);
/**
 * Null is allowed: the fetch then counts as finished without a failure, and no profile is held.
 */
export const receiveProfile = defineAction(GET_PROFILE_SUCCESS, (profile: ShopperProfile | null) => ({
  profile,
}));
export const receiveProfileFailure = defineAction(GET_PROFILE_FAILURE, (errors: unknown = {}) => ({
  errors,
}));

/** `token` comes out of the link in the e-mail. */
export const verifyEmail = defineAction(VERIFY_EMAIL_REQUEST, (token: string) => ({ token }));
export const verifyEmailSuccess = defineAction(VERIFY_EMAIL_SUCCESS);
/**
 * The saga passes undefined when the error didn't come from the HTTP client, and the default then
 * makes it an empty object.
 */
export const verifyEmailFailure = defineAction(VERIFY_EMAIL_FAILURE, (errors: unknown = {}) => ({ errors }));

/**
 * Goes back to 'initial', which differs from 'done' without an address: nobody has asked yet.
 */
export const resetHomeAddress = defineAction(RESET_HOME_ADDRESS);
/** Empties the held address until the answer is there; `refreshHomeAddressRequest` leaves it on screen. */
export const getHomeAddress = defineAction(GET_HOME_ADDRESS_REQUEST);
/**
 * Runs the same saga as `getHomeAddress`; only the reducer treats the two differently.
 */
export const refreshHomeAddressRequest = defineAction(REFRESH_HOME_ADDRESS_REQUEST);
/**
 * Also sent after a failed refresh, with the address already held, so that the status still ends
 * at 'done'.
 */
export const receiveHomeAddress = defineAction(GET_HOME_ADDRESS_SUCCESS, (homeAddress: AddressRecord) => ({
  homeAddress,
}));
/** Without `errors` there is none on file. */
export const receiveHomeAddressFailure = defineAction(GET_HOME_ADDRESS_FAILURE, (errors?: unknown) => ({
  errors,
}));

/**
 * `terminateProfile` posts this object as it is, so any field put in here goes to the back end.
 */
export type CloseAccountData = { pin?: string } & Record<string, unknown>;

/** `onErrorCallback` is called once, whatever the outcome. */
export const closeAccount = defineAction(
  CLOSE_ACCOUNT_REQUEST,
  (data: CloseAccountData, onErrorCallback?: () => void) => ({ data, onErrorCallback }),
);
export const closeAccountSuccess = defineAction(CLOSE_ACCOUNT_SUCCESS);
export const closeAccountFailure = defineAction(CLOSE_ACCOUNT_FAILURE);
export const clearProfileDataOnLogout = defineAction(CLEAR_PROFILE_DATA);

/**
 * `ReturnType` is applied to each creator in turn, which gives a union of actions. A creator left
 * out of the list is unknown to the reducer's switch.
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
