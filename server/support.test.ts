/*
 * Checks the support bot end to end, mostly over HTTP against a test server and once by calling
 * answer directly. One helper asks a question in a new conversation and returns status and reply
 * as one string, so a single pattern can check both. Other tests compare the bot's figures with
 * those of the order endpoints, and make sure that one shopper can't reach another's conversations
 * or notices.
 */
import type { OrderTotals, PaymentDetail } from '@/features/paying/orders/model/types';
import type { UserAsk } from '@/features/stores/storeDirectory/model/types';
import { phones } from './data/phones';
import { defaultOptions } from './options';
import { createState, findShopper } from './state';
import { answer } from './supportBot/answers';
import { serverForTests, type TestDevice } from './testClient';

const { signIn } = serverForTests();
const conversations = '/supportbot-proxy/users/me/conversations';
const notices = '/store-directory/v1/notifications';

async function ask(device: TestDevice, content: string) {
  const { data } = await device.post(conversations, { content });
  // The conversation is read back with a second request, so the test sees what the server stored.
  const { status, messages } = (await device.get(`${conversations}/${data.conversation_id}`)).data;
  // The shopper's question is message 0 and the bot's answer is message 1, the order in which
  // write adds them.
  return `${status}: ${messages[1].content}`;
}

// The cases depend on the order of topics as well as on their words: “Why did my payment fail?”
// also holds a word of the topic next, but overdue stands before it. The llama question fits no
// topic and so ends with a person. In the French amount, \s also accepts the no-break space that
// number formatting puts before the dollar sign.
it.each([
  ['ava', 'When is my next payment?', /^ongoing: Your next payment is \$[\d.]+ to \w.* on \w+ \d+\.$/],
  ['dan', 'When is my next payment?', /no payment coming up/],
  ['ava', 'Why did my payment fail?', /Your payment of \$[\d.]+ to .* hasn’t gone through/],
  ['ava', 'Where is my refund?', /refunded \$21\.50/],
  ['ava', 'Which card do you charge?', /•••• 6789/],
  ['dan', 'How much do I owe?', /\$0\.00 left to pay/],
  ['ava', 'How much can I spend?', /spending power is on hold/],
  ['ben', 'How much can I spend?', /You have \$[\d.,]+ of spending power/],
  ['dan', 'How much can I spend?', /Add a debit or credit card/],
  ['dan', 'How do I pay in 4?', /press “Pay with Vorpla”/],
  ['ben', 'Cancel my subscription', /paid until \w+ \d+/],
  ['ava', '¿Cuál es mi saldo?', /Tu saldo Vorpla es de \$48\.20/],
  ['chloe', 'Quand est mon prochain versement?', /Votre prochain versement est de [\d,]+\s\$/],
  ['ava', 'My card was stolen', /^escalated: /],
  ['ava', 'Do you sell llamas?', /^escalated: .*no support team/],
  ['ava', 'Thank you', /^resolved: /],
] as const)('the bot answers %s’s “%s”', async (shopper, question, expected) => {
  expect(await ask(await signIn(phones[shopper]), question)).toMatch(expected);
});

it('tells the same of payments as the list of orders does', async () => {
  const ava = await signIn(phones.ava);
  // Formats cents as the bot does for a shopper in the United States, so 4820 becomes "$48.20" and
  // the texts can be compared exactly.
  const said = (cents: number) =>
    (cents / 100).toLocaleString('en-US', { style: 'currency', currency: 'USD' });
  const totals: OrderTotals = (await ava.get('/v2/users/me/order-totals')).data;
  const owed = await ask(ava, 'How much do I owe?');
  expect(owed).toContain(`You have ${said(totals.total_in_cents)} left to pay on your orders.`);
  // What her partner lenders say is left: $588.00, $824.08 and $1,082.50.
  expect(owed).toContain('$2,494.58 left to pay to them');

  const { data } = await ava.get('/v2/users/me/missed-payments?offset=0&limit=9');
  const missed: PaymentDetail[] = data.payment_details;
  // Guards the loops below, which would pass without checking anything if the list were empty.
  expect(missed.length).toBeGreaterThan(1);
  const overdue = await ask(ava, 'What is overdue?');
  for (const { merchant_name, previous_due_date, due_date } of missed) {
    // The list shows a late payment's first date.
    const day = new Date(previous_due_date || due_date);
    // UTC, as in the bot's own formatting. In the machine's time zone, a time near midnight could
    // fall on another day.
    const date = day.toLocaleDateString('en-US', { month: 'long', day: 'numeric', timeZone: 'UTC' });
    expect(overdue).toContain(` to ${merchant_name}, due ${date}, `);
  }
  const next = await ask(ava, 'When is my next payment?');
  // A missed payment belongs to the answer about overdue ones, so none of these stores may be
  // named as next.
  for (const { merchant_name } of missed) expect(next).not.toContain(merchant_name);
});

it('names the first of a month in French as people say it', () => {
  // Works on a fresh state without a server, because the test has to set the due dates itself.
  const chloe = findShopper(createState(defaultOptions), ({ phone }) => phone === phones.chloe)!;
  const payments = chloe.orders.flatMap((order) => order.payment_details);
  // All payments get the same date, so it doesn't matter which of them the bot picks as next.
  payments.forEach((payment) => (payment.due_date = '2031-01-01T18:00:00Z'));
  const { text } = answer('Quand est mon prochain versement?', chloe, 'fr');
  expect(text).toMatch(/, le 1er janvier\.$/);
});

it('keeps conversations and notices from other shoppers', async () => {
  const [ava, dan] = [await signIn(phones.ava), await signIn(phones.dan)];
  const hers: UserAsk[] = (await ava.get(notices)).data;
  // Counts distinct types, so a second notice of the same type wouldn't raise the number.
  expect(new Set(hers.map(({ AskType }) => AskType)).size).toBe(16);
  const [{ id }] = (await ava.get(conversations)).data;

  // Conversation ids count up from 1041 in each shopper's own list, so they aren't unique across
  // shoppers. The check works because Dan has started no conversation; one of his own could carry
  // the same id.
  expect((await dan.get(`${conversations}/${id}`)).status).toBe(404);
  expect((await dan.post(`${conversations}/${id}/messages`, { content: 'Hi' })).status).toBe(404);
  expect((await dan.del(`${notices}/${hers[0].AskID}`)).status).toBe(404);
});
