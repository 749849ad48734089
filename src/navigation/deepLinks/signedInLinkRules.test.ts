/*
 * Runs links through the full list of signed-in rules and checks which screens they lead to and
 * whether the link is used up or keeps waiting. The helper `follow` merges the outcomes of the
 * rules for one link and also fails when a path they return is missing from the route tree. The
 * big table covers links that are consumed, and the smaller ones cover links that wait and guests
 * who must sign in first. Each case starts from the `ready` context and overrides just the fields
 * it is about, so a change to `ready` affects them all.
 */
import { routeNodes } from '../routes/routeTree';
import { addressOf } from '../routes/treeHelpers';
import { signedInLinkRules, type LinkContext, type LinkOutcome } from './signedInLinkRules';

/**
 * A signed-in shopper for whom everything has loaded, in no cohort. `paysInFour` is left out, so a
 * purchase request waits unless a case sets it.
 */
const ready: LinkContext = {
  categories: [{ code: '2', name: 'Women' }],
  cohorts: [],
  isPremiumOffered: true,
  hasPremiumPlan: true,
  hasLumivoPlan: true,
  hasExclusiveStores: false,
  isGuestOrSimpleSignup: false,
  isProductsTabInBar: true,
  isAccountTabMoved: false,
  hasEarnTab: true,
  isShopReady: true,
  areCohortsSettled: true,
};

/**
 * Full paths such as `Protected/Shop/StoresSearch`, joined so that they can be compared as text
 * with the paths in the steps.
 */
const ways = new Set(routeNodes.map(({ way }) => way.join('/')));

/** What the rules make of a link. Wherever they lead, the app has that screen there. */
function follow(link: string, context: Partial<LinkContext>): LinkOutcome {
  // A rule that returns undefined adds nothing, and the rest stay in rule order, so the last step
  // here is also the last one the shopper would see.
  const outcomes = signedInLinkRules.flatMap((rule) => rule(link, { ...ready, ...context }) ?? []);
  const places = outcomes.flatMap(({ steps }) =>
    steps.flatMap((step) => (step.kind === 'open' ? step.path.join('/') : [])),
  );
  // The end of a way is enough, because a step's path may start further in than the tree's root.
  // Filtering instead of testing for true or false makes a failure print the unknown paths.
  expect(places.filter((place) => ![...ways].some((way) => way.endsWith(place)))).toEqual([]);
  return {
    steps: outcomes.flatMap(({ steps }) => steps),
    isConsumed: outcomes.some(({ isConsumed }) => isConsumed),
  };
}

/**
 * The shop's site and the main site are kept apart because rules look for different marks in their
 * links: `/women` is a category on the first, `/customer/orders` a page on the second.
 */
const shop = 'https://shop.vorpla.example';
const main = 'https://www.vorpla.example';
/**
 * Holds one plan and may join another. The sign-up link therefore leads to the plans and the
 * account link to the Orbix page, which shows that the link decides when both are possible.
 */
const orbixMember = { cohorts: ['vorpla_orbix_member', 'vorpla_premium_preview'] };
const search = 'Protected/Shop/StoresSearch';

