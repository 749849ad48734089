import { call, put, select } from 'typed-redux-saga';
import { CountryCode } from '@/core/config/countryCode';
import { USER_COUNTRY_DETERMINED_SUCCESS } from '@/core/i18n/appStateReducer';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry } from '@/core/store/hooks';
import { outlivesSignOut, takeLatestRequest, takeOneRequest, watchRequest } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
import { isHttpClientError, reportUnexpected } from '@/core/utils/errors';
import { isQuebecCity } from '@/core/utils/quebec';
import { APP_INITIALIZED, LOGGED_IN, LOGGED_OUT, selectIsInitializingApp } from '@/core/store/splashReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { navigateToProfile } from '@/navigation/routes/menuNavigation';
import { getCookieConsentRequest } from './menuSlice';
import { closeAccountSaga } from './closeAccountSaga';
import * as actions from './profileActions';
import * as api from './profileApi';
import * as slice from './profileManagementSlice';
import { selectHomeAddress } from './profileSelectors';

function* getHomeAddressSaga() {
  try {
    const address = yield* call(api.getResidencyAddress);
    yield* put(
      address?.country_code
        ? actions.receiveHomeAddress({ ...address, isHomeAddress: true })
        : actions.receiveHomeAddressFailure(),
    );
  } catch (error) {
    reportUnexpected(error);
    // A refresh that fails doesn't take the shopper's home off the screen.
    const held = yield* select(selectHomeAddress);
    yield* put(held ? actions.receiveHomeAddress(held) : actions.receiveHomeAddressFailure(error));
  }
}

function* verifyEmailSaga({ token }: ReturnType<typeof actions.verifyEmail>) {
  try {
    yield* call(api.confirmEmailToken, token);
  } catch (error) {
    reportUnexpected(error);
    AlertHelper.show('error', i18n.t('error'), i18n.t('emailVerificationFailed'));
    yield* put(actions.verifyEmailFailure(isHttpClientError(error) ? error.response?.data : undefined));
    navigateToProfile();
    return;
  }
  yield* put(actions.verifyEmailSuccess());
  GAEventCatalog.ProfileManagement.EmailVerifySuccess();
  navigateToProfile({ emailUpdatedSuccess: true, emailVerifiedSuccess: true });
}

function* getIpDetailsAndCookieConsentSaga() {
  let city: string | undefined;
  try {
    const details = yield* call(api.getIpDetails);
    yield* put(slice.getIpDetailsSuccess(details));
    city = details.city;
  } catch (error) {
    reportUnexpected(error);
    yield* put(slice.getIpDetailsError());
    return;
  }
  // Quebec wants to be asked; elsewhere the shopper may refuse.
  yield* put(getCookieConsentRequest({ acted: false, all: !isQuebecCity(city) }));
}

/** Until it is known what holds for whoever is here now, events of Canadians are kept back. */
function* askCanadiansSaga() {
  // The request needs the shopper's session, which may still be behind the biometric lock: it is sent once
  // the app is initialised.
  if (yield* select(selectIsInitializingApp)) return;
  if ((yield* select(selectUserCountry)) === CountryCode.CA) {
    yield* put(slice.getIpDetailsAndCookieConsentRequest());
  }
}

export const profileSagas = [
  watchRequest(
    actions.getProfile,
    api.getShopperProfile,
    actions.receiveProfile,
    actions.receiveProfileFailure,
  ),
  // The link proves itself, also at a start that finds nobody signed in.
  outlivesSignOut(takeLatestRequest(actions.VERIFY_EMAIL_REQUEST, verifyEmailSaga)),
  takeLatestRequest(
    [actions.GET_HOME_ADDRESS_REQUEST, actions.REFRESH_HOME_ADDRESS_REQUEST],
    getHomeAddressSaga,
  ),
  // It ends the session itself, and tidies up afterwards.
  outlivesSignOut(takeOneRequest(actions.CLOSE_ACCOUNT_REQUEST, closeAccountSaga)),
  watchRequest(
    slice.postFddrsRequest,
    ({ data }) => api.postFddrs(data),
    slice.postFddrsSuccess,
    slice.postFddrsFailure,
  ),
  watchRequest(
    slice.getIpDetailsRequest,
    api.getIpDetails,
    slice.getIpDetailsSuccess,
    slice.getIpDetailsError,
  ),
  takeLatestRequest(slice.getIpDetailsAndCookieConsentRequest, getIpDetailsAndCookieConsentSaga),
  takeLatestRequest(
    [APP_INITIALIZED, USER_COUNTRY_DETERMINED_SUCCESS, LOGGED_IN, LOGGED_OUT],
    askCanadiansSaga,
  ),
];
