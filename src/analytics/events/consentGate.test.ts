/*
 * Runs shouldDisableEventsForCA against small made-up states and checks whether events are held
 * back. Each table row describes a shopper, stateOf turns it into the shape the gate reads, and
 * injectStoreToAnalytics hands it over. The store stays in the gate's module between tests, so the
 * test without a store has to come first.
 */
import { type ConsentState, injectStoreToAnalytics, shouldDisableEventsForCA } from './consentGate';

const FLAG = 'mobile_3786_di_ev_ca';

interface Shopper {
  country?: string;
  isCountrySet?: boolean;
  flagStatus?: string;
  /**
   * Left out, the flag counts as on; null means there are no values at all, so stateOf compares
   * with undefined and lets null through.
   */
  flags?: object | null;
  consentStatus?: NonNullable<ConsentState['menu']>['cookieConsentRequestStatus'];
  consent?: { all: boolean };
  city?: string;
}

const stateOf = (shopper: Shopper): ConsentState => ({
  appState: { didSetUserCountryOnce: shopper.isCountrySet ?? true, userCountry: shopper.country },
  storeDirectorySlice: {
    remoteConfigsV2FetchingStatus: { [FLAG]: shopper.flagStatus },
    remoteConfigsV2: shopper.flags === undefined ? { [FLAG]: true } : shopper.flags,
  },
  menu: { cookieConsentRequestStatus: shopper.consentStatus, cookieConsent: shopper.consent },
  profileManagementSlice: shopper.city ? { ipDetails: { city: shopper.city } } : {},
});

/**
 * The consent request is done but no answer is stored; rows add the answer or override the status.
 */
const CA: Shopper = { country: 'CA', flagStatus: 'done', consentStatus: 'done' };

test('events are held back until the gate can see the state', () => {
  expect(shouldDisableEventsForCA()).toBe(true);
});

// The last column is true when events are held back. A shopper who agreed is still held back while
// consent is fetching, because the gate looks at the request's status before the answer.
test.each<[string, Shopper, boolean]>([
  ['country not known yet', { country: 'US', isCountrySet: false, flagStatus: 'done' }, true],
  ['flag never asked for', { country: 'US' }, true],
  ['flag on its way', { country: 'US', flagStatus: 'inProgress' }, true],
  ['US, flag known', { country: 'US', flagStatus: 'done', consentStatus: 'initial' }, false],
  ['US, flag failed', { country: 'US', flagStatus: 'error', flags: null }, false],
  ['CA, flag failed', { country: 'CA', flagStatus: 'error', flags: null }, true],
  ['CA, consent on its way', { ...CA, consentStatus: 'fetching', consent: { all: true } }, true],
  ['CA, agreed', { ...CA, consent: { all: true } }, false],
  ['CA, refused', { ...CA, consent: { all: false } }, true],
  ['CA, never answered', CA, true],
  ['CA, refused, flag off', { ...CA, flags: { [FLAG]: false }, consent: { all: false } }, false],
  ['CA, consent failed, Quebec', { ...CA, consentStatus: 'error', city: 'Quebec' }, true],
  ['CA, consent failed, Québec in French', { ...CA, consentStatus: 'error', city: 'QUÉBEC' }, true],
  ['CA, consent failed, elsewhere', { ...CA, consentStatus: 'error', city: 'Toronto' }, false],
  ['CA, consent failed, place unknown', { ...CA, consentStatus: 'error' }, false],
])('%s', (_case, shopper, isHeldBack) => {
  injectStoreToAnalytics({ getState: () => stateOf(shopper) });
  expect(shouldDisableEventsForCA()).toBe(isHeldBack);
});