// Each row gives a link, the changes to `ready`, the paths opened in order and, if needed, a part
// of the last opened step. An empty list of paths means that the link is used up without opening
// anything.
test.each<[string, Partial<LinkContext>, string[], object?]>([
  [
    `${main}/app?type=deals-of-the-week`,
    {},
    [search],
    { titleKey: 'storeDirectory.dealsofTheWeek', params: { storeType: 'deals_of_the_week' } },
  ],
  [`${main}/app?type=in-store`, {}, ['Protected/VorplaCard/TabStack/Locations']],
  [`${main}/app?type=long-term-lending`, {}, [search], { params: { storeType: 'long_term_lending' } }],
  [`${main}/app?type=discover-brands`, {}, [search], { params: { code: '1' } }],
  [
    `${main}/app?type=in-app-only`,
    { cohorts: ['vorpla_premium_member'] },
    [search],
    { params: { storeType: 'inappexclusive' } },
  ],
  [`${shop}/top-brands`, {}, ['Protected/Shop/StoreDirectory']],
  [
    `${shop}/gift-card-mall`,
    {},
    ['Protected/Account/WalletGiftCardStack/WalletGiftCard'],
    { params: { key: 'shop' } },
  ],
  [`${shop}/cashback`, {}, ['Protected/Shop/CashbackStack/CashbackOffers']],
  [
    `${main}/giveaways/42?ab_variant=B`,
    { isGuestOrSimpleSignup: true },
    ['Protected/EarnTab/Giveaway'],
    { params: { giveawayId: 42, abVariant: 'B', forceReload: true } },
  ],
  [`${main}/giveaways/42`, { hasEarnTab: false }, ['Protected/Shop/Giveaway']],
  [`${main}/tallyra`, { isGuestOrSimpleSignup: true }, ['Protected/Account/EducationView']],
  [`${shop}/women`, {}, [search], { params: { name: 'Women', code: '2' } }],
  [`${shop}/deals/`, {}, [search], { params: { offersOnly: true, code: '0' } }],
  [
    `${shop}/products/77/`,
    {},
    ['Protected/ProductsTab/ProductsSearch', 'Protected/ProductsTab/ProductMultiStores'],
    { params: { productId: '77' } },
  ],
  [
    `${shop}/products/77?utm_source=mail#top`,
    {},
    ['Protected/ProductsTab/ProductsSearch', 'Protected/ProductsTab/ProductMultiStores'],
    { params: { productId: '77' } },
  ],
  [`${shop}/collections/cozy-home`, {}, ['Protected/ProductsTab/ProductsSearch']],
  [
    `${shop}/products/?utm_source=mail`,
    { isProductsTabInBar: false },
    ['Protected/Shop/ProductsSearch'],
    { params: { collectionID: undefined, collectionSlug: undefined } },
  ],
  [
    `${shop}/inappexclusive`,
    { cohorts: ['vorpla_lumivo_member'] },
    [search],
    { titleKey: 'storeDirectory.topLumivoPicks' },
  ],
  [`${main}/customer/premium/signup`, {}, ['SubscriptionWaitlistV2'], { params: { toggle: 'premium' } }],
  [
    `${main}/customer/premium/signup`,
    { cohorts: ['vorpla_premium_preview', 'vorpla_lumivo_preview'] },
    ['VorplaPremium/PremiumAndLumivoOnboardingPageV2'],
  ],
  [
    `${main}/customer/premium/support`,
    { cohorts: ['vorpla_premium_member'] },
    ['Protected/Account/VorplaPremiumAccountPage'],
    { params: { contactSupport: true }, isAboveRoot: true },
  ],
  [
    `${main}/customer/lumivo/account`,
    { cohorts: ['vorpla_lumivo_member'] },
    ['VorplaPremium/VorplaLumivoAccountPage'],
  ],
  [`${main}/customer/earn/map-offers`, {}, ['Protected/EarnTab/MapOffers']],
  [`${main}/customer/earn?x=1`, {}, ['Protected/EarnTab/EarnPage']],
  [
    `${main}/customer/earn/map-offers`,
    { hasEarnTab: false },
    ['Protected/Account/VorplaSpend/EarnVorplaSpend'],
  ],
  [`${main}/customer/orders`, {}, ['Protected/Orders/OrdersList']],
  [
    `${main}/customer/orders/o%2D1?from=mail`,
    {},
    ['Protected/Orders/OrderDetails'],
    { params: { orderUUID: 'o-1' }, isAboveRoot: true },
  ],
  [
    `${main}/customer/reschedule/o-1/p-2`,
    {},
    ['Protected/Orders/PaymentReschedule'],
    { params: { orderUUID: 'o-1', paymentUUID: 'p-2' } },
  ],
  [
    'vrpl://customer/reschedule/o-1/p-2',
    {},
    ['Protected/Orders/PaymentReschedule'],
    { params: { orderUUID: 'o-1', paymentUUID: 'p-2' } },
  ],
  [`${main}/customer/notifications`, {}, ['Protected/Shop/NotificationPage']],
  [`${main}/customer/payments?utm_campaign=spending-power-up`, {}, ['Protected/Orders/OrdersList']],
  [`${shop}/spending-power`, {}, ['SpendingPowerStack/VorplaSpendingPower']],
  [`${main}/customer/payment-methods`, {}, ['Protected/Account/PaymentMethods']],
  [`${main}/customer/add-payment-method-popup`, {}, ['Protected/Account/PaymentMethods']],
  [`${main}/customer/payment-streak`, {}, ['PaymentStreakStack/PaymentStreakView']],
  [`${main}/customer/payment-streak`, { isGuestOrSimpleSignup: true }, ['PaymentStreaksWelcome']],
  [`${main}/customer/payment-streak/benefits`, {}, ['PaymentStreakStack/PaymentStreakCompareView']],
  [`${main}/customer/user-referrals`, {}, ['Protected/Account/UserReferral']],
  ['vrpl://rewards', { isGuestOrSimpleSignup: true }, ['Protected/Account/Rewards']],
  // Nothing to open, and nothing to wait for either.
  [`${shop}/no-such-category`, {}, []],
  [
    `${main}/customer/premium/me`,
    { cohorts: ['vorpla_ca_premium_member'] },
    ['Protected/Account/VorplaPremiumAccountPage'],
  ],
  [
    `${main}/customer/lumivo`,
    { cohorts: ['vorpla_lumivo_preview'] },
    ['VorplaPremium/VorplaLumivoOnboardingPageV2'],
  ],
  [`${main}/subscriptions/signup`, orbixMember, ['VorplaPremium/PremiumAndLumivoOnboardingPageV2']],
  [`${main}/subscriptions/account`, orbixMember, ['VorplaPremium/OrbixAccountPage']],
  [
    `${main}/subscriptions/signup`,
    { cohorts: ['vorpla_lumivo_member'] },
    ['VorplaPremium/VorplaLumivoAccountPage'],
  ],
  [
    `${main}/subscriptions/account`,
    { isGuestOrSimpleSignup: true },
    ['VorplaPremium/PremiumAndLumivoOnboardingPageV2'],
  ],
  [
    `${main}/customer/premium/signup`,
    { isGuestOrSimpleSignup: true, areCohortsSettled: false },
    ['VorplaPremium/PremiumAndLumivoOnboardingPageV2'],
  ],
  [
    `${main}/customer/lumivo`,
    { isGuestOrSimpleSignup: true, areCohortsSettled: false },
    ['VorplaPremium/PremiumAndLumivoOnboardingPageV2'],
  ],
  [`${main}/subscriptions/account`, {}, ['SubscriptionWaitlistV2']],
  [`${main}/customer/premium`, {}, []],
  [`${main}/customer/login`, {}, []],
])('%s', (link, context, places, last = {}) => {
  // All rules run, not just the one a row is about, so a second rule that also opens a screen
  // makes the row fail.
  const { steps, isConsumed } = follow(link, context);
  // Other kinds of step, such as `logJoinPremium`, are dropped here and aren't checked by this
  // table.
  const opened = steps.filter((step) => step.kind === 'open');
  expect(opened.map(({ path }) => path.join('/'))).toEqual(places);
  // Just the listed properties are compared. With no places there is no last step to match, so the
  // check is skipped.
  if (places.length) expect(opened.at(-1)).toMatchObject(last);
  expect(isConsumed).toBe(true);
});

