import { Hono } from 'hono';

import { dueToday } from '@/features/paying/vorplaPremium/model/planHelpers';
import { member, notFound, send, type ServerEnv } from '../http';
import { escapeHtml, htmlPage, plainPage, tellApp } from '../pages/html';
import { languageOf, pageText, type PageTextKey } from '../pages/texts';
import { joinPlan, plansOf, planToJoin } from '../plans';

export const planPageRoutes = new Hono<ServerEnv>();

planPageRoutes.get('/pages/checkout/plan', (c) => {
  const { shopper } = c.get('caller');
  const locale = c.req.query('locale') ?? shopper?.locale;
  const text = (key: PageTextKey) => pageText(key, locale);
  if (!shopper) return plainPage(c, text('checkoutTitle'), text('signIn'), 403);
  const uuid = c.req.query('checkout') ?? '';
  const checkout = plansOf(shopper).checkouts.get(uuid);
  if (!checkout) return plainPage(c, text('checkoutTitle'), text('unknownCheckout'), 404);

  const { product, plan } = planToJoin(shopper, checkout.productId, checkout.planId);
  const money = new Intl.NumberFormat(shopper.locale, { style: 'currency', currency: plan.Currency });
  const row = (label: PageTextKey, cents: number) =>
    `<div class="row"><span>${escapeHtml(text(label))}</span><b>${escapeHtml(money.format(cents / 100))}</b></div>`;
  return htmlPage(c, {
    title: product.name,
    language: languageOf(locale),
    body:
      `<div class="box">${row('dueToday', dueToday(plan))}${row(`then${plan.Frequency}`, plan.Amount)}</div>` +
      `<button id="pay">${escapeHtml(text('pay'))}</button><p id="outcome" role="status"></p>`,
    script: `${tellApp}
      const pay = document.getElementById('pay'), productName = ${JSON.stringify(product.name)};
      pay.onclick = async () => {
        pay.disabled = true;
        const answer = await fetch('/pages/checkout/plan/${uuid}/join', { method: 'POST' }).catch(() => ({}));
        tellApp(answer.ok ? { productName, status: 'success' } : { productName, status: 'failed', reason: answer.status });
        document.getElementById('outcome').textContent = ${JSON.stringify(text('paid'))};
        if (!answer.ok) document.getElementById('outcome').textContent = answer.status === 402 ? ${JSON.stringify(text('failed'))} : ${JSON.stringify(text('unsure'))};
        pay.disabled = Boolean(answer.ok);
      };`,
  });
});

planPageRoutes.post('/pages/checkout/plan/:uuid/join', (c) => {
  const shopper = member(c);
  const { checkouts } = plansOf(shopper);
  const checkout = checkouts.get(c.req.param('uuid'));
  if (!checkout) throw notFound('checkout');
  joinPlan(shopper, checkout.productId, checkout.planId);
  checkouts.delete(c.req.param('uuid'));
  return send(c, {});
});

/** Stands in for the page of the insurance partner. */
planPageRoutes.get('/pages/care-benefits', (c) => {
  const locale = c.req.query('locale') ?? c.get('caller').shopper?.locale;
  return plainPage(c, pageText('careTitle', locale), pageText('careText', locale));
});
