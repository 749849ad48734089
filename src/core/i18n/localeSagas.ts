/*
 * Applies a newly determined country: first its configuration, then a language, then the actions
 * that report both. The language is forced to US English where Spanish is ruled out, and otherwise
 * left to `setLocale`.
 */
import { call, put, select } from 'typed-redux-saga';
import { CountryCode } from '@/core/config/countryCode';
import { ConfigMap } from '@/core/config/configMap';
import { selectAreLanguagesKnown } from '@/core/flags/fetching';
import { selectHasSpanish } from '@/core/flags/questions';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { setAppStateLocale, updateUserLocaleRequest } from '@/core/i18n/localeActions';
import { setUserCountrySuccess, USER_COUNTRY_DETERMINED, type setUserCountry } from './appStateReducer';
import { setLocale, updateLocaleManually } from './applyLocale';
import { currentLocale } from './i18n';

function selectInputs(state: RootState) {
  const { profile, isFetchingProfile } = state.profileManagement;
  return {
    isSpanishFlagOn: selectHasSpanish(state),
    isSpanishFlagKnown: selectAreLanguagesKnown(state),
    shopper: state.splash.isLoggedIn && profile ? profile : undefined,
    isFetchingProfile,
  };
}

/** The country decides which configuration and which languages there are. */
export function* setLocaleBasedOnCountrySagaHandler({ payload: country }: ReturnType<typeof setUserCountry>) {
  const { isSpanishFlagOn, isSpanishFlagKnown, shopper, isFetchingProfile } = yield* select(selectInputs);
  // Must come first: the toggles below and `setLocale` read the current configuration.
  yield* call(ConfigMap.setCurrent, country);

  // Only an explicit false from a profile that isn't being fetched refuses Spanish; a missing
  // value doesn't.
  const isRefusedSpanish = !!shopper && !isFetchingProfile && shopper.is_eligible_for_es_locale === false;
  const isSpanishAllowed =
    ConfigMap.getCurrent().toggles.spanishEnabledV2 && isSpanishFlagOn && !isRefusedSpanish;
  // While the flag is unknown nothing is forced, since `updateLocaleManually` would overwrite a
  // stored Spanish choice with en-US.
  if (!isSpanishAllowed && isSpanishFlagKnown && country === CountryCode.US) {
    yield* call(updateLocaleManually, country, 'en-US');
  } else {
    yield* call(setLocale, country, !!shopper);
  }

  // Read after applying, because a failure in `setLocale` may have led to another language.
  const locale = currentLocale();
  if (shopper && isSpanishFlagKnown && shopper.locale !== locale) {
    yield* put(updateUserLocaleRequest({ locale }));
  }
  yield* put(setAppStateLocale(locale));
  // Comes last, so `didSetUserCountry` turns true only once the language is applied.
  yield* put(setUserCountrySuccess(country));
}

export const setLocaleBasedOnCountrySaga = [
  takeLatestRequest(USER_COUNTRY_DETERMINED, setLocaleBasedOnCountrySagaHandler),
];
