/*
 * Checks which step the two removal rules ask for. Each case lays a few facts over `plain`, so a
 * row shows only what decides its result.
 */
import { bankRemoval, cardRemoval, type RemovalFacts } from './removalRules';

/**
 * On their own these facts give 'confirm' under both rules. Three methods keep clear of the 1 that
 * `bankRemoval` tests for.
 */
const plain: RemovalFacts = {
  hasOutstandingPayments: false,
  isFirstDefault: false,
  isScheduledDefault: false,
  paysOpenInstalments: false,
  isOnlyCard: false,
  numberOfMethods: 3,
};
const owing = { hasOutstandingPayments: true };

// With three methods a default gives 'chooseDefault' even while payments are due. With one, that
// first check is passed over and the due payments decide between 'refuse' and 'confirm'.
test.each([
  ['no payments', {}, 'confirm'],
  ['the default', { isScheduledDefault: true }, 'chooseDefault'],
  ['the default and only method', { isScheduledDefault: true, numberOfMethods: 1 }, 'confirm'],
  [
    'the only method, while payments are due',
    { ...owing, isScheduledDefault: true, numberOfMethods: 1 },
    'refuse',
  ],
  ['the default, while payments are due', { ...owing, isScheduledDefault: true }, 'chooseDefault'],
  ['it pays an order', { ...owing, paysOpenInstalments: true }, 'updateOrders'],
  ['it pays nothing', owing, 'confirm'],
] as const)('a bank account goes: %s', (_case, facts, step) => {
  expect(bankRemoval({ ...plain, ...facts })).toBe(step);
});

// Cards go by `isOnlyCard`, not by the count: the only card gives 'confirm' although
// `numberOfMethods` is still 3.
test.each([
  ['no payments', {}, 'confirm'],
  ['the first default', { isFirstDefault: true }, 'chooseDefault'],
  ['the default and only card', { isFirstDefault: true, isOnlyCard: true }, 'confirm'],
  ['the only card, while payments are due', { ...owing, isOnlyCard: true }, 'refuse'],
  ['the scheduled default, while payments are due', { ...owing, isScheduledDefault: true }, 'chooseDefault'],
  ['it pays an order', { ...owing, paysOpenInstalments: true }, 'updateOrders'],
  ['it pays nothing', owing, 'confirm'],
] as const)('a card goes: %s', (_case, facts, step) => {
  expect(cardRemoval({ ...plain, ...facts })).toBe(step);
});
