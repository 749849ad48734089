/*
 * Checks where a press on a store leads, which plan a store offers or demands, and how sponsored
 * clicks are credited. Most cases start from one ordinary shopper and one plain online store and
 * change only the fields under test, so a row reads as the difference that causes its outcome. The
 * road tests compare just the parts of the result that a row names. The plan tests go through
 * cohort names, as the rules themselves do.
 */
import type { AdMarketplaceAd, Store } from '@/features/stores/storeDirectory/model/types';
import {
  getAmpClickUrl,
  getSubcriptionTypeForAMP,
} from '@/features/stores/storeDirectory/model/adClickHelpers';
import { stores } from '../../../../../server/data/stores';
import {
  asMember,
  checkIfUserCanContinueForPurchase,
  getMerchantOnboardingStatus,
  openSubscriptionModal,
} from './planGateRules';
import { type PressingShopper, roadOf, roadOfGiftCardChoice, type StorePress } from './storePressRules';

/**
 * The baseline is a signed-in shopper in the US with a card, a payment method and no plan.
 * Changing a value here changes the meaning of every row that does not override it.
 */
const regular: PressingShopper = {
  cohorts: [],
  isGuest: false,
  isInUS: true,
  hasCard: true,
  makesCards: false,
  hasCardDecision: true,
  hasFirstPaymentMethod: true,
  isWaitlistDue: false,
  isOnDemand: false,
  activatesCardAutomatically: false,
  opensStoreApps: true,
  opensSitesSignedIn: true,
  introducesAmazonCard: true,
  hasCurrencyFix: true,
};
const member = { cohorts: ['vorpla_premium_member'] };
const ad: AdMarketplaceAd = { image_url: '', click_url: 'https://ads.example/c?a=1', impression_url: '' };
const productUrl = 'https://store.example/mug';

/**
 * Fields that neither this function nor the row sets come from the server's sample store, so an
 * edit to that entry can reach these tests.
 */
const storeOf = (change: Partial<Store>): Store => ({
  ...stores[1],
  store_type: 'online',
  website: 'site',
  ...change,
});
const pressOf = (store: Partial<Store>, press: Partial<StorePress> = {}): StorePress => ({
  store: storeOf(store),
  place: 'list',
  ...press,
});

/**
 * A partner store opens through its tracked link. With an empty link, the rows expect the plain
 * website 'site' in its place.
 */
const partner = { store_type: 'affiliate', affiliate_link: 'tracked' } as const;
const giftCard = { store_type: 'giftcard' } as const;
/**
 * Both marks are needed: a store with is_premium_preview but without is_premium offers no plan.
 */
const premiumPreview = { is_premium: true, is_premium_preview: true };
/**
 * The whole name has to match. 'Amazon Trails' with the same card mark opens in the browser even
 * for a member, who would go to the app for 'AMAZON'.
 */
const amazon = { name: 'AMAZON', is_vc: true };
const browser = (params: object = {}) => ({ to: 'browser', params });
const sheet = (name: string) => ({ to: 'sheet', sheet: name });

