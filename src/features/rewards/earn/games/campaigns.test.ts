/*
 * Checks the figures worked out from a campaign, with a fixed moment passed in as the current time
 * so that no clock has to be faked. Amounts go in as coins and are expected in dollars.
 */
import { isBegun, offerFiguresOf, progressOf } from './campaigns';

const now = Date.parse('2027-03-10T12:00:00Z');
const inHours = (hours: number) => new Date(now + hours * 3_600_000).toISOString();

test('the best task and the sum count in dollars, with the promotion on top', () => {
  const event = {
    sequentialActions: [{ amount: 150 }, {}],
    bonusActions: [{ amount: 400 }],
    timeBasedActions: [{ amount: -900 }],
    totalCoinsPossible: 2500,
  };
  // The best task is 400 coins, so 4 dollars, and 6 with the factor 1.5; 2500 coins make 25 and
  // 37.5.
  expect(offerFiguresOf({ event, promotion: { boostFactor: 1.5 } }, now)).toMatchObject({
    maxPerTaskAmount: 4,
    boostedMaxPerTaskAmount: 6,
    baseTotalAmount: 25,
    boostedTotalAmount: 37.5,
    hasBonusMultiplier: true,
  });
  // A factor that is zero, negative or missing counts as 1.
  for (const boostFactor of [0, -2, undefined]) {
    expect(offerFiguresOf({ event, promotion: { boostFactor } }, now)).toMatchObject({
      boostFactor: 1,
      boostedTotalAmount: 25,
    });
  }
  expect(offerFiguresOf({}, now)).toMatchObject({ maxPerTaskAmount: 0, boostedTotalAmount: 0 });
});

// 36 hours ahead are 1.5 days, rounded up to 2. 12 hours ago is -0.5, rounded up to zero and so
// not expired; 36 hours ago rounds to -1, which is.
test.each([
  ['36 hours ahead', inHours(36), 2, false],
  ['exactly now', inHours(0), 0, false],
  ['12 hours ago', inHours(-12), 0, false],
  ['36 hours ago', inHours(-36), 0, true],
  ['never', '0001-01-01T00:00:00.000Z', null, false],
  ['no date', 'soon', null, false],
  ['missing', undefined, null, false],
])('an end that is %s', (_, campaignExpiresAt, daysRemaining, isExpired) => {
  const isUnexpiring = daysRemaining === null;
  // The empty event is needed, as progressOf gives no days without one.
  expect(progressOf({ campaignExpiresAt, event: {} }, now)).toMatchObject({
    daysRemaining,
    isUnexpiring,
    isExpired,
  });
  expect(offerFiguresOf({ campaignExpiresAt }, now)).toMatchObject({ daysRemaining, isUnexpiring });
});

test('progress counts what is rewarded, and is a number whatever is missing', () => {
  const done = { rewardedAt: inHours(-1) };
  // One of three tasks is done: an empty rewardedAt counts as open.
  const event = { sequentialActions: [done, { rewardedAt: '' }], bonusActions: [{}] };
  const progressWith = (totalCoinsCollected?: number, totalCoinsPossible?: number) =>
    progressOf({ event: { ...event, totalCoinsCollected, totalCoinsPossible } }, now);

  expect(progressWith(450, 2000)).toMatchObject({
    tasksRemaining: 2,
    currentReward: 4.5,
    totalReward: 20,
    progressPercentage: 22.5,
  });
  // Without a total there is nothing to divide by.
  expect(progressWith(450).progressPercentage).toBe(0);
  expect(progressWith().progressPercentage).toBe(0);
  expect(progressOf({}, now)).toMatchObject({ tasksRemaining: 0, progressPercentage: 0 });
  expect([isBegun({ event }), isBegun({ event: {} }), isBegun({ installedAt: inHours(-1) })]).toEqual([
    true,
    false,
    true,
  ]);
});
