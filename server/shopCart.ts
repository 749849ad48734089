/*
 * Keeps a store's cart and promo code in cookies and works out what the shopper pays. The cart
 * cookie holds item ids alone, so titles and prices are looked up anew through `itemsOf` when the
 * cart is read. What `cartOf` and `codeInUse` give is what `billOf` takes, and `keepCart` and
 * `keepCode` write the next state. `billOf` itself touches no cookie.
 */
import { getCookie, setCookie } from 'hono/cookie';
import { productsOf } from './data/products';
import { isFrench } from './data/shopForms';
import type { ListedStore } from './data/stores';
import type { Call } from './http';
import { sum } from './orderBook';
import { shopItemKinds } from './pages/stores/storePictures';

export interface ShopItem {
  id: string;
  title: string;
  picture: string;
  cents: number;
  originalCents: number;
}

/**
 * Read by position together with `ownPrices` and `shopItemKinds`: the third title, 6800 cents and
 * the third picture make up `own-3`. A change to one list needs the same change in the others.
 */
const ownItems = {
  en: ['The Classic', 'The Small One', 'The Gift Set', 'The Limited Edition'],
  fr: ['Le classique', 'Le petit format', 'Le coffret-cadeau', 'L’édition limitée'],
};
const ownPrices = [4500, 3200, 6800, 12400];

/** The products that the app lists at the store, or a few of its own. */
export function itemsOf(c: Call, store: ListedStore): ShopItem[] {
  // A product without an offer at this store gives an empty list, which `flatMap` drops.
  const listed = productsOf(c).flatMap(({ id, title, image_url, product_stores }) => {
    const offer = product_stores.find((one) => one.id === store.id);
    if (!offer) return [];
    const { shopper_price_in_cents: cents, original_price_in_cents: originalCents } = offer;
    return [{ id: String(id), title, picture: image_url, cents, originalCents }];
  });
  if (listed.length > 0) return listed;
  return ownItems[isFrench(store) ? 'fr' : 'en'].map((title, i) => ({
    id: `own-${i + 1}`,
    title,
    picture: `/pages/images/stores/${store.slug}-${shopItemKinds[i]}.svg`,
    cents: ownPrices[i],
    originalCents: ownPrices[i],
  }));
}

const MOST_LINES = 12;
const cookieOf = (store: ListedStore, name: string) => ({
  name: `shop_${name}`,
  // Each store has its own, and the app's calls carry none of them.
  options: { path: `/pages/stores/${store.slug}`, sameSite: 'Lax', httpOnly: true } as const,
});

export function cartOf(c: Call, store: ListedStore): ShopItem[] {
  const ids = (getCookie(c, cookieOf(store, 'cart').name) ?? '').split('.').slice(0, MOST_LINES);
  const items = itemsOf(c, store);
  // An id that matches no item is dropped, and one that stands twice yields the item twice.
  return ids.flatMap((id) => items.find((one) => one.id === id) ?? []);
}

export function keepCart(c: Call, store: ListedStore, items: ShopItem[]): void {
  const { name, options } = cookieOf(store, 'cart');
  // Cuts from the front, so the last twelve items stay. An id must not contain a dot, because
  // `cartOf` splits the cookie there.
  const ids = items.slice(-MOST_LINES).map(({ id }) => id);
  setCookie(c, name, ids.join('.'), options);
}

export const codeInUse = (c: Call, store: ListedStore) => getCookie(c, cookieOf(store, 'code').name) ?? '';

export function keepCode(c: Call, store: ListedStore, code: string): void {
  const { name, options } = cookieOf(store, 'code');
  setCookie(c, name, code, options);
}

const DELIVERY_CENTS = 595;

/** What a code takes off, by its offer's title: "10% off headphones", "$15 off $100", "Free delivery". */
function worthOf(title: string, cents: number): number | 'tooSmall' {
  // A percentage counts on the goods without delivery: 10% of 6800 cents is 680.
  const percent = /(\d+)\s?%/.exec(title)?.[1];
  if (percent) return Math.round((cents * Number(percent)) / 100);
  // For "$15 off $100" the goods must come to 10000 cents; without a second amount the bound is 0.
  const [, off, from = '0'] = /\$(\d+) off(?: \$(\d+))?/.exec(title) ?? [];
  if (off) return cents >= Number(from) * 100 ? Number(off) * 100 : 'tooSmall';
  return /free delivery/i.test(title) ? DELIVERY_CENTS : 0;
}

export type Bill = {
  subtotal: number;
  delivery: number;
  discount: number;
  total: number;
  /** The code that is in use. */
  code: string;
  problem?: 'unknownCode' | 'tooSmall';
};

export function billOf(store: ListedStore, items: ShopItem[], given: string): Bill {
  const subtotal = sum(items.map(({ cents }) => cents));
  const delivery = items.length > 0 ? DELIVERY_CENTS : 0;
  const full: Bill = { subtotal, delivery, discount: 0, total: subtotal + delivery, code: '' };
  const wanted = given.trim().toUpperCase();
  if (!wanted) return full;
  const offer = store.offers?.find((one) => one.promo_code === wanted);
  if (!offer) return { ...full, problem: 'unknownCode' };
  const worth = worthOf(offer.title, subtotal);
  if (worth === 'tooSmall') return { ...full, problem: 'tooSmall' };
  // The cap keeps the total from falling below zero. With $5 off goods of 6800 cents, 7395 - 500
  // leaves 6895.
  const discount = Math.min(worth, full.total);
  return { ...full, discount, total: full.total - discount, code: wanted };
}
