/*
 * Supplies the marketing content: CMS sections, content cards, remote values and an advertising
 * feed. The feed is built from the ordinary stores and products, narrowed to the sponsored stores
 * of the caller's country. Each ad carries links back to the impression and click routes here, and
 * the click route turns the advertiser id into a store again. An audience of language, country and
 * membership selects the cards and sections.
 */
import { Hono } from 'hono';

import { cmsItemsFor, contentCardsFor, type Audience } from '../data/marketing';
import { remoteValues } from '../data/partners';
import { promoLanguageOf } from '../data/promos';
import { productsOf } from '../data/products';
import { stores } from '../data/stores';
import {
  done,
  localeOf,
  member,
  notFound,
  numberInQuery,
  originOf,
  readBody,
  Refusal,
  send,
  type Call,
  type ServerEnv,
} from '../http';
import { matchesSearch, shopCountry } from '../shopCaller';
import { jsonIn } from '../translations';

/** Banners, sponsored entries and what the partners' stand-ins in the app read. */
export const marketingRoutes = new Hono<ServerEnv>();

const audienceOf = (c: Call, locale: string): Audience => ({
  language: promoLanguageOf(locale),
  country: shopCountry(c),
  isMember: !!c.get('caller').shopper,
});

marketingRoutes.get('/cms/v2/content/:space/sectionContainer/:locale', (c) => {
  const slug = c.req.query('fields.slug') ?? '';
  const sectionContent = cmsItemsFor(slug, audienceOf(c, c.req.param('locale')), originOf(c));
  // The answer is a list of one section, or an empty list with status 200 when the slug has no
  // content.
  return send(c, sectionContent ? [{ contentfulId: `section-${slug}`, slug, sectionContent }] : []);
});

/**
 * Tiles name the advertiser's id `id` and the suggestions name it `adv_id`; the caller chooses the
 * key, and the rest of the ad is the same.
 */
const adOf = (c: Call, store: (typeof stores)[number], idField: 'id' | 'adv_id') => {
  const id = String(store.ad_marketplace_ids?.[0]);
  return {
    [idField]: id,
    name: store.name,
    term: store.name.toLowerCase(),
    adv_name: store.name,
    image_url: store.logo_url,
    click_url: `${originOf(c)}/ad-feed/click?adv=${id}`,
    impression_url: `${originOf(c)}/ad-feed/impression?adv=${id}`,
  };
};

/**
 * A fixed rule picks the sponsors, so the feed is stable between requests: stores with ids 1, 5, 9
 * and so on that serve the caller's country.
 */
const sponsored = (c: Call) =>
  stores.filter((store) => store.countries.includes(shopCountry(c)) && store.id % 4 === 1);

marketingRoutes.get('/ad-feed/tiles', (c) =>
  send(c, {
    tiles: sponsored(c)
      .slice(0, numberInQuery(c, 'results', 6))
      .map((store) => adOf(c, store, 'id')),
  }),
);

/** Each advertiser's last product that fits the search, in dollars. */
const productAds = (c: Call) =>
  sponsored(c).flatMap((store) => {
    // Only a product's first store is compared, so a product that the sponsor sells as a second
    // store is not found. Without a `qt` the search text is empty.
    const product = productsOf(c).findLast(
      (one) => one.product_stores[0].id === store.id && matchesSearch(one.title, c.req.query('qt') ?? ''),
    );
    if (!product) return [];
    // A sale price appears only below the list price. With 2000 and 1500 cents the ad says 20 and
    // 15; with equal prices `sale_price` is undefined and drops out of the JSON.
    const { original_price_in_cents: list, shopper_price_in_cents: asked } = product.product_stores[0];
    return {
      ...adOf(c, store, 'adv_id'),
      term: product.title,
      image_url: product.image_url,
      price: list / 100,
      sale_price: asked < list ? asked / 100 : undefined,
    };
  });

marketingRoutes.get('/ad-feed/is', (c) => {
  const found = sponsored(c).filter((store) => matchesSearch(store.name, c.req.query('qt') ?? ''));
  // Text ads and suggestions are both cut from the same list of stores, so they can repeat each
  // other. Product ads fall back to 0 and have to be asked for.
  const ads = (count: string, fallback: number) =>
    found.slice(0, numberInQuery(c, count, fallback, 0)).map((store) => adOf(c, store, 'adv_id'));
  return send(c, {
    paid_suggestions: ads('results-ps', 3),
    text_ads: ads('results-ta', 3),
    product_ads: productAds(c).slice(0, numberInQuery(c, 'results-pa', 0, 0)),
  });
});

const onePixel = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');
// `no-store` keeps the image out of caches, so that showing an ad again sends a new request.
marketingRoutes.get('/ad-feed/impression', (c) =>
  c.body(new Uint8Array(onePixel), 200, { 'Content-Type': 'image/gif', 'Cache-Control': 'no-store' }),
);

marketingRoutes.get('/ad-feed/click', (c) => {
  // Any of a store's marketplace ids is accepted, although the links made above use the first.
  const store = stores.find((one) => one.ad_marketplace_ids?.includes(c.req.query('adv') ?? ''));
  if (!store) throw notFound('ad');
  return c.redirect(originOf(c) + store.website, 302);
});

marketingRoutes.get('/partners/content-cards', (c) => send(c, contentCardsFor(audienceOf(c, localeOf(c)))));
/** Each value is a JSON text, as the partner's service delivers them. */
marketingRoutes.get('/partners/remote-values', (c) =>
  send(
    c,
    Object.fromEntries(
      Object.entries(remoteValues).map(([name, value]) => [name, jsonIn(localeOf(c), value)]),
    ),
  ),
);

marketingRoutes.put('/partners/push-subscription', async (c) => {
  const { subscribed } = await readBody(c);
  // Strings such as "false" are refused rather than converted, since they would count as true.
  if (typeof subscribed !== 'boolean') throw new Refusal(400, { subscribed: ['required'] });
  member(c).pushSubscribed = subscribed;
  return done(c);
});
