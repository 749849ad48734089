/*
 * Gives the shop pages their common frame, along with the helpers that turn texts, amounts and
 * paths into what a store's page shows. The store decides the language, French or English, for
 * texts and prices alike. `shopPage` sets the store's three colours as CSS variables, which the
 * shared `style` refers to, and then wraps the caller's body in a header with the cart link. It
 * also writes the store's form kind to `data-form` on the body, where the checkout's script reads
 * it.
 */
import { formOf, isFrench } from '../../data/shopForms';
import type { ListedStore } from '../../data/stores';
import type { Call } from '../../http';
import { escapeHtml } from '../html';
import { type ShopText, shopTexts } from './shopTexts';
import { siteColours } from './storePictures';

/**
 * Gives the raw texts. Use these where the text is escaped later, as a page's title is, and `say`
 * where it goes straight into markup.
 */
export const textsOf = (store: ListedStore) => shopTexts[isFrench(store) ? 'fr' : 'en'];

/**
 * The result is already escaped, so escaping it a second time would show entities such as `&amp;`
 * to the reader.
 */
export const say = (store: ListedStore, text: ShopText) => escapeHtml(textsOf(store)[text]);

/** "$1,049.99", or "1 049,99 $" in a French shop. */
export const price = (store: ListedStore, cents: number) =>
  new Intl.NumberFormat(isFrench(store) ? 'fr-CA' : 'en-US', {
    style: 'currency',
    currency: isFrench(store) ? 'CAD' : 'USD',
  }).format(cents / 100);

/**
 * The same for every store; what differs comes from `--dark`, `--accent` and `--tint`, declared
 * just ahead of it in the page. Some rules lean on others: `.hero` has negative margins that
 * cancel the padding of `main`, `.option input` undoes the full width of inputs for radios, and
 * `[hidden]` needs `!important` to beat classes that set `display`.
 */
const style = `
  :root { color-scheme: light }
  * { box-sizing: border-box }
  body { margin: 0; font: 16px/1.5 Figtree, system-ui, sans-serif; color: #22202a; background: #fff }
  a { color: inherit }
  img { display: block; max-width: 100%; height: auto }
  .bar { position: sticky; top: 0; z-index: 2; display: flex; align-items: center; gap: 10px; padding: 8px 16px;
    color: #fff; background: var(--dark) }
  .bar a { display: flex; align-items: center; gap: 10px; min-height: 44px; color: inherit; font-weight: 700; text-decoration: none }
  .bar .cart-link { margin-left: auto; font-size: 15px }
  .bar b { min-width: 24px; padding: 0 7px; border-radius: 12px; text-align: center; color: #22202a; background: #fff }
  .bar .name { font-family: Georgia, serif; font-size: 19px; line-height: 1.15 }
  main { max-width: 720px; margin: 0 auto; padding: 20px 16px 48px }
  h1 { margin: 4px 0 12px; font: 700 26px/1.2 Georgia, serif }
  h2 { margin: 28px 0 10px; font: 700 19px/1.3 Georgia, serif }
  .hero { margin: -20px -16px 0 }
  .hero img { width: 100%; max-height: 320px; object-fit: cover }
  .grid { display: grid; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); gap: 20px 14px }
  .item { text-decoration: none; font-size: 15px; line-height: 1.35 }
  .item img, .picture { width: 100%; aspect-ratio: 1; object-fit: contain; border-radius: 14px; background: var(--tint) }
  .item img { margin-bottom: 8px }
  .price { font-weight: 700 }
  s, .quiet { color: #64616f; font-weight: 400 }
  .row { display: flex; justify-content: space-between; gap: 12px; padding: 5px 0 }
  .row.total { margin-top: 6px; padding-top: 12px; border-top: 1px solid #dcd9e4; font-size: 19px; font-weight: 700 }
  .line { display: flex; align-items: center; gap: 12px; padding: 12px 0; border-bottom: 1px solid #ece9f2 }
  .line img { width: 64px; height: 64px; object-fit: contain; border-radius: 10px; background: var(--tint) }
  .line span { flex: 1; line-height: 1.3 }
  .line a { display: inline-block; padding: 6px 0; font-size: 14px }
  .button { display: flex; align-items: center; justify-content: center; width: 100%; min-height: 50px; margin-top: 18px;
    padding: 8px 18px; border: 0; border-radius: 10px; font: inherit; font-weight: 700; line-height: 1.2; text-decoration: none;
    color: #fff; background: var(--dark); cursor: pointer }
  .button:disabled { opacity: .5 }
  .button.light { width: auto; min-height: 46px; margin: 0; color: var(--dark); background: var(--tint) }
  label { display: block; margin-top: 12px; font-size: 14px; font-weight: 600 }
  input, select { width: 100%; min-height: 46px; margin-top: 4px; padding: 8px 12px; border: 1px solid #8b8797; border-radius: 8px;
    font: inherit; color: inherit; background: #fff }
  input:focus-visible, select:focus-visible, a:focus-visible, button:focus-visible { outline: 3px solid var(--accent); outline-offset: 1px }
  .two { display: grid; grid-template-columns: 1fr 1fr; align-items: end; gap: 12px }
  .option { display: flex; align-items: center; gap: 12px; min-height: 50px; padding: 0 14px; border: 1px solid #cfcbd9; border-radius: 8px; font-weight: 400; font-size: 16px }
  .option input { width: 20px; min-height: 20px; height: 20px; margin: 0; accent-color: var(--dark) }
  .code { display: flex; align-items: flex-end; gap: 10px }
  .code label { flex: 1 }
  .note { margin: 8px 0; font-size: 14px }
  .note .button { display: inline-flex; min-height: 40px; margin-left: 8px; padding: 4px 14px }
  .problem { padding: 12px 14px; border-radius: 8px; color: #8c1220; background: #fde8ea }
  .done { padding: 40px 0; text-align: center }
  .done img { width: 120px; margin: 0 auto 20px }
  [hidden] { display: none !important }`;

