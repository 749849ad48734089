/*
 * Runs the settings pages against a test store with a signed-in shopper and checks what they show
 * when a request or the phone fails. `arrive` starts the store and brings a shopper in, then a
 * test renders one page. `loseRequests` breaks matching requests and returns the function that
 * mends the line, which is kept in `mend` so that the clean-up can call it. Most of the order
 * within a test is about when the line breaks: before the page loads, or after.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { restartApp } from '@/platform/app';
import { changeIcon } from '@/platform/appIcon';
import { ConfigMap } from '@/core/config/configMap';
import { currentLocale } from '@/core/i18n/i18n';
import { getAppLanguage, getCurrentIconName, removeCurrentIconName } from '@/core/storage/appStorage';
import { openUrl } from '@/core/utils/openUrl';
import { injectStoreToAnalytics, shouldDisableEventsForCA } from '@/analytics/events/consentGate';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { fetchGeneralFlags } from '@/navigation/root/remoteFlags';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { getCookieConsentRequest } from '@/features/shopper/profile/model/menuSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { SelectAppIconScreen } from './appIcon/SelectAppIconScreen';
import { describeSystemDefault } from './language/languageHelpers';
import { LanguageView } from './language/LanguageView';
import { LegalAgreementsView } from './LegalAgreementsView';
import { NotificationSettingsView } from './NotificationSettingsView';
import { PrivacyView } from './privacy/PrivacyView';
import { TrackingSettingsScreen } from './privacy/TrackingSettingsScreen';

// The factory replaces the whole module, so it must also supply DEFAULT_ICON. The screen compares
// names with it to decide whether to store or remove one.
jest.mock('@/platform/appIcon', () => ({ DEFAULT_ICON: 'Classic', changeIcon: jest.fn() }));
jest.mock('@/platform/app', () => ({ ...jest.requireActual('@/platform/app'), restartApp: jest.fn() }));
jest.mock('@/core/utils/openUrl');

let app: TestStore;
/**
 * Starts as a no-op because the clean-up calls it after every test, also after those that break
 * nothing. A test that mends the line itself has it called twice.
 */
let mend = () => {};
const menu = () => app.store.getState().menu;
const radio = (name: RegExp) => screen.getByRole('radio', { name });
/**
 * The switches are found as buttons, and their position is read from the checked state.
 */
const isOn = (name: RegExp) => screen.getByRole('button', { name }).props.accessibilityState.checked;
/**
 * Waits until the switch is enabled: the pages disable it while a request runs, and a press would
 * then do nothing.
 */
const flip = async (name: RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }));

/**
 * The country is chosen before the sign-in. The wait at the end covers both profile and cohorts,
 * so a page rendered afterwards finds them in the store.
 */
async function arrive(phone: string, country = 'US'): Promise<void> {
  app = await startTestStore();
  await app.chooseCountry(country);
  await app.signIn(phone);
  app.store.dispatch(getProfile());
  app.store.dispatch(getCohortGroupsRequest());
  await waitForState(
    app,
    (state) => !!state.profileManagement.profile && !!state.storeDirectorySlice.userCohorts?.length,
  );
}
afterEach(async () => {
  mend();
  // Clears the recorded calls, so a count such as that of restartApp starts at zero in each test.
  jest.clearAllMocks();
  await app.stop();
});

describe('tracking', () => {
  const ALLOW = /Allow tracking/;
  // Stands for a consent that the app sets by itself, `acted: false`, and waits until its request
  // has ended.
  const preset = () =>
    act(async () => {
      app.store.dispatch(getCookieConsentRequest({ acted: false, all: true }));
      await waitForState(app, (state) => state.menu.cookieConsentRequestStatus !== 'fetching');
    });
  // Each test starts in Canada with the flags loaded, the switch on and events flowing. The last
  // two expectations secure that start: without them, a gate that was shut all along would look
  // like the effect of a refusal.
  beforeEach(async () => {
    await arrive(phones.chloe, 'CA');
    injectStoreToAnalytics(app.store);
    app.store.dispatch(fetchGeneralFlags());
    await waitForState(
      app,
      (state) => state.storeDirectorySlice.remoteConfigsV2FetchingStatus.mobile_3786_di_ev_ca === 'done',
    );
    renderWithWrappers(<TrackingSettingsScreen />, app);
    await waitFor(() => expect(isOn(ALLOW)).toBe(true));
    expect(shouldDisableEventsForCA()).toBe(false);
  });

  test('a refusal that was lost holds events back all the same, and no preset undoes it', async () => {
    mend = loseRequests(/cookie-consent/);
    await flip(ALLOW);
    expect(shouldDisableEventsForCA()).toBe(true);
    await screen.findByText(/Tracking is off until you close the app/);
    expect([isOn(ALLOW), shouldDisableEventsForCA()]).toEqual([false, true]);

    mend();
    // The line works again here, so the preset to "allow" could get through. The earlier refusal
    // still has to win, although it never reached the back end.
    await preset();
    expect([isOn(ALLOW), shouldDisableEventsForCA()]).toEqual([false, true]);
  });

  test('a consent that was lost goes back, and lets no events through', async () => {
    await flip(ALLOW);
    // The refusal must be saved before the line breaks; otherwise it might be lost as well, and
    // there would be no saved state to go back to.
    await waitFor(() => expect(menu().cookieConsentRequestStatus).toBe('done'));
    mend = loseRequests(/cookie-consent/);
    await flip(ALLOW);
    await screen.findByText(/^We couldn’t save your choice/);
    expect([isOn(ALLOW), shouldDisableEventsForCA()]).toEqual([false, true]);

    mend();
    // Retry sends the lost consent again, so the events flow without another flip.
    fireEvent.press(screen.getByText('Try again'));
    await waitFor(() => expect(shouldDisableEventsForCA()).toBe(false));
  });
});

