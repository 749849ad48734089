/*
 * Builds the page on which a shopper reviews a checkout, and takes the payment that the page
 * sends. Three addresses share checkoutPage, which refuses early if the shopper, the checkout or a
 * planned order is lacking, then joins the boxes and a script with its texts already filled in.
 * The script posts to the pay route and hands the messages it gets back to the app. Page and
 * payment both look the checkout up through ownCheckout and refuse one that is done.
 */
import { Hono } from 'hono';

import type { Order } from '@/features/paying/orders/model/types';
import { dueToday } from '@/features/paying/plans/model/planHelpers';
import type { SubscriptionProduct } from '@/features/paying/plans/model/types';
import { stores } from '../data/stores';
import { notFound, Refusal, send, type Call, type ServerEnv } from '../http';
import { escapeHtml, htmlPage, plainPage, tellApp } from '../pages/html';
import {
  consent,
  methodRow,
  onPay,
  payFoot,
  payPageIn,
  payRequest,
  pictureOf,
  planTerms,
} from '../pages/payPage';
import { languageOf, pageText, type AppWords } from '../pages/texts';
import type { Shopper, WebCheckout } from '../state';
import { payCheckout, plannedOrder, planOfferedWith } from '../webCheckout';

export const checkoutPageRoutes = new Hono<ServerEnv>();

/**
 * The locale in the query wins over the shopper's own; without either it is undefined.
 */
const localeOfPage = (c: Call, shopper?: Shopper | null) => c.req.query('locale') ?? shopper?.locale;

function ownCheckout(c: Call, uuid: string): WebCheckout | null {
  const checkout = c.get('state').webCheckouts.get(uuid);
  // Another shopper's checkout gives null just like an unknown one, so the answer doesn't reveal
  // that it exists. Without a signed-in shopper nothing matches.
  return checkout && checkout.shopperId === c.get('caller').shopper?.id ? checkout : null;
}

/** Where it is bought, and for how much. An approved amount may be for any store. */
function purchaseBox(checkout: WebCheckout, { merchant_name }: Order, { t, money }: AppWords): string {
  // The order carries the store's name, so the logo is found by name; without a match, pictureOf
  // gets undefined.
  const store = stores.find(({ name }) => name === merchant_name);
  const what = t(checkout.kind === 'gift-card' ? 'giftCards.card' : 'checkout.amount');
  // An order without a store's name shows only what is bought. The name is escaped because it goes
  // straight into the markup.
  const names = merchant_name
    ? `<h2>${escapeHtml(merchant_name)}</h2><p class="note">${what}</p>`
    : `<h2>${what}</h2>`;
  return `<section class="box with-picture">${pictureOf(store?.circular_logo_url)}
    <div class="row"><div>${names}</div><b>${money(checkout.amountInCents, checkout.currency)}</b></div></section>`;
}

function scheduleBox({ payment_details }: Order, { t, money, day }: AppWords, interest: string): string {
  // Kept in the order of payment_details, since the steps below pick their amount by index and the
  // heading shows the first as due today.
  const amounts = payment_details.map((one) => money(one.payment_amount_in_cents, one.currency_code));
  const steps = payment_details.map(
    ({ due_date }, i) =>
      `<li><b>${amounts[i]}</b><span>${i === 0 ? t('checkout.firstStep') : day(due_date)}</span></li>`,
  );
  return `<section class="box"><div>
      <div class="row"><h2>${t('checkout.payments', { count: steps.length })}</h2>
        <span class="small"><b class="lead">${amounts[0]}</b> ${t('checkout.today')}</span></div>
      <p class="small">${t('checkout.everyTwoWeeks')} ${interest}</p></div>
    <ol class="steps" role="list">${steps.join('')}</ol></section>`;
}

function methodsBox({ wallet }: Shopper, { payment_details }: Order, { t }: AppWords): string {
  // The index links role and payment: 0 is the one due today, and 1 stands for all the scheduled
  // ones. The order must therefore have at least two payments.
  const rows = (['checkout.down', 'checkout.scheduled'] as const).flatMap((role, i) => {
    const account = wallet.accounts.find(({ token }) => token === payment_details[i].account.token);
    // If the account is no longer in the wallet, the empty list makes flatMap leave out its row.
    return account ? methodRow(t(role), account) : [];
  });
  return `<section class="box">${rows.join('<hr>')}</section>`;
}

/**
 * The id "join" is what the page's script looks for, so it has to be the same in both places.
 */
const joinBox = ({ Name, Plans }: SubscriptionProduct, words: AppWords, text: string) =>
  `<label class="box with-picture"><input id="join" type="checkbox"><div>${text.replace('{plan}', Name)}
    <p class="small">${planTerms(Plans[0], words)}</p></div></label>`;

function paidTitle({ kind }: WebCheckout, order: Order, { t, money }: AppWords): string {
  const amount = money(order.total_amount_in_cents, order.currency_code);
  if (kind === 'gift-card') return t('sagas.giftCardAssetsNotFound');
  return kind === 'split-order'
    ? t('payLater.payLaterSuccessfulSplitTitle', {
        orderTotal: amount,
        numberOfPayments: order.payment_details.length,
      })
    : t('vcPurchaseAmountSuccess.title', { amount });
}

