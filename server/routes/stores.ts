/*
 * Answers for the store directory: search, lists, single stores, favourites and links to shops.
 * Store lists start from `visibleStores`, which cuts the stock down to the caller's country, are
 * narrowed by a test, often one from the tables, and end in `toAnswer`, which drops the server's
 * own fields and adds what depends on the shopper. Favourites are kept in the shopper's
 * `favoriteStoreIds`; one route writes them, and the filters and `toAnswer` read them.
 */
import { Hono } from 'hono';

import type { Store } from '@/features/stores/storeDirectory/model/types';

import { storeCategories, stores, type ListedStore, type StoreList } from '../data/stores';
import {
  done,
  member,
  notFound,
  numberInQuery,
  readBody,
  Refusal,
  send,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';
import { newUuid } from '../ids';
import { matchesSearch, shopCountry } from '../shopCaller';

export const storeRoutes = new Hono<ServerEnv>();

const base = '/store-directory/v4';

/** The stores of the caller's country, as far as the caller may pay there. */
export function visibleStores(c: Call): ListedStore[] {
  const country = shopCountry(c);
  const noInstalments = c.req.query('is-fraud-or-blocklisted') === 'true';
  return stores.filter(
    (store) => store.countries.includes(country) && !(noInstalments && store.store_type === 'online'),
  );
}

/** A plan's store is a preview only for those whom it doesn't let in yet. */
export function toAnswer(
  c: Call,
  { slug, categoryCode, countries, lists, look, ...store }: ListedStore,
): Store {
  // `slug`, `categoryCode`, `countries`, `lists` and `look` are split off in the parameter, so
  // `...store` below doesn't send them. A new field that the app mustn't see has to be split off
  // there, too.
  const { shopper } = c.get('caller');
  const holds = (...plans: string[]) => plans.some((plan) => shopper?.cohorts.has(`vorpla_${plan}_member`));
  // A plan opens its own kind of store: `holds('premium')` looks for the tag
  // vorpla_premium_member, and that alone doesn't open a store that is just Lumivo. A guest holds
  // no plan.
  const isLetIn =
    (store.is_premium && holds('premium', 'ca_premium')) ||
    (store.is_lumivo && holds('lumivo', 'ca_lumivo', 'lumivo_fee'));
  // The first country decides the currency of a store's gift cards.
  const here = shopCountry(c);
  // The countries are copied before sorting, because `sort` works in place and the store data
  // serves other requests. The caller's country moves to the front and the others keep their
  // order: US, CA becomes CA, US for a caller in CA.
  return {
    ...store,
    country_codes: [...(store.country_codes ?? [])].sort(
      (a, b) => Number(b.country_code === here) - Number(a.country_code === here),
    ),
    is_favorite: shopper?.favoriteStoreIds.has(store.id) ?? false,
    ...(isLetIn && { is_premium_preview: false, is_lumivo_preview: false }),
  };
}

const answerAll = (c: Call, list: ListedStore[]) => list.map((store) => toAnswer(c, store));
const inList = (list: StoreList) => (store: ListedStore) => store.lists.includes(list);

/** Yes-or-no filters of the search, by the name they have in the query. */
const filters: Record<string, (store: ListedStore, c: Call) => boolean> = {
  'only-favorites': (store, c) => c.get('caller').shopper?.favoriteStoreIds.has(store.id) ?? false,
  'only-featured': inList('featured'),
  'only-offers': (store) => store.has_offers,
  'only-premium': (store) => store.is_premium,
  'only-lumivo': (store) => store.is_lumivo,
  'online-is-vc-supported': (store) => store.is_vc,
  'only-cashback': (store) => !!store.cashback_program,
  'only-popular-searches': inList('popular'),
};

/** Kinds of lists that come as a "store-type". */
const lists: Record<string, (store: ListedStore, c: Call) => boolean> = {
  deals_of_the_week: inList('deals_of_the_week'),
  long_term_lending: inList('long_term_lending'),
  inappexclusive: inList('inappexclusive'),
  featured: inList('featured'),
  favorite: filters['only-favorites'],
  deal: filters['only-offers'],
  online: (store) => store.store_type === 'online',
  affiliate: (store) => store.store_type === 'affiliate',
  giftcard: (store) => store.store_type === 'giftcard',
};

storeRoutes.get(`${base}/stores`, (c) => {
  const search = c.req.query('search-term') ?? '';
  const category = c.req.query('type-code') ?? '0';
  const adIds = (c.req.query('ad-marketplace-ids') ?? '').split(',').filter(Boolean);
  const storeType = c.req.query('store-type') ?? '';
  // An unknown type doesn't narrow the search. `hasOwn` keeps inherited names such as
  // "constructor" from being taken for a table entry.
  const inStoreType = Object.hasOwn(lists, storeType) ? lists[storeType] : () => true;
  const wanted = Object.keys(filters).filter((name) => c.req.query(name) === 'true');
  // A store has to pass every condition, though one matching ad id is enough. The codes 0 and 1
  // and an empty one don't narrow by category.
  const found = visibleStores(c).filter(
    (store) =>
      matchesSearch(store.name, search) &&
      (['0', '1', ''].includes(category) || store.categoryCode === category) &&
      (adIds.length === 0 || (store.ad_marketplace_ids ?? []).some((id) => adIds.includes(String(id)))) &&
      inStoreType(store, c) &&
      wanted.every((name) => filters[name](store, c)),
  );
  const page = numberInQuery(c, 'page', 1);
  const limit = numberInQuery(c, 'limit', 50);
  // Pages count from 1: page 2 with a limit of 50 takes indexes 50 to 99. A page past the end is
  // an empty list.
  return send(c, { results: answerAll(c, found.slice((page - 1) * limit, page * limit)) });
});

storeRoutes.get(`${base}/stores/shop-top-brands`, (c) => {
  const top = visibleStores(c).filter(inList('top'));
  return send(c, {
    title: 'Shop our top brands',
    stores: answerAll(c, top.slice(0, numberInQuery(c, 'limit', 12))),
  });
});

storeRoutes.get(`${base}/stores/recommended`, (c) =>
  send(c, { stores: answerAll(c, visibleStores(c).filter(inList('recommended'))) }),
);

const resultLists: Record<string, (store: ListedStore, c: Call) => boolean> = {
  featured: inList('featured'),
  favorites: filters['only-favorites'],
  'recent-orders': (store, c) =>
    c.get('caller').shopper?.orders.some((order) => order.merchant_name === store.name) ?? false,
  'gift-cards': lists.giftcard,
};
// Makes a route for each entry, such as /stores/favorites. These answer in full, without pages.
// For a guest, favourites and recent orders are empty.
for (const [name, belongs] of Object.entries(resultLists))
  storeRoutes.get(`${base}/stores/${name}`, (c) =>
    send(c, {
      results: answerAll(
        c,
        visibleStores(c).filter((store) => belongs(store, c)),
      ),
    }),
  );

storeRoutes.put(`${base}/stores/:id/favorite`, async (c) => {
  const shopper = member(c);
  // Looks through `stores`, not the visible ones, so a store of another country can be marked as
  // well; the lists still leave it out.
  const store = stores.find((one) => String(one.id) === c.req.param('id'));
  if (!store) throw notFound('store');
  const { is_favorite } = await readBody(c);
  if (typeof is_favorite !== 'boolean') throw new Refusal(400, { is_favorite: ['required'] });
  if (is_favorite) shopper.favoriteStoreIds.add(store.id);
  else shopper.favoriteStoreIds.delete(store.id);
  return done(c);
});

storeRoutes.get(`${base}/merchants/:uuid`, (c) => {
  const store = visibleStores(c).find((one) => one.merchant_uuid === c.req.param('uuid'));
  const { shopper } = c.get('caller');
  // A 'regulars' store answers 404 to a shopper without orders, just as an unknown one does.
  if (!store || (store.lists.includes('regulars') && shopper?.orders.length === 0)) throw notFound('store');
  return send(c, toAnswer(c, store));
});

storeRoutes.get(`${base}/store-types`, (c) => send(c, storeCategories));

storeRoutes.get(`${base}/categories`, (c) => {
  const visible = visibleStores(c);
  // Priorities are given before empty categories drop out, so they may have gaps: 1, 3 if the
  // second has no stores.
  const categories = storeCategories.map((category, i) => ({
    Category: { ...category, priority: i + 1 },
    Stores: answerAll(
      c,
      visible.filter((store) => store.categoryCode === category.code),
    ),
  }));
  return send(
    c,
    categories.filter((category) => category.Stores.length > 0),
  );
});

storeRoutes.post('/store-directory/v1/affiliate-session', async (c) => {
  const uuid = textOf((await readBody(c)).merchant_uuid);
  const store = stores.find((one) => one.merchant_uuid === uuid);
  if (!store) throw notFound('store');
  if (!store.affiliate_link) return done(c);
  const sid = newUuid();
  // The id is joined on with "&", so `affiliate_link` must already have a query.
  return send(c, { affiliate_link: `${store.affiliate_link}&sid=${sid}`, sid });
});

/** Whether the shopper needs the store pass (Orbix) at a store: at Lumivo stores, unless they hold it. */
storeRoutes.get('/v1/orbix-required', (c) => {
  const id = c.req.query('id') ?? '';
  const store = stores.find((one) => one.merchant_uuid === id || String(one.id) === id);
  const isMember = c.get('caller').shopper?.cohorts.has('vorpla_orbix_member') ?? false;
  return send(c, { is_orbix_required: Boolean(store?.is_lumivo) && !isMember });
});