test('an opt-out that was not saved goes back, with a word', async () => {
  await arrive(phones.ava);
  renderWithWrappers(<PrivacyView />, app);
  // Only the POST fails, so the choice still loads and the switch can be flipped. The 500 is what
  // makes the advice speak of a problem "on our end" and not of the connection.
  mend = loseRequests(/POST .*auth\/consent/, 500);
  await flip(/Don’t sell/);
  await screen.findByText(/We couldn’t save your choice. The problem is on our end/);
  expect(isOn(/Don’t sell/)).toBe(false);
});

test('a push setting that could not be loaded says so', async () => {
  await arrive(phones.ava);
  // Broken before the page renders, so that it is the first load that fails.
  mend = loseRequests(/notification-settings/);
  renderWithWrappers(<NotificationSettingsView />, app);
  const retry = await screen.findByText('Try again');
  mend();
  fireEvent.press(retry);
  await waitFor(() => expect(isOn(/Offers and news/)).toBe(true));
});

// The last value of a row says whether the "Subscription Terms" row is shown. The country also
// ends up in the agreement's path: for the Canadian it ends in en-ca.
test.each([
  ['a shopper who may join a plan', phones.ava, 'US', true],
  ['one who may not', phones.dan, 'US', false],
  ['a Canadian', phones.chloe, 'CA', false],
])('the plans’ terms for %s', async (_who, phone, country, isShown) => {
  await arrive(phone, country);
  renderWithWrappers(<LegalAgreementsView />, app);
  expect(!!screen.queryByText('Subscription Terms')).toBe(isShown);
  fireEvent.press(screen.getByText('User Agreement'));
  const { domain } = ConfigMap.getCurrent().legalUrls.userAgreementUrl;
  expect(openUrl).toHaveBeenCalledWith(`${domain}/user-agreement/en-${country.toLowerCase()}`);
});

test('an icon that the phone refuses goes back, and the default one is not stored', async () => {
  await arrive(phones.ben);
  await removeCurrentIconName();
  renderWithWrappers(<SelectAppIconScreen />, app);
  // The async act lets the icon change and the write to storage after it finish before the checks.
  await act(async () => fireEvent.press(radio(/Sand/)));
  expect(await getCurrentIconName()).toBe('Sand');

  // Refuses a single change, so the press on Classic further down succeeds again.
  jest.mocked(changeIcon).mockRejectedValueOnce(new Error('refused'));
  await act(async () => fireEvent.press(radio(/Glass/)));
  expect(screen.getByText(/We couldn’t change the icon/)).toBeTruthy();
  expect(radio(/Sand/)).toBeChecked();
  expect(await getCurrentIconName()).toBe('Sand');

  await act(async () => fireEvent.press(radio(/Classic/)));
  // Null and not 'Classic': the default is kept as the absence of a name.
  expect(await getCurrentIconName()).toBeNull();
});

describe('language', () => {
  test('following the phone names what it comes to', async () => {
    await arrive(phones.ava);
    // In the US, en-GB comes to en-US, the app's current locale, so its name stands alone. es-MX
    // comes to es-US and gets both names. fr-FR would need fr-US, which isn't offered, so the
    // fallback text appears.
    expect(['en-GB', 'es-MX', 'fr-FR'].map((tag) => describeSystemDefault('US', tag))).toEqual([
      'English',
      'Español (Spanish)',
      'English, because your phone’s language isn’t available here',
    ]);
  });

  test('a failed change goes back and says so; the next one restarts the app', async () => {
    await arrive(phones.chloe, 'CA');
    renderWithWrappers(<LanguageView />, app);
    await waitFor(() => expect(radio(/System default/)).toBeChecked());
    mend = loseRequests(/users\/locale/);
    fireEvent.press(radio(/Français \(French\)/));
    await screen.findByText(/We couldn’t change the language. Check your connection/);
    expect(radio(/System default/)).toBeChecked();
    expect(currentLocale()).toBe('en-CA');
    expect(restartApp).not.toHaveBeenCalled();

    mend();
    // The same language again: the mark went back to the system default after the failure, so this
    // press isn't taken for a repeat.
    fireEvent.press(radio(/Français/));
    await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));
    expect(await getAppLanguage()).toBe('fr-CA');
  });
});
