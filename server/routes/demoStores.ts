import { Hono } from 'hono';

import { productsOf } from '../data/products';
import { stores, type ListedStore } from '../data/stores';
import { notFound, type Call, type ServerEnv } from '../http';
import { escapeHtml, htmlPage } from '../pages/html';

/** Small web shops behind the stores of the directory. */
export const demoStoreRoutes = new Hono<ServerEnv>();

function findStore(c: Call): ListedStore {
  const store = stores.find((one) => one.slug === c.req.param('slug'));
  if (!store) throw notFound('store');
  return store;
}

const price = (cents: number) => `$${(cents / 100).toFixed(2)}`;

const soldBy = (c: Call, store: ListedStore) =>
  productsOf(c).flatMap((product) => {
    const offer = product.product_stores.find((one) => one.id === store.id);
    return offer ? [{ product, cents: offer.shopper_price_in_cents }] : [];
  });

/** What lies in the cart: one product, or a sample where the store lists none. */
function inCart(c: Call, store: ListedStore, id: string | undefined) {
  const listed = soldBy(c, store);
  const found = listed.find(({ product }) => String(product.id) === id) ?? listed[0];
  return {
    id: found?.product.id ?? 0,
    title: found?.product.title ?? 'Store favorite',
    cents: found?.cents ?? 6000,
  };
}

demoStoreRoutes.get('/pages/stores/:slug', (c) => {
  const store = findStore(c);
  const rows = soldBy(c, store).map(
    ({ product, cents }) =>
      `<a class="box row" href="/pages/stores/${store.slug}/product/${product.id}"><span>${escapeHtml(product.title)}</span><b>${price(cents)}</b></a>`,
  );
  return htmlPage(c, {
    title: store.name,
    body: `${rows.join('') || '<p>Our favorites, packed for you.</p>'}<p><a href="/pages/stores/${store.slug}/cart">Cart</a></p>`,
  });
});

demoStoreRoutes.get('/pages/stores/:slug/product/:id', (c) => {
  const store = findStore(c);
  const found = soldBy(c, store).find(({ product }) => String(product.id) === c.req.param('id'));
  if (!found) throw notFound('product');
  const { product, cents } = found;
  return htmlPage(c, {
    title: product.title,
    body:
      `<img class="product-image" src="${product.image_url}" alt="" width="320" height="320">` +
      `<p class="product-brand">${escapeHtml(product.brand)}</p><p class="product-price"><b>${price(cents)}</b></p>` +
      `<p><a id="add-to-cart" href="/pages/stores/${store.slug}/cart?product=${product.id}">Add to cart</a></p>`,
  });
});

demoStoreRoutes.get('/pages/stores/:slug/cart', (c) => {
  const store = findStore(c);
  const item = inCart(c, store, c.req.query('product'));
  return htmlPage(c, {
    title: 'Your cart',
    body:
      `<div class="box row cart-item"><span class="cart-item-title">${escapeHtml(item.title)}</span><b class="cart-item-price">${price(item.cents)}</b></div>` +
      `<p><a id="go-to-checkout" href="/pages/stores/${store.slug}/checkout?product=${item.id}">Check out</a></p>`,
  });
});

const field = (id: string, label: string, autocomplete: string) =>
  `<p><label for="${id}">${label}</label><br><input id="${id}" name="${id}" autocomplete="${autocomplete}"></p>`;

demoStoreRoutes.get('/pages/stores/:slug/checkout', (c) => {
  const store = findStore(c);
  const item = inCart(c, store, c.req.query('product'));
  const code = (store.offers ?? []).find((offer) => offer.promo_code)?.promo_code ?? '';
  return htmlPage(c, {
    title: 'Checkout',
    body:
      `<div class="box"><div class="row"><span>${escapeHtml(item.title)}</span><b id="order-total">${price(item.cents)}</b></div>` +
      `<p><label for="coupon-code">Coupon code</label><br><input id="coupon-code"> <button id="apply-coupon" type="button">Apply</button></p>` +
      `<p id="coupon-message" role="status"></p></div><form id="checkout-form">` +
      field('contact-email', 'Email', 'email') +
      field('contact-first-name', 'First name', 'given-name') +
      field('contact-last-name', 'Last name', 'family-name') +
      field('contact-phone', 'Phone', 'tel') +
      field('contact-street', 'Street', 'address-line1') +
      field('contact-city', 'City', 'address-level2') +
      field('contact-state', 'State', 'address-level1') +
      field('contact-postal-code', 'Postal code', 'postal-code') +
      field('card-number', 'Card number', 'cc-number') +
      field('card-expiry', 'Expiration', 'cc-exp') +
      field('card-cvc', 'Security code', 'cc-csc') +
      `<button id="place-order" type="submit">Place order</button></form>`,
    script: `
      const total = document.getElementById('order-total'), message = document.getElementById('coupon-message');
      document.getElementById('apply-coupon').onclick = () => {
        const works = ${JSON.stringify(code)} && document.getElementById('coupon-code').value.trim().toUpperCase() === ${JSON.stringify(code)};
        total.textContent = works ? ${JSON.stringify(price(Math.round(item.cents * 0.9)))} : ${JSON.stringify(price(item.cents))};
        message.textContent = works ? 'Code applied' : 'This code doesn’t work here';
      };
      document.getElementById('checkout-form').onsubmit = (event) => {
        event.preventDefault();
        location.href = '/pages/stores/${store.slug}/done';
      };`,
  });
});

demoStoreRoutes.get('/pages/stores/:slug/done', (c) =>
  htmlPage(c, { title: 'Thank you', body: `<p>${escapeHtml(findStore(c).name)} is packing your order.</p>` }),
);
