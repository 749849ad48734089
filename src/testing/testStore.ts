import { ConfigMap } from '@/core/config/configMap';
import { CountryCode } from '@/core/config/countryCode';
import { Stage } from '@/core/config/stage';
import type { Toggles, Urls } from '@/core/config/types';
import { httpClient, injectStore, post } from '@/core/http/client';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { clearSensitiveUserData, removeGuestAccount } from '@/core/storage/appStorage';
import { queryClient } from '@/core/store/queryClient';
import { createStore } from '@/core/store/store';
import { setLoggedIn } from '@/core/store/splashReducer';
import type { ServerOptions } from '../../server/options';
import { startTestServer } from '../../server/testing';

export { phones } from '../../server/data/phones';

/** Both countries' addresses lead to the server. Returns what brings the old ones back. */
function pointTo(url: string, toggles?: Partial<Toggles>): () => void {
  const { stageFromEnv, currentConfig } = ConfigMap;
  const records = [CountryCode.US, CountryCode.CA].map((country) => ConfigMap.getFor(country, Stage.LOCAL)!);
  const before = records.map((record) => ({ ...record }));
  for (const record of records) {
    record.toggles = { ...record.toggles, ...toggles };
    record.urls = Object.fromEntries(
      Object.entries(record.urls).map(([name, value]) => [name, value.replace(/^(https?:\/\/[^/]+)?/, url)]),
    ) as Urls;
  }
  ConfigMap.stageFromEnv = Stage.LOCAL;
  ConfigMap.currentConfig = undefined;
  return () => {
    records.forEach((record, i) => Object.assign(record, before[i]));
    Object.assign(ConfigMap, { stageFromEnv, currentConfig });
  };
}

type TestOptions = Partial<ServerOptions> & { toggles?: Partial<Toggles> };

/** The real store, watchers and HTTP client against a back end of their own. Nobody is signed in. */
export async function startTestStore({ toggles, ...options }: TestOptions = {}) {
  await Promise.all([clearSensitiveUserData(), removeGuestAccount()]);
  const server = await startTestServer(options);
  const restore = pointTo(server.url, toggles);
  // An earlier store would still act on this one's answers.
  httpClient.interceptors.response.clear();
  const store = createStore();
  injectStore(store);

  return {
    store,
    server,
    /** As whoever opens the app in that country. */
    async chooseCountry(country: string): Promise<void> {
      store.dispatch(setUserCountry(country));
      await waitForState({ store }, (state) => state.appState.didSetUserCountry);
    },
    /** For accounts that have a PIN. */
    async signIn(phone: string): Promise<void> {
      await post('/v5/shopper/auth/phone', { phone });
      await post('/v5/shopper/auth/otp', { code: '123456' });
      await post('/v5/shopper/auth/pin', { pin: '2580', flow: 'login' });
      store.dispatch(setLoggedIn());
    },
    async stop(): Promise<void> {
      restore();
      // It keeps what nobody reads any more for minutes, and the test run waits for its timers.
      queryClient.clear();
      await server.stop();
    },
  };
}

export type TestStore = Awaited<ReturnType<typeof startTestStore>>;

/** Waits until the state is as `isReached` wants it, and fails after twenty seconds. */
export function waitForState(
  { store }: Pick<TestStore, 'store'>,
  isReached: (state: ReturnType<TestStore['store']['getState']>) => boolean,
): Promise<void> {
  return new Promise((resolve, reject) => {
    const check = () => {
      if (!isReached(store.getState())) return;
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const unsubscribe = store.subscribe(check);
    const timer = setTimeout(() => {
      unsubscribe();
      reject(new Error(`The state never came to: ${isReached}`));
    }, 20_000);
    check();
  });
}
