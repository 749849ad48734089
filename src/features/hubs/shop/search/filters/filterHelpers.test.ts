/*
 * Checks with tables of cases how choices are counted and which rows come first.
 */
import { type Choices, countChoices, firstRows, noChoices, rowsOf } from './filterHelpers';

// The last case adds up the sort, two brands, a store, a gender and the discount: 1 + 2 + 1 + 1 +
// 1 = 6.
test.each<[Partial<Choices>, number]>([
  [{}, 0],
  [{ priceRange: { min: '0', max: '0' } }, 0],
  [{ priceRange: { min: '100', max: '900' } }, 1],
  [{ sortOption: 'priceAsc', brands: ['a', 'b'], stores: ['s'], genders: ['men'], discount: 20 }, 6],
])('the choices %j count as %i', (chosen, count) => {
  expect(countChoices({ ...noChoices, ...chosen })).toBe(count);
});

// Two chosen of five leave room for three top rows. A chosen name without a count gets 0.
test.each([
  [[], 'a9 b8 c7 d6 e5'],
  [['f', 'b'], 'f4 b8 a9 c7 d6'],
  [['gone'], 'gone0 a9 b8 c7 d6'],
  [['f', 'e', 'd', 'c', 'b', 'gone'], 'f4 e5 d6 c7 b8 gone0'],
])('with %j chosen the first rows are %s', (chosen, rows) => {
  const all = rowsOf({ a: 9, b: 8, c: 7, d: 6, e: 5, f: 4 });
  expect(
    firstRows(chosen, all, all)
      .map(({ key, doc_count }) => key + doc_count)
      .join(' '),
  ).toBe(rows);
});
