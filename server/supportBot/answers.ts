/*
 * Answers a shopper's question with fixed sentences filled in from that shopper's own data. The
 * question is first matched to a topic and a language, then the topic is turned into a list of
 * replies with their facts, and finally each reply is put into words and joined to the rest. The
 * topic also decides the status in which the conversation is left. Nothing here changes the
 * shopper, so the same question can be asked again freely.
 */
import { withFirstOfMonth } from '@/core/i18n/firstOfMonth';
import type { PaymentDetail } from '@/features/paying/orders/model/types';
import type { ConversationStatus } from '@/features/shopper/support/model/types';
import { isMissed, owedPayments, sum, withFees } from '../orderBook';
import { membershipsOf } from '../plans';
import { availableLimit } from '../profile';
import { plain } from '../shopCaller';
import type { Shopper } from '../state';
import { keywords, replies, type Language } from './topics';

type Topic = keyof typeof keywords;
/**
 * Raw values, which put formats for the shopper's language and country: cents, a time string, and
 * names that go in as they are.
 */
type Facts = { cents?: number; time?: string; store?: string; method?: string };
/**
 * The key of a sentence and the facts for its placeholders. A sentence without placeholders, or
 * with only {name}, needs no facts.
 */
type Reply = [key: keyof typeof replies, facts?: Facts];

/** The bot answers in the language in which it was asked. What it doesn't recognise is for a person. */
function recognise(question: string, preferred: Language): [Topic, Language] {
  // The preferred language is tried with all topics before another language gets a turn. “¿Cuál es
  // mi saldo?” from a shopper who prefers English fits no English word, then fits balance in
  // Spanish, and is answered in Spanish.
  for (const language of [preferred, 'en', 'es', 'fr'] as const) {
    // The word boundary stands only at the front, so the keywords work as beginnings of words:
    // "refund" also fits "refunded", but "card" doesn't fit "discard".
    const fits = (topic: Topic) => new RegExp(`\\b(${keywords[topic][language]})`).test(plain(question));
    const topic = (Object.keys(keywords) as Topic[]).find(fits);
    if (topic) return [topic, language];
  }
  return ['person', preferred];
}

/** What is overdue is known by its first date, as in the list of orders. */
const factsOf = (payment: PaymentDetail): Facts => ({
  cents: withFees(payment),
  time: (isMissed(payment) && payment.previous_due_date) || payment.due_date,
  store: payment.merchant_name,
});

/** One sentence after the other. */
function replyTo(topic: Topic, shopper: Shopper): Reply[] {
  const { orders, wallet } = shopper;
  switch (topic) {
    case 'overdue': {
      const missed = owedPayments(orders).filter(isMissed);
      if (missed.length === 0) return [['noOverdue']];
      // One sentence for each missed payment, then a single closing one on how to pay.
      return [...missed.map((payment): Reply => [topic, factsOf(payment)]), ['payOverdue']];
    }
    case 'next': {
      // Takes the first payment that isn't missed, so the answer follows the order in which
      // owedPayments lists them.
      const next = owedPayments(orders).find((payment) => !isMissed(payment));
      return [next ? [topic, factsOf(next)] : ['noNext']];
    }
    case 'refund': {
      const order = orders.find((one) => one.total_refund_in_cents > 0);
      return order
        ? [[topic, { cents: order.total_refund_in_cents, store: order.merchant_name }]]
        : [['noRefund']];
    }
    case 'power':
      // Nobody who is overdue is told an amount, here or in the app.
      if (owedPayments(orders).some(isMissed)) return [['powerOnHold']];
      // Comes after the check for overdue payments, so a shopper who has missed one and has no
      // card hears about the hold.
      if (wallet.accounts.length === 0) return [['powerNeedsCard']];
      return [[topic, { cents: availableLimit(shopper) }]];
    case 'owed': {
      // Orders financed by a lender are summed from their unpaid amounts and told in a sentence of
      // their own, which is left out when nothing is owed there.
      const loans = orders.filter((order) => order.long_term_lending_details);
      const toLenders = sum(loans.map((order) => order.unpaid_amount_in_cents));
      const toUs: Reply = [topic, { cents: sum(owedPayments(orders).map(withFees)) }];
      return toLenders > 0 ? [toUs, ['owedToLenders', { cents: toLenders }]] : [toUs];
    }
    case 'balance':
      return [[topic, { cents: wallet.balance.cents }]];
    case 'method': {
      const account = wallet.accounts.find(({ token }) => token === wallet.scheduledDefault);
      return account
        ? [[topic, { method: `${account.display_name} •••• ${account.account_short_id}` }]]
        : [['noMethod']];
    }
    case 'plan': {
      const [held] = membershipsOf(shopper);
      return [held ? [topic, { time: held.paidUntil }] : ['noPlan']];
    }
    default:
      // The remaining topics need no facts and use the reply of the same name. A topic added to
      // the keywords without such a reply fails the type check here.
      return [[topic]];
  }
}

function put(
  [key, { cents = 0, time, ...names } = {}]: Reply,
  { firstName: name, country }: Shopper,
  language: Language,
) {
  // Language sets the wording and number format, while country sets the currency. A French
  // question from Canada gives "fr-CA" and Canadian dollars, and the narrow symbol keeps that a
  // plain "$".
  const locale = `${language}-${country}`;
  // Stays undefined when the reply has no time. The day is taken in UTC, so it doesn't depend on
  // where the server runs.
  const day =
    time && new Date(time).toLocaleDateString(locale, { month: 'long', day: 'numeric', timeZone: 'UTC' });
  const values: Record<string, string | undefined> = {
    ...names,
    name,
    amount: (cents / 100).toLocaleString(locale, {
      style: 'currency',
      currency: country === 'CA' ? 'CAD' : 'USD',
      currencyDisplay: 'narrowSymbol',
    }),
    date: language === 'fr' ? day && withFirstOfMonth(day) : day,
  };
  // Placeholders are looked up by name in values. An unknown or missing fact becomes empty text,
  // so a misspelt placeholder leaves a gap in the sentence and raises no error.
  return replies[key][language].replace(/\{(\w+)\}/g, (_, fact: string) => values[fact] ?? '');
}

/**
 * Topics that aren't listed here leave the conversation 'ongoing'.
 */
const statusAfter: Partial<Record<Topic, ConversationStatus>> = { person: 'escalated', thanks: 'resolved' };

/** What the bot says to that, from the shopper's own data, and where it leaves the conversation. */
export function answer(question: string, shopper: Shopper, preferred: Language) {
  const [topic, language] = recognise(question, preferred);
  const text = replyTo(topic, shopper)
    .map((reply) => put(reply, shopper, language))
    .join(' ');
  return { text, status: statusAfter[topic] ?? 'ongoing' };
}
