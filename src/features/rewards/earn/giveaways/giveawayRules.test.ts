/*
 * Checks the giveaway rules and the choice of copies with fixed inputs: the phase and time left,
 * the figures, the buttons to go on with, and the filling in of texts. The functions take the time
 * and all content as arguments, so neither a store nor a server is needed.
 */
import { formatEntryCount, splitTextWithLinks, splitTime, termsWithDates, timingOf } from './giveawayRules';
import { copiesFor } from './howToEnter';

const giveaway = { start_time_utc: '2027-03-01T00:00:00Z', end_time_utc: '2027-03-31T00:00:00Z' };

// Both ends belong to the giveaway. At the very start 30 days are left, 30 × 86,400,000 =
// 2,592,000,000 ms, and at the very end it still "ends", with 0 left.
test.each([
  ['2027-02-28T23:00:00Z', 'starts', 3_600_000],
  ['2027-03-01T00:00:00Z', 'ends', 2_592_000_000],
  ['2027-03-31T00:00:00Z', 'ends', 0],
  ['2027-04-01T00:00:00Z', 'ended', 0],
])('at %s the giveaway %s', (now, phase, deltaTime) => {
  expect(timingOf(giveaway, Date.parse(now))).toMatchObject({ phase, deltaTime });
});

test('a giveaway without dates has no phase', () => {
  expect(timingOf({ start_time_utc: '', end_time_utc: '' }, 0)).toEqual({ deltaTime: 0 });
});

test('figures are as long as they are shown', () => {
  // The 999 ms are dropped. 93,784 s is one day (86,400) and 7,384 s, which is 2 hours (7,200), 3
  // minutes (180) and 4 seconds.
  expect(splitTime(93_784_999)).toEqual({ days: 1, hours: 2, minutes: 3, seconds: 4 });
  expect([formatEntryCount(3, 100), formatEntryCount(12, 5), formatEntryCount()]).toEqual(['003', '12', '0']);
});

test('only those who may join a plan are led to one, and nobody before they have entered', () => {
  const content = {
    how_to_enter_complete: { eligible: 'join' },
    earn_tab_cta_text: 'earn',
    subscription_join_cta_text: 'plans',
  };
  const lists = { subscribed_cohorts: ['member'], eligible_cohorts: ['preview'] };
  const buttonsOf = (status: string, cohorts: string[]) =>
    copiesFor(content, status, cohorts, lists).navigationCTAs.map(({ text }) => text);
  expect(buttonsOf('complete', ['preview'])).toEqual(['plans', 'earn']);
  // Membership outweighs eligibility, so a shopper in both lists isn't led to the plans.
  expect(buttonsOf('complete', ['preview', 'member'])).toEqual(['earn']);
  expect(buttonsOf('complete', [])).toEqual(['earn']);
  expect(buttonsOf('ready', ['preview'])).toEqual([]);
});

test('texts name this month and carry links', () => {
  // Months count from 0, so this is February 2027 with its 28 days. The loose pattern leaves the
  // date format to the locale.
  const day = new Date(2027, 1, 14);
  expect(termsWithDates('%FIRST_DATE_CURRENT_MONTH%-%LAST_DATE_CURRENT_MONTH%', day)).toMatch(/1.*28/);
  expect(
    splitTextWithLinks('See {{terms}} or {{nothing}}', { terms: 'all', terms_link: 'vrpl://x' }),
  ).toEqual([
    { type: 'text', content: 'See ' },
    { type: 'link', content: 'all', url: 'vrpl://x' },
    { type: 'text', content: ' or ' },
    { type: 'text', content: '{{nothing}}' },
  ]);
});
