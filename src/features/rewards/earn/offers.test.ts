/*
 * Checks the helpers behind the cards, lists, map and links of the earn tab without rendering
 * anything. Records in the service's shape are built by small factories, mostly sent through
 * earnOfferViewMapping as in the app, and the resulting texts are compared word for word.
 */
import { i18n } from '@/core/i18n/i18n';
import { darkenColor } from './cards/colorHelpers';
import { formatTimeLeft } from './cards/OfferExpirationChip';
import { milesText, savingsOf } from './cards/savingsHelpers';
import { adaptOfferMapToOffer, adaptOfferToOfferMap, earnOfferViewMapping } from './model/earnHelpers';
import { getEarnContentLink, handleWaysToEarnCardNavigation } from './earnUtils';
import { oneOfEachBrand } from './landing/landingHelpers';
import { describeBoost } from './lists/boostHelpers';
import { weekOf } from './offerDetails/offerTexts';
import type { EarnOfferMap, OfferDiscount, WaysToEarnItem } from './model/types';

const usd = (amount: number) => ({ amount, currency: 'USD' });

/**
 * `more` is spread last and replaces whole fields: a location given there loses the default name
 * unless it brings its own.
 */
const offer = (category: string, discounts: OfferDiscount[], more: Partial<EarnOfferMap> = {}) => ({
  uuid: 'offer',
  offer_category: category,
  location: { uuid: 'site', name: 'Juniper Fuel' },
  discounts,
  redemption_methods: [],
  ...more,
});
const regular = { grade: 'REGULAR', discount_per_gallon: usd(0.25), fuel_sign_price: usd(4.39) };
const premium = { grade: 'PREMIUM', discount_per_gallon: usd(0.3), fuel_sign_price: usd(4.89) };

// The texts stand for the saving, the price or "back", the sign price and the limit. Regular gas
// is picked although premium comes first: 4.39 - 0.25 gives $4.14. With 0.099 off, 4.291 is shown
// as $4.29, while the saving keeps its tenth, 9.9¢. A share of 0.285 is 28.5 percent and rounds up
// to 29%.
test.each<[string, EarnOfferMap, string[]]>([
  ['gas', offer('GAS', [premium, regular]), ['25¢/gal', '$4.14', '$4.39', '']],
  [
    'a tenth of a cent',
    offer('GAS', [{ ...regular, discount_per_gallon: usd(0.099) }]),
    ['9.9¢/gal', '$4.29', '$4.39', ''],
  ],
  ['gas without regular', offer('GAS', [premium]), ['', '', '', '']],
  [
    'gas with a price only',
    offer('GAS', [{ grade: 'REGULAR', fuel_sign_price: usd(4.39) }]),
    ['', '', '$4.39', ''],
  ],
  [
    'an amount that isn’t one',
    offer('GAS', [{ ...regular, discount_per_gallon: {} as never }]),
    ['', '', '$4.39', ''],
  ],
  [
    'a restaurant',
    offer('RESTAURANT', [{ percent_off: 0.285, max_cash_back: usd(5) }]),
    ['29%', 'back', '', 'Up to $5'],
  ],
  [
    'only the first discount',
    offer('RESTAURANT', [{ percent_off: 0.05 }, { max_cash_back: usd(5) }]),
    ['5%', 'back', '', ''],
  ],
  [
    'a limit with cents',
    offer('GROCERY', [{ percent_off: 0.05, max_cash_back: usd(7.5) }]),
    ['5%', 'back', '', 'Up to $7.50'],
  ],
  ['no discount', offer('RESTAURANT', []), ['', '', '', '']],
])('what the card of %s says', (_, record, texts) => {
  // Object.values follows the order in which savingsOf sets its fields, so moving a field there
  // breaks these rows.
  expect(Object.values(savingsOf(earnOfferViewMapping(record)))).toEqual(texts);
});

