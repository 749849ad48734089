/*
 * Runs members of the event catalogue and compares what each receiver gets: the analytics partner,
 * the product event service, the engagement partner and the attribution partner. The partners are
 * mocks, and the service is watched at the point where its client posts a batch. First come exact
 * events, then consent, secrets, prices and batches, and at last a walk over the whole catalogue
 * with missing and odd arguments. Calls are cleared before each test, while the consent state is
 * injected anew.
 */
import { ConfigMap } from '@/core/config/configMap';
import { getClientTokenUrl } from '@/core/utils/pkce';
import { logEvent } from '@/platform/analytics';
import { logAttributionEvent } from '@/platform/attribution';
import { captureException } from '@/platform/crashReporting';
import { logCustomEvent } from '@/platform/engagement';
import { EventClientBase } from '@/platform/eventClient';
import { injectStoreToAnalytics } from '../events/consentGate';
import { initMobileProductEvent } from '../events/productEvents';
import { getPinLoginFunnel } from '../funnels/funnels';
import { GAEventCatalog } from './GAEventCatalog';

jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/platform/attribution', () => ({ logAttributionEvent: jest.fn() }));
jest.mock('@/platform/engagement', () => ({ logCustomEvent: jest.fn() }));
jest.mock('@/platform/crashReporting', () => ({ captureException: jest.fn() }));
// A request that gets past the stubbed client fails as if there were no network.
jest.mock('@/core/http/client', () => ({
  injectCookieIssueFunction: jest.fn(),
  post: jest.fn(() => Promise.reject(new Error('offline'))),
}));

const C = GAEventCatalog;
const logged = logEvent as jest.Mock;
/**
 * Spying on the prototype covers a client whenever it is created, also one made while the modules
 * load.
 */
const posted = jest.spyOn(EventClientBase.prototype, 'postEvents');

/**
 * Opens or closes the consent gate by way of the store it reads. With false the country counts as
 * not yet set, and the analytics partner gets nothing.
 */
const allow = (isAllowed: boolean) =>
  injectStoreToAnalytics({
    getState: () => ({
      appState: { didSetUserCountryOnce: isAllowed, userCountry: 'US' },
      storeDirectorySlice: { remoteConfigsV2FetchingStatus: { mobile_3786_di_ev_ca: 'done' } },
    }),
  });

/** What the service got, without the fields that its client adds to every event. */
const postedEvents = () =>
  posted.mock.calls.flatMap(([events]) =>
    (events as Record<string, unknown>[]).map(
      ({ id: _i, created_at: _c, current_page: _p, current_tab: _t, user_id: _u, locale: _l, ...event }) =>
        event,
    ),
  );

beforeAll(() => {
  // Stubbed before the client is set up, so that no real session begins.
  jest.spyOn(EventClientBase.prototype, 'initializeSession').mockResolvedValue(undefined);
  initMobileProductEvent('');
});

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so the session stub from above stays in
  // force.
  jest.clearAllMocks();
  // Replaces the real posting, so events are recorded and go no further.
  posted.mockReturnValue(undefined);
  allow(true);
});

/**
 * The metric that some events carry for the service. The given labels are added to the fixed
 * source.
 */
const metric = (name: string, labels: object) => ({
  metrics: [{ name, labels: { source: 'mobile_customer_dashboard', ...labels } }],
});

