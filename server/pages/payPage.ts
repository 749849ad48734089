import type { SubscriptionPlan } from '@/features/paying/plans/model/types';
import { dueToday } from '@/features/paying/plans/model/planHelpers';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { Call } from '../http';
import { escapeHtml, plainPage } from './html';
import { appWords, languageOf, pageText, type AppWords, type PageTextKey } from './texts';

/** The language and words of a page that asks for money, and the page that says why it can't. */
export function payPageIn(c: Call, locale?: string) {
  const language = languageOf(locale);
  const words = appWords(locale);
  const refuse = (why: PageTextKey, status: 403 | 404 | 409) =>
    plainPage(c, words.t('checkout.title'), pageText(why, locale), status, language);
  return { language, words, refuse };
}

export const pictureOf = (address = '') => (address ? `<img src="${escapeHtml(address)}" alt="">` : '');

/** An account, and which payments it makes. */
export const methodRow = (role: string, account: PaymentMethodAccount) =>
  `<div class="with-picture">${pictureOf(account.card_logo_url || account.bank_logo_url)}<div><h2>${role}</h2>
    <p class="note">${escapeHtml(`${account.institution_name} ••••${account.account_short_id}`)}</p></div></div>`;

/** What a plan costs today, and from when on how much. */
export function planTerms(plan: SubscriptionPlan, { t, money, day }: AppWords): string {
  const amount = dueToday(plan);
  const per = plan.Frequency === 'Annual' ? 'checkout.aYear' : 'checkout.aMonth';
  return t(amount > 0 ? 'checkout.planTerms' : 'checkout.trialTerms', {
    amount: money(amount, plan.Currency),
    price: t(per, { amount: money(plan.Amount, plan.Currency) }),
    date: day(plan.RenewalDate, 'numeric'),
  });
}

/** What a press on the button agrees to, with the documents by their addresses. */
export function consent(button: string, documents: Partial<Record<PageTextKey, string>>, locale?: string) {
  const links = Object.entries(documents).map(
    ([name, address]) =>
      `<a href="${address}?locale=${languageOf(locale)}">${pageText(name as PageTextKey, locale)}</a>`,
  );
  return `<div><p class="small">${pageText('agree', locale).replace('{button}', () => button)}</p>
    <p class="links">${links.join('')}</p></div>`;
}

export const payFoot = (today: string, button: string) =>
  `<p id="status" role="status">${today}</p><button id="pay">${button}</button>`;

/** For the request that pays. It has as long as the app gives a page that pays. */
export const payRequest = `{ method: 'POST', signal: AbortSignal.timeout(180000) }`;

/**
 * `onPay(send)` runs `send` once the page's button is pressed. The outcome that it answers, a title and a text, takes the
 * page's place; none means that the page is being left.
 */
export const onPay = (working: string) => `function onPay(send) {
  const pay = document.getElementById('pay');
  pay.onclick = async () => {
    pay.disabled = true;
    pay.setAttribute('aria-busy', 'true');
    document.getElementById('status').textContent = ${JSON.stringify(working)};
    const outcome = await send();
    if (!outcome) return;
    document.querySelector('footer').remove();
    const main = document.querySelector('main');
    main.className = outcome.isDone ? 'outcome done' : 'outcome';
    main.innerHTML = '<h1 tabindex="-1"></h1><p class="note"></p>';
    main.firstChild.textContent = outcome.title;
    main.lastChild.textContent = outcome.text;
    main.firstChild.focus();
  };
}`;