// Each row gives the changes to the store, the press and the shopper, then the expected road.
// Neighbouring rows often differ in one field to show which rule wins. A due waitlist, for
// instance, comes before the gift card sheet from a list but not from the store search, and
// skipIntro takes a shopper without a card to the partner's site instead of the card steps.
test.each<[string, Partial<Store>, Partial<StorePress>, Partial<PressingShopper>, object]>([
  ['a plain store opens signed in', {}, {}, {}, { to: 'signedInSite', website: 'site' }],
  ['but not for a guest', {}, {}, { isGuest: true }, browser({ website: 'site', displayCardButton: false })],
  ['nor at a product', {}, { productUrl }, {}, browser({ productUrl })],
  ['one with shops asks where', { supported_in_store: true }, {}, {}, sheet('whereToShop')],
  ['but not after its offer', { supported_in_store: true }, { skipIntro: true }, {}, { to: 'signedInSite' }],
  [
    'a list takes the link of its kind',
    { affiliate_link: 'tracked', affiliate_link_by_type: { only_offers: 'offers' } },
    { affiliateType: 'only_offers' },
    { opensSitesSignedIn: false },
    browser({ website: 'offers' }),
  ],
  [
    'and without one the site',
    { affiliate_link: 'tracked', affiliate_link_by_type: {} },
    { affiliateType: 'only_offers' },
    { opensSitesSignedIn: false },
    browser({ website: 'site' }),
  ],

  ['a card store opens with the card', { is_vc: true }, {}, {}, browser({ displayCardButton: true })],
  ['and offers one to who has none', { is_vc: true }, {}, { hasCard: false }, { to: 'cardIntro' }],
  ['or no decision yet', { is_vc: true }, {}, { hasCardDecision: false }, { to: 'cardIntro' }],
  [
    'but not to who gets a card for each amount',
    { is_vc: true },
    {},
    { hasCard: false, hasCardDecision: false, makesCards: true },
    browser({ displayCardButton: true }),
  ],
  ['a member goes to the store’s app', amazon, {}, member, { to: 'storeApp' }],
  ['so does who buys on demand', amazon, {}, { isOnDemand: true }, { to: 'storeApp' }],
  ['others to its site', amazon, {}, {}, browser()],
  ['a longer name is another store', { ...amazon, name: 'Amazon Trails' }, {}, member, browser()],

  [
    'a partner opens tracked',
    partner,
    {},
    {},
    { ...browser({ website: 'tracked' }), marksVisit: true, activatesCard: false },
  ],
  [
    'its site stands in for a missing link',
    { ...partner, affiliate_link: '' },
    {},
    {},
    browser({ website: 'site' }),
  ],
  ['no card: the steps', partner, {}, { hasCard: false }, sheet('cardSteps')],
  ['nor need of one', partner, {}, { hasCard: false, makesCards: true }, browser({ website: 'tracked' })],
  ['nothing to pay with: the steps', partner, {}, { hasFirstPaymentMethod: false }, sheet('cardSteps')],
  ['no card at a product: the card tab', partner, { productUrl }, { hasCard: false }, { to: 'cardTab' }],
  [
    'no card after an offer: the site',
    partner,
    { skipIntro: true },
    { hasCard: false },
    { ...browser(), activatesCard: false },
  ],
  [
    'the card is issued on the way',
    partner,
    {},
    { hasCard: false, activatesCardAutomatically: true },
    { ...browser(), activatesCard: true },
  ],
  [
    'a linked preview offers the plan',
    { ...partner, is_premium_preview: true, is_deeplink_store: true },
    {},
    {},
    sheet('joinPremium'),
  ],
  [
    'a member is shown the card',
    { ...partner, is_premium: true, is_deeplink_store: true },
    { skipIntro: true },
    member,
    sheet('amazonCard'),
  ],
  [
    'but not in Canada',
    { ...partner, is_premium: true, is_deeplink_store: true },
    { skipIntro: true },
    { ...member, isInUS: false },
    browser(),
  ],

  ['a gift card asks what for', giftCard, {}, {}, sheet('giftCardChoice')],
  [
    'at a product it is bought in the browser',
    giftCard,
    { productUrl },
    {},
    browser({ giftCardMerchant: { isGCMerchant: true } }),
  ],
  ['the waitlist comes first', giftCard, {}, { isWaitlistDue: true }, { to: 'waitlist' }],
  [
    'except in the search',
    giftCard,
    { place: 'storeSearch' },
    { isWaitlistDue: true },
    sheet('giftCardChoice'),
  ],

  [
    'a preview offers its plan first',
    { ...giftCard, ...premiumPreview },
    {},
    {},
    { to: 'join', plans: 'premium', storeApp: undefined },
  ],
  [
    'and leads a new member on to the app, as a top brand',
    { ...amazon, ...premiumPreview, ad_marketplace_tile_v2: ad },
    { affiliateType: 'only_top_brands' },
    {},
    {
      to: 'join',
      storeApp: {
        isTopBrandStore: true,
        isAMPFeaturedSearchesStore: true,
        isAMPFeaturedSearchesStoreV2: false,
      },
    },
  ],
  [
    'the shop tells an ad’s position',
    { is_vc: true, ad_marketplace_tile: ad },
    { place: 'directory', index: 2 },
    {},
    browser({ ampIndex: 2, isAMPFeaturedSearchesStore: true }),
  ],
  [
    'a top brand counts for no search ad',
    { is_vc: true, ad_marketplace_tile: ad },
    { affiliateType: 'only_top_brands', index: 2 },
    {},
    browser({ ampIndex: undefined, isAMPFeaturedSearchesStore: false }),
  ],
])('%s', (_name, store, press, shopper, road) => {
  // Only the named fields are compared, so a road may carry more than its row tells. A field given
  // as undefined, such as ampIndex for a top brand, is still checked and must hold no value.
  expect(roadOf(pressOf(store, press), { ...regular, ...shopper })).toMatchObject(road);
});