// Each row holds a title, the call, the arguments that the analytics partner gets and the event
// that the service gets. The two differ on purpose: the region tag goes to analytics only, and
// some fields change name or form. A store at index 0 is posted with int_value 1, counted from
// one; a missing amount becomes '-1'; and a lower price of 0 reads 'none', which makes the range
// 'none-50'.
test.each<[string, () => void, analytics: unknown[], product: object]>([
  [
    'region and the same fields',
    () => C.OrderMangement.PayEarlyPressed('o-1'),
    ['pay_early_pressed', { tag: 'US', uuid: 'o-1' }],
    { name: 'pay_early_pressed', uuid: 'o-1' },
  ],
  [
    'no fields',
    () => C.Orbix.OrbixCompareModalShown(),
    ['orbix_compare_modal_shown', { tag: 'US' }],
    { name: 'orbix_compare_modal_shown' },
  ],
  [
    'name alone',
    () => C.GiftCardPayInFull.ButtonShownOnSubscriptionsWaitlist(),
    ['giftcard_pif__waitlist_shown'],
    { name: 'giftcard_pif__waitlist_shown' },
  ],
  [
    'absent values are left out, zero and empty ones are not',
    () => C.OnDemand.WebView.SingleUseCardsBottomSheet.CreateNewCardPress(undefined, '', null, 'sheet', 0),
    ['suc_bottomsheet_create_new_card_press', { tag: 'US', flow: '', item: 'sheet', store_id: 0 }],
    { name: 'suc_bottomsheet_create_new_card_press', flow: '', item: 'sheet', store_id: 0 },
  ],
  [
    'the sign-in metric goes to the service only',
    () => C.Login.LoginFailure('normal', 'login_form'),
    ['login_failure', { tag: 'US', method: 'normal' }],
    {
      name: 'login_failure',
      method: 'normal',
      stage: 'login_form',
      ...metric('shopper_login', { status: 'failure', stage: 'login_form', type: 'normal' }),
    },
  ],
  [
    'a switch as truth value and as text',
    () => C.Biometrics.ToggleBiometrics({ status: false, method: 'FaceID' }),
    ['toggle_biometrics_v5', { tag: 'US', status: false, method: 'FaceID' }],
    { name: 'toggle_biometrics_v5', status: 'false', method: 'FaceID' },
  ],
  [
    'a banner keeps its name beside the event name',
    () => C.CMSContent.BannerPressed('summer', 'https://a.example', 3),
    ['banner_pressed', { name: 'summer', website: 'https://a.example', state: '3' }],
    { name: 'banner_pressed', store_name: 'summer', website: 'https://a.example', state: '3' },
  ],
  [
    'a store, first in its list, without a numeric category code',
    () =>
      C.StoreDirectory.StorePressedV2({ storeID: 7, storeIndex: 0, shopOurTopBrandsStoresCategoryCode: 'x' }),
    ['store_pressed', { tag: 'US', store_id: 7, identifier_id: 7 }],
    { name: 'store_pressed', store_id: 7, identifier_id: 7, int_value: 1, event_data: '{}' },
  ],
  [
    'a link without an amount',
    () => C.VCOnDemand.DeepLink.Launched(undefined, false),
    ['deep_link_launched', { tag: 'US', checkoutAmount: '-1', method: 'bottomsheet' }],
    { name: 'deep_link_launched', checkoutAmount: '-1' },
  ],
  [
    'a gift card under the collectors’ names',
    () => C.GiftCards.CheckoutGiftCardAcknowledgedTerms({ storeID: 4, version: 'v2', buyingFor: 'myself' }),
    ['checkout_gift_card_acknowledged_terms', { tag: 'US', store_id: 4, cpm_tag: 'v2', buyingFor: 'myself' }],
    { name: 'checkout_gift_card_acknowledged_terms', store_id: 4, cpm_tag: 'v2', sub_category: 'myself' },
  ],
  [
    'a price range',
    () => C.Products.SortAndFilter.SortAndFilterPriceRangeChanged({ min: 0, max: 50 }),
    ['sort_filter_price_range_changed', { min: 'none', max: 50 }],
    { name: 'sort_filter_price_range_changed', item: 'none-50' },
  ],
  [
    'a wishlist’s products',
    () => C.Wishlist.WishlistProductAdded({ items: [5, 6] }),
    ['wishlist_product_added', { item: '5,6' }],
    { name: 'wishlist_product_added', item: '5,6' },
  ],
  [
    'a name that the caller gives',
    () => C.Giveaways.ctaClicked('giveaway_opt_in_cta', 9, 2),
    ['giveaway_opt_in_cta', { int_value: 9, step_level: 2 }],
    { name: 'giveaway_opt_in_cta', int_value: 9, step_level: 2 },
  ],
])('%s', (_case, log, analytics, product) => {
  log();
  // The whole list of calls is compared, so a second copy of an event fails as well as a wrong
  // field.
  expect(logged.mock.calls).toEqual([analytics]);
  expect(postedEvents()).toEqual([product]);
});

test('the region is the one of the moment', () => {
  // Copied at both levels, as the current configuration is shared and mustn't change for other
  // tests.
  const canada = { ...ConfigMap.getCurrent(), meta: { ...ConfigMap.getCurrent().meta, region: 'CA' } };
  const current = jest.spyOn(ConfigMap, 'getCurrent').mockReturnValue(canada as never);
  C.Orbix.OrbixCompareModalShown();
  expect(logged).toHaveBeenCalledWith('orbix_compare_modal_shown', { tag: 'CA' });
  // Clearing mocks before the next test wouldn't undo the return value, and later events would
  // carry CA.
  current.mockRestore();
});