// In some rows the data a rule needs is missing, for example no categories or unsettled cohorts.
// In others no rule may act at all: `learn-more` contains "earn" and `spring-rewards-news`
// contains "rewards", but only as part of something longer. `hasEarnTab: undefined` replaces the
// `true` of `ready`, since a spread copies undefined values too.
test.each<[string, Partial<LinkContext>]>([
  [`${main}/app?type=favorites`, { categories: [] }],
  [`${shop}/products/77`, { areCohortsSettled: false }],
  [`${main}/customer/premium/signup`, { isShopReady: false }],
  [`${main}/customer/lumivo/signup`, { areCohortsSettled: false }],
  [`${main}/subscriptions/signup`, { areCohortsSettled: false }],
  [`${main}/customer/learn-more`, {}],
  [`${main}/customer/spring-rewards-news`, {}],
  [`${main}/customer/push-permissions`, {}],
  [`${main}/giveaways/42`, { hasEarnTab: undefined }],
])('%s waits', (link, context) => {
  // Both halves matter: a consumed link would be lost, and a step would move the shopper before
  // the data is there.
  expect(follow(link, context)).toEqual({ steps: [], isConsumed: false });
});

// Addresses with a `:` need a value and are left out, as are steps without a stack of their own.
// The added `utm_campaign=earn` checks that a word in the query doesn't pull the link to the earn
// page.
test('a link that is one of the navigator’s addresses opens that screen', () => {
  const led = routeNodes.flatMap((node) => {
    const path = addressOf(node);
    if (!path || path.includes(':') || (!node.row.stack && node.row.isStep)) return [];
    const last = follow(`${main}/${path}?utm_campaign=earn`, {}).steps.at(-1);
    // A rule may open the screen by name, or `addressLinks` may hand the path to the navigator. In
    // the first case the last route must be the node's own screen.
    const isThere = last?.kind === 'open' ? last.path.at(-1) === node.row.name : last?.kind === 'openAddress';
    return [[path, isThere]];
  });
  // Without a lower bound, an empty list would pass the next check without testing anything.
  expect(led.length).toBeGreaterThan(50);
  expect(led.filter(([, isThere]) => !isThere)).toEqual([]);
});

