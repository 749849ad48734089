/*
 * Renders small web shops with a window, product pages, a cart, a checkout and a page of thanks,
 * all as HTML from the server. The routes under a slug find the store first and answer not found
 * for an unknown one. Cart and code in use are kept through the shopCart helpers, so the pages
 * hand them on without hidden fields. An order reads the bill afresh, charges the card and empties
 * the cart only after the charge went through. Refusals travel back to the checkout as a word in
 * the address.
 */
import { Hono } from 'hono';

import { fieldId, formOf } from '../data/shopForms';
import { stores, type ListedStore } from '../data/stores';
import { notFound, textOf, type Call, type ServerEnv } from '../http';
import { newUuid } from '../ids';
import { escapeHtml } from '../pages/html';
import { billRows, checkoutBody, checkoutScript, codeNote } from '../pages/stores/checkoutPage';
import { hostilePage } from '../pages/stores/hostilePage';
import { address, price, say, shopPage, textsOf } from '../pages/stores/shopFrame';
import type { ShopText } from '../pages/stores/shopTexts';
import { billOf, cartOf, codeInUse, itemsOf, keepCart, keepCode, type ShopItem } from '../shopCart';
import { chargeCard } from '../storePurchase';

/** Small web shops behind the stores of the directory. */
export const demoStoreRoutes = new Hono<ServerEnv>();

// For tests: a page that wants the shopper's card.
demoStoreRoutes.get('/pages/stores/hostile/:path?', (c) => c.html(hostilePage));

function findStore(c: Call): ListedStore {
  const store = stores.find((one) => one.slug === c.req.param('slug'));
  if (!store) throw notFound('store');
  return store;
}

/**
 * The old price appears struck through only when it is higher than the present one. The label says
 * "was" in the store's language, because a screen reader may not announce the strike.
 */
const priceOf = (store: ListedStore, { cents, originalCents }: ShopItem) =>
  `<span class="price">${price(store, cents)}</span>` +
  (originalCents > cents
    ? ` <s aria-label="${say(store, 'was')} ${price(store, originalCents)}">${price(store, originalCents)}</s>`
    : '');

const IN_WINDOW = 12;

// This pattern also matches the address of the hostile page. Hono tries handlers in the order they
// were registered, so that route has to stay above this one.
demoStoreRoutes.get('/pages/stores/:slug', (c) => {
  const store = findStore(c);
  const tiles = itemsOf(c, store)
    .slice(0, IN_WINDOW)
    .map(
      (item) =>
        `<a class="item" href="${address(store, `/product/${item.id}`)}"><img src="${item.picture}" alt="" width="200" height="200" loading="lazy">` +
        `${escapeHtml(item.title)}<br>${priceOf(store, item)}</a>`,
    );
  return shopPage(c, store, {
    title: store.name,
    itemsInCart: cartOf(c, store).length,
    body:
      `<div class="hero"><img src="${store.background_url}" alt="" width="640" height="400"></div>` +
      `<h1 style="margin-top:20px">${say(store, 'favourites')}</h1><div class="grid">${tiles.join('')}</div>`,
  });
});

demoStoreRoutes.get('/pages/stores/:slug/product/:id', (c) => {
  const store = findStore(c);
  // The id is looked up among this store's own items, so a product of another shop is not found
  // here unless both use the same id.
  const item = itemsOf(c, store).find((one) => one.id === c.req.param('id'));
  if (!item) throw notFound('product');
  return shopPage(c, store, {
    title: item.title,
    itemsInCart: cartOf(c, store).length,
    picture: item.picture,
    body:
      `<img class="picture" src="${item.picture}" alt="" width="400" height="400">` +
      `<h1 style="margin-top:16px">${escapeHtml(item.title)}</h1><div style="font-size:20px">${priceOf(store, item)}</div>` +
      `<a class="button" id="add-to-cart" href="${address(store, `/cart?add=${item.id}`)}">${say(store, 'addToCart')}</a>` +
      `<p class="about">${say(store, 'about')}</p>`,
  });
});

// Changes the cart through plain links: add names a product id, remove a position in the cart.
// Either one leads to a redirect, and the page itself is drawn only without them.
demoStoreRoutes.get('/pages/stores/:slug/cart', (c) => {
  const store = findStore(c);
  const items = cartOf(c, store);
  const { add, remove } = c.req.query();
  if (add !== undefined || remove !== undefined) {
    // An unknown id finds nothing and leaves the cart as it was, without an error.
    const added = itemsOf(c, store).find((one) => one.id === add);
    // Removal goes by position, not by id, so one of two equal items can go while the other stays.
    // With three lines, remove=1 keeps positions 0 and 2. The query value is text, hence
    // String(i); a position that doesn't exist removes nothing.
    const kept = items.filter((_, i) => String(i) !== remove);
    keepCart(c, store, added ? [...kept, added] : kept);
    // A reload must not add it again.
    return c.redirect(address(store, '/cart'));
  }
  const lines = items.map(
    (item, i) =>
      `<div class="line"><img src="${item.picture}" alt="" width="64" height="64"><span>${escapeHtml(item.title)}<br>` +
      `<a href="${address(store, `/cart?remove=${i}`)}">${say(store, 'remove')}</a></span><b>${price(store, item.cents)}</b></div>`,
  );
  const bill = billOf(store, items, '');
  return shopPage(c, store, {
    title: textsOf(store).cart,
    itemsInCart: items.length,
    body:
      `<h1>${say(store, 'cart')}</h1>` +
      (items.length > 0
        ? `<div class="cart">${lines.join('')}</div><div style="margin-top:12px">${billRows(store, bill)}</div>` +
          `<a class="button" id="go-to-checkout" href="${address(store, '/checkout')}">${say(store, 'checkOut')}</a>`
        : `<p>${say(store, 'emptyCart')}</p><a class="button" href="${address(store)}">${say(store, 'shopNow')}</a>`),
  });
});

