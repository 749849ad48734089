/*
 * Checks where a tapped push message leads, and which of its contents wins when it carries
 * several: an article first, unless one is pending already, then a link, then what its type
 * implies.
 */
import { aimOfOpenedMessage, type OpenedMessageAim } from './openedMessageRules';

const link = 'https://www.vorpla.example/customer/payments';
/**
 * The space in the id shows that it is encoded on its way into the link, as o%201.
 */
const reminder = { type: 'payment-reminder', order_uuid: 'o 1' };

// The boolean says whether an article is already waiting; undefined stands for a tap that leads
// nowhere.
test.each<[string, Record<string, string>, boolean, Partial<OpenedMessageAim> | undefined]>([
  ['an article and a link', { faq_link: 'article', link }, false, { kind: 'faqLink', link: 'article' }],
  ['another article meanwhile', { faq_link: 'article', link }, true, { kind: 'link', link }],
  ['a link in a reminder', { ...reminder, link }, false, { kind: 'link', link }],
  ['a reminder', reminder, false, { kind: 'link', link: 'https://www.vorpla.example/customer/orders/o%201' }],
  ['a reminder of no order', { type: 'payment-reminder' }, false, undefined],
  ['a deal', { type: 'deal' }, false, undefined],
  ['a refusal that names no site', { type: 'affiliate-denied', cuid: 'c-1' }, false, undefined],
])('%s', (_name, data, isArticlePending, expected) => {
  expect(aimOfOpenedMessage({ data }, isArticlePending)).toEqual(expected);
});

test('a refused affiliate purchase leads to the store’s own site', () => {
  const data = { type: 'affiliate-denied', website: 'https://shoes.example', affiliate_name: 'Shoes' };
  expect(aimOfOpenedMessage({ data }, false)).toMatchObject({
    kind: 'storeVisit',
    visit: { website: data.website, affiliate: { legal_name: 'Shoes' } },
  });
});