// Only the regular grade fills the discount of the card, so premium alone leaves it undefined and
// still appears among the details.
test('every grade of gas stays in the details', () => {
  const { gasDiscountDetails, discountPerGallon } = earnOfferViewMapping(offer('GAS', [premium]));
  expect(gasDiscountDetails).toHaveLength(1);
  expect(discountPerGallon).toBeUndefined();
});

test('a place that never closes says so', () => {
  // Day 0 is Monday. "0000" and "2400" both read as 12:00 am, and equal ends mean open all day.
  // Tuesday's ends differ, so its hours are spelled out, and Wednesday has no entry, which reads
  // as closed.
  const hours = [
    { day: 0, start: '0000', end: '2400' },
    { day: 1, start: '0930', end: '2400' },
  ];
  expect(
    weekOf(hours)
      .slice(0, 3)
      .map((one) => one.hours),
  ).toEqual(['Open 24 hours', '9:30 am - 12:00 am', 'Closed']);
});

test('an offer goes to the map and back', () => {
  const view = earnOfferViewMapping(offer('RESTAURANT', [{ percent_off: 0.25 }]));
  // The share of 0.25 becomes 25 on the map. Fields that the offer lacks are filled with empty
  // values, so the map finds an object for the coordinates and a number for the distance.
  expect(adaptOfferToOfferMap(view)).toMatchObject({
    discountPercentage: 25,
    location: { coordinates: {}, distance: 0, address1: '' },
  });
  const moved = { latitude: 1, longitude: 2 };
  // The two statuses differ on purpose: the map's own 0 has to win over the location's 1, and
  // mustn't be taken for missing because it is falsy.
  const record = offer('GAS', [], { location: { uuid: 'site', coordinates: moved, operation_status: 1 } });
  expect(adaptOfferMapToOffer({ ...record, openClosedStatus: 0, hubview: 'picture' })).toMatchObject({
    openClosedStatus: 0,
    hubViewUrl: 'picture',
    locationUuid: 'site',
    locationCoordinates: moved,
  });
});

test('of neighbours that are one store, the circles show the best; a store without a logo isn’t there', () => {
  // Location ids are equal throughout, so only the name can tell the stores apart.
  const at = (name: string, percent: number, brand = 'logo') =>
    offer('RESTAURANT', [{ percent_off: percent }], {
      uuid: `${name} ${percent}`,
      location: { uuid: '', name, brand },
    });
  // The first three are one run of store A, of which 0.1 is the best. B stands alone and C drops
  // out for its empty logo. The last A isn't next to the first ones, so it stays as an entry of
  // its own, although its 0.02 is less.
  const offers = [at('A', 0.05), at('A', 0.1), at('A', 0.1), at('B', 0.2), at('C', 0.3, ''), at('A', 0.02)];
  expect(oneOfEachBrand(offers).map(({ uuid }) => uuid)).toEqual(['A 0.1', 'B 0.2', 'A 0.02']);
});

// Zero is a real distance and gets a text; a missing one and NaN get none.
test.each<[number | undefined, string | undefined]>([
  [2.3, '2.3 mi'],
  [0, '0 mi'],
  [undefined, undefined],
  [NaN, undefined],
])('%s miles', (distance, text) => {
  expect(milesText(distance)).toBe(text);
});

test('a countdown doesn’t turn hours into days', () => {
  // 3,909,000 ms are 3,909 seconds: 1 hour, 5 minutes and 9 seconds. 93,600,000 ms are 26 hours,
  // which stay hours.
  expect([42_000, 3_909_000, 93_600_000].map(formatTimeLeft)).toEqual(['0:00:42', '1:05:09', '26:00:00']);
});

test('colours get darker', () => {
  // Each channel is multiplied by 0.8: FF is 255 and becomes 204, or cc; 80 is 128 and becomes
  // 102, or 66. The leading # may be missing from the input but is there in the result.
  expect(['#FF8000', 'FF8000'].map((color) => darkenColor(color, 0.2))).toEqual(['#cc6600', '#cc6600']);
  expect(() => darkenColor('red', 0.2)).toThrow();
});