// The comparison is exact, so it also shows that no other rule adds a step or uses up the link. It
// must survive until the shopper has a full account.
test.each(['payment-methods', 'vorpla-balance', 'ssn-verification', 'tracking-settings', 'spending-power'])(
  'a guest’s link to %s shows where to sign in, and waits for that',
  (page) => {
    expect(follow(`${main}/customer/${page}`, { isGuestOrSimpleSignup: true })).toEqual({
      steps: [{ kind: 'open', path: ['Protected', 'Account', 'Menu'] }],
      isConsumed: false,
    });
  },
);

// Matching against an array also compares its length, so this must be the only step.
test('the gift partner’s link opens its flow', () => {
  expect(follow(`${main}/nift-gift-card`, {}).steps).toMatchObject([{ path: ['NiftGiftCard'] }]);
});

// The shop's first screen opens before the store, which is handed on by its name in the path.
// `flow=giftcard` turns `isGCFlow` on.
test('a link to a store names it, and says whether its gift card is meant', () => {
  expect(follow(`${shop}/stores/juniper-skin?flow=giftcard`, {}).steps).toMatchObject([
    { path: ['Protected', 'Shop', 'StoreDirectory'] },
    { kind: 'openStore', store: 'juniper-skin', isGCFlow: true },
  ]);
  // While the shop isn't ready the link has to be kept, or the store would never open.
  expect(follow(`${shop}/stores/juniper-skin`, { isShopReady: false }).isConsumed).toBe(false);
});

// The same link gives three results: without `paysInFour` nothing happens, a guest gets the card
// while the link is kept, and with `paysInFour` the card opens and 12000 is asked for.
test('a link to an amount waits for a card that pays in four, and for a guest’s account', () => {
  const link = 'vrpl://purchase-request?amount=12000&type=checkout&merchant_uuid=pine';
  const card = { kind: 'open', path: ['Protected', 'VorplaCard', 'TabStack', 'VirtualCard', 'CardRoot'] };
  expect(follow(link, {})).toEqual({ steps: [], isConsumed: false });
  expect(follow(link, { isGuestOrSimpleSignup: true })).toEqual({ steps: [card], isConsumed: false });
  expect(follow(link, { paysInFour: true })).toEqual({
    steps: [card, { kind: 'askForAmount', amount: 12000, openCheckout: true, merchantUUID: 'pine' }],
    isConsumed: true,
  });
});

// The path loses `Protected` when the account has left the bar. `Privacy` is the screen expected
// where `ConfigMap.isUserCA()` is false.
test.each([
  [false, ['Protected', 'Account', 'Privacy']],
  [true, ['Account', 'Privacy']],
])('a link into the account finds it, moved out of the bar or not (%s)', (isAccountTabMoved, path) => {
  // Only the path is compared, so the step may have other properties such as `isAboveRoot`.
  expect(follow(`${main}/customer/tracking-settings`, { isAccountTabMoved }).steps).toMatchObject([{ path }]);
});