test('without consent only the analytics partner goes without', () => {
  allow(false);
  C.VCOnDemand.EnterOrderTotalModal.Shown('Shop', 'od_shopping', 'Store', 'modal', false);
  C.Auth.ShopperSignupV5.SignupComplete('vorpla');
  expect(logged).not.toHaveBeenCalled();
  // The two calls above make three events, as a funnel step is posted beside the plain ones.
  expect(postedEvents().map(({ name }) => name)).toEqual([
    'enter_order_total_modal_shown',
    'shopper_signup_v5',
    'v5_signup_complete',
  ]);
  expect(logCustomEvent).toHaveBeenCalledWith('PURCHASE_REQUEST_STARTED');
  expect((logAttributionEvent as jest.Mock).mock.calls).toEqual([
    ['af_ondemand_purchase_request', {}],
    ['af_complete_registration', { af_registration_method: 'mobile_customer_dashboard' }],
  ]);
});

test('a failed sign-in step tells why, without the secrets of the answer', () => {
  // The repeated 'a' counts once, hence the group 'a;b' below. The catalogue logs with this same
  // funnel, so what is added here shows up in its event.
  getPinLoginFunnel().addToGroup(['a', 'b', 'a']);
  // Two ways for a secret to travel: as a field of its own, which is dropped, and inside an
  // address, where only the value is replaced by 'hidden'. The code and the rest of the address
  // stay, as they explain the failure.
  C.Auth.ShopperLoginV5.PinLoginVerifiedFailure({
    code: 'locked',
    access_token: 'top-secret',
    next: '/x?token=top-secret&a=1',
  });
  const step = {
    name: 'shopper_login_v5',
    analytics_type: 'wpe_funnel',
    step: 'pin_login_verified',
    status: 'failure',
    step_level: 1,
    group: 'a;b',
    failure_reason: '{"code":"locked","next":"/x?token=hidden&a=1"}',
    ...metric('shopper_login_v5', { status: 'failure', stage: 'pin_login_verified' }),
  };
  expect(postedEvents()).toEqual([step]);
  // Unlike the plain sign-in failure in the table, a funnel step takes its metric to analytics
  // too.
  expect(logged.mock.calls).toEqual([['shopper_login_v5', { tag: 'US', ...step }]]);
});

test('a secret stays behind, as a text or as a number', () => {
  // The pin is a number and the cvv a text, so a filter that looks at texts alone would fail here.
  C.PremiumFunnels.JoinPremiumShown(getPinLoginFunnel(), { pin: 2580, cvv: '987', store_name: 'Shoes' });
  expect(postedEvents()).toMatchObject([{ store_name: 'Shoes' }]);
  // Searches everything that was sent, whichever field a digit sequence might have ended up in.
  expect(JSON.stringify([postedEvents(), logged.mock.calls])).not.toMatch(/2580|987/);
});

test('the link that opened the app is told without its token', () => {
  // Here the secret is a part of the path, not a query value. The part after reset-pin is replaced
  // and ?a=1 is kept.
  C.Signup.SignupWithDeepLink('https://www.vorpla.example/account/reset-pin/top-secret?a=1');
  // The same for the app's own scheme, with the link nested in a record that is sent as text.
  C.Advertisement.DeepLinkReceived({ deep_link_value: 'vrpl://account/verify-email/top-secret' });
  expect(JSON.stringify([postedEvents(), logged.mock.calls])).not.toContain('top-secret');
  expect(postedEvents()).toMatchObject([
    { method: 'https://www.vorpla.example/account/reset-pin/hidden?a=1' },
    { method: '{"deep_link_value":"vrpl://account/verify-email/hidden"}' },
  ]);
});

test('a page that fails to load is told without what would sign somebody in', () => {
  // Built with the app's own function, so the test follows along if the parameters of that address
  // change.
  const errorUrl = getClientTokenUrl({
    authorizationCode: 'top-secret',
    verifier: 'top-secret',
    redirectUrl: 'https://checkout.vorpla.example/split',
    isWebView: true,
  });
  C.WebView.ErrorShown({ errorUrl, currentUrl: errorUrl });
  // The path must survive, or the event wouldn't tell which page failed.
  expect(postedEvents()).toMatchObject([{ location: expect.stringContaining('/split') }]);
  expect(JSON.stringify([postedEvents(), logged.mock.calls])).not.toContain('top-secret');
});

test('joining a plan reports its price, or the list price of a free one', () => {
  const { JoinSubscriptionModalV2Success: joined } = C.SubscriptionModalV2Funnel;
  // Prices come in cents: 1999 is reported as 19.99.
  joined(getPinLoginFunnel(), 'premium', 1999, false, 'x');
  // The price is 0 and the plan is marked as free, so the trial event carries the list price,
  // 17.99, instead. A free plan causes no af_subscribe.
  joined(getPinLoginFunnel(), 'lumivo', 0, true, 'x');
  expect((logAttributionEvent as jest.Mock).mock.calls).toEqual([
    ['af_subscribe', { subscription_type: 'premium', af_revenue: 19.99 }],
    ['af_mods_conversion', { subscription_type: 'premium', af_revenue: 0 }],
    ['af_subscribe_free_trial', { subscription_type: 'lumivo', af_revenue: 17.99 }],
  ]);
  expect(logged).toHaveBeenCalledWith('subscription_join_success', { tag: 'US', revenue: 19.99 });
});