function checkoutPage(c: Call) {
  const { shopper } = c.get('caller');
  const locale = localeOfPage(c, shopper);
  const { language, words, refuse } = payPageIn(c, locale);
  const { t, money } = words;
  // Each refusal relies on the ones before: the order can't be planned without a shopper and a
  // checkout. One that is done looks unknown here, with 404, while the pay route answers 409 for
  // it.
  if (!shopper) return refuse('signIn', 403);
  const checkout = ownCheckout(c, c.req.query('checkout') ?? '');
  if (!checkout || checkout.done) return refuse('unknownCheckout', 404);
  const order = plannedOrder(shopper, checkout);
  if (!order) return refuse('needsMethod', 409);

  // Split orders and gift cards show the first payment on their button; the other kinds only say
  // that the checkout is completed. The same choice sets the event the app is told when paying
  // starts.
  const isLater = !['split-order', 'gift-card'].includes(checkout.kind);
  const started = isLater ? 'purchase_request_in_progress' : 'checkout_purchase_in_progress';
  const [{ payment_amount_in_cents: first }] = order.payment_details;
  const amount = (cents: number) => money(cents, checkout.currency);
  const today = (cents: number) => t('checkout.dueToday', { amount: amount(cents) });
  const button = isLater
    ? t('checkout.complete')
    : t('selectPaymentsBottomSheet.payButtonActive', { amount: amount(first) });
  // Without a plan on offer the box isn't drawn, so the script finds no "join" element and pays
  // without the query.
  const plan = planOfferedWith(shopper, checkout);
  // All three endings are written into the page beforehand, so the script can show one even when
  // the server can't be reached.
  const outcomes = {
    paid: { title: paidTitle(checkout, order, words), text: pageText('backToApp', locale), isDone: true },
    failed: {
      title: t('purchaseRequestCheckoutFailureView.title'),
      text: pageText('notCharged', locale),
    },
    unsure: { title: t('checkout.unconfirmed'), text: t('checkout.unconfirmedText') },
  };
  // The script's sums are formatted here on the server: with 2500 cents due and a plan costing 499
  // today, checking the box shows 2999. An answer that isn't ok throws and ends as unsure;
  // "failed" appears only if the messages say so. With goTo the page is left at once, before any
  // message is passed on.
  return htmlPage(c, {
    title: t('checkout.review'),
    note: isLater ? t(shopper.country === 'CA' ? 'checkout.canadaNote' : 'checkout.note') : undefined,
    picture: '/pages/images/vorpla.svg',
    language,
    body:
      purchaseBox(checkout, order, words) +
      scheduleBox(order, words, pageText('noInterest', locale)) +
      methodsBox(shopper, order, words) +
      (plan ? joinBox(plan, words, pageText('joinPlan', locale)) : '') +
      consent(
        button,
        { agreement: '/pages/legal/user-agreement', loanDocument: `/pages/documents/${checkout.uuid}/tila` },
        locale,
      ),
    foot: payFoot(today(first), button),
    script: `${tellApp}${onPay(pageText('working', locale))}
      const join = document.getElementById('join'), outcomes = ${JSON.stringify(outcomes)};
      if (join) join.onchange = () => {
        document.getElementById('status').textContent =
          join.checked ? ${JSON.stringify(today(first + (plan ? dueToday(plan.Plans[0]) : 0)))} : ${JSON.stringify(today(first))};
      };
      onPay(async () => {
        tellApp(${JSON.stringify(started)});
        try {
          const query = join?.checked ? '?join=true' : '';
          const answer = await fetch('/pages/checkout/${checkout.uuid}/pay' + query, ${payRequest});
          if (!answer.ok) throw new Error('answered with ' + answer.status);
          const { goTo, messages } = await answer.json();
          if (goTo) { location.href = goTo; return; }
          messages.forEach(tellApp);
          return messages.includes('checkout_process_failed') ? outcomes.failed : outcomes.paid;
        } catch (error) {
          // Whether one that isn't answered in time has failed, nobody knows: the app looks it up by itself.
          if (error.name !== 'TimeoutError') tellApp('checkout_process_failed');
          return outcomes.unsure;
        }
      });`,
  });
}
// The address doesn't decide what is shown: all three use the same function, which goes by the
// checkout's kind.
checkoutPageRoutes.get('/pages/checkout/purchase-request', checkoutPage);
checkoutPageRoutes.get('/pages/checkout/split-order', checkoutPage);
checkoutPageRoutes.get('/pages/checkout/gift-card', checkoutPage);

checkoutPageRoutes.post('/pages/checkout/:uuid/pay', (c) => {
  const { shopper } = c.get('caller');
  const checkout = ownCheckout(c, c.req.param('uuid'));
  // Needed although ownCheckout returns null without a shopper, because the types don't link the
  // two values.
  if (!shopper || !checkout) throw notFound('checkout');
  // Stops a repeated request for a used checkout before it reaches payCheckout.
  if (checkout.done) throw new Refusal(409, { error: 'checkout_was_used' });
  // Only the exact text "true" joins the plan, which is what the page's script adds when the box
  // is checked.
  const joinsPlan = c.req.query('join') === 'true';
  return send(c, payCheckout(shopper, checkout, c.get('state').options.giftCardAfterMs, joinsPlan));
});

checkoutPageRoutes.get('/pages/checkout/autopay', (c) => {
  // No shopper is passed, so the language depends on the query alone.
  const locale = localeOfPage(c);
  return plainPage(c, 'Vorpla', pageText('loadFailed', locale), 200, languageOf(locale));
});
