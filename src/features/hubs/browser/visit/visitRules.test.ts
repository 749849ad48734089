/*
 * Tests the rules for which store a visit belongs to, where it begins, where closing it leads and
 * whether it counts as shopping. In the store tests the known lists hold a store with the same id
 * but a name of its own, so the name found tells which list was used. The tables for addresses and
 * exits state in each row only what differs from a plain visit to the website.
 */
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { exitOf, isShopping, type KnownStores, startAddressOf, storeOfVisit } from './visitRules';

const website = 'https://shoes.example.com';
const ad = (name: string) => ({
  click_url: `https://ads.example.com/${name}?c=1`,
  image_url: '',
  impression_url: '',
});
const store = (fields: Partial<Store> = {}) => ({ id: 7, name: 'Shoes', website, ...fields }) as Store;

const known: KnownStores = {
  shopStores: { 7: store({ name: 'directory' }) },
  ampSuggestedSearchesTextAdsStores: [store({ name: 'text ad' })],
  ampFeaturedSearchesStores: [store({ name: 'tile' })],
  ampFeaturedSearchesStoresV2: [store({ name: 'new tile' })],
  ampSuggestedSearchesTextAdsStoresV2: [store({ name: 'new text ad' })],
  ampSuggestedProductAdsStores: [store({ name: 'product ad' })],
  ampTopBrandStores: [store({ name: 'top brand' })],
  topBrandStoreId: null,
};

// The flags in the params choose the list, and the directory is the fallback by id. A V2 flag
// counts only while `hasNewAds` is true: the same params give "new tile" with it and "directory"
// without. Where a tile carries both flags, the older list wins.
test.each([
  ['a legal page', {}, true, undefined],
  ['a store of the directory', { storeId: 7 }, true, 'directory'],
  ['an unknown store', { storeId: 8 }, true, undefined],
  ['a text ad', { storeId: 7, isAMPSuggestedTextAdsStore: true }, false, 'text ad'],
  [
    'a tile',
    { storeId: 7, isAMPFeaturedSearchesStore: true, isAMPFeaturedSearchesStoreV2: true },
    true,
    'tile',
  ],
  ['a new tile', { storeId: 7, isAMPFeaturedSearchesStoreV2: true }, true, 'new tile'],
  ['a new tile where there are none', { storeId: 7, isAMPFeaturedSearchesStoreV2: true }, false, 'directory'],
  ['a new text ad', { storeId: 7, isAMPSuggestedTextAdsStoreV2: true }, true, 'new text ad'],
  ['a product ad', { storeId: 7, isAMPSuggestedProductAdsStore: true }, true, 'product ad'],
])('the store of %s', (_, params, hasNewAds, name) => {
  expect(storeOfVisit(params, known, hasNewAds)?.name).toBe(name);
});

test('a top brand counts for its own ad, and an ad list that has moved on leaves the directory’s store', () => {
  // No flag in the params is needed here: it is enough that `topBrandStoreId` equals the visit's
  // store id.
  expect(storeOfVisit({ storeId: 7 }, { ...known, topBrandStoreId: 7 }, true)?.name).toBe('top brand');
  const params = { storeId: 7, isAMPFeaturedSearchesStore: true };
  // The flag still points to the list of tiles, but that list is empty now, so the store is taken
  // from `shopStores` by its id.
  expect(storeOfVisit(params, { ...known, ampFeaturedSearchesStores: [] }, true)?.name).toBe('directory');
});

/**
 * The store carries both kinds of ad at once, so the address shows which one `hasNewAds` chose.
 */
const tiles = { ad_marketplace_tile: ad('tile'), ad_marketplace_tile_v2: ad('new') };
const session = { affiliate_link: 'https://partner.example.com/go', sid: '1' };
const affiliate = { legal_name: '', doing_business_as: '', website, affiliate_uuid: '' };

// The place is counted from 1, so `ampIndex` 0 is sent as `custom-data=1`, and a version follows
// an underscore, as in `1_5.2.0`. The older ad gets neither. A product address goes before an ad,
// and a session is used only where the params name a partner: the last row holds one from
// elsewhere and still begins at the website.
test.each([
  ['the website', {}, {}, website],
  ['a product', { productUrl: `${website}/red` }, { store: store(tiles) }, `${website}/red`],
  [
    'an ad, and its place',
    { ampIndex: 0 },
    { store: store(tiles) },
    'https://ads.example.com/new?c=1&custom-data=1',
  ],
  [
    'an ad, its place and the version',
    { ampIndex: 0 },
    { store: store(tiles), appVersion: '5.2.0' },
    'https://ads.example.com/new?c=1&custom-data=1_5.2.0',
  ],
  ['an ad without a place', {}, { store: store(tiles) }, 'https://ads.example.com/new?c=1'],
  [
    'an older ad',
    { ampIndex: 0 },
    { store: store(tiles), hasNewAds: false },
    'https://ads.example.com/tile?c=1',
  ],
  ['no ad for whom it doesn’t count', { ampIndex: 0 }, { store: store(tiles), countsForAds: false }, website],
  ['a partner’s session', { affiliate }, { affiliateSession: session }, session.affiliate_link],
  ['a partner without a session', { affiliate }, {}, website],
  ['another store while a session is held', {}, { affiliateSession: session }, website],
])('a visit begins at %s', (_, params, visitor, address) => {
  // A visitor for whom new ads count and who has no session; each row's third entry is laid over
  // this.
  const usual = { store: undefined, countsForAds: true, hasNewAds: true, affiliateSession: null };
  expect(startAddressOf({ website, ...params }, { ...usual, ...visitor })).toBe(address);
});

// `navigateToStoresAfterClose` wins over `navigateToLastScreen` when both are set. For the last
// screen either the param or the mark is enough, and with none of them closing leads to the top.
test.each([
  [{ navigateToStoresAfterClose: true, navigateToLastScreen: true }, true, 'stores'],
  [{ navigateToLastScreen: true }, false, 'lastScreen'],
  [{}, true, 'lastScreen'],
  [{}, false, 'top'],
])('closing %j leads on', (params, isMarked, exit) =>
  expect(exitOf({ website, ...params }, isMarked)).toBe(exit),
);

test('only a visit to a store has a cart to lose', () => {
  // `displayCardButton` is false in both visits, so the store id is what makes the second one
  // shopping.
  expect(isShopping({ website, displayCardButton: false, navigateToLastScreen: true })).toBe(false);
  expect(isShopping({ website, displayCardButton: false, storeId: 7 })).toBe(true);
});
