/*
 * Checks the conversion of a store to a gift-card merchant, the time window of product offers and
 * the reading of cohort names. The conversion depends on the app-wide locale and the window on the
 * clock, so the tests set both themselves and put them back.
 */
import { i18n } from '@/core/i18n/i18n';
import { checkIfUserIsCAPremium, getUsersPaymentStreakCohort } from '@/core/flags/cohortRules';
import { convertStoreToGiftCardMerchant, isProductInValidOfferWindow } from './storeHelpers';
import type { Store } from './types';

/**
 * The en-US entry has no name or site of its own, so those fall back to the store's, while fr-CA
 * replaces both.
 */
const store = {
  name: 'Shop',
  website: 'https://shop',
  affiliate_link: '',
  country_codes: [{ country_code: 'CA' }],
  locales: [
    { locale: 'en-US', currency_code: 'USD' },
    { locale: 'fr-CA', store_name: 'Boutique', website: 'https://boutique', currency_code: 'CAD' },
  ],
} as Store;

afterEach(() => {
  // The locale is shared by all the tests here, so one left at fr-CA would change the names and
  // currencies of the next.
  i18n.locale = 'en';
});

test('a gift card speaks the language of the shopper', () => {
  i18n.locale = 'fr-CA';
  expect(convertStoreToGiftCardMerchant(store)).toMatchObject({
    name: 'Boutique',
    website: 'https://boutique',
    affiliate_link: 'https://shop',
    currency_code: 'CAD',
    isGCMerchant: true,
  });
});

// With the fix off, the locale's entry decides, or USD without one. With it on, the country comes
// first: the Canadian store gives CAD even in en-US. Without a known country the first entry
// counts, here EUR, and lastly USD.
test.each([
  ['en-US', false, store, 'USD'],
  ['en-US', true, store, 'CAD'],
  ['es-US', false, store, 'USD'],
  ['es-US', true, { ...store, country_codes: [{ country_code: 'US' }] }, 'USD'],
  ['es-US', true, { ...store, country_codes: [], locales: [{ locale: 'x', currency_code: 'EUR' }] }, 'EUR'],
  ['es-US', true, { ...store, country_codes: [], locales: [] }, 'USD'],
])(
  'in %s, with the currency fix %s, a gift card is paid in the right currency',
  (locale, fix, merchant, currency) => {
    i18n.locale = locale;
    const converted = convertStoreToGiftCardMerchant(merchant, fix);
    expect(converted).toMatchObject({ name: 'Shop', website: 'https://shop', currency_code: currency });
  },
);

test('an offer runs to its very last moment', () => {
  // The clock stands exactly at timer_end, which still counts; one millisecond later it doesn't.
  jest.useFakeTimers({ now: new Date('2025-05-02T00:00:00Z') });
  const timer = { timer_start: '2025-05-01T00:00:00Z', timer_end: '2025-05-02T00:00:00Z' };
  expect(isProductInValidOfferWindow({ product_timer: timer })).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isProductInValidOfferWindow({ product_timer: timer })).toBe(false);
  expect(isProductInValidOfferWindow({ product_timer: { timer_start: timer.timer_start } })).toBe(false);
  jest.useRealTimers();
});

test('cohorts tell tier and plan', () => {
  expect(
    getUsersPaymentStreakCohort(['quebec', 'payment_streak_tier_gold', 'payment_streak_tier_onyx']),
  ).toBe('payment_streak_tier_gold');
  expect(getUsersPaymentStreakCohort(['payment_streak_visible'])).toBeNull();
  expect(checkIfUserIsCAPremium(['vorpla_ca_premium_preview'])).toEqual([false, true, false, true]);
});
