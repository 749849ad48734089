/*
 * Pins down the limits of the progress indicator: which state gets which accent, what an unknown
 * size falls back to, and how much of the ring is covered.
 */
import { arcShare, indicatorColors, indicatorGeometry, type IndicatorSize } from './progressIndicator';

// Values sit on and just below each limit. The last rows show that disabled beats error, and that
// a caller's limits replace the defaults.
test.each([
  [{ value: 70 }, 'highIndicatorAction'],
  [{ value: 69.9 }, 'mediumIndicatorAction'],
  [{ value: 30 }, 'mediumIndicatorAction'],
  [{ value: 29.99 }, 'lowIndicatorAction'],
  [{ value: 0 }, 'lowIndicatorAction'],
  [{}, 'action'],
  [{ value: NaN }, 'action'],
  [{ value: 90, error: true }, 'errorAction'],
  [{ value: 90, error: true, disabled: true }, 'disableAction'],
  [{ value: 70, highIndicatorValue: 71 }, 'mediumIndicatorAction'],
  [{ value: 30, lowIndicatorValue: 40 }, 'lowIndicatorAction'],
])('%j is drawn in %s', (state, accent) => {
  expect(indicatorColors(state).accent).toBe(accent);
});

test('an unknown size is as large as none', () => {
  expect(indicatorGeometry('huge' as IndicatorSize)).toEqual(indicatorGeometry());
  expect(indicatorGeometry().radius).toBe(45);
});

// 130 and -5 are clamped. NaN survives the clamping and becomes 0 only at the end.
test.each([
  [50, 0.5],
  [130, 1],
  [-5, 0],
  [NaN, 0],
])('%d per cent cover %d of the ring', (value, share) => {
  expect(arcShare(value)).toBe(share);
});
