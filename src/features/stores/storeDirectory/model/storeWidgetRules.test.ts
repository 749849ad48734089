/*
 * Tests the small rules behind store tiles and category lists: marked links, ad logos and
 * impressions, category order and names, content cards, product ads, offer ends and store links.
 * Most call plain functions with made-up input, and some use the demo server's stores, so a change
 * to that data can break them.
 */
import type { ContentCardInput } from '@/platform/engagement';
import { stores } from '../../../../../server/data/stores';
import type { AdMarketplaceAd, CategoryStores, Store } from './types';
import { calculateCategoryName, getCategoryName, sortCategories } from './categoryHelpers';
import { mapToMarketPlaceProduct, splitCategoryContentCardData } from './storeListHelpers';
import { hasEnd } from '../offers/offerHelpers';
import { findLinkedStore } from './storeHelpers';
import { favoriteLocation, impressionOf, markedWebsite, sponsoredLogo } from '../tiles/tileHelpers';

/**
 * The name ends up in both addresses, so an expected value such as "tile2.png" tells which ad was
 * chosen.
 */
const adOf = (name: string): AdMarketplaceAd => ({
  image_url: `${name}.png`,
  click_url: '',
  impression_url: `${name}?i`,
});

// The first address has no scheme and gets https. The second already has a query and a fragment,
// so the marks are joined with & and stay before the #; placed after it, they wouldn't reach the
// server.
test.each([
  ['store.example', 'https://store.example?vorpla_source=app&vorpla_category=3'],
  ['HTTP://store.example/?a=1#top', 'HTTP://store.example/?a=1&vorpla_source=app&vorpla_category=3#top'],
])('%s is marked as opened from the app', (website, marked) => {
  expect(markedWebsite(website, '3')).toBe(marked);
});

test('a heart in the results names the search', () => {
  // The term is named only for a press in the search results. The carousel below keeps its plain
  // name although a search is given.
  expect(favoriteLocation({ pressedFrom: 'search-stores-list', search: 'mug' })).toBe(
    'search=mug-search-stores-list',
  );
  expect(favoriteLocation({ pressedFrom: 'carousel-deal', search: 'mug', category: '1' })).toBe(
    'carousel-deal',
  );
});

// The position is counted from one, so index 2 becomes custom-data=3. It is left off for
// amp_featured_searches and stores_category while search ads are off, but top_brands keeps it even
// then. For text ads the logo comes from the first version and the impression from the second.
test.each([
  ['amp_featured_searches', true, 'tile2.png', 'tile2?i&custom-data=3'],
  ['amp_featured_searches', false, 'tile2.png', 'tile2?i'],
  ['amp_suggested_textAds_searches', true, 'text.png', 'text2?i&custom-data=3'],
  ['top_brands', false, 'top.png', 'top?i&custom-data=3'],
  ['stores_category', false, 'top.png', 'top?i'],
  ['popular_searches', true, undefined, undefined],
])('the ad of a store in %s, search ads %s', (category, hasSearchAds, logo, impression) => {
  // The store carries all four ads at once, so each row proves a choice and not merely that an ad
  // was present.
  const store: Store = {
    ...stores[0],
    ad_marketplace_tile: adOf('tile'),
    ad_marketplace_tile_v2: adOf('tile2'),
    ad_marketplace_paid_suggestion: adOf('text'),
    ad_marketplace_paid_suggestion_v2: adOf('text2'),
  };
  const sponsorship = { store, category, topBrandAd: adOf('top') };
  expect(sponsoredLogo(sponsorship)).toBe(logo);
  expect(impressionOf(sponsorship, { index: 2, hasSearchAds, tracksVersion: false })?.url).toBe(impression);
});

test('categories with stores come by priority', () => {
  // Stores defaults to one store, so that only the category of priority 4, given an empty list, is
  // dropped.
  const category = (priority: number, Stores: Store[] = [stores[0]]): CategoryStores => ({
    Category: { name: '', code: '', priority },
    Stores,
  });
  const sorted = sortCategories([category(3), category(0), category(1), category(4, []), category(2)]);
  // Priority 0 comes last, after 3, so a plain ascending sort would fail here.
  expect(sorted.map(({ Category }) => Category.priority)).toEqual([1, 2, 3, 0]);
});

test('a category is named by the remote table, else by the app, else by the back end', () => {
  // The emoji is a decimal code point: 128087 is the dress. "oops" is no number, so no emoji
  // appears, though the space before it remains.
  const entry = { enUS: 'Style', frCA: 'Mode', emojiUS: '128087', emojiCA: 'oops' };
  expect(calculateCategoryName(entry, 'en-DE')).toBe('Style 👗');
  expect(calculateCategoryName(entry, 'fr-CA')).toBe('Mode ');
  // In Spanish the name comes from the app, although the remote table has an entry for Apparel.
  // Category 99 is unknown to both and keeps its own name.
  expect(getCategoryName({ name: 'Apparel', code: '2' }, { Apparel: entry }, 'es-US')).toBe('Fashion');
  expect(getCategoryName({ name: 'Pets', code: '99' }, undefined, 'en-US')).toBe('Pets');
});

test('a category shows its own cards by priority, and medium ones in place of small ones', () => {
  // The id doubles as the priority, and the location is in capitals to show that case doesn't
  // matter.
  const card = (id: string, size: string, categorycode: string) =>
    ({
      id,
      extras: { location: `SHOP_CATEGORY_${size}`, categorycode, priority: id },
    }) as unknown as ContentCardInput;
  // Card 2 stands before card 1, so the expected order can only come from sorting. Category 4 has
  // both sizes, and its small card 3 has to give way to card 4.
  const cards = [
    card('2', 'small', '3'),
    card('1', 'small', '3'),
    card('3', 'small', '4'),
    card('4', 'medium', '4'),
  ];
  expect(splitCategoryContentCardData(cards, '3')).toMatchObject([
    [{ id: '1' }, { id: '2' }],
    [],
    false,
    false,
  ]);
  expect(splitCategoryContentCardData(cards, '4')).toMatchObject([[], [{ id: '4' }], false, false]);
});

test('an ad for a product is sold by its advertiser, whether the ids are texts or numbers', () => {
  const ad = { ...adOf('mug'), adv_id: 7001, price: 19.999 };
  // 19.999 is rounded to 2000 cents, both on the product and on its one offer.
  expect(mapToMarketPlaceProduct(ad, stores)).toMatchObject({
    ampProductId: 7001,
    min_shopper_price_in_cents: 2000,
    product_stores: [{ doing_business_as: 'Pixel & Pine', shopper_price_in_cents: 2000 }],
  });
  // No store has the advertiser id 1, although one may have that as its own id, so the product has
  // no seller.
  expect(mapToMarketPlaceProduct({ ...ad, adv_id: '1' }, stores).product_stores).toEqual([]);
});

// A date in the year 1 parses well but still counts as no end, just like text that isn't a date.
test.each([
  ['2030-01-31T00:00:00Z', true],
  ['0001-01-01T00:00:00Z', false],
  ['soon', false],
])('an offer that ends %s', (date, ends) => {
  expect(hasEnd(date)).toBe(ends);
});

// Name, id and merchant id all lead to the same store. "Érable & Cie" and "erable-cie" both shrink
// to "erablecie" once accents, signs and spaces are gone.
test.each(['erable-cie', '19', stores[18].merchant_uuid])('a link to %s finds its store', (name) => {
  expect(findLinkedStore(stores, name)?.name).toBe('Érable & Cie');
});