/** The cart with the code that the address names, else the one in use. */
function readBill(c: Call, store: ListedStore) {
  const items = cartOf(c, store);
  const asked = c.req.query('code');
  // The ?? tells a code that is absent from one that is present but empty: an empty one replaces
  // the code in use instead of falling back to it.
  const bill = billOf(store, items, asked ?? codeInUse(c, store));
  // What the bill made of the code is kept, not the raw text from the address. Without a code in
  // the address nothing is written.
  if (asked !== undefined) keepCode(c, store, bill.code);
  return { items, bill };
}

/**
 * The reasons that the checkout page may show. The query value is matched against this list, so
 * any other text in the address shows no message.
 */
const refusals: ShopText[] = ['missing', 'wrongCard', 'noFunds', 'notHere', 'onlyCard'];

demoStoreRoutes.get('/pages/stores/:slug/checkout', (c) => {
  const store = findStore(c);
  const { items, bill } = readBill(c, store);
  // An empty cart has nothing to pay, and the cart page already has words for that case.
  if (items.length === 0) return c.redirect(address(store, '/cart'));
  return shopPage(c, store, {
    title: textsOf(store).checkout,
    itemsInCart: items.length,
    body: checkoutBody(
      store,
      items,
      bill,
      refusals.find((one) => one === c.req.query('refused')),
    ),
    script: checkoutScript,
  });
});

// Gives the bill's rows and the note on the code as JSON, so that they can be renewed without
// loading the whole checkout. Like the page, it keeps a code named in the address.
demoStoreRoutes.get('/pages/stores/:slug/checkout/bill', (c) => {
  const store = findStore(c);
  const { bill } = readBill(c, store);
  return c.json({ bill: billRows(store, bill), note: codeNote(store, bill) });
});

demoStoreRoutes.post('/pages/stores/:slug/orders', async (c) => {
  const store = findStore(c);
  const form = await c.req.parseBody();
  // The names of the inputs depend on the store's form, so fields are read by their common name
  // and translated through fieldId. A field that the form lacks reads like an empty one.
  const field = (name: string) => textOf(form[fieldId(formOf(store), name)]);
  const { items, bill } = readBill(c, store);
  // Status 303 makes the browser fetch the next page with GET, so that a reload doesn't post the
  // order again.
  const refuse = (why: ShopText) => c.redirect(address(store, `/checkout?refused=${why}`), 303);
  if (items.length === 0) return c.redirect(address(store, '/cart'), 303);
  if (form.way === 'cash') return refuse('onlyCard');

  // Some forms have one field for the expiry, others split it. The + binds tighter than ||, so
  // month and year are joined first: "07" and "2027" become "0727". With all three empty the
  // result is empty too and counts as missing below.
  const expiry = field('card-expiry') || field('card-month') + field('card-year').slice(-2);
  const paidWith = { cardNumber: field('card-number'), expiry, cvc: field('card-cvc') };
  const isReachable = field('email') || field('contact');
  // Needs a way to reach the buyer, a last name and all three card values. These are tests for
  // presence; the values themselves go on to chargeCard.
  if (!isReachable || !field('last-name') || !Object.values(paidWith).every(Boolean))
    return refuse('missing');
  // An id given in the address is passed on unchanged, so a repeated post can carry the same one.
  // Without it each post gets a new id and counts as a purchase of its own.
  const purchase = c.req.query('purchase') ?? newUuid();
  const charged = chargeCard(c.get('state'), store, paidWith, bill.total, purchase);
  // Returns before the cart is touched, so the shopper can try again with the same items and code.
  if ('refusal' in charged) return refuse(charged.refusal);
  keepCart(c, store, []);
  keepCode(c, store, '');
  return c.redirect(address(store, `/done?order=${encodeURIComponent(charged.order)}`), 303);
});

demoStoreRoutes.get('/pages/stores/:slug/done', (c) => {
  const store = findStore(c);
  // The order comes from the address and isn't looked up. It is cut to 20 characters here and
  // escaped below, since it may hold any text; without it the paragraph is left out.
  const order = c.req.query('order')?.slice(0, 20) ?? '';
  return shopPage(c, store, {
    title: textsOf(store).thanks,
    itemsInCart: 0,
    body:
      `<div class="done"><img src="${store.circular_logo_url}" alt="" width="120" height="120"><h1>${say(store, 'thanks')}</h1>` +
      (order && `<p>${say(store, 'order')} <b>${escapeHtml(order)}</b></p>`) +
      `<p>${say(store, 'packing')}</p><a class="button" href="${address(store)}">${say(store, 'keepShopping')}</a></div>`,
  });
});
