import type { PaymentDetail } from '@/features/paying/orderManagementV2/model/types';
import type { ConversationStatus } from '@/features/shopper/support/model/types';
import { isPayable, PaymentStatus, sum } from '../orderBook';
import { membershipsOf } from '../plans';
import { availableLimit } from '../profile';
import { plain } from '../shopCaller';
import type { Shopper } from '../state';
import { keywords, replies, type Language } from './topics';

type Topic = keyof typeof keywords;
type Facts = { cents?: number; time?: string; store?: string; method?: string };
type Reply = [key: keyof typeof replies, facts?: Facts];

/** The bot answers in the language in which it was asked. What it doesn't recognise is for a person. */
function recognise(question: string, preferred: Language): [Topic, Language] {
  for (const language of [preferred, 'en', 'es', 'fr'] as const) {
    const fits = (topic: Topic) => new RegExp(`\\b(${keywords[topic][language]})`).test(plain(question));
    const topic = (Object.keys(keywords) as Topic[]).find(fits);
    if (topic) return [topic, language];
  }
  return ['person', preferred];
}

function earliest({ orders }: Shopper, isMeant: (payment: PaymentDetail) => boolean): Facts | undefined {
  const [payment] = orders
    .flatMap((order) => order.payment_details)
    .filter(isMeant)
    .sort((one, other) => Date.parse(one.due_date) - Date.parse(other.due_date));
  if (!payment) return undefined;
  const cents = payment.payment_amount_in_cents + payment.total_fee_amount_in_cents;
  return { cents, time: payment.due_date, store: payment.merchant_name };
}

const hasFailed = (payment: PaymentDetail) => payment.payment_status_code === PaymentStatus.failed;

function replyTo(topic: Topic, shopper: Shopper): Reply {
  const { orders, wallet } = shopper;
  switch (topic) {
    case 'overdue': {
      const failed = earliest(shopper, hasFailed);
      return [failed ? topic : 'noOverdue', failed];
    }
    case 'next': {
      const next = earliest(shopper, (payment) => isPayable(payment) && !hasFailed(payment));
      return [next ? topic : 'noNext', next];
    }
    case 'refund': {
      const order = orders.find((one) => one.total_refund_in_cents > 0);
      return order
        ? [topic, { cents: order.total_refund_in_cents, store: order.merchant_name }]
        : ['noRefund'];
    }
    case 'power':
      return [topic, { cents: availableLimit(shopper) }];
    case 'owed':
      return [topic, { cents: sum(orders.map((order) => order.unpaid_amount_in_cents)) }];
    case 'balance':
      return [topic, { cents: wallet.balance.cents }];
    case 'method': {
      const account = wallet.accounts.find(({ token }) => token === wallet.scheduledDefault);
      return account
        ? [topic, { method: `${account.display_name} •••• ${account.account_short_id}` }]
        : ['noMethod'];
    }
    case 'plan': {
      const [held] = membershipsOf(shopper);
      return held ? [topic, { time: held.paidUntil }] : ['noPlan'];
    }
    default:
      return [topic];
  }
}

const statusAfter: Partial<Record<Topic, ConversationStatus>> = { person: 'escalated', thanks: 'resolved' };

/** What the bot says to that, from the shopper's own data, and where it leaves the conversation. */
export function answer(question: string, shopper: Shopper, preferred: Language) {
  const [topic, language] = recognise(question, preferred);
  const [key, { cents = 0, time, ...names } = {}] = replyTo(topic, shopper);
  const locale = `${language}-${shopper.country}`;
  const currency = shopper.country === 'CA' ? 'CAD' : 'USD';
  const values: Record<string, string | undefined> = {
    ...names,
    name: shopper.firstName,
    email: shopper.email,
    amount: (cents / 100).toLocaleString(locale, {
      style: 'currency',
      currency,
      currencyDisplay: 'narrowSymbol',
    }),
    date:
      time && new Date(time).toLocaleDateString(locale, { month: 'long', day: 'numeric', timeZone: 'UTC' }),
  };
  const text = replies[key][language].replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? '');
  return { text, status: statusAfter[topic] ?? 'ongoing' };
}
