/*
 * Runs the coupon trial against a store made of plain variables, without a web view or real
 * waiting. The fake page keeps the code in use, from which it works out the total, and records
 * each code typed. The tests compare what is left applied, what was saved and what was told along
 * the way.
 */
import { runCouponTrial, type TrialPage } from './couponTrial';
import type { CouponTrialState } from '../model/couponTypes';

/**
 * The fake store takes a click on this selector as removing the code; clicks on others change
 * nothing.
 */
const clearing = { clearCouponSequence: [{ selector: '#remove' }] };

/** A store whose codes take this much off $50; codes that aren't named do nothing. */
function openStore(worth: Record<string, number>, stopAfter = Infinity) {
  const applied: string[] = [];
  let inUse = '';
  // Counts the waits. The trial waits once after each code, so stopAfter 2 stops it just after the
  // second code was typed.
  let steps = 0;
  const page: TrialPage = {
    isStopped: () => steps >= stopAfter,
    click: async (clicks = []) => {
      if (clicks.some(({ selector }) => selector === '#remove')) inUse = '';
    },
    apply(code) {
      applied.push(code);
      inUse = code;
    },
    readTotal: async () => 50 - (worth[inUse] ?? 0),
    wait: async () => {
      steps += 1;
    },
  };
  return { page, applied, inUse: () => inUse };
}

// In the first row B gives a total of 39.9, and 50 - 39.9 is 10.100000000000001, so the exact
// match on 10.1 also covers the rounding. In the last row NaN is never lower than 50, so no code
// wins.
test.each([
  ['the best code is left applied', { A: 5, B: 10.1, C: 7 }, ['A', 'B', 'C'], 'B', 10.1],
  ['of equal ones, the first', { A: 5, B: 5 }, ['A', 'B'], 'A', 5],
  ['one that raises the total isn’t', { A: -5 }, ['A', 'B'], '', undefined],
  ['nor is anything when no total is read', { A: NaN }, ['A'], '', undefined],
])('%s', async (_, worth: Record<string, number>, couponCodes, left, savings) => {
  const store = openStore(worth);
  const result = await runCouponTrial({ couponCodes, ...clearing }, store.page, () => undefined);
  expect(store.inUse()).toBe(left);
  expect(result?.best?.savings).toBe(savings);
  expect(result?.tried.map(({ code }) => code)).toEqual(couponCodes);
});

test('a trial that is stopped types no further code', async () => {
  const store = openStore({ A: 5, B: 10 }, 2);
  const told: Partial<CouponTrialState>[] = [];
  const codes = { couponCodes: ['A', 'B', 'C'], ...clearing };
  expect(await runCouponTrial(codes, store.page, (change) => told.push(change))).toBeNull();
  expect(store.applied).toEqual(['A', 'B']);
  expect(told).toContainEqual({ currentCoupon: 'B', progress: { current: 2, total: 3 } });
  expect(told).not.toContainEqual(expect.objectContaining({ currentCoupon: 'C' }));
});
