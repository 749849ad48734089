/*
 * Renders the web pages the app links to: fonts, legal and help texts, loan documents and a small
 * customer dashboard. Handlers pick a text and pass it to one of three builders, for a plain page,
 * the agreement or the dashboard, and each of these ends in `htmlPage`. The language comes from
 * one shared lookup of the locale. Some routes overlap, so the order in which they are registered
 * decides which one answers.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';

import { notFound, type Call, type ServerEnv } from '../http';
import { escapeHtml, htmlPage } from '../pages/html';
import {
  agreement,
  cashStores,
  deliveryClaim,
  helpPages,
  legalPages,
  loanDocument,
  type InfoPage,
} from '../pages/infoTexts';
import { appWords, languageOf, pageText, type PageTextKey } from '../pages/texts';

export const infoPageRoutes = new Hono<ServerEnv>();

infoPageRoutes.get('/pages/fonts/:face{400Regular|500Medium|700Bold}', async (c) => {
  // The pattern in the route admits just three face names, so the file path below cannot be
  // steered to another folder. Other names do not match and never reach the disk.
  const face = c.req.param('face');
  const file = path.resolve(`node_modules/@expo-google-fonts/figtree/${face}/Figtree_${face}.ttf`);
  return c.body(new Uint8Array(await readFile(file)), 200, {
    'Content-Type': 'font/ttf',
    'Cache-Control': 'public, max-age=86400',
  });
});

const paragraph = (text: string) => `<p>${escapeHtml(text)}</p>`;

/**
 * The path wins over the query, and the query over the signed-in shopper's own locale. Without any
 * of them the result is undefined, and `languageOf` has to choose.
 */
const localeOfPage = (c: Call) =>
  c.req.param('locale') ?? c.req.query('locale') ?? c.get('caller').shopper?.locale;

/**
 * A missing page becomes a 404 here, so callers can pass the result of a lookup unchecked. `more`
 * is appended as raw HTML, so callers must escape what they put in it.
 */
function infoPage(c: Call, page: InfoPage | undefined, more = '') {
  if (!page) throw notFound('page');
  const language = languageOf(localeOfPage(c));
  return htmlPage(c, { title: page.title[language], language, body: paragraph(page.text[language]) + more });
}

/** The app opens the agreement at the section about automatic payments, whose name depends on the language. */
function agreementPage(c: Call) {
  const language = languageOf(localeOfPage(c));
  const anchor = language === 'fr' ? 'h-28-paiements-automatiques' : 'h-28-automatic-payments';
  // With an empty `id` the `&&` yields an empty string, and the heading gets no id attribute at
  // all.
  const section = (part: InfoPage, id = '') =>
    `<h2${id && ` id="${id}"`}>${escapeHtml(part.title[language])}</h2>${paragraph(part.text[language])}`;
  return htmlPage(c, {
    title: agreement.title[language],
    language,
    body:
      section(agreement.lending) +
      section(agreement.payments, anchor) +
      `<p><a href="/pages/legal/privacy">${escapeHtml(legalPages.privacy.title[language])}</a></p>`,
  });
}
// The two agreement routes must stay ahead of `/pages/legal/:name/:locale?`, which also matches
// their paths. Hono lets the handler registered first answer.
infoPageRoutes.get('/pages/legal/user-agreement/:locale?', agreementPage);
infoPageRoutes.get('/pages/legal/user/:locale', agreementPage);
infoPageRoutes.get('/pages/legal/:name/:locale?', (c) => {
  const name = c.req.param('name');
  // `hasOwn` keeps names such as `constructor` from finding an inherited property of the object;
  // they end as a 404.
  return infoPage(c, Object.hasOwn(legalPages, name) ? legalPages[name] : undefined);
});

// Stands before the loop, so that a wildcard route made there for a key named `help` could not
// answer first.
infoPageRoutes.get('/pages/help/:locale/signing-in', (c) => infoPage(c, helpPages['login-help']));
// Each key gets two routes: one with an optional locale, and one where whatever follows the locale
// is ignored and shows the same page.
for (const name of Object.keys(helpPages)) {
  infoPageRoutes.get(`/pages/${name}/:locale?`, (c) => infoPage(c, helpPages[name]));
  infoPageRoutes.get(`/pages/${name}/:locale/*`, (c) => infoPage(c, helpPages[name]));
}
infoPageRoutes.get('/category/financial-wellness/', (c) => infoPage(c, helpPages['financial-wellness']));
infoPageRoutes.get('/contact-us/shopper-support', (c) => infoPage(c, helpPages.support));

