import { DeepLinkURL, isAlwaysKept } from '../routes/deepLinkURL';
import {
  appDeepLinkToAppCode,
  parseGiveawayDeepLink,
  parseMerchantUUIDForPR,
  parsePurchaseAmountInCents,
  parseRescheduleURL,
  purchaseAmountUrlOpensCheckout,
  storeDeepLinkToStoreTypeCode,
} from './deepLinkHelpers';

const shop = `https://${DeepLinkURL.storeCategoryLink}`;
const app = `https://${DeepLinkURL.appLink}`;

test.each([
  ['/Women/', '2'],
  ['/baby-and-kids', '6'],
  ['/canadian-stores', '36'],
  ['/featured', 'featured'],
  ['/home/decor', undefined],
])('the shop path %s names the category %s', (path, code) => {
  expect(storeDeepLinkToStoreTypeCode(shop + path)).toBe(code);
});

test.each([
  ['?type=deals-of-the-week', 'dealsOfTheWeek'],
  ['?type=inappexclusive', 'inAppExclusive'],
  ['?type=open-device-settings', 'openDeviceSettings'],
  ['?type=favorites&type=favorites', undefined],
  ['', undefined],
])('the app link %s opens the list %s', (query, code) => {
  expect(appDeepLinkToAppCode(app + query)).toBe(code);
});

test.each([
  ['amount=1250&type=checkout', 1250, true],
  ['amount=12.75&type=Checkout', 12, false],
  ['amount=abc', null, false],
  ['amount=1&amount=2', null, false],
  ['', null, false],
])('a purchase request with "%s" asks for %s cents', (query, cents, opensCheckout) => {
  const link = `vrpl://purchase-request?${query}`;
  expect(parsePurchaseAmountInCents(link)).toBe(cents);
  expect(purchaseAmountUrlOpensCheckout(link)).toBe(opensCheckout);
});

test('an empty merchant is told from a missing one', () => {
  expect(parseMerchantUUIDForPR('vrpl://purchase-request?merchant_uuid=')).toBe('');
  expect(parseMerchantUUIDForPR('vrpl://purchase-request')).toBeUndefined();
  expect(parseMerchantUUIDForPR('no address')).toBeUndefined();
});

test('rescheduling links name the order and the payment, and nothing else does', () => {
  expect(parseRescheduleURL({ pathname: '/customer/reschedule/O1/P1' })).toEqual({
    orderID: 'O1',
    paymentID: 'P1',
  });
  expect(parseRescheduleURL({ pathname: '/customer/reschedule/O1/P1/' })).toEqual({
    orderID: '',
    paymentID: '',
  });
});

test.each([
  ['https://x.example/giveaways/42?ab_variant=B', { giveawayId: 42, abVariant: 'B' }],
  ['https://x.example/giveaways/42/', { giveawayId: 0, abVariant: undefined }],
  ['https://x.example/giveaways/soon', { giveawayId: undefined, abVariant: undefined }],
  ['giveaways', null],
])('the giveaway link %s', (link, expected) => {
  expect(parseGiveawayDeepLink(link)).toEqual(expected);
});

test('whoever is signed in gets every link but those to signing in', () => {
  expect(isAlwaysKept('https://www.vorpla.example/customer/security')).toBe(true);
  expect(isAlwaysKept('https://www.vorpla.example/customer/login')).toBe(false);
});

test('a partner link needs both of its marks', () => {
  expect(isAlwaysKept('https://x.example/?media_source=a')).toBe(false);
  expect(isAlwaysKept('https://x.example/?media_source=a&clickid=1')).toBe(true);
});
