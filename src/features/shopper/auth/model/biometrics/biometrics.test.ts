/*
 * Runs the biometric setting, the kept PIN, the launch prompt and the lock against a test store,
 * with the platform's biometrics mocked. A test prepares keychain, storage or network, dispatches
 * an action, waits until the state shows the outcome, and then compares state, storage and
 * keychain. HTTP client and storage are shared between the tests, so whatever one replaces there
 * has to be put back.
 */
import * as keychain from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import { httpClient } from '@/core/http/client';
import { getAccessToken } from '@/core/storage/appStorage';
import { appInitialized } from '@/core/store/splashReducer';
import { setIsGuestUser } from '@/features/shopper/splash/model/splashSlice';
import { getVorplaUpStatusSuccess } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { findOutWhoIsHere } from '@/features/shopper/splash/model/startUp';
import { getBiometricsEnabled, saveCredentialsToKeychain, setBiometricsEnabledStorage } from './biometrics';
import {
  setBiometricsEnabled,
  setBiometricsEnabledSuccess,
  setBiometricType,
  setLastDateAppIsActive,
  setLastDateAppWentToBackground,
  triggerBiometricPromptForAppLaunch,
} from './biometricsActions';

jest.mock('@/platform/biometrics');
const platform = jest.mocked(keychain);

let app: TestStore;
/**
 * Kept before any test swaps it, so that `afterEach` can restore it on the shared client.
 */
const { adapter } = httpClient.defaults;
// The PIN and the setting of the test before go first, then the recorded calls, the clean-up's own
// included. The new store starts only after that.
beforeEach(async () => {
  await Promise.all([keychain.deleteCredentials(), storage.removeItem('biometricsEnabled')]);
  jest.clearAllMocks();
  app = await startTestStore();
  app.store.dispatch(setBiometricType('Fingerprint'));
});
afterEach(async () => {
  httpClient.defaults.adapter = adapter;
  jest.restoreAllMocks();
  await app.stop();
});

const biometrics = () => app.store.getState().biometrics;
/**
 * Success and failure both end in 'done', so a test must still check which it was. An earlier
 * 'done' can't end the wait too soon, because dispatching `setBiometricsEnabled` sets 'inProgress'
 * at once.
 */
const isSettled = () =>
  waitForState(app, (state) => state.biometrics.biometricsEnabledPropertyStatus === 'done');
/**
 * Fills only the keychain and its owner. The setting stays as it was, so a test that needs it on
 * sets it separately.
 */
const keepPin = (useBiometrics: boolean) =>
  saveCredentialsToKeychain({ phone: phones.ava, pin: '2580', useBiometrics });

describe('turning it', () => {
  it('on protects the kept PIN', async () => {
    await keepPin(false);
    app.store.dispatch(setBiometricsEnabled({ isEnabled: true, updateCredentials: true }));
    await isSettled();
    expect(biometrics().biometricsEnabled).toBe(true);
    expect(await getBiometricsEnabled()).toBe(true);
    expect(await keychain.readCredentials('')).toMatchObject({ password: '2580', isProtected: true });
    expect(platform.showBiometricPrompt).toHaveBeenCalledWith('Authenticate to enable fingerprint.');
  });

  it('off opens it again, behind a prompt', async () => {
    await keepPin(true);
    app.store.dispatch(setBiometricsEnabledSuccess(true));
    app.store.dispatch(setBiometricsEnabled({ isEnabled: false, updateCredentials: true }));
    await isSettled();
    expect(biometrics().biometricsEnabled).toBe(false);
    expect(await keychain.readCredentials('')).toMatchObject({ isProtected: false });
    expect(platform.readCredentials).toHaveBeenCalledWith('Authenticate to disable fingerprint.');
  });

  it('on and declining the prompt changes nothing', async () => {
    await keepPin(false);
    platform.showBiometricPrompt.mockResolvedValueOnce(false);
    // The flag goes up and soon down again, which a look at the state could miss. The subscriber
    // notes its value after each dispatch.
    const seen: boolean[] = [];
    app.store.subscribe(() => seen.push(biometrics().userCanceled));
    app.store.dispatch(setBiometricsEnabled({ isEnabled: true, updateCredentials: true }));
    await isSettled();
    await waitForState(app, () => seen.includes(true) && !biometrics().userCanceled);
    expect(biometrics().biometricsEnabled).toBe(false);
    expect(await getBiometricsEnabled()).toBe(false);
  });

  // `beforeEach` has emptied the keychain and `keepPin` isn't called, so there is nothing to
  // protect.
  it('on without a kept PIN says so', async () => {
    app.store.dispatch(setBiometricsEnabled({ isEnabled: true, updateCredentials: true }));
    await waitForState(app, (state) => state.biometrics.biometricEnableFailure);
    expect(biometrics()).toMatchObject({
      biometricsEnabled: false,
      biometricsEnabledPropertyStatus: 'done',
    });
  });
});

