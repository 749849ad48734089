/*
 * Checks the age, the texts and the target of a notice, each with a table of cases. The notices
 * are built by one small helper and hold only the fields that the functions read. The last test
 * covers the one case in which `aimOf` throws.
 */
import type { UserAsk } from '@/features/stores/storeDirectory/model/types';
import { aimOf, elapsedTimeCalculator, noticeTexts } from './noticeHelpers';

/**
 * The cast lets a notice lack its other fields, and lets a row use a kind that the type doesn't
 * know, such as `SomethingNew`.
 */
const notice = (AskType: string, Metadata?: UserAsk['Metadata']) =>
  ({ AskType, Metadata, Url: '/customer/payment-methods' }) as UserAsk;

// The ages are rounded down: 47 hours make one day, and 1439 minutes are still 23 hours. The
// negative row is a notice from the phone's future.
it.each([
  [47 * 60, '1d'],
  [24 * 60 - 1, '23h'],
  [59, '59m'],
  [0.5, '0m'],
  [-5, '0m'],
])('%d minutes ago is %s', (minutes, age) => {
  const created = '2026-03-01T12:00:00Z';
  expect(elapsedTimeCalculator(Date.parse(created) + minutes * 60_000, created)).toBe(age);
});

// The anchored patterns demand the whole message, which shows that a header is repeated unchanged
// where a kind has no message.
it.each([
  [notice('Refund', { RefundAmount: 1999, MerchantName: 'Fern' }), 'You got a $19.99 refund', /from Fern\./],
  [
    notice('StandaloneRefund', { RefundAmount: 1999 }),
    'We refunded you $19.99',
    /^We refunded you \$19\.99$/,
  ],
  [notice('EmailVerification'), 'Verify your email address', /^Verify your email address$/],
  [notice('Braze', { title: 'Sale', body: 'Today only' }), 'Sale', /^Today only$/],
  [notice('SomethingNew'), '', /^$/],
])('%j reads “%s”', (one, header, message) => {
  expect(noticeTexts(one)).toEqual({ header, message: expect.stringMatching(message) });
});

/**
 * Without `params` the key is there but undefined, which `toEqual` treats as absent.
 */
const screen = (routeName: string, params?: object) => ({ to: 'screen', destination: { routeName, params } });

it.each([
  ['ConnectBankFailure', screen('PaymentMethods')],
  ['PaymentMethodExpiration', screen('PaymentMethods')],
  ['PaymentMethodFailure', screen('PaymentMethods')],
  ['BankAccountVerification', screen('PaymentMethods')],
  ['EmailVerification', screen('Profile')],
  ['UserReferral', screen('UserReferral')],
  ['FailedPayment', screen('OrderDetails', { orderUUID: 'o1' })],
  ['Refund', screen('OrderDetails', { orderUUID: 'o1' })],
  ['AddBankScheduledDefaultPayment', { to: 'path', path: '/customer/payment-methods' }],
  ['DownloadVorplaApp', { to: 'outside', page: 'app' }],
  ['FollowVorplaOnInstagram', { to: 'outside', page: 'instagram' }],
  ['FollowVorplaOnTwitter', { to: 'outside', page: 'twitter' }],
  ['ReviewOnFacebook', { to: 'outside', page: 'facebook' }],
  ['ReviewOnTrustpilot', { to: 'outside', page: 'trustpilot' }],
  ['Braze', { to: 'link', link: 'vrpl://rewards' }],
  ['StandaloneRefund', undefined],
])('%s leads to %j', (kind, aim) => {
  // All kinds get the same metadata, so the table also shows that a kind ignores fields that
  // aren't its own.
  expect(aimOf(notice(kind, { OrderUUID: 'o1', mobile_dashboard_link: 'vrpl://rewards' }))).toEqual(aim);
});

it('opens no order that isn’t named', () => {
  expect(() => aimOf(notice('FailedPayment'))).toThrow('names no order');
});