describe('the bonus callout', () => {
  // The texts exist for en-us only, while the test runs under en-CA, so they have to be found for
  // a locale without an entry of its own. The empty list entry has to give an empty prefix.
  const callout = {
    'en-us': {
      earn_landing: { title: 'Get {{offer_amount}} on {{offer_category}} now' },
      upside_offer_list: {},
    },
  };
  const boosted = (category: string, discounts: OfferDiscount[]) =>
    earnOfferViewMapping(
      offer(category, discounts, { eligible_boosts: [{ name: '', amount: 0.105, currency: 'USD' }] }),
    );

  // Gas shows the boost, 0.105 as 10.5¢, and not the discount of 0.25. The restaurant shows its
  // discount of 0.2 as 20%. A category without a name of its own is called stores, as is an empty
  // list.
  test.each([
    ['gas', [boosted('GAS', [regular])], '10.5¢/gal', ' on gas now'],
    ['a restaurant', [boosted('RESTAURANT', [{ percent_off: 0.2 }])], '20%', ' on restaurants now'],
    ['an unknown kind', [boosted('LAUNDRY', [])], '0%', ' on stores now'],
    ['nothing', [], '0%', ' on stores now'],
  ])('speaks of %s', (_, offers, amount, suffix) => {
    const before = i18n.locale;
    i18n.locale = 'en-CA';
    const { formattedAmount, earnPrefix, earnSuffix, listPrefix } = describeBoost(offers, callout);
    // The locale is shared by all tests, so it is put back before the comparison, which may throw.
    i18n.locale = before;
    expect([earnPrefix, formattedAmount, earnSuffix, listPrefix]).toEqual(['Get ', amount, suffix, '']);
  });

  test('has an emoji only where the code is one', () => {
    const { unicodeToEmoji } = describeBoost([], undefined);
    // U+FFFFFFFF has the right form but lies beyond the last code point, U+10FFFF, so it has to
    // give an empty text instead of an error.
    expect(['U+1F525', 'star', '', 'U+FFFFFFFF'].map(unicodeToEmoji)).toEqual(['🔥', '', '', '']);
  });
});

describe('a way to earn', () => {
  // The id "a/b" is encoded as a%2Fb, and only the first placeholder is filled: the second stays
  // as it was. An empty aim means that neither dispatch nor navigate was called.
  test.each<[string, string, boolean, object]>([
    ['a link of the app', 'vrpl://map-offers', true, { deepLink: 'vrpl://map-offers' }],
    [
      'a page',
      'https://games.example/?u={{userUUID}}&v={{userUUID}}',
      true,
      { website: 'https://games.example/?u=a%2Fb&v={{userUUID}}' },
    ],
    ['a plain page outside of the app', 'http://games.example', false, {}],
    ['a script', 'javascript:alert("rewards")', true, {}],
  ])('leads by %s', (_, link, isInApp, aim) => {
    // Both ways on write into one list, so a link that was followed twice or by both ways would
    // show.
    const went: object[] = [];
    const dispatch = jest.fn(({ payload }) => went.push({ deepLink: payload }));
    const navigate = jest.fn((_name, { website }) => went.push({ website }));
    handleWaysToEarnCardNavigation(link, isInApp, 'a/b', dispatch as never, { navigate } as never);
    expect(went).toEqual(Object.keys(aim).length ? [aim] : []);
  });

  test('asks for an account first, and isn’t shown without a link that can be followed', () => {
    // The link is the same for both platforms, so the result doesn't depend on the phone that the
    // test runs as.
    const item = (link: string) => ({ android_link: link, ios_link: link }) as WaysToEarnItem;
    expect(getEarnContentLink(item('https://a.example'), true)).toBe('https://a.example');
    expect(getEarnContentLink(item('https://a.example'), false)).toBe('login_signup');
    expect(getEarnContentLink(item('file:///a'), true)).toBeUndefined();
    // The link is judged before the account: without a usable one there is nothing to sign in for,
    // so the result is undefined and not login_signup.
    expect(getEarnContentLink(item(''), false)).toBeUndefined();
  });
});