test('a preview’s gift card for the till needs the plan, unless it is paid in full', () => {
  const press = pressOf({ ...giftCard, is_premium_preview: true });
  expect(roadOfGiftCardChoice('inStore', press, regular)).toEqual(sheet('joinPremium'));
  // The press is the same as above, so the cohort alone turns the offer of the plan into the gift
  // card.
  expect(roadOfGiftCardChoice('inStore', press, { ...regular, cohorts: ['gift_card_pif'] })).toEqual({
    to: 'giftCardInStore',
  });
});

test('only the searches count a gift card bought online for the store’s ad', () => {
  // Place is the one thing that varies; the ad and the index of 1 stay the same in both calls.
  const online = (place: StorePress['place']) =>
    roadOfGiftCardChoice(
      'online',
      pressOf({ ...giftCard, ad_marketplace_tile: ad }, { place, index: 1 }),
      regular,
    );
  expect(online('storeSearch')).toMatchObject(browser({ isAMPFeaturedSearchesStore: true, ampIndex: 1 }));
  expect(online('directory')).not.toHaveProperty('params.isAMPFeaturedSearchesStore');
});

const bothPlans = { is_premium: true, is_lumivo: true };

// With both plans on the store, both preview marks are needed for an offer. One mark alone means
// that the shopper already holds the other plan, so the press continues.
test.each([
  [{ ...bothPlans, is_premium_preview: true, is_lumivo_preview: true }, 'lumivo_and_premium_onboarding'],
  [{ ...bothPlans, is_premium_preview: true }, 'continue'],
  [{ is_lumivo: true, is_lumivo_preview: true }, 'lumivo_onboarding'],
  [premiumPreview, 'premium_onboarding'],
  [{ is_premium_preview: true }, 'continue'],
])('the plans that %j offers', (merchant, status) => {
  expect(getMerchantOnboardingStatus(merchant)).toBe(status);
});

// Holding either plan is enough at a store that takes both. A plan the store doesn't take is never
// looked up, so a shopper who may join both is offered only 'premium' at a premium store. In the
// row with merchant_is_premium false, that field wins over is_premium and nothing is demanded.
test.each([
  [bothPlans, ['premium_member'], ''],
  [bothPlans, ['premium_preview', 'lumivo_preview'], 'lumivo_and_premium'],
  [bothPlans, ['lumivo_preview'], 'lumivo'],
  [{ is_premium: true }, ['lumivo_member'], 'waitlist'],
  [{ is_premium: true }, ['premium_preview', 'lumivo_preview'], 'premium'],
  [{ is_premium: true, merchant_is_premium: false }, [], ''],
  [null, [], ''],
])('a purchase at %j by %j', (merchant, cohorts, gate) => {
  expect(
    checkIfUserCanContinueForPurchase(
      merchant,
      cohorts.map((name) => `vorpla_${name}`),
    ),
  ).toBe(gate);
});

