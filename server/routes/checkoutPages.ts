import { Hono } from 'hono';

import { giftCardPayments } from '../giftCards';
import { notFound, Refusal, send, type Call, type ServerEnv } from '../http';
import { splitCents } from '../orderBook';
import { escapeHtml, htmlPage, plainPage, tellApp } from '../pages/html';
import { languageOf, pageText } from '../pages/texts';
import type { Shopper, WebCheckout } from '../state';
import { payCheckout, planOfferedWith } from '../webCheckout';

export const checkoutPageRoutes = new Hono<ServerEnv>();

const localeOfPage = (c: Call, shopper?: Shopper | null) => c.req.query('locale') ?? shopper?.locale;

function ownCheckout(c: Call, uuid: string): WebCheckout | null {
  const checkout = c.get('state').webCheckouts.get(uuid);
  return checkout && checkout.shopperId === c.get('caller').shopper?.id ? checkout : null;
}

const money = (cents: number, currency: string, locale?: string) =>
  new Intl.NumberFormat(locale ?? 'en-US', { style: 'currency', currency }).format(cents / 100);

function planOffer(shopper: Shopper, checkout: WebCheckout, locale?: string): string {
  const product = planOfferedWith(shopper, checkout);
  if (!product) return '';
  const text = pageText('joinPlan', locale)
    .replace('{plan}', product.Name)
    .replace('{price}', () => money(product.Plans[0].Amount, checkout.currency, locale));
  return `<label class="box"><input id="join" type="checkbox">${escapeHtml(text)}</label>`;
}

function checkoutPage(c: Call) {
  const { shopper } = c.get('caller');
  const locale = localeOfPage(c, shopper);
  const title = pageText('checkoutTitle', locale);
  if (!shopper) return plainPage(c, title, pageText('signIn', locale), 403);
  const checkout = ownCheckout(c, c.req.query('checkout') ?? '');
  if (!checkout || checkout.done) return plainPage(c, title, pageText('unknownCheckout', locale), 404);

  const started = ['split-order', 'gift-card'].includes(checkout.kind)
    ? 'checkout_purchase_in_progress'
    : 'purchase_request_in_progress';
  const payments = checkout.kind === 'gift-card' ? giftCardPayments(checkout.amountInCents) : 4;
  const row = (label: string, cents: number) =>
    `<div class="row"><span>${escapeHtml(label)}</span><b>${escapeHtml(money(cents, checkout.currency, locale))}</b></div>`;
  const link = (text: string, path: string) => `<a href="/pages/${path}">${escapeHtml(text)}</a>`;
  return htmlPage(c, {
    title,
    language: languageOf(locale),
    body:
      `<div class="box">${row(pageText('total', locale), checkout.amountInCents)}` +
      `${row(pageText('dueToday', locale), splitCents(checkout.amountInCents, payments)[0])}</div>` +
      `<p class="note">${escapeHtml(pageText(payments === 2 ? 'thenOne' : 'then', locale))}</p>` +
      planOffer(shopper, checkout, locale) +
      `<button id="pay">${escapeHtml(pageText('pay', locale))}</button><p id="outcome" role="status"></p>` +
      `<p class="note">${link(pageText('agreement', locale), 'legal/user-agreement')} · ` +
      `${link(pageText('loanDocument', locale), `documents/${checkout.uuid}/tila`)}</p>`,
    script: `${tellApp}
      const pay = document.getElementById('pay'), outcome = document.getElementById('outcome');
      const say = (text) => { outcome.textContent = text; };
      pay.onclick = async () => {
        pay.disabled = true;
        say(${JSON.stringify(pageText('working', locale))});
        tellApp(${JSON.stringify(started)});
        try {
          const query = document.getElementById('join')?.checked ? '?join=true' : '';
          const answer = await fetch('/pages/checkout/${checkout.uuid}/pay' + query, { method: 'POST' });
          if (!answer.ok) throw new Error('answered with ' + answer.status);
          const { goTo, messages } = await answer.json();
          if (goTo) { location.href = goTo; return; }
          messages.forEach(tellApp);
          const failed = messages.includes('checkout_process_failed');
          say(failed ? ${JSON.stringify(pageText('failed', locale))} : ${JSON.stringify(pageText('paid', locale))});
        } catch (error) {
          say(${JSON.stringify(pageText('unsure', locale))});
          tellApp('checkout_process_failed');
        }
      };`,
  });
}
checkoutPageRoutes.get('/pages/checkout/purchase-request', checkoutPage);
checkoutPageRoutes.get('/pages/checkout/split-order', checkoutPage);
checkoutPageRoutes.get('/pages/checkout/gift-card', checkoutPage);

checkoutPageRoutes.post('/pages/checkout/:uuid/pay', (c) => {
  const { shopper } = c.get('caller');
  const checkout = ownCheckout(c, c.req.param('uuid'));
  if (!shopper || !checkout) throw notFound('checkout');
  if (checkout.done) throw new Refusal(409, { error: 'checkout_was_used' });
  const joinsPlan = c.req.query('join') === 'true';
  return send(c, payCheckout(shopper, checkout, c.get('state').options.giftCardAfterMs, joinsPlan));
});

checkoutPageRoutes.get('/pages/checkout/autopay', (c) =>
  plainPage(c, 'Vorpla', pageText('loadFailed', localeOfPage(c))),
);
