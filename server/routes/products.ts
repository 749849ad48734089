/*
 * Answers the product directory: lists, single products, collections, and the counts shown beside
 * the filters. A list usually starts from the products of the caller's country, is narrowed or put
 * in order, and then goes through sendPage, which cuts out one page and removes the server's own
 * fields. The counts use matchingProducts just as the main list does, so both follow one set of
 * rules. What lasts between requests is the shopper's list of viewed products, written by the
 * click route and read by the recently-viewed one.
 */
import { Hono } from 'hono';

import { productCategories, productCollections } from '../data/productKinds';
import { productsOf, type ListedProduct } from '../data/products';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import {
  done,
  idOf,
  notFound,
  numberInQuery,
  pageOf,
  readBody,
  Refusal,
  send,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';
import { matchesSearch, shopCountry } from '../shopCaller';

export const productRoutes = new Hono<ServerEnv>();

export const base = '/product-directory/v1';

/**
 * Takes out the fields that serve filtering on the server. Everything else is passed on, so a new
 * server-only field of ListedProduct has to be named here too, or it goes out to the app.
 */
export const toAnswer = ({
  categoryPath,
  gender,
  countries,
  ...product
}: ListedProduct): MarketPlaceProduct => product;

const visibleProducts = (c: Call) => {
  const country = shopCountry(c);
  return productsOf(c).filter((product) => product.countries.includes(country));
};

/**
 * Looks through all of productsOf, not just the caller's country, so a product viewed earlier is
 * still found after a change of country. Ids are compared as text: "007" doesn't find product 7.
 */
export function findProduct(c: Call, id: string): ListedProduct {
  const product = productsOf(c).find((one) => String(one.id) === id);
  if (!product) throw notFound('product');
  return product;
}

/** A collection goes by its id or slug, or by the home row that shows it. */
function collectionOf(c: Call) {
  // The two empty results differ. Null means a collection was named but doesn't exist, and
  // matchingProducts then finds nothing; undefined means none was asked for, and nothing is
  // narrowed.
  const name = c.req.query('collection');
  const row = c.req.query('remote-config-collection-key') ?? '';
  if (name) return productCollections.find((one) => String(one.id) === name || one.slug === name) ?? null;
  // Only part of the key has to fit, in any case: both "home_row_two" and "homeRowTwo" lead to the
  // second collection.
  if (/row_?two/i.test(row)) return productCollections[1];
  return /row_?one/i.test(row) ? productCollections[0] : undefined;
}

/** What the query filters by; the counts for the filters follow the same rules. */
function matchingProducts(c: Call, without?: string): ListedProduct[] {
  // Gives all values of a repeated parameter, or none for the filter named in `without`. The
  // search, the store search and the price bounds are read directly, so they can't be left out
  // this way.
  const chosen = (name: string) => (name === without ? [] : (c.req.queries(name) ?? []));
  const collection = collectionOf(c);
  const search = c.req.query('search-term') ?? '';
  const brands = chosen('brands');
  const genders = chosen('genders');
  const storeNames = chosen('store-names');
  const paths = chosen('category-paths');
  const store = c.req.query('store-search');
  // Text that isn't a number gives NaN, and a comparison with NaN would shut out every product;
  // `|| 0` turns it into no minimum.
  const discount = Number(chosen('discount')[0]) || 0;
  // Both price bounds are in cents and included in the range. A missing or empty maximum becomes
  // Infinity, which is no upper bound.
  const minPrice = Number(c.req.query('min-price') || 0);
  const maxPrice = Number(c.req.query('max-price') || Infinity);
  // An empty list means nothing was chosen and lets every value pass. Once a gender is chosen, a
  // product whose gender is null is compared as an empty text and normally drops out.
  const isOneOf = (list: string[], value: string | null) => list.length === 0 || list.includes(value ?? '');
  // Values of one filter are alternatives, while different filters must all hold: brands A and B
  // with gender G keep the products of A or B that are also G.
  return visibleProducts(c).filter(
    (product) =>
      collection !== null &&
      (!collection || product.collections.some((one) => one.id === collection.id)) &&
      matchesSearch(`${product.title} ${product.brand} ${product.categoryPath}`, search) &&
      isOneOf(brands, product.brand) &&
      isOneOf(genders, product.gender) &&
      isOneOf(paths, product.categoryPath) &&
      product.discount_percent >= discount &&
      product.min_shopper_price_in_cents >= minPrice &&
      product.min_shopper_price_in_cents <= maxPrice &&
      (storeNames.length === 0 ||
        product.product_stores.some((one) => storeNames.includes(one.doing_business_as))) &&
      (!store ||
        product.product_stores.some(
          (one) => String(one.id) === store || matchesSearch(one.doing_business_as, store),
        )),
  );
}

/**
 * Only part of the field's name has to fit, and price is tested before discount. Any direction
 * that doesn't begin with "desc" sorts upwards, and an unknown field keeps the order as it came.
 * Sorting is done on a copy, so the list passed in stays as it was.
 */
function sorted(c: Call, list: ListedProduct[]): ListedProduct[] {
  const field = c.req.query('sort-by') ?? '';
  const sign = /^desc/i.test(c.req.query('sort-direction') ?? '') ? -1 : 1;
  if (/price/i.test(field))
    return [...list].sort((a, b) => sign * (a.min_shopper_price_in_cents - b.min_shopper_price_in_cents));
  if (/discount/i.test(field))
    return [...list].sort((a, b) => sign * (a.discount_percent - b.discount_percent));
  return list;
}

/** The same order for the same seed. */
function shuffled(list: ListedProduct[], seed: number): ListedProduct[] {
  // Neighbouring ids land far apart. With seed 1, id 5 gets 106 * 389 % 1009 = 874 and id 6 gets
  // 107 * 389 % 1009 = 254, so 6 comes before 5. Ids 1009 apart share a place and keep their order
  // in the list.
  const placeOf = ({ id }: ListedProduct) => ((id + seed * 101) * 389) % 1009;
  return [...list].sort((a, b) => placeOf(a) - placeOf(b));
}

const sendPage = (c: Call, list: ListedProduct[]) =>
  send(c, pageOf(list.map(toAnswer), numberInQuery(c, 'page', 1), numberInQuery(c, 'limit', 20)));

productRoutes.get(`${base}/products`, (c) => sendPage(c, sorted(c, matchingProducts(c))));

productRoutes.get(`${base}/products/recommendations`, (c) =>
  // Something from each corner of the shop, not neighbours of one another.
  sendPage(c, shuffled(visibleProducts(c), 1)),
);

productRoutes.get(`${base}/products/similar`, (c) => {
  // The product asked about may be one not offered in the caller's country; the similar ones are
  // taken only from those that are.
  const product = findProduct(c, c.req.query('product-id') ?? '');
  return sendPage(
    c,
    visibleProducts(c).filter((one) => one.id !== product.id && one.categoryPath === product.categoryPath),
  );
});

productRoutes.get(`${base}/products/recently-viewed`, (c) => {
  // A caller without a shopper gets an empty page. The stored order is kept, with the latest view
  // first.
  const ids = c.get('caller').shopper?.viewedProductIds ?? [];
  return sendPage(
    c,
    ids.map((id) => findProduct(c, String(id))),
  );
});

// Taking digits only keeps words such as "similar" from being read as an id, whatever the order of
// the routes.
productRoutes.get(`${base}/products/:id{[0-9]+}`, (c) =>
  send(c, toAnswer(findProduct(c, c.req.param('id')))),
);

productRoutes.post(`${base}/products/click`, async (c) => {
  const product = findProduct(c, idOf((await readBody(c)).product_id));
  const { shopper } = c.get('caller');
  // Moves the product to the front without repeating it: a click on 9 turns [3, 7, 9] into [9, 3,
  // 7]. Past 30 entries the oldest view falls off. Without a shopper the click is answered but not
  // kept.
  if (shopper)
    shopper.viewedProductIds = [
      product.id,
      ...shopper.viewedProductIds.filter((id) => id !== product.id),
    ].slice(0, 30);
  return done(c);
});

const issues = [
  'product_is_out_of_stock',
  'error_loading_page',
  'incorrect_pricing',
  'incorrect_image',
  'redirected_to_wrong_product',
];
productRoutes.post(`${base}/products/issue`, async (c) => {
  const { product_id, issue_type } = await readBody(c);
  // Called for its 404 alone, so an unknown product is reported before an unknown kind of issue.
  findProduct(c, idOf(product_id));
  if (!issues.includes(textOf(issue_type))) throw new Refusal(400, { issue_type: ['unknown'] });
  return done(c);
});

productRoutes.post(`${base}/products/scrape`, async (c) => {
  if (!textOf((await readBody(c)).merchantName)) throw new Refusal(400, { merchantName: ['required'] });
  return done(c);
});

function collectionAnswer(c: Call, collection: (typeof productCollections)[number], limit: number) {
  const inside = visibleProducts(c).filter((product) =>
    product.collections.some((one) => one.id === collection.id),
  );
  const banner = `/pages/images/products/collection-${collection.slug}.svg`;
  return {
    ...collection,
    image_url: banner,
    feature_image_url: banner,
    position: collection.id,
    // Collections overlap: each begins with other products.
    Products: shuffled(inside, collection.id).slice(0, limit).map(toAnswer),
  };
}

/**
 * With Infinity, `slice(0, limit)` keeps the whole list. Only the exact text "true" lifts the
 * limit.
 */
const productLimit = (c: Call) =>
  c.req.query('ignore-product-limit') === 'true' ? Infinity : numberInQuery(c, 'product-limit', 10);

productRoutes.get(`${base}/collections`, (c) => {
  const collection = productCollections.find((one) => one.slug === c.req.query('slug'));
  if (!collection) throw notFound('collection');
  return send(c, collectionAnswer(c, collection, productLimit(c)));
});

productRoutes.get(`${base}/collections/list`, (c) => {
  const ids = c.req.queries('collection-ids') ?? [];
  // Without ids all collections are wanted. The answer follows the order of productCollections,
  // not that of the ids, and unknown ids are passed over.
  const wanted = productCollections.filter((one) => ids.length === 0 || ids.includes(String(one.id)));
  const limit = numberInQuery(c, 'collection-limit', 100);
  return send(
    c,
    wanted.slice(0, limit).map((one) => collectionAnswer(c, one, productLimit(c))),
  );
});

productRoutes.get(`${base}/categories`, (c) => send(c, productCategories));

/**
 * Counts each key and puts the most frequent first: ["A", "B", "B"] gives B with 2, then A with 1.
 * Keys with equal counts stay in the order in which they first appeared, since a Map keeps that
 * order and the sort is stable.
 */
function buckets(keys: (string | number)[]) {
  const counts = new Map<string | number, number>();
  for (const key of keys) counts.set(key, (counts.get(key) ?? 0) + 1);
  return {
    buckets: [...counts]
      .map(([key, doc_count]) => ({ key, doc_count }))
      .sort((a, b) => b.doc_count - a.doc_count),
  };
}

/** A filter's own choice doesn't narrow its counts: the shopper may add a second brand to the first. */
const ownFilters: Record<string, string> = {
  brand: 'brands',
  discount: 'discount',
  gender: 'genders',
  store_name: 'store-names',
};

productRoutes.get(`${base}/aggregates/:kind`, (c) => {
  const found = matchingProducts(c, ownFilters[c.req.param('kind')]);
  const brandSearch = c.req.query('brand-search') ?? '';
  // The brand search narrows the brand counts only; the other kinds are counted from `found`.
  const brands = found.map((product) => product.brand).filter((brand) => matchesSearch(brand, brandSearch));
  switch (c.req.param('kind')) {
    case 'brand': {
      // The chosen brands are read from the query again, because matchingProducts was told to
      // ignore them. One that the brand search shuts out is missing here too.
      const chosen = brands.filter((brand) => c.req.queries('brands')?.includes(brand));
      return send(c, { aggregations: { top_brands: buckets(brands), force_brands: buckets(chosen) } });
    }
    case 'discount':
      return send(c, {
        aggregations: {
          discount: buckets(found.map((one) => one.discount_percent).filter((percent) => percent > 0)),
        },
      });
    case 'gender':
      // The `?? []` makes flatMap drop products without a gender, which would otherwise get a
      // bucket of their own.
      return send(c, { aggregations: { gender: buckets(found.flatMap((one) => one.gender ?? [])) } });
    case 'store_name': {
      // A product sold by two stores counts once for each, so the counts can add up to more than
      // the number of products. The cut to `size` comes after sorting and keeps the largest.
      const names = found.flatMap((one) => one.product_stores.map((store) => store.doing_business_as));
      const size = numberInQuery(c, 'aggregation-size', 10);
      return send(c, { aggregations: { store_name: { buckets: buckets(names).buckets.slice(0, size) } } });
    }
    default:
      return c.notFound();
  }
});
