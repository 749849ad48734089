/*
 * Runs the profile, consent and language logic against a test store, without rendering any screen.
 * Each test starts its own store, dispatches actions as the app would, and waits until the state
 * shows that the work is done. Most expectations therefore read state; the one about the e-mail
 * link watches the alert instead.
 */
import { httpClient } from '@/core/http/client';
import { setUserCountrySuccess } from '@/core/i18n/appStateReducer';
import { AlertHelper } from '@/core/utils/alertHelper';
import { appInitialized } from '@/core/store/splashReducer';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { updateUserLocaleRequest } from '@/core/i18n/localeActions';
import {
  getHomeAddress,
  getProfile,
  refreshHomeAddressRequest,
  verifyEmail,
} from '@/features/shopper/profile/model/profileActions';

/**
 * Assigned by each test and stopped after it, so a test that starts no store of its own would stop
 * an old one.
 */
let app: TestStore;
afterEach(() => app.stop());
const profileState = () => app.store.getState().profileManagement;

test('a profile and an address stay on screen while they are loaded again, also in vain', async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getProfile());
  app.store.dispatch(getHomeAddress());
  await waitForState(app, ({ profileManagement: { profile, homeAddress } }) => !!profile && !!homeAddress);
  expect(profileState().homeAddress).toMatchObject({ isHomeAddress: true, country_code: 'US' });

  app.store.dispatch(refreshHomeAddressRequest());
  // Checked with no wait in between, to catch an address that is cleared as soon as the refresh
  // begins.
  expect(profileState().homeAddress).not.toBeNull();
  // Makes each request fail from here on, as if the network were gone.
  const id = httpClient.interceptors.request.use(() => Promise.reject(new Error('Network Error')));
  app.store.dispatch(getProfile());
  await waitForState(app, ({ profileManagement }) => !profileManagement.isFetchingProfile);
  expect(profileState().profile?.first_name).toBe('Ava');
  // Takes the failing interceptor out again, so that later requests get through.
  httpClient.interceptors.request.eject(id);
});

test('whoever has no home address on file is told from whoever is still waiting for it', async () => {
  app = await startTestStore();
  await app.signIn(phones.dan);
  app.store.dispatch(getHomeAddress());
  // Read straight after the dispatch, before an answer can arrive. Both stages have a null
  // address, and only the status tells them apart.
  expect(profileState().isFetchingHomeAddress).toBe('inProgress');
  await waitForState(app, ({ profileManagement }) => profileManagement.isFetchingHomeAddress === 'done');
  expect(profileState().homeAddress).toBeNull();
});

test('a link that does not confirm the e-mail says so', async () => {
  app = await startTestStore();
  await app.signIn(phones.dan);
  const show = jest.spyOn(AlertHelper, 'show');
  // The token contains a slash and a question mark, which have a meaning of their own in a URL.
  app.store.dispatch(verifyEmail('somebody/else?'));
  await waitForState(app, ({ profileManagement }) => !profileManagement.isVerifyingEmail);
  expect(show).toHaveBeenCalledWith('error', 'Error', expect.stringContaining('verify'));
});

// The second column is both the expected consent and the end of the test's name: Quebec gives {
// all: false }, Toronto { all: true }.
test.each([
  ['Quebec', false],
  ['Toronto', true],
])('a Canadian in %s who never chose is tracked: %s', async (geoCity, all) => {
  app = await startTestStore({ geoCity });
  app.store.dispatch(setUserCountrySuccess('CA'));
  app.store.dispatch(appInitialized());
  await waitForState(app, ({ menu }) => menu.cookieConsentRequestStatus === 'done');
  expect(app.store.getState().menu.cookieConsent).toEqual({ all });
});

test('a language counts as changed only when the back end has it', async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(updateUserLocaleRequest({ locale: 'de-DE' }));
  // Waiting for 'error' makes sure that the attempt is over before the language is read.
  await waitForState(app, ({ menu }) => menu.sendingAppLocaleStatus === 'error');
  expect(app.store.getState().menu.appLocale).toBe('');
  app.store.dispatch(updateUserLocaleRequest({ locale: 'en-US' }));
  await waitForState(app, ({ menu }) => menu.appLocale === 'en-US');
});