test('who is stopped at a Lumivo store waits for Lumivo', () => {
  const navigation = { navigate: jest.fn(), goBack: jest.fn() };
  // The store lacks both premium fields, which is what makes the waitlist open on 'lumivo';
  // without a merchant it would open on 'premium'.
  openSubscriptionModal('waitlist', navigation, { is_lumivo: true });
  expect(navigation.navigate).toHaveBeenCalledWith('SubscriptionWaitlistV2', { toggle: 'lumivo' });
});

test('a sponsored visit is credited to the first list that holds, with its place there', () => {
  const [other, sponsored] = [
    storeOf({ id: 90 }),
    storeOf({ id: 91, ad_marketplace_tile: ad, ad_marketplace_tile_v2: ad }),
  ];
  // The sponsored store is first in one list and third in the other, so the number in the link
  // tells which list was used.
  const click = {
    storeId: 91,
    isUserInPremium: true,
    ampFeaturedSearchesStores: [sponsored],
    featuredSearchesStoresV2: [other, other, sponsored],
  };
  // Without the flag for the first list, the click counts for the second one. Places start at 1,
  // so index 2 is sent as 3.
  expect(getAmpClickUrl(click)).toBe(`${ad.click_url}&custom-data=3`);
  // The flag moves the credit to the first list, where the store is at place 1, and version
  // tracking adds the app version after an underscore: '1_5.1'.
  expect(
    getAmpClickUrl({
      ...click,
      isAMPFeaturedSearchesStore: true,
      useVersionTracking: true,
      appVersion: '5.1',
    }),
  ).toBe(`${ad.click_url}&custom-data=1_5.1`);
  // The same click gives no link once the shopper is not in premium, although the store is still
  // in both lists.
  expect(getAmpClickUrl({ ...click, isUserInPremium: false })).toBe('');
});

// Rows with several marks set fix which plan wins when more than one could apply: '10011' counts
// for premium, but '10101' for ondemand. With no mark set, the answer is still 'premium'.
test.each([
  ['00111', 'ondemand'],
  ['10011', 'premium'],
  ['10101', 'ondemand'],
  ['01011', 'ondemand'],
  ['01001', 'lumivo'],
  ['10110', 'lumivo'],
  ['10010', 'premium'],
  ['01000', 'lumivo'],
  ['00001', 'ondemand'],
  ['00000', 'premium'],
])('a click of a shopper with the marks %s counts for %s', (marks, plan) => {
  // Each digit becomes one argument by position, so '10011' passes true, false, false, true, true.
  // Reordering the function's parameters would change what every row means.
  const [a, b, c, d, e] = [...marks].map((mark) => mark === '1');
  expect(getSubcriptionTypeForAMP(a, b, c, d, e)).toBe(plan);
});

// A cohort opens a store only through a plan that the store has: a premium member at a store with
// only Lumivo still gets the offer. At a store with both plans, holding one clears both preview
// marks. A preview cohort may join but does not hold the plan, so its marks stay.
test.each([
  ['vorpla_premium_member', { is_premium: true }, true],
  ['vorpla_ca_premium_member', { is_premium: true }, true],
  ['vorpla_lumivo_fee_member', { is_lumivo: true }, true],
  ['vorpla_lumivo_member', { is_premium: true, is_lumivo: true }, true],
  ['vorpla_premium_member', { is_lumivo: true }, false],
  ['vorpla_premium_preview', { is_premium: true }, false],
])('%s opens a store of %j that was a preview when it was looked up: %s', (cohort, plans, isOpen) => {
  // Both preview marks are set in every row, as on a store looked up before the shopper joined, so
  // 'continue' can only come from asMember clearing them.
  const store = { is_lumivo_preview: true, is_premium_preview: true, ...plans };
  const onboarding = getMerchantOnboardingStatus(asMember(store, [cohort]));
  expect(onboarding === 'continue').toBe(isOpen);
});
