/*
 * Builds the web page on which a shopper joins a plan, and answers the request that its button
 * sends. The page is opened with the uuid of a checkout already stored among the shopper's plans.
 * Its script posts that uuid to the join route, which joins the plan and then removes the
 * checkout, so one checkout serves one successful join. Afterwards the script reports the result
 * to the app and picks the closing text.
 */
import { Hono } from 'hono';

import { dueToday } from '@/features/paying/plans/model/planHelpers';
import { member, notFound, send, type ServerEnv } from '../http';
import { htmlPage, plainPage, tellApp } from '../pages/html';
import { consent, methodRow, onPay, payFoot, payPageIn, payRequest, planTerms } from '../pages/payPage';
import { languageOf, pageText } from '../pages/texts';
import { joinPlan, plansOf, planToJoin } from '../plans';

export const planPageRoutes = new Hono<ServerEnv>();

planPageRoutes.get('/pages/checkout/plan', (c) => {
  const { shopper } = c.get('caller');
  // A locale in the address goes before the shopper's own.
  const locale = c.req.query('locale') ?? shopper?.locale;
  const { language, words, refuse } = payPageIn(c, locale);
  const { t, money } = words;
  if (!shopper) return refuse('signIn', 403);
  const uuid = c.req.query('checkout') ?? '';
  const checkout = plansOf(shopper).checkouts.get(uuid);
  if (!checkout) return refuse('unknownCheckout', 404);

  const { product, plan } = planToJoin(shopper, checkout.productId, checkout.planId);
  // The page names the account set as the wallet's down default. When no account carries that
  // token, the shopper gets a refusal with 409 and never sees a join button.
  const account = shopper.wallet.accounts.find(({ token }) => token === shopper.wallet.downDefault);
  if (!account) return refuse('needsMethod', 409);
  const cents = dueToday(plan);
  const amount = money(cents, plan.Currency);
  // With 0 cents due the button offers the trial and the foot gets an empty text; with 999 cents
  // both name the amount.
  const button = cents > 0 ? t('joinPlan.joinFor', { amount }) : t('joinPlan.startTrial');
  // The closing texts are worked out in advance, since the script in the browser can only choose
  // among those written into it.
  const outcomes = {
    joined: {
      title: t('joinPlan.alreadyMember', { plan: product.name }),
      text: pageText('backToApp', locale),
      isDone: true,
    },
    refused: { title: t('purchaseRequestCheckoutFailureView.title'), text: pageText('notCharged', locale) },
    unsure: { title: t('checkout.unconfirmed'), text: t('checkout.unconfirmedText') },
  };
  // In the script a failed fetch becomes `{}`, whose `ok` and `status` are undefined. The shopper
  // then gets the unsure text, because the server may have joined the plan before the answer was
  // lost. Of the unsuccessful answers, only 402 is shown as refused.
  return htmlPage(c, {
    title: product.name,
    note: planTerms(plan, words),
    picture: '/pages/images/vorpla.svg',
    language,
    body:
      `<section class="box">${methodRow(t('savedAccount.title'), account)}</section>` +
      consent(button, { planTerms: '/pages/legal/plan-terms' }, locale),
    foot: payFoot(cents > 0 ? t('checkout.dueToday', { amount }) : '', button),
    script: `${tellApp}${onPay(pageText('working', locale))}
      const productName = ${JSON.stringify(product.name)}, outcomes = ${JSON.stringify(outcomes)};
      onPay(async () => {
        const answer = await fetch('/pages/checkout/plan/${uuid}/join', ${payRequest}).catch(() => ({}));
        tellApp(answer.ok ? { productName, status: 'success' } : { productName, status: 'failed', reason: answer.status });
        if (answer.ok) return outcomes.joined;
        return answer.status === 402 ? outcomes.refused : outcomes.unsure;
      });`,
  });
});

planPageRoutes.post('/pages/checkout/plan/:uuid/join', (c) => {
  const shopper = member(c);
  const { checkouts } = plansOf(shopper);
  const checkout = checkouts.get(c.req.param('uuid'));
  if (!checkout) throw notFound('checkout');
  joinPlan(shopper, checkout.productId, checkout.planId);
  // Removed after joinPlan: if that call throws, the checkout is still there for another try. Once
  // it is gone, a repeated request gets the 404 above.
  checkouts.delete(c.req.param('uuid'));
  return send(c, {});
});

/** Stands in for the page of the insurance partner. */
planPageRoutes.get('/pages/care-benefits', (c) => {
  const locale = c.req.query('locale') ?? c.get('caller').shopper?.locale;
  return plainPage(c, pageText('careTitle', locale), pageText('careText', locale), 200, languageOf(locale));
});