describe('at the start', () => {
  beforeEach(async () => {
    await app.signIn(phones.ava);
    app.store.dispatch(setBiometricsEnabledSuccess(true));
  });

  // Dismissing resolves to false and a lockout rejects, yet both must end signed out with the
  // start finished. The last row also refuses each request: turning somebody away mustn't depend
  // on the network.
  it.each<[string, () => void, boolean]>([
    ['the owner', () => {}, true],
    ['whoever dismisses the prompt', () => platform.showBiometricPrompt.mockResolvedValueOnce(false), false],
    ['too many tries', () => platform.showBiometricPrompt.mockRejectedValueOnce(new Error('lockout')), false],
    [
      'a stranger without a line',
      () => {
        platform.showBiometricPrompt.mockResolvedValueOnce(false);
        httpClient.defaults.adapter = () => Promise.reject(new Error('Network Error'));
      },
      false,
    ],
  ])('%s is let in or not, and the start goes on', async (_who, prepare, isLetIn) => {
    prepare();
    app.store.dispatch(triggerBiometricPromptForAppLaunch());
    await waitForState(app, (state) => !state.splash.isInitializingApp);
    expect(app.store.getState().splash.isLoggedIn).toBe(isLetIn);
    // The token may go a little after the state has changed, so it is looked at with a short
    // delay.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(!!(await getAccessToken())).toBe(isLetIn);
  });
});

describe('the stored setting', () => {
  // An unreadable setting counts as on, but not after a single failure: in the second row one read
  // fails, and the false behind it still comes through.
  it.each([
    [true, 1, true],
    [false, 1, false],
    [true, Infinity, true],
  ])('%s, unreadable %s times, leaves the lock on: %s', async (isSet, failures, isOn) => {
    await setBiometricsEnabledStorage(isSet);
    const { getItem } = storage;
    // With 1, the first read finds 1 > 0 and throws, and the second finds 0 and passes. Infinity
    // stays Infinity, so reading never recovers.
    let left = failures;
    const reading = jest.spyOn(storage, 'getItem').mockImplementation(async (key) => {
      if (key === 'biometricsEnabled' && left-- > 0) throw new Error('busy');
      return getItem(key);
    });
    findOutWhoIsHere(app.store.dispatch);
    await isSettled();
    expect(biometrics()).toMatchObject({ biometricType: 'Fingerprint', biometricsEnabled: isOn });
    // Has to come before the last check, which reads the same key and would throw in the Infinity
    // row.
    reading.mockRestore();
    expect(await getBiometricsEnabled()).toBe(isSet);
  });
});

describe('back in front', () => {
  // The time away is made up from the two payloads, so five minutes pass without waiting.
  const comeBackAfter = (ms: number) => {
    const left = Date.now() - ms;
    app.store.dispatch(setLastDateAppWentToBackground(left));
    app.store.dispatch(setLastDateAppIsActive(left + ms));
  };

  // The limit itself doesn't lock yet: 300,000 ms, five minutes, leaves the app open and one
  // millisecond more locks it, provided biometrics are on.
  it.each([
    [300_000, true, false],
    [300_001, true, true],
    [300_001, false, false],
  ])('after %i ms, set up: %s, the app is locked: %s', async (ms, isSetUp, isLocked) => {
    app.store.dispatch(appInitialized());
    await app.signIn(phones.ava);
    app.store.dispatch(setBiometricsEnabledSuccess(isSetUp));
    comeBackAfter(ms);
    expect(biometrics().isAppLocked).toBe(isLocked);
  });

  it('a guest’s spending power isn’t asked for', async () => {
    app.store.dispatch(getVorplaUpStatusSuccess({ credit_limit: {} } as never));
    app.store.dispatch(setIsGuestUser(true));
    const requests = jest.fn();
    httpClient.defaults.adapter = async (config) => {
      requests(config.url);
      throw new Error('not expected');
    };
    comeBackAfter(600_000);
    // A request that never comes can't be waited for, so it gets 30 ms in which to show up.
    await new Promise((resolve) => setTimeout(resolve, 30));
    expect(requests).not.toHaveBeenCalled();
  });
});
