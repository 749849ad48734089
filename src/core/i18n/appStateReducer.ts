/*
 * Keeps the shopper's country and whether it has been applied. `setUserCountry` starts a change,
 * the saga in `localeSagas.ts` applies it, and `setUserCountrySuccess` stores the country and ends
 * the change.
 */
import { defineAction } from '@/core/utils/defineAction';

export const USER_COUNTRY_DETERMINED = 'APP_STATE/USER_COUNTRY_DETERMINED';
export const USER_COUNTRY_DETERMINED_SUCCESS = 'APP_STATE/USER_COUNTRY_DETERMINED_SUCCESS';

export type AppState = {
  userCountry: string;
  /** False while a change of country is being applied. */
  didSetUserCountry: boolean;
  /**
   * Turns true with the first country applied and stays so during later changes.
   */
  didSetUserCountryOnce: boolean;
};

const initialState: AppState = { userCountry: '', didSetUserCountry: false, didSetUserCountryOnce: false };

type CountryAction = { type: string; payload?: unknown };

export const setUserCountry = defineAction(USER_COUNTRY_DETERMINED, (country: string) => ({
  payload: country,
}));
export const setUserCountrySuccess = defineAction(USER_COUNTRY_DETERMINED_SUCCESS, (country: string) => ({
  payload: country,
}));

export function appStateReducer(state: AppState = initialState, action: CountryAction): AppState {
  switch (action.type) {
    case USER_COUNTRY_DETERMINED:
      // The payload isn't stored yet: `userCountry` keeps the former country until the success
      // action.
      return { ...state, didSetUserCountry: false };
    case USER_COUNTRY_DETERMINED_SUCCESS:
      return { userCountry: action.payload as string, didSetUserCountry: true, didSetUserCountryOnce: true };
    default:
      return state;
  }
}
