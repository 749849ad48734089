/*
 * Runs the feature hooks against small hand-made states and compares their yes-or-no answers. One
 * table covers features that depend on country, flags, cohorts and kind of account; a second
 * covers the order in which analytics events are held back. The last test uses the real initial
 * state instead, records which flags the rules read, and compares them with the names that are
 * fetched. The country lies in `ConfigMap`, outside the store, so it carries over from one test to
 * the next unless it is set again.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ConfigMap } from '@/core/config/configMap';
import { createStore } from '@/core/store/store';
import { ON_DEMAND_FLAG } from '@/features/stores/storeDirectory/model/state/configurationState';
import * as flags from './featureFlags';
import { GENERAL_FLAGS, USER_FLAGS } from './fetching';
import { flagNames } from './flagNames';
import * as questions from './questions';

/**
 * What a row may set; anything left out means US, no flags loaded, no cohorts and a standard
 * account. `older` and `newer` fill the two separate flag maps, so a flag put in the wrong one
 * reads as off.
 */
type Pieces = {
  country?: 'US' | 'CA';
  older?: Record<string, unknown>;
  newer?: Record<string, unknown>;
  cohorts?: string[];
  isGuestUser?: boolean;
  isSimpleSignupUser?: boolean;
};

/**
 * The reducer returns the given state whatever the action, so a partial state is enough as long as
 * it holds what the hook reads. Each call has a new store, and nothing leaks between rows.
 */
function answer(useFlag: () => boolean, state: object): boolean {
  const store = configureStore({ reducer: () => state });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook(useFlag, { wrapper }).result.current;
}

/**
 * Sets the country before rendering, because rules read the toggles while they run.
 */
function ask(useFlag: () => boolean, pieces: Pieces): boolean {
  ConfigMap.setCurrent(pieces.country ?? 'US');
  return answer(useFlag, {
    storeDirectory: { remoteConfig: pieces.older },
    storeDirectorySlice: { remoteConfigsV2: pieces.newer ?? null, userCohorts: pieces.cohorts ?? [] },
    splashSlice: { isGuestUser: !!pieces.isGuestUser, isSimpleSignupUser: !!pieces.isSimpleSignupUser },
  });
}

// Undoes the country that the last call of `ask` may have left.
afterAll(() => ConfigMap.setCurrent('US'));

/**
 * Both countries' flags are on, so a false answer in a waitlist row comes from the plan or the
 * cohort, not from a missing flag.
 */
const waitlists = { cadev_394_sub_wait_v2: true, cadev_455_ca_sub_wait_v2: true };

// Several rows turn on more than one condition to show which wins. The guest's earn tab, for
// instance, has both country flags on and still gives false, because a guest is judged by
// `shopx_5367_guest_et_v2`, which is absent.
test.each<[string, () => boolean, Pieces, boolean]>([
  ['nothing loaded', flags.useOnDemandFeature, { cohorts: ['on_demand_vc'] }, false],
  ['flag without cohort', flags.useOnDemandFeature, { older: { mobile_2697_od: true } }, false],
  [
    'flag and cohort',
    flags.useOnDemandFeature,
    { older: { mobile_2697_od: true }, cohorts: ['on_demand_vc'] },
    true,
  ],
  [
    'a card of its own for each amount with a service fee',
    flags.useGetsSingleUseCard,
    { newer: { mobile_5697_asf: true }, cohorts: ['vorpla_lumivo_fee_member'] },
    true,
  ],
  [
    'the lasting card of the Lumivo plan',
    flags.useGetsSingleUseCard,
    { older: { mobile_2697_od: true }, cohorts: ['on_demand_vc', 'vorpla_lumivo_member'] },
    false,
  ],
  [
    'a Canadian card, whatever the plan',
    flags.useGetsSingleUseCard,
    { country: 'CA', older: { cadev_465_ca_vc: true }, cohorts: ['ca_vc_eligible', 'vorpla_lumivo_member'] },
    true,
  ],
  ['bank by cohort alone', flags.useWebBankFeature, { cohorts: ['web_bank'] }, true],
  [
    'bank in Canada',
    flags.useWebBankFeature,
    { country: 'CA', cohorts: ['web_bank'], newer: { mobile_3092_w_b: true } },
    false,
  ],
  ['waitlist', flags.useSubscriptionWaitlistV2Feature, { older: waitlists }, true],
  [
    'waitlist with the plan on offer',
    flags.useSubscriptionWaitlistV2Feature,
    { older: waitlists, cohorts: ['vorpla_lumivo_preview'] },
    false,
  ],
  [
    'waitlist in Quebec',
    flags.useSubscriptionWaitlistV2Feature,
    { country: 'CA', older: waitlists, cohorts: ['quebec'] },
    false,
  ],
  ['earn tab', flags.useIsShowEarnTabEnabled, { newer: { shopx_4742_et_v2: true } }, true],
  [
    'earn tab of a guest',
    flags.useIsShowEarnTabEnabled,
    { isGuestUser: true, newer: { shopx_4742_et_v2: true, shopx_5530_ca_et: true } },
    false,
  ],
  ['a guest before the flags are there', flags.useIsAGuestUser, { isGuestUser: true }, true],
  [
    'a guest once there are none any more',
    flags.useIsAGuestUser,
    { isGuestUser: true, newer: { mobile_4723_sim_sig_g_v3: false } },
    false,
  ],
  ['a standard shopper', flags.useIsStandardUser, {}, true],
  ['a quick sign-up', flags.useIsStandardUser, { isSimpleSignupUser: true }, false],
])('%s', (_name, useFlag, pieces, expected) => {
  expect(ask(useFlag, pieces)).toBe(expected);
});

