/*
 * Runs the real locale saga in a small store, with only the build settings, the phone and its
 * storage mocked. `applyCountry` dispatches a country and waits for the success action; the tests
 * then look at the applied locale, the storage and the dispatched actions. The configuration and
 * the locale are module state that outlives a test, so `beforeEach` resets the locale and each
 * `applyCountry` sets the configuration anew.
 */
import { configureStore, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { ConfigMap } from '@/core/config/configMap';
import {
  getAppLanguage,
  getIsSystemLocale,
  saveAppLanguage,
  setIsSystemLocale,
} from '@/core/storage/appStorage';
import { setUserCountry, USER_COUNTRY_DETERMINED_SUCCESS } from './appStateReducer';
import { addLocaleToUrl, setAppLocale, updateLocaleManually } from './applyLocale';
import { DateTimeLib } from './dateTime';
import { i18n } from './i18n';
import { setLocaleBasedOnCountrySaga } from './localeSagas';

jest.mock('@/platform/buildSettings', () => ({ readBuildSettings: () => ({ STAGE: 'LOCAL' }) }));
// `applyLocale.ts` reads the phone's language once, when it loads, so es-MX holds for every test
// here.
jest.mock('@/platform/device', () => ({
  getLocales: () => [{ languageTag: 'es-MX', languageCode: 'es', countryCode: 'MX' }],
}));

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockStored = new Map<string, string>();
let mockIsDiskBroken = false;
jest.mock('@/platform/storage', () => ({
  getItem: async (key: string) => {
    // Only reads fail; writing and removing still work.
    if (mockIsDiskBroken) throw new Error('disk');
    return mockStored.get(key) ?? null;
  },
  setItem: async (key: string, value: string) => void mockStored.set(key, value),
  removeItem: async (key: string) => void mockStored.delete(key),
}));

type Shopper = { locale?: string; is_eligible_for_es_locale?: boolean };
type Flag = { isOn: boolean; status?: string };

/** Applies a country, and answers what was dispatched on the way. */
function applyCountry(country: string, flag: Flag, shopper?: Shopper): Promise<UnknownAction[]> {
  const state = {
    storeDirectorySlice: {
      remoteConfigsV2: { cadev_238_es_v3: flag.isOn },
      remoteConfigsV2FetchingStatus: { cadev_238_es_v3: flag.status },
    },
    profileManagement: { profile: shopper ?? null, isFetchingProfile: false },
    splash: { isLoggedIn: !!shopper },
  };
  const seen: UnknownAction[] = [];
  const sagas = createSagaMiddleware();
  return new Promise((resolve) => {
    const store = configureStore({
      // The state never changes, so the saga sees the given flag and shopper throughout; the
      // reducer only records actions.
      reducer: (_: typeof state | undefined, action: UnknownAction) => {
        seen.push(action);
        // The saga puts this action last, so `seen` then holds all it dispatched.
        if (action.type === USER_COUNTRY_DETERMINED_SUCCESS) resolve(seen);
        return state;
      },
      middleware: () => new Tuple(sagas),
    });
    // The watchers must run before the dispatch, or they would miss the action.
    setLocaleBasedOnCountrySaga.forEach((watcher) => sagas.run(watcher));
    store.dispatch(setUserCountry(country));
  });
}

beforeEach(() => {
  mockStored.clear();
  mockIsDiskBroken = false;
  i18n.locale = 'en';
});

test('a phone in Mexican Spanish shows US Spanish where that is offered', async () => {
  await applyCountry('US', { isOn: true, status: 'done' });
  expect(i18n.locale).toBe('es-US');
  expect(DateTimeLib.locale()).toBe('es');
  expect(await getIsSystemLocale()).toBe(true);
  // Without a shopper `setLocale` is called with `save` false, so nothing is stored.
  expect(await getAppLanguage()).toBeNull();
});

test('a shopper who may not have Spanish gets English, even after choosing Spanish before', async () => {
  await saveAppLanguage('es-US');
  await applyCountry(
    'US',
    { isOn: true, status: 'done' },
    { is_eligible_for_es_locale: false, locale: 'en-US' },
  );
  // Both the stored es-US and the phone's es-MX would have given Spanish, so English can only come
  // from the refusal.
  expect(i18n.locale).toBe('en-US');
  expect(await getAppLanguage()).toBe('en-US');
});

test('in Canada the configuration changes, and the back end learns the new language', async () => {
  await saveAppLanguage('fr-CA');
  const actions = await applyCountry('CA', { isOn: true, status: 'done' }, { locale: 'en-CA' });
  expect(ConfigMap.isUserCA()).toBe(true);
  // The phone's Spanish would give en-CA here, so fr-CA shows that the stored choice was used.
  expect(i18n.locale).toBe('fr-CA');
  // The profile says en-CA but fr-CA was applied, which is why the request to save it is among the
  // actions.
  expect(actions.map(({ payload }) => payload)).toEqual(
    expect.arrayContaining([{ locale: 'fr-CA' }, 'fr-CA', 'CA']),
  );
  expect(addLocaleToUrl('https://help/{locale}/x')).toBe('https://help/fr-ca/x');
});

test('a French choice has no place in the US', async () => {
  await saveAppLanguage('fr-CA');
  await applyCountry('US', { isOn: true, status: 'inProgress' });
  // Falling back to the phone's es-MX would have given es-US.
  expect(i18n.locale).toBe('en-US');
  expect(addLocaleToUrl('https://help/{locale}/x')).toBe('https://help/en-us/x');
});

test('a storage that fails gives the language of the country', async () => {
  mockIsDiskBroken = true;
  // When the reads reject, the catch in `setLocale` asks `getLocale` for Canada with no
  // preference, which is en-CA.
  await applyCountry('CA', { isOn: true, status: 'done' });
  expect(i18n.locale).toBe('en-CA');
});

test('the next start shows the stored language before the country is known', async () => {
  await updateLocaleManually('US', 'es-US', false);
  // Stands for a new start: without it es-US would still be applied from the line before, and the
  // check would prove nothing.
  i18n.locale = 'en';
  await setAppLocale();
  expect(i18n.locale).toBe('es-US');
  await setIsSystemLocale(true);
  // Leaves out `isSystemLocale`, so the true stored just before must survive.
  await updateLocaleManually('US', 'en-US');
  expect(await getIsSystemLocale()).toBe(true);
});
