/*
 * Keeps a member's saved products and named wishlists. `keptFor` gives the record of a shopper,
 * and handlers change it by putting new arrays in place of old ones, except that a new list is put
 * in at the front. What is in a list must also be saved: adding to a list saves the product, and
 * unsaving takes it out of the lists. Answers with list names go through `sendAsWritten`, which
 * leaves a shopper's words as they are.
 */
import { Hono } from 'hono';

import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { phones } from '../data/phones';
import { productsOf } from '../data/products';
import {
  idOf,
  member,
  notFound,
  numberInQuery,
  pageOf,
  readBody,
  Refusal,
  send,
  sendAsWritten,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';
import { newUuid, seedUuid } from '../ids';
import { perShopper } from '../perShopper';
import { base as products, findProduct, toAnswer } from './products';

export const wishlistRoutes = new Hono<ServerEnv>();

const base = `${products}/wishlists`;
const LONGEST_NAME = 100;

/** Products and lists stand newest first. */
type List = { id: number; uuid: string; name: string; productIds: number[] };

/**
 * `lastId` has to match the highest id among the seeded lists, so that the next one gets 3. The
 * products of both lists are in `saved` as well.
 */
const keptFor = perShopper((shopper): { saved: number[]; lists: List[]; lastId: number } =>
  shopper.phone === phones.ava
    ? {
        saved: [41, 44, 57, 50, 35, 43, 47, 38, 64, 34, 56, 49],
        lists: [
          { id: 2, uuid: seedUuid('list camping'), name: 'Camping trip', productIds: [41, 44, 57] },
          { id: 1, uuid: seedUuid('list home'), name: 'New apartment', productIds: [35, 43, 47, 38, 64] },
        ],
        lastId: 2,
      }
    : { saved: [], lists: [], lastId: 0 },
);
const kept = (c: Call) => keptFor(member(c));

/**
 * Ids are places in the catalogue counted from 1: id 41 is at index 40. An id with no product is
 * left out.
 */
const withIds = (c: Call, ids: number[]) => ids.flatMap((id) => productsOf(c)[id - 1] ?? []).map(toAnswer);

/**
 * Pictures come from the first four products; one without a picture is skipped, so there may be
 * fewer.
 */
const groupOf = (c: Call, { productIds, ...list }: List): WishlistGroup => ({
  ...list,
  product_count: productIds.length,
  product_image_urls: withIds(c, productIds.slice(0, 4)).flatMap((product) => product.image_url ?? []),
  product_ids: productIds,
});

function askedPage<T>(c: Call, rows: T[]) {
  const limit = numberInQuery(c, 'limit', 10);
  return { ...pageOf(rows, numberInQuery(c, 'page', 1), limit), limit };
}

/**
 * `field` must also be the name of the route's parameter, as it serves for both.
 */
function findList(c: Call, field: 'id' | 'uuid'): List {
  const list = kept(c).lists.find((one) => String(one[field]) === c.req.param(field));
  if (!list) throw notFound('wishlist');
  return list;
}

async function readName(c: Call, own?: List): Promise<string> {
  const name = textOf((await readBody(c)).name);
  if (!name || name.length > LONGEST_NAME) throw new Refusal(400, { message: 'INVALID_NAME' });
  // Names are compared without regard to case. A list being renamed is passed as `own`, so it may
  // keep its name or change just the capitals.
  if (kept(c).lists.some((list) => list !== own && list.name.toLowerCase() === name.toLowerCase()))
    throw new Refusal(409, { message: 'DUPLICATE_NAME' });
  return name;
}

async function readProductIds(c: Call): Promise<number[]> {
  const { product_ids: ids } = await readBody(c);
  if (!Array.isArray(ids)) throw new Refusal(400, { product_ids: ['required'] });
  return ids.map((id) => findProduct(c, idOf(id)).id);
}

/**
 * New ids go first, and those already held stay where they are: [41, 44] with [57, 41, 57] becomes
 * [57, 41, 44].
 */
const added = (held: number[], ids: number[]) => [
  ...new Set(ids.filter((id) => !held.includes(id))),
  ...held,
];
const removed = (held: number[], ids: number[]) => held.filter((id) => !ids.includes(id));

wishlistRoutes.get(`${base}/items`, (c) => send(c, askedPage(c, withIds(c, kept(c).saved))));

wishlistRoutes.get(`${base}/items/ids`, (c) =>
  send(c, { data: Object.fromEntries(kept(c).saved.map((id) => [id, true])) }),
);

wishlistRoutes.post(`${base}/items`, async (c) => {
  const own = kept(c);
  const { product_id, is_delete } = await readBody(c);
  if (typeof is_delete !== 'boolean') throw new Refusal(400, { is_delete: ['required'] });
  const ids = [findProduct(c, idOf(product_id)).id];
  own.saved = (is_delete ? removed : added)(own.saved, ids);
  // Without this, a list could hold a product that is no longer saved.
  if (is_delete) for (const list of own.lists) list.productIds = removed(list.productIds, ids);
  return send(c, {});
});

wishlistRoutes.get(`${base}/groups`, (c) => {
  const { rows, ...page } = askedPage(c, kept(c).lists);
  return sendAsWritten(c, { ...page, wishlist_groups: rows.map((list) => groupOf(c, list)) });
});

wishlistRoutes.post(`${base}/groups`, async (c) => {
  const own = kept(c);
  // The name is read before `lastId` goes up, so a refused name uses up no id.
  const list = { name: await readName(c), id: ++own.lastId, uuid: newUuid(), productIds: [] };
  own.lists.unshift(list);
  return sendAsWritten(c, { data: groupOf(c, list) }, 201);
});

wishlistRoutes.get(`${base}/group/:uuid`, (c) => {
  const { productIds } = findList(c, 'uuid');
  // `product_ids` goes out whole, while `products` is one page.
  const { rows, page, total_pages } = askedPage(c, withIds(c, productIds));
  return send(c, { page, total_pages, products: rows, product_ids: productIds });
});

wishlistRoutes.put(`${base}/group/:uuid`, async (c) => {
  const list = findList(c, 'uuid');
  list.name = await readName(c, list);
  return sendAsWritten(c, { data: groupOf(c, list) });
});

wishlistRoutes.delete(`${base}/group/:uuid`, (c) => {
  const list = findList(c, 'uuid');
  // The products stay saved, and `lastId` stays, so the id isn't given out again.
  kept(c).lists = kept(c).lists.filter((one) => one !== list);
  return send(c, {});
});

/** What is in a list is saved, too. */
wishlistRoutes.post(`${base}/group/:id/products`, async (c) => {
  const list = findList(c, 'id');
  const ids = await readProductIds(c);
  list.productIds = added(list.productIds, ids);
  kept(c).saved = added(kept(c).saved, ids);
  return sendAsWritten(c, { data: groupOf(c, list) });
});

wishlistRoutes.delete(`${base}/group/:id/products`, async (c) => {
  const list = findList(c, 'id');
  const ids = await readProductIds(c);
  // Just this list changes; the products stay saved.
  list.productIds = removed(list.productIds, ids);
  return sendAsWritten(c, { data: groupOf(c, list) });
});