/**
 * The path has to start with a slash or be left out: for the slug `pixel-pine`, '/cart' gives
 * `/pages/stores/pixel-pine/cart`. Without a host in it, the link stays on the server that sent
 * the page.
 */
export const address = (store: ListedStore, path = '') => `/pages/stores/${store.slug}${path}`;

type ShopPage = {
  /**
   * Plain text, since `shopPage` escapes it; the body beside it is the opposite case.
   */
  title: string;
  /** Markup; every text in it that comes from outside must have been escaped. */
  body: string;
  /**
   * Put into a script element as it stands, so it must not contain a closing script tag, which
   * would end the element early.
   */
  script?: string;
  itemsInCart: number;
  /** Stands for the page where it is linked to. */
  picture?: string;
};

/**
 * The store's background stands in when no picture is passed, but an empty string counts as passed
 * and is kept.
 */
export function shopPage(
  c: Call,
  store: ListedStore,
  { title, body, script = '', itemsInCart, picture = store.background_url }: ShopPage,
) {
  const { dark, accent, tint } = siteColours(store);
  // The script comes after `main`, so the elements of the body exist when it runs and it can look
  // them up at once. An empty script adds no element. The colour variables and `style` share one
  // style element, and `body` is inserted unchanged.
  return c.html(
    `<!doctype html><html lang="${isFrench(store) ? 'fr-CA' : 'en'}"><head><meta charset="utf-8">` +
      '<meta name="viewport" content="width=device-width, initial-scale=1">' +
      `<meta property="og:image" content="${picture}">` +
      `<title>${escapeHtml(title)}</title><style>:root{--dark:${dark};--accent:${accent};--tint:${tint}}${style}</style></head>` +
      `<body data-form="${formOf(store)}"><header class="bar"><a href="${address(store)}">` +
      `<img src="${store.circular_logo_url}" alt="" width="36" height="36"><span class="name">${escapeHtml(store.name)}</span></a>` +
      `<a class="cart-link" href="${address(store, '/cart')}">${say(store, 'cart')} <b>${itemsInCart}</b></a></header>` +
      `<main>${body}</main>${script && `<script>${script}</script>`}</body></html>`,
  );
}
