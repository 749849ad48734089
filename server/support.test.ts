import type { UserAsk } from '@/features/stores/storeDirectory/model/types';
import { phones } from './data/phones';
import { serverForTests, type TestDevice } from './testClient';

const { signIn } = serverForTests();
const conversations = '/supportbot-proxy/users/me/conversations';
const notices = '/store-directory/v1/notifications';

async function ask(device: TestDevice, content: string) {
  const { data } = await device.post(conversations, { content });
  const { status, messages } = (await device.get(`${conversations}/${data.conversation_id}`)).data;
  return `${status}: ${messages[1].content}`;
}

it.each([
  ['ava', 'When is my next payment?', /^ongoing: Your next payment is \$[\d.]+ to \w.* on \w+ \d+\.$/],
  ['dan', 'When is my next payment?', /no payment coming up/],
  ['ava', 'Why did my payment fail?', /Your payment of \$[\d.]+ to .* hasn’t gone through/],
  ['ava', 'Where is my refund?', /refunded \$21\.50/],
  ['ava', 'Which card do you charge?', /•••• 6789/],
  ['dan', 'How much do I owe?', /\$0\.00 left to pay/],
  ['ben', 'Cancel my subscription', /paid until \w+ \d+/],
  ['ava', '¿Cuál es mi saldo?', /Tu saldo Vorpla es de \$48\.20/],
  ['chloe', 'Quand est mon prochain paiement?', /Votre prochain paiement est de [\d,]+\s\$/],
  ['ava', 'My card was stolen', /^escalated: /],
  ['ava', 'Do you sell llamas?', /^escalated: .*handing it over/],
  ['ava', 'Thank you', /^resolved: /],
] as const)('the bot answers %s’s “%s”', async (shopper, question, expected) => {
  expect(await ask(await signIn(phones[shopper]), question)).toMatch(expected);
});

it('keeps conversations and notices from other shoppers', async () => {
  const [ava, dan] = [await signIn(phones.ava), await signIn(phones.dan)];
  const hers: UserAsk[] = (await ava.get(notices)).data;
  expect(new Set(hers.map(({ AskType }) => AskType)).size).toBe(16);
  const [{ id }] = (await ava.get(conversations)).data;

  expect((await dan.get(`${conversations}/${id}`)).status).toBe(404);
  expect((await dan.post(`${conversations}/${id}/messages`, { content: 'Hi' })).status).toBe(404);
  expect((await dan.del(`${notices}/${hers[0].AskID}`)).status).toBe(404);
});
