/*
 * Feeds hand-built cards through the card helpers and checks what comes out: field defaults, the
 * split by placement, the order within a placement and which links lead into the app. Each input
 * holds just the extras under test, and the outputs are compared by id, by position or as a
 * partial object.
 */
import type { ContentCardInput } from '@/platform/engagement';
import {
  cardsAt,
  checkIfNavigateToContentCard,
  mapBrazeContentCard,
  splitContentCardData,
  type ContentCard,
} from './contentCardHelpers';

const card = (id: string, extras: Record<string, string>) =>
  ({ id, title: 'Title', cardDescription: 'Text', extras }) as ContentCardInput;
/**
 * The split mixes lists with booleans, so the cast is needed before the ids can be read. It holds
 * only at positions that carry a list.
 */
const ids = (cards: ContentCard[] | boolean) => (cards as ContentCard[]).map(({ id }) => id);

// Expectations are partial: `toMatchObject` ignores fields that a row doesn't mention.
test.each<[Record<string, string>, Partial<ContentCard>]>([
  [{}, { title: 'Title', image: '', url: '', imageSide: 'left', titleFontSize: 18, bodyFontSize: 12 }],
  [{ location: 'shop_small_top' }, { imageAspectRatio: 191 / 36, loadImageFast: true }],
  [{ location: 'SHOP_SMALL_TOP' }, { imageAspectRatio: 191 / 76, loadImageFast: false }],
  [{ dailyDealsContentCard: 'gear' }, { title: '', description: '' }],
  [
    { title_font_size: 'big', body_font_size: '14' },
    { titleFontSize: 18, bodyFontSize: 14 },
  ],
  [{ ad: 'TRUE' }, { isAd: false }],
])('a card with %j', (extras, expected) => {
  expect(mapBrazeContentCard(card('1', extras))).toMatchObject(expected);
});

test('each placement has its positions; some keep the order in which the cards came', () => {
  // 'unranked' has priority '0', so it draws a number from 100 to 999. That is why it must land
  // between 'early' at 9 and 'late' at 1000, whatever was drawn.
  const split = splitContentCardData([
    card('late', { location: 'SHOP_MEDIUM_TOP', priority: '1000', autoscroll: 'TRUE' }),
    card('unranked', { location: 'shop_medium_top', priority: '0' }),
    card('early', { location: 'shop_medium_top', priority: '9' }),
    card('b', { location: 'premium_medium_top', priority: '2' }),
    card('a', { location: 'premium_medium_top', priority: '1' }),
    card('last', { location: 'giveaways_small_top' }),
    card('nowhere', { location: 'attic' }),
  ]);
  // 24 placements, with a list and a flag each.
  expect(split).toHaveLength(48);
  // Position 34 is the placement with index 17: 8 shop entries, then (17 - 4) * 2 = 26 more.
  expect([2, 34, 46].map((place) => ids(split[place]))).toEqual([
    ['early', 'unranked', 'late'],
    ['b', 'a'],
    ['last'],
  ]);
  // The shop's flags start at 4, so 6 belongs to `shop_medium_top`, the third placement.
  expect(split.flatMap((entry, place) => (entry === true ? place : []))).toEqual([6]);
});

test('cards without a priority keep their order when they come again', () => {
  // New card objects on each call, so the ids are all that links the two rounds.
  const come = () => [...'abcdefghij'].map((id) => card(id, { location: 'shop_small_top' }));
  expect(ids(cardsAt(come(), 'shop_small_top').cards)).toEqual(ids(cardsAt(come(), 'shop_small_top').cards));
});

test.each([
  ['vrpl://anything', true],
  ['https://www.vorpla.example/your-card', true],
  ['https://store.example/sale', false],
  ['https://store.example/rewards', false],
])('%s leads into the app: %s', (url, isOwn) => {
  expect(checkIfNavigateToContentCard({ url })).toBe(isOwn);
});
