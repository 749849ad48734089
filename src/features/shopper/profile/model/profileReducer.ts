/*
 * Turns the profile actions into the state of the profile, the home address, e-mail verification
 * and account closing. It is written by hand, without Immer, so each case returns a new object and
 * must never change `state` itself. A request raises a flag and both of its outcomes lower it.
 */
import type { RequestStatus } from '@/core/store/requestStatus';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { menuActions } from './menuSlice';
import * as actions from './profileActions';
import type { ShopperProfile } from './types';

export type ProfileManagementState = {
  profile: ShopperProfile | null;
  isVerifyingEmail: boolean;
  isFetchingProfile: boolean;
  hasProfileFailed: boolean;
  /** "done" without an address: the shopper has none on file. */
  isFetchingHomeAddress: RequestStatus;
  homeAddress: AddressRecord | null;
  isClosingAccount: boolean;
};

const initialState: ProfileManagementState = {
  profile: null,
  isVerifyingEmail: false,
  isFetchingProfile: false,
  hasProfileFailed: false,
  isFetchingHomeAddress: 'initial',
  homeAddress: null,
  isClosingAccount: false,
};

export function profileMethodManagementPageReducer(
  state: ProfileManagementState = initialState,
  action: { type: string },
): ProfileManagementState {
  // A profile that lagged behind would have the language of before applied again.
  if (state.profile && menuActions.updateUserLocaleSuccess.match(action)) {
    const { locale, consented } = action.payload;
    // Without consent the spread adds nothing and the eligibility stays as it was. `{ locale:
    // 'es', consented: true }` sets the locale to 'es' and the eligibility to true.
    const cleared = consented && { is_eligible_for_es_locale: true };
    return { ...state, profile: { ...state.profile, locale, ...cleared } };
  }
  // The cast is only for the types: actions of other modules come through here too and end in the
  // default case.
  const known = action as actions.ProfileAction;
  switch (known.type) {
    case actions.GET_PROFILE_REQUEST:
      return { ...state, isFetchingProfile: true, hasProfileFailed: false };
    case actions.GET_PROFILE_SUCCESS:
      return { ...state, profile: known.profile, isFetchingProfile: false };
    case actions.GET_PROFILE_FAILURE:
      // The profile is kept, so a failed reload doesn't take away one that is already there.
      return { ...state, isFetchingProfile: false, hasProfileFailed: true };
    case actions.VERIFY_EMAIL_REQUEST:
      return { ...state, isVerifyingEmail: true };
    case actions.VERIFY_EMAIL_SUCCESS:
    case actions.VERIFY_EMAIL_FAILURE:
      return { ...state, isVerifyingEmail: false };
    case actions.RESET_HOME_ADDRESS:
      return { ...state, homeAddress: null, isFetchingHomeAddress: 'initial' };
    case actions.GET_HOME_ADDRESS_REQUEST:
      return { ...state, homeAddress: null, isFetchingHomeAddress: 'inProgress' };
    case actions.REFRESH_HOME_ADDRESS_REQUEST:
      // Only after an error does a refresh show as in progress. Otherwise the same object is
      // returned, so the address and its status stay as they are while the saga asks again.
      return state.isFetchingHomeAddress === 'error'
        ? { ...state, isFetchingHomeAddress: 'inProgress' }
        : state;
    case actions.GET_HOME_ADDRESS_SUCCESS:
      return { ...state, homeAddress: known.homeAddress, isFetchingHomeAddress: 'done' };
    case actions.GET_HOME_ADDRESS_FAILURE:
      // Any truthy value counts as a failure, even an empty object.
      return { ...state, homeAddress: null, isFetchingHomeAddress: known.errors ? 'error' : 'done' };
    case actions.CLOSE_ACCOUNT_REQUEST:
      return { ...state, isClosingAccount: true };
    case actions.CLOSE_ACCOUNT_SUCCESS:
    case actions.CLOSE_ACCOUNT_FAILURE:
      return { ...state, isClosingAccount: false };
    case actions.CLEAR_PROFILE_DATA:
      // Resets the flags along with the data, also those of requests that are still running.
      return initialState;
    default:
      return state;
  }
}