const registers = [
  ['Corner Market', '812 Mission Street', '0.3 mi'],
  ['Day & Night Pharmacy', '45 Howard Street', '0.6 mi'],
  ['Junction Grocery', '1207 Folsom Street', '1.1 mi'],
  ['Bayside Fuel', '300 Embarcadero', '1.8 mi'],
];
infoPageRoutes.get('/pages/cash-stores', (c) => {
  const boxes = registers.map(
    ([name, street, distance]) =>
      `<div class="box"><div class="row"><b>${escapeHtml(name)}</b><span>${distance}</span></div>${paragraph(street)}</div>`,
  );
  return infoPage(c, cashStores, boxes.join(''));
});

infoPageRoutes.get('/pages/claims/vorpla', (c) => {
  // The default turns a missing query value into an empty paragraph. Both values come from the
  // address, and `paragraph` escapes them.
  const rows = [c.req.query('order_number'), c.req.query('email')].map((text = '') => paragraph(text));
  return infoPage(c, deliveryClaim, `<div class="box">${rows.join('')}</div>`);
});

infoPageRoutes.get('/pages/documents/:id/:type', (c) => {
  // Only the type is checked. The id is not looked up, and the three types share one text.
  if (!['tila', 'credit-score-notice', 'loan-agreement'].includes(c.req.param('type')))
    throw notFound('document');
  return infoPage(c, loanDocument);
});

/** The dashboard on the web: it says who is signed in, and shows what the app links to. */
function dashboard(c: Call, title: string, rows: [label: string, value: string][], more = '') {
  const { shopper } = c.get('caller');
  const name = `${shopper?.firstName} ${shopper?.lastName}`;
  // The name is inserted through a function because `replace` would interpret patterns such as
  // `$&` in a plain replacement string. The name built above is used only when there is a shopper.
  const who = shopper ? wordOf(c, 'signedIn').replace('{name}', () => name) : wordOf(c, 'signedOut');
  // Signed-out visitors get no rows, whatever the caller passed, and the empty box is left out
  // below.
  const shown = shopper
    ? rows.map(
        ([label, value]) =>
          `<div class="row"><span>${escapeHtml(label)}</span><b>${escapeHtml(value)}</b></div>`,
      )
    : [];
  return htmlPage(c, {
    title,
    language: languageOf(localeOfPage(c)),
    body: `<p class="note">${escapeHtml(who)}</p>${shown.length > 0 ? `<div class="box">${shown.join('')}</div>` : ''}${more}`,
  });
}

const wordOf = (c: Call, key: PageTextKey) => pageText(key, localeOfPage(c));

infoPageRoutes.get('/customer/change/phonenumber', (c) =>
  dashboard(
    c,
    wordOf(c, 'changeNumber'),
    [[wordOf(c, 'currentNumber'), c.get('caller').shopper?.phone ?? '']],
    paragraph(wordOf(c, 'numberStays')),
  ),
);
infoPageRoutes.get('/customer/payment-methods', (c) =>
  dashboard(
    c,
    wordOf(c, 'paymentMethods'),
    (c.get('caller').shopper?.wallet.accounts ?? []).map((one) => [
      one.display_name,
      `•••• ${one.account_short_id}`,
    ]),
  ),
);
infoPageRoutes.get('/customer/help', (c) =>
  dashboard(c, wordOf(c, 'help'), [[wordOf(c, 'support'), wordOf(c, 'writeToUs')]]),
);
infoPageRoutes.get('/customer/orders/:uuid', (c) => {
  const { shopper } = c.get('caller');
  const order = shopper?.orders.find((one) => one.order_uuid === c.req.param('uuid'));
  // An unknown order is a 404 only for someone signed in. Signed-out visitors get the dashboard
  // with its signed-out note, under the general word for an order.
  if (shopper && !order) throw notFound('order');
  // The defaults cover the signed-out case, where there is no order: 0 cents in USD. The rows are
  // still built then, though `dashboard` drops them.
  const cents = (amount = 0) => appWords(localeOfPage(c)).money(amount, order?.currency_code ?? 'USD');
  return dashboard(c, order?.merchant_name ?? wordOf(c, 'order'), [
    [wordOf(c, 'total'), cents(order?.total_amount_in_cents)],
    [wordOf(c, 'paid'), cents(order?.paid_amount_in_cents)],
  ]);
});