test('a batch of the tracker is posted at once, its details as text', () => {
  const tracked = { event_name: 'store_impression', event_data: { duration_in_seconds: 2 } };
  // The first event has no identifier_id and gets 0; the second keeps its 'a'.
  C.EventTracker.LogEventTrackerEvent([tracked, { ...tracked, identifier_id: 'a' }] as never);
  // One call for both events: a batch isn't split up.
  expect(posted).toHaveBeenCalledTimes(1);
  expect(postedEvents()).toEqual([
    { ...tracked, name: 'store_impression', identifier_id: 0, event_data: '{"duration_in_seconds":2}' },
    { ...tracked, name: 'store_impression', identifier_id: 'a', event_data: '{"duration_in_seconds":2}' },
  ]);
});

/**
 * Walks the nested groups and lists every function with its dotted path, such as
 * Orbix.OrbixCompareModalShown, so that a failure can name the member.
 */
function membersOf(value: object, path = ''): [string, (...args: unknown[]) => void][] {
  return Object.entries(value).flatMap(([key, member]) =>
    typeof member === 'function' ? [[`${path}${key}`, member]] : membersOf(member, `${path}${key}.`),
  );
}

describe('no caller ever feels an event', () => {
  const circular: Record<string, unknown> = { name: 'x' };
  // A record that contains itself makes JSON.stringify throw.
  circular.self = circular;
  // Reading a property or listing the keys throws, so even copying this record with a spread
  // fails.
  const trap = new Proxy(
    {},
    {
      get: () => {
        throw new Error('trap');
      },
      ownKeys: () => {
        throw new Error('trap');
      },
    },
  );
  // These two may stay silent without being reported below.
  const SILENT = ['Initialize.SetMobileProductEvent', 'MPEUtils.SetCountryCode'];

  test('every member logs something, also without its arguments', () => {
    const members = membersOf(C);
    // Guards the walk itself: with an empty list of members the check below would pass without
    // testing anything.
    expect(members.length).toBeGreaterThan(600);
    const silent = members.filter(([, log]) => {
      // Cleared for each member, or the calls of the one before would hide a silent one.
      jest.clearAllMocks();
      log();
      return !logged.mock.calls.length && !posted.mock.calls.length;
    });
    // What is left needs a funnel or a name from its caller.
    const needy =
      /Funnel|UpsideOffer|UpsideReceipt|SplitOrder|Upsell|InstallmentPlan|WebPage|ctaClicked|Socialization/;
    // Comparing paths with an empty list, not a count with zero, makes a failure print the members
    // concerned.
    expect(
      silent.map(([path]) => path).filter((path) => !needy.test(path) && !SILENT.includes(path)),
    ).toEqual([]);
  });

  // Values that are awkward to turn into text: JSON.stringify throws on circular records and big
  // integers, leaves out functions and symbols, and writes NaN as null.
  test.each<[string, unknown]>([
    ['circular records', circular],
    ['functions', () => 'x'],
    ['symbols', Symbol('x')],
    ['big integers', BigInt(1)],
    ['records that throw', trap],
    ['numbers', Number.NaN],
  ])('%s', (_case, value) => {
    // Six copies, so that the value lands in several parameters of a member at once.
    for (const [path, log] of membersOf(C)) {
      expect(() => log(value, value, value, value, value, value)).not.toThrow(path);
    }
    // What reached the service's client must be plain data by then, or this would throw on the
    // circular record or the big integer.
    expect(() => JSON.stringify(posted.mock.calls)).not.toThrow();
  });

  test('a partner that fails costs only its own copy', () => {
    // Fails for one call only, so later tests get the silent mock back.
    logged.mockImplementationOnce(() => {
      throw new Error('sdk');
    });
    C.Thanks.ThanksModalShown('p');
    // The service and the engagement partner still get their copies, and the error is reported
    // once instead of reaching the caller.
    expect(postedEvents()).toEqual([{ name: 'thanks_modal_shown', category: 'p' }]);
    expect(logCustomEvent).toHaveBeenCalledWith('THANKS_MODAL_SHOWN', { category: 'p' });
    expect(captureException).toHaveBeenCalledTimes(1);
  });
});