/**
 * Here `tracking` and `consent` are request states, while `agreed` is the stored answer; leaving
 * `agreed` out means that no answer is stored, which differs from false.
 */
type Consent = {
  isCountrySet?: boolean;
  country?: string;
  tracking?: string;
  flags?: Record<string, boolean>;
  consent?: string;
  agreed?: boolean;
  city?: string;
};

// The two Toronto rows differ in the stored answer. Without one, a failed request is decided by
// the city and events pass; with `agreed: false` the city isn't asked, and the flag makes the
// refusal count.
test.each<[string, Consent, boolean]>([
  ['no country yet', { isCountrySet: false }, true],
  ['flag never asked for', { tracking: undefined }, true],
  ['flag on its way', { tracking: 'inProgress' }, true],
  ['US', { country: 'US' }, false],
  ['US, flag failed', { country: 'US', tracking: 'error' }, false],
  ['Canada, flag failed', { tracking: 'error' }, true],
  ['Canada, consent on its way', { consent: 'fetching', agreed: true }, true],
  ['Quebec, consent failed', { consent: 'error', city: 'Quebec' }, true],
  ['Toronto, consent failed', { consent: 'error', city: 'Toronto' }, false],
  [
    'Toronto, refused before it failed',
    { consent: 'error', agreed: false, city: 'Toronto', flags: { mobile_3856_tr_stts: true } },
    true,
  ],
  ['Canada, agreed', { agreed: true, flags: { mobile_3856_tr_stts: true } }, false],
  ['Canada, refused', { flags: { mobile_3856_tr_stts: true } }, true],
  ['Canada, nobody’s events', { flags: { mobile_3786_di_ev_ca: true } }, true],
  ['Canada, no rule', {}, false],
])('events wait or stay away: %s', (_name, given, expected) => {
  // A row states only its departures from a Canadian shopper whose country is set and whose
  // requests have both finished.
  const { isCountrySet = true, country = 'CA', consent = 'success', agreed, city } = given;
  // A destructuring default would turn an explicit undefined into 'done', and the row for a flag
  // never asked for would lose its meaning. Hence the `in` check.
  const tracking = 'tracking' in given ? given.tracking : 'done';
  // `trackingChoice` is left out, so no row goes through the refusal that is stored there.
  const state = {
    appState: { didSetUserCountryOnce: isCountrySet, userCountry: country },
    storeDirectorySlice: {
      remoteConfigsV2: given.flags ?? {},
      remoteConfigsV2FetchingStatus: { mobile_3856_tr_stts: tracking },
    },
    menu: {
      cookieConsentRequestStatus: consent,
      cookieConsent: agreed === undefined ? undefined : { all: agreed },
    },
    profileManagementSlice: { ipDetails: { city } },
  };
  expect(answer(flags.useDisableEventsForCA, state)).toBe(expected);
});

test('each flag that is read from the newer map is asked for by its name', () => {
  const read = new Set<string>();
  // Notes each name and returns undefined, so every flag reads as off and the rules follow the
  // path for that case.
  const remoteConfigsV2 = new Proxy({}, { get: (_flags, name) => void read.add(String(name)) });
  // Real slices surround the watched map, so that rules reading other parts of the state find
  // them.
  const state = createStore().getState();
  const watched = { ...state, storeDirectorySlice: { ...state.storeDirectorySlice, remoteConfigsV2 } };
  // The prefix tells how to call an export: selectors take the state, hooks need rendering.
  // Helpers with other arguments, such as `isAGuestUser`, are passed over.
  for (const [name, question] of Object.entries({ ...flags, ...questions })) {
    if (name.startsWith('select')) (question as (of: object) => unknown)(watched);
    if (name.startsWith('use')) answer(question as () => boolean, watched);
  }
  // `useGoogleSearchBannerForPriceComparison` reads this name; it is listed so that it doesn't
  // count as forgotten.
  const unknownToTheService = 'google_banner_for_every_product';
  const asked: string[] = [...GENERAL_FLAGS, ...USER_FLAGS, ON_DEMAND_FLAG, unknownToTheService];
  // Starting from `flagNames` drops reads that aren't flags. Comparing with an empty list makes a
  // failure print the names concerned.
  expect(flagNames.filter((name) => read.has(name) && !asked.includes(name))).toEqual([]);
});
